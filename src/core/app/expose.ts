/** Shows parts of the program to whoever looks into it from a console, where the page asks for that. */
export function expose(parts: object): void {
  if ((globalThis as { DEBUG?: unknown }).DEBUG) Object.assign(globalThis, parts);
}
