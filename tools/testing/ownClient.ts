import { vi } from 'vitest';

// The file that comes next runs all modules anew, and so has a clock, a stage and a player of its own.
vi.resetModules();
