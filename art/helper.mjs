import { constants, setPriority } from 'node:os';

// First of all, since whatever starts later takes the priority over.
setPriority(constants.priority.PRIORITY_LOW);
process.on('disconnect', () => process.exit());
// A terminal tells them to the whole group. The server ends in order, and its helpers with it.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => {});
await import('./worker.mjs');
