/** Makes objects global for the browser's console, when the page has set `DEBUG`. */
export function expose(parts: object): void {
  if ((globalThis as { DEBUG?: unknown }).DEBUG) Object.assign(globalThis, parts);
}
