/** Where the bar stands when each of the five marks is reached, and how far it goes on to the next. */
const AT_MARK = [25, 130, 235, 340, 450];
const TO_NEXT = 105;

/** The width of the bar of invited friends, and how many of its marks are lit. */
export function friendBar(friends: number, thresholds: readonly number[]): { width: number; marks: number } {
  const marks = thresholds.findLastIndex((needed) => friends >= needed) + 1;
  if (marks === 0) return { width: 1, marks };
  const [from, to = Infinity] = thresholds.slice(marks - 1);
  return { width: AT_MARK[marks - 1] + (TO_NEXT * (friends - from)) / (to - from), marks };
}
