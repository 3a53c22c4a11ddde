export type Box = readonly [x: number, y: number, width: number, height: number];

interface Shelf {
  top: number;
  height: number;
  end: number;
}

/** Keeps neighbours from showing when a picture is drawn scaled. */
const GAP = 2;

/**
 * Places boxes on as few sheets as are needed, tall ones first, each on the lowest shelf that it fits.
 * A box wider or taller than a sheet is an error of the caller.
 */
export function pack(
  boxes: readonly (readonly [name: string, width: number, height: number])[],
  side: number,
): Record<string, Box>[] {
  const sheets: { places: Record<string, Box>; shelves: Shelf[] }[] = [];
  const order = [...boxes].sort((a, b) => b[2] - a[2] || b[1] - a[1]);
  for (const [name, width, height] of order) {
    if (width > side || height > side) throw new Error(`${name} does not fit on a page`);
    const place = (sheet: (typeof sheets)[number]): boolean => {
      const last = sheet.shelves.at(-1);
      const top = last ? last.top + last.height + GAP : 0;
      let shelf = sheet.shelves.find(({ end, height: room }) => end + width <= side && height <= room);
      if (!shelf && top + height <= side) sheet.shelves.push((shelf = { top, height, end: 0 }));
      if (!shelf) return false;
      sheet.places[name] = [shelf.end, shelf.top, width, height];
      shelf.end += width + GAP;
      return true;
    };
    if (sheets.some(place)) continue;
    sheets.push({ places: {}, shelves: [] });
    place(sheets.at(-1)!);
  }
  return sheets.map(({ places }) => places);
}
