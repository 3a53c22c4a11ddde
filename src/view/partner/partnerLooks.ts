const LANG = { combat: 3004 };
const LINE = { size: 24, leading: 10 };

export const UPGRADED = { kind: 4, at: [320, 900] } as const;

export const partnerName = (heroCfg: Row<'t_hero'>): string => cellText(heroCfg[t_hero_note]);

export const combatText = (combat: number): string => getLang(LANG.combat, combat);

export const howToGet = (heroCfg: Row<'t_hero'>): string => cellText(heroCfg[t_hero_getDesc], heroCfg[t_hero_getTarget]);

/** Fills a column with a line for each property. */
export function listProperties(column: StageNode, properties: Pairs = [], valueColour = 301): void {
  column.destroyChildren();
  for (const [id, value] of properties) {
    column.add(createHBox([`${propName(id)}：`, propValue(id, value)], [color[354], color[valueColour]], LINE.size, LINE.leading));
  }
}

/** Rattles a lock: each step is an offset from its place, and a time. */
export function shake(lock: StageNode, steps: readonly (readonly [offset: number, ms: number])[], done: () => void): Timeline {
  const timeline = new Timeline();
  for (const [offset, ms] of steps) timeline.to(lock, { x: lock.x + offset }, { ms });
  return timeline.play({ done });
}
