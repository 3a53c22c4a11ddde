/** Two names for one value would do the same, and nothing would say so. */
export function eachOnce(
  list: string,
  values: Iterable<readonly [name: string, value: number | string, ...remarks: unknown[]]>,
): void {
  const names = new Map<number | string, string>();
  for (const [name, value] of values) {
    const other = names.get(value);
    if (other !== undefined) throw new Error(`${other} and ${name} in ${list} are both ${value}`);
    names.set(value, name);
  }
}
