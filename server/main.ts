/*
 * Starts the server with the settings from the environment and prints where it can be reached. A
 * `StartError` is shown by its message alone, while other errors are thrown on with their stack.
 */
import { drawAhead } from './drawAhead';
import { timeText } from './services/serverDay';
import { StartError } from './services/StartError';
import { readSettings } from './settings';
import { type RunningServer, startServer } from './start';

/** Ends the program once everything is saved. */
function stopOnSignals(server: RunningServer): void {
  let closing: Promise<void> | undefined;
  // One Ctrl-C can arrive several times, because npm passes it on.
  const stop = (): void => {
    // The first signal starts the closing and later ones find the promise already set, so `close`
    // runs once. A failed close ends with code 1.
    closing ??= server.close().then(
      () => process.exit(0),
      (error: unknown) => {
        console.error(String(error));
        process.exit(1);
      },
    );
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
}

try {
  const options = readSettings(process.env);
  const dev = process.argv.includes('--dev');
  const server = await startServer({ ...options, dev });
  stopOnSignals(server);
  console.log(`The game is at ${server.addresses.join(' and ')}`);
  if (options.startAt !== undefined) {
    console.log(
      `The server's time is ${timeText(server.services.clock.now())}; saves go to ${options.folder}`,
    );
  }
  if (!dev && options.drawAhead) void drawAhead();
} catch (error) {
  if (!(error instanceof StartError)) throw error;
  console.error(error.message);
  // Setting the code instead of calling `exit` lets the process end by itself.
  process.exitCode = 1;
}
