/*
 * Passes the settings' folder and the command line arguments to `editRecord`, and prints the
 * result.
 */
import { editRecord } from '../server/saves/editRecord';
import { StartError } from '../server/services/StartError';
import { readSettings } from '../server/settings';

try {
  console.log(await editRecord(readSettings(process.env).folder!, process.argv.slice(2)));
} catch (error) {
  // A `StartError` shows only its message; other errors are printed whole.
  console.error(error instanceof StartError ? error.message : error);
  process.exitCode = 1;
}
