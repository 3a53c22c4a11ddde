import { parentPort } from 'node:worker_threads';
import { ownerOf } from './kinds';

export interface Answer {
  file?: Uint8Array;
  error?: string;
}

// oxlint-disable-next-line unicorn/require-post-message-target-origin -- workers have no origin
const answer = (message: Answer) => parentPort?.postMessage(message);

parentPort?.on('message', (path: string) => {
  const owner = ownerOf(path);
  if (!owner) return answer({ error: `Nobody draws ${path}` });
  owner.make(path).then(
    (file) => answer({ file }),
    (error: unknown) => answer({ error: error instanceof Error ? error.message : String(error) }),
  );
});
