const said = new Set<string>();

/** One console line for each fault of a file, however often the file is built. */
export function complain(file: string, fault: string): void {
  const line = `${file}: ${fault}`;
  if (said.has(line)) return;
  said.add(line);
  console.warn(line);
}
