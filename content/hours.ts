/**
 * When timed features are open, in hours of the day. The services, the tables and all that is said of them go by these.
 */
export const HOURS = {
  goddess: [18, 19],
  fishing: [19, 20],
  /** On Sundays. Its phases are minutes after the opening. */
  guildWar: { opens: 20, begins: 2, ends: 20 },
  mazes: [
    [12, 13],
    [20, 21],
  ],
  mazeSettles: 19.5,
  worldBoss: [21, 21 + 1 / 6],
  guildBoss: [21 + 1 / 3, 21.5],
} as const;

/** 20.5 is half past eight. */
export const hourAndMinute = (hour: number): [hour: number, minute: number] => {
  const minutes = Math.round(hour * 60);
  return [Math.floor(minutes / 60), minutes % 60];
};

/** How long something is open. */
export const minutesOf = ([opens, closes]: readonly [opens: number, closes: number]): number =>
  Math.round((closes - opens) * 60);

/** "20:30" */
export function clockTime(hour: number): string {
  const [full, minute] = hourAndMinute(hour);
  return `${full}:${String(minute).padStart(2, '0')}`;
}

const NUMERALS = ['十二', '一', '两', '三', '四', '五', '六', '七', '八', '九', '十', '十一'];

/** "八点半", as people say it. */
export function spokenTime(hour: number): string {
  const [full, minute] = hourAndMinute(hour);
  return `${NUMERALS[full % 12]}点${minute === 30 ? '半' : minute > 0 ? `${minute}分` : ''}`;
}
