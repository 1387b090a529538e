export { openSqliteFile as openDatabaseFile } from './databaseFile';
