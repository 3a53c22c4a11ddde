/** What the guide says stands on a paper: how wide it may be, and where it begins below its tip and ends above it. */
export const guideBubble = { width: 384, top: 12, foot: 92 } as const;
