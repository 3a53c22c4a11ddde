// For lists that change in every frame: `splice` allocates a list for its result, and gives room back that the
// next entry needs again.

export function insertAt<T>(list: T[], place: number, entry: T): void {
  for (let i = list.length; i > place; i--) list[i] = list[i - 1];
  list[place] = entry;
}

export function removeAt(list: unknown[], place: number): void {
  for (let i = place + 1; i < list.length; i++) list[i - 1] = list[i];
  list.pop();
}

/** False when the entry was not there. */
export function takeOut<T>(list: T[], entry: T): boolean {
  const place = list.indexOf(entry);
  if (place >= 0) removeAt(list, place);
  return place >= 0;
}
