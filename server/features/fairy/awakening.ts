/*
 * Awakens the great fairies, raises them and shows one of them. For each fairy the player's
 * elfWakingData holds the id of a row in t_elfWakingLvl, not a level number, and a fairy without
 * an entry is not awakened. Activation writes the first row, upgrading follows nextId from row to
 * row, and properties reads the current row of each fairy.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Numbers, Pairs } from '../../../src/defs/tables/cells';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { flag, key } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

const { elfWakingData, elfWakingAppear } = dsConsts.UserEntity;

/** The kind of a great fairy's skills that stand in the pets' table and only add properties. */
const GIFT = 1;
const NECTAR = rowsOf('t_elfWaking')[0].reqItems![0];
/** Levels of a ready-made player for each level of his first great fairy. */
const LEVELS_A_STEP = 16;

/**
 * The missing row of a sleeping fairy is what callers test for, so it must stay undefined rather
 * than refuse.
 */
const levelOf = ({ user }: Player, fairy: number) => rowOf('t_elfWakingLvl', user[elfWakingData][fairy]);

/**
 * Rows may lack a cost; then nothing is charged.
 */
function pay(player: Player, [id, count]: Numbers = []): void {
  if (id) player.pay([[id, count]]);
}

function propertiesOf(player: Player, fairy: number): Pairs {
  const { lvl = 0, propertys = [], inborn } = levelOf(player, fairy)!;
  // Each skill names its id, its kind and the level it starts from; one that starts from 5 counts
  // at level 5 but not at 4.
  const gifts = rowOf('t_elfWaking', fairy)!.skills!.filter(([, kind, from]) => kind === GIFT && lvl >= from);
  return [
    ...propertys,
    ...(inborn ? [inborn] : []),
    ...gifts.flatMap(([id]) => rowOf('t_talismanSkill', id)!.effect!),
  ];
}

/** The great fairies, which belong to the player and help all his heroes. */
export const awakening: Feature = {
  answers: {
    a_user_elfWakingActivate({ player }, { elfId }) {
      const { id, target, reqItems } = rowOf('t_elfWaking', key(elfId)) ?? refuse('paramsError');
      if (levelOf(player, id)) refuse('isActivate');
      // The target is another fairy and the level it must have: a target level of 10 refuses 9,
      // and a sleeping fairy counts as 0.
      if (target && (levelOf(player, target[0])?.lvl ?? 0) < target[1]) refuse('NoLvlOpen');
      pay(player, reqItems);
      // The first level row of a fairy has the same id as the fairy.
      player.user[elfWakingData][id] = id;
      return { [elfWakingData]: player.user[elfWakingData] };
    },

    a_user_elfWakingUpgrade({ player }, { elfId }) {
      const id = key(elfId);
      const { nextId, cost } = levelOf(player, id) ?? refuse('noActivate');
      if (!nextId) refuse('lvlMaxed');
      pay(player, cost);
      player.user[elfWakingData][id] = nextId;
      return { [elfWakingData]: player.user[elfWakingData] };
    },

    a_user_elfWakingAppear({ player }, { elfId, isAppear }) {
      const id = key(elfId);
      const { user } = player;
      if (!levelOf(player, id)) refuse('noActivate');
      // Hiding clears the choice just when this fairy is the one shown, so hiding another changes
      // nothing; 0 stands for none.
      if (flag(isAppear)) user[elfWakingAppear] = id;
      else if (user[elfWakingAppear] === id) user[elfWakingAppear] = 0;
      return { [elfWakingAppear]: user[elfWakingAppear] };
    },
  },

  properties: (player) =>
    Object.keys(player.user[elfWakingData]).flatMap((fairy) => propertiesOf(player, Number(fairy))),

  career(player, { level }) {
    if (!isOpen(player, 'fairyAwaken')) return;
    const [{ id }] = rowsOf('t_elfWaking');
    const awakened = player.user[elfWakingData];
    awakened[id] = id;
    // The fairy starts at level 1, so level 80 gives 80 / 16 = 5 and four steps, while below 32 no
    // step is taken.
    for (let lvl = 2; lvl <= level / LEVELS_A_STEP; lvl++) awakened[id] = levelOf(player, id)!.nextId!;
  },

  deeds: { nectarSpent: { entrust: entrust.elfNectar, spends: NECTAR } },
};
