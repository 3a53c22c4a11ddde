import { DATA_FOLDER } from './program';
import { startServer } from './start';

const dev = process.argv.includes('--dev');
const port = Number(process.env.PORT ?? 8080);

try {
  const server = await startServer({ port, dev, folder: DATA_FOLDER, guests: process.env.GUESTS });
  console.log(`The game is at http://localhost:${server.port}/`);
} catch (error) {
  const { code } = error as NodeJS.ErrnoException;
  if (code !== 'EADDRINUSE' && code !== 'EACCES' && code !== 'ERR_SOCKET_BAD_PORT') throw error;
  console.error(
    `Port ${process.env.PORT ?? port} is taken or not allowed. Choose another one: PORT=8090 npm start`,
  );
  process.exitCode = 1;
}
