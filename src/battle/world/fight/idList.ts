/** The whole numbers of a cell that holds one or several; a 0 stands for none. */
export const readIds = (cell: number | string, separator = ','): readonly number[] =>
  String(cell)
    .split(separator)
    .map((part) => parseInt(part, 10))
    .filter(Boolean);
