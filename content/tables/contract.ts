import { range, type Tables } from './table';
import { through } from './ways';
import { say } from './words';

const FEATHER = 52;
const LEVELS = 10;
const STARS = 4;

const KINDS = [
  {
    type: 0,
    first: 1_100_001,
    name: '天使契约',
    note: '光会替你记得回家的路。',
    icon: 581,
    property: 33,
    worth: 2600,
  },
  {
    type: 1,
    first: 1_200_001,
    name: '恶魔契约',
    note: '上面的小字请仔细读一遍。',
    icon: 582,
    property: 34,
    worth: 220,
  },
] as const;

const rows = KINDS.flatMap((kind) =>
  range(0, STARS).flatMap((star) =>
    range(1, LEVELS).map((lv) => ({ id: kind.first + star * LEVELS + lv - 1, kind, star, lv })),
  ),
);

const STAR_TEXT = { 0: say('生命提高'), 1: say('攻击提高') };
const bonus = (type: 0 | 1) =>
  range(1, STARS)
    .map((star) => `${STAR_TEXT[type]}:${star * 3}`)
    .join(',');

export const contracts: Tables = {
  t_item: rows.map(({ id, kind, star, lv }) => ({
    id,
    name: say(`${kind.name}%s级`),
    name_para: [lv],
    note: say(kind.note),
    iconId: kind.icon,
    itemLvl: 80,
    level: 80,
    color: 4 + Math.min(2, star),
    type: 24,
    bagTag: 2,
    count: 1,
    dropId: through(['worldBoss', 'trader']),
  })),
  t_itemAngelDemon: rows.map(({ id, kind, star, lv }) => ({
    id,
    type: kind.type,
    star,
    lv,
    propertys: [
      [kind.property, kind.worth * (lv + star * LEVELS)],
      [kind.type ? 39 : 35, 10 * (lv + star * LEVELS)],
    ],
    addition: star * 300,
  })),
  t_angelDemonEquip: rows.map(({ id, star, lv }) => ({
    id,
    nextId: lv < LEVELS ? id + 1 : 0,
    needItems: [[FEATHER, 3 + lv + star * 5]],
    nextStarId: star < STARS ? id + LEVELS : 0,
    starNeedItems: [[FEATHER, 50 * (star + 1)]],
  })),
  c_game: { 167: [bonus(0), bonus(1)] },
};
