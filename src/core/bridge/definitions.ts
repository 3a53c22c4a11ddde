import type { gc } from '../../defs/gc';

/** Every shared definition by its name. They are large, so they come only where a shell has hooks that read them. */
export let definitions: typeof gc;

export async function loadDefinitions(): Promise<void> {
  definitions = (await import('../../defs/gc')).gc;
}
