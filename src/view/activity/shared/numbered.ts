type Numbered<S, Stem extends string> = S[keyof S & `${Stem}${number}`];

/** The members of a screen that differ only in the number at their end, in the order of these numbers. */
export function numbered<S extends object, Stem extends string>(screen: S, stem: Stem): Numbered<S, Stem>[] {
  const members = screen as Readonly<Record<string, Numbered<S, Stem> | undefined>>;
  const found: Numbered<S, Stem>[] = [];
  for (let n = members[`${stem}0`] ? 0 : 1; members[stem + n]; n++) found.push(members[stem + n]!);
  return found;
}
