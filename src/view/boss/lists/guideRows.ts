import { BossBattleType as kind } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { t_monster_displayID, t_monster_maxHp, t_monster_name } from '../../../defs/tables/columns';
import type { ListedBoss } from '../../../model/boss/ListedBoss';

interface Guide {
  /** The boss whose row is copied. */
  like: number;
  differs: (model: ListedBoss) => Partial<ListedBoss>;
}

const GUIDES: Readonly<Record<number, Guide>> = {
  [kind.quanMing]: {
    like: 300001,
    differs: ({ monsterCfg }) => ({
      monsterCfg: { ...monsterCfg, [t_monster_name]: Lang.sleepingDragon, [t_monster_displayID]: 528 },
    }),
  },
  [kind.zhongLi]: { like: 220012, differs: () => ({ npcId: 219999 }) },
};

/** The row that leads into the guided fight of a kind; it is always open and alive. */
export const guideRows = (type: number, bosses: readonly ListedBoss[]): (ListedBoss & { isGuide: true })[] =>
  bosses
    .filter(({ npcId }) => npcId === GUIDES[type].like)
    .map((model) => ({
      ...model,
      ...GUIDES[type].differs(model),
      isGuide: true,
      hp: model.monsterCfg[t_monster_maxHp] ?? 1,
      checkCond: { ...model.checkCond, isOpen: true },
    }));
