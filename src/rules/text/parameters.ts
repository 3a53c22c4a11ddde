/** A parameter that holds a list as a text; a list of one number may be that number. */
export type ListText = string | number | null | undefined;

/** The parts of a text, without empty ones. */
export const splitText = (text: ListText, separator = ','): string[] =>
  String(text ?? '')
    .split(separator)
    .map((part) => part.trim())
    .filter((part) => part !== '');

/** The numbers of a text such as "2,5,8". */
export const readNumbers = (text: ListText, separator = ','): number[] =>
  splitText(text, separator).map(Number);

/** Groups of numbers, such as "100,7001;300,7002", or "8:1,99:500" with "," and ":". */
export const readGroups = (text: ListText, outer = ';', inner = ','): number[][] =>
  splitText(text, outer).map((group) => readNumbers(group, inner));

/** A map from a text such as "1:2,3:4"; full-width signs count as well. */
export function strToObj(text: unknown): Record<string, number> {
  const map: Record<string, number> = {};
  for (const part of String(text).replaceAll('，', ',').replaceAll('：', ':').split(',')) {
    if (part === '') continue;
    const [key, value = ''] = part.split(':');
    map[key] = Number.parseInt(value, 10);
  }
  return map;
}

const PLAIN_NUMBER = /^\d+(\.\d+)?$/;

/** Groups that are separated by ";". What is no plain number stays text. */
export const strToArrInArr = (text: unknown, separator = ','): (number | string)[][] =>
  splitText(String(text).replaceAll('，', ',').replaceAll('；', ';'), ';').map((group) =>
    group.split(separator).map((element) => {
      const value = element.trim();
      return PLAIN_NUMBER.test(value) ? Number(value) : value;
    }),
  );

/** Fills each placeholder with the next value; whole numbers for %d and %i. */
export function stringFormat(format: string, values: readonly unknown[]): string {
  let next = 0;
  return format.replace(/%([disfo])/g, (_, kind: string) => {
    if (next >= values.length) return '';
    const value = String(values[next++]);
    return kind === 'd' || kind === 'i' ? String(Number.parseInt(value, 10)) : value;
  });
}
