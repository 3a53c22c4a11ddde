const isChineseUnit = (unit: number): boolean => unit >= 0x4e00 && unit <= 0x9fa5;

/** Whether a text consists of Chinese characters only. */
export const isChinese = (text: string): boolean => /^[\u4e00-\u9fa5]+$/.test(text);

/** The length by which names and messages are limited: Chinese characters count double. */
export function getStringLength(text: string): number {
  let length = text.length;
  for (let i = 0; i < text.length; i++) if (isChineseUnit(text.charCodeAt(i))) length++;
  return length;
}
