#pragma once
// What the server's data base holds.

class Database;

// Makes those that are missing.
void prepare_tables(Database& database);
