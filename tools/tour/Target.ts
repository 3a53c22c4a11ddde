/**
 * A node that shows. A text finds it by its name, its member or its class, or by the words it shows (all of
 * them, else a part); a pattern finds it by its words.
 */
export type Name = string | RegExp;

/**
 * A node, or the way to it: each name is looked for in what the one before has found. In a list a number is a
 * row and a name finds the row that holds it, scrolling as needed; in a row of tabs a number is a tab.
 */
export type Target = Name | readonly (Name | number)[];

export const stepsOf = (target: Target): readonly (Name | number)[] =>
  typeof target === 'string' || target instanceof RegExp ? [target] : target;

export const spell = (target: Target): string => stepsOf(target).join(' > ');
