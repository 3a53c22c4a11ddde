import { constants, setPriority } from 'node:os';

// First of all, since whatever starts later takes the priority over.
setPriority(constants.priority.PRIORITY_LOW);
process.on('disconnect', () => process.exit());
await import('./worker.mjs');
