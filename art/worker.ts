import { parentPort } from 'node:worker_threads';
import { ownerOf } from './kinds';

export interface Answer {
  file?: Uint8Array;
  error?: string;
}

/** A worker of the server's own process, or a process of its own. */
const client = parentPort ?? process;

function answer(message: Answer): void {
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- workers have no origin
  if (parentPort) parentPort.postMessage(message);
  else process.send!(message, (gone: Error | null) => gone && process.exit()); // the server has stopped
}

client.on('message', (path: string) => {
  const owner = ownerOf(path);
  if (!owner) return answer({ error: `Nobody draws ${path}` });
  owner.make(path).then(
    (file) => answer({ file }),
    (error: unknown) => answer({ error: error instanceof Error ? error.message : String(error) }),
  );
});
