/** The next id after the last one that was given out. Whatever a record says of that, it lies above all that exist. */
export const idAbove = (last: number, existing: Iterable<number | string>): number => {
  let most = last;
  for (const id of existing) most = Math.max(most, Number(id));
  return most + 1;
};
