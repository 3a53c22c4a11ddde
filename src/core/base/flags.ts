/** Flags are single bits of a 32-bit number. */
export function setFlag(value: number, flag: number, add: boolean): number {
  return add ? value | flag : value & ~flag;
}

/** Clears every bit below the position. */
export function clearFlagsAfterPos(value: number, position: number): number {
  return position >= 32 ? 0 : (value >> position) << position;
}

export function hasFlag(value: number, flag: number): boolean {
  return (value & flag) !== 0;
}

/** The first flag of the list that is set. */
export function hasOneFlag(value: number, flags: readonly number[]): number | undefined {
  return flags.find((flag) => hasFlag(value, flag));
}
