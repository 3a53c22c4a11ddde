/*
 * Keeps the titles a player has activated, and turns them, his cup and his used capsules into
 * properties for his heroes. An earned title arrives by mail as an item; activating it uses the
 * item up and writes an entry into medalData, which the other answers and the deeds read. Titles
 * with a time limit are dropped in counted, and their level is kept aside for the next activation.
 * The cup is measured by the values of the titles active at that moment.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LEVEL_ROWS, medalTotals, raisedBy } from '../../../src/rules/medals';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { strengthen } from '../../players/strength';
import { key } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater } from '../../services/serverDay';
import { type Call, type Feature, keepsake } from '../Feature';
import { postMail } from '../mail/mails';
import { takeEarned } from './earning';

const { medalData, medalTitle, medalNum, cup, capsuleData, lvl } = dsConsts.UserEntity;

const FEATHER = 52;
const Rarity = { SR: 2, SSR: 3 };
/** Levels of a ready-made player for each level of his titles. */
const LEVELS_A_STEP = 50;
const CAPSULES_OF_THE_RICH = 30;

/** How far titles were raised that have ended: whoever wins one again goes on from there. */
const endedLevelsOf = keepsake<ById<number>>('endedTitles', () => ({}));

/**
 * Object keys are strings, but the callers calculate with these ids and compare them strictly with
 * medalTitle, hence the conversion.
 */
const activeOf = ({ user }: Player): number[] => Object.keys(user[medalData]).map(Number);

const cupValueOf = (player: Player): number =>
  activeOf(player).reduce((sum, id) => sum + (rowOf('t_medal', id)!.cupValue ?? 0), 0);

const rare = (rarity: number) => (player: Player) =>
  activeOf(player).filter((id) => rowOf('t_item', id)!.rareLevel === rarity).length;

/**
 * The first number is a row of t_medalLvl and holds both title and level: title 11410 at level 2
 * is row 11410 * LEVEL_ROWS + 2. An end of 0 means that the title stays for good. medalNum has to
 * follow each change of medalData.
 */
function activate(player: Player, id: number, level: number, end = 0): void {
  player.user[medalData][id] = [id * LEVEL_ROWS + level, end];
  player.user[medalNum] = activeOf(player).length;
}

function dropEnded({ player, now }: Call): void {
  const { user } = player;
  for (const id of activeOf(player)) {
    const [row, end] = user[medalData][id];
    // A title whose end is exactly now has ended.
    if (!end || end > now) continue;
    // The remainder is the level without the title. It must be read before the entry is deleted,
    // or the next activation would start from 0.
    endedLevelsOf(player)[id] = row % LEVEL_ROWS;
    delete user[medalData][id];
    user[medalNum] = activeOf(player).length;
    // An ended title can no longer be worn; 0 stands for no title.
    if (user[medalTitle] === id) user[medalTitle] = 0;
  }
}

/** Titles, the cup that their values fill, and the capsules that raise them all. */
export const medals: Feature = {
  answers: {
    a_user_activeMedal({ player, now }, { warPrintedId }) {
      const { id, time: days } = rowOf('t_medal', key(warPrintedId)) ?? refuse('paramsError');
      if (id in player.user[medalData]) refuse('isActivate');
      if ((rowOf('t_item', id)?.level ?? 0) > player.user[lvl]) refuse('NoLvlOpen');
      // Asked before paying, so that the player hears about the missing title and not about
      // missing goods.
      if (player.count(id) === 0) refuse('noMedal');
      player.pay([[id, 1]]);
      // Goes on from the level of an ended title, or starts at 0. Without days in the table the
      // end becomes 0, so the title does not run out.
      activate(player, id, endedLevelsOf(player)[id] ?? 0, days && daysLater(now, days));
      return { [medalData]: player.user[medalData] };
    },

    a_user_setMedalTitle({ player: { user } }, { warPrintedId }) {
      const id = key(warPrintedId);
      if (!(id in user[medalData])) refuse('noActivate');
      user[medalTitle] = id;
      return { [dsConsts.ExUserData.extData]: id };
    },

    a_user_warPrintedStrength({ player }, { warPrintedId }) {
      const id = key(warPrintedId);
      // This is the stored entry itself, so the increment below changes the player's record.
      const entry = player.user[medalData][id] ?? refuse('noActivate');
      // The next level is simply the next row. Where there is none, the title is at its highest,
      // and nothing has been paid yet.
      const { reqItems = [] } = rowOf('t_medalLvl', entry[0] + 1) ?? refuse('medalMax');
      player.pay(reqItems.map(([material, count]) => [material, count]));
      entry[0]++;
      return { [dsConsts.ExUserData.extData]: id };
    },

    a_user_upgradeCup({ player }) {
      const { id, exp = 0 } = rowOf('t_collector', player.user[cup] + 1) ?? refuse('lvMax');
      // The value is a threshold and is not used up. It counts active titles only, so an ended
      // title can delay the next cup but does not take away one already reached.
      if (cupValueOf(player) < exp) refuse('noExp');
      player.user[cup] = id;
      return { [cup]: id };
    },

    a_user_useCapsule({ player }, { capsuleId }) {
      const { id, limit = 0 } = rowOf('t_itemAttribute', key(capsuleId)) ?? refuse('paramsError');
      const used = player.user[capsuleData];
      // Uses are counted for each capsule. A capsule without a limit in the table counts as limit
      // 0 and is refused.
      if ((used[id] ?? 0) >= limit) refuse('noRimeToUse');
      player.pay([[id, 1]]);
      used[id] = (used[id] ?? 0) + 1;
      return { [capsuleData]: used };
    },
  },

  counted(call, steps) {
    // Ended titles go first, then the new ones are looked for. The mail brings the title as an
    // item, which the player still has to activate.
    dropEnded(call);
    for (const id of takeEarned(call.player, steps)) {
      postMail(call, { type: mailTypeKey.giveMedal, items: { [id]: 1 } });
    }
  },

  properties: ({ user }) =>
    medalTotals(
      Object.entries(user[medalData]).map(([id, [row]]) =>
        raisedBy(rowOf('t_medal', Number(id))!.propertys ?? [], rowOf('t_medalLvl', row)!.strengthPro ?? 0),
      ),
      Object.entries(user[capsuleData]).map(([id, times]) => {
        // The number of uses goes along, since a capsule counts as often as it was used.
        const { propertys: props = [], addition = 0 } = rowOf('t_itemAttribute', Number(id))!;
        return { props, addition, times };
      }),
      rowOf('t_collector', user[cup])?.propertys ?? [],
    ),

  /** The rich have their newest title still to activate, and a cup to raise. */
  career(player, { level, isRich }) {
    // Some titles ask for combat power.
    strengthen(player);
    const earned = takeEarned(player);
    if (isRich) {
      // splice also takes the newest title out of the list, so the loop below does not activate
      // it. With nothing earned, nothing is given.
      player.give(earned.splice(-1).map((id) => [id, 1]));
      player.give(rowsOf('t_itemAttribute').map(({ id }) => [id, CAPSULES_OF_THE_RICH]));
    }
    // A player of level 120 gets titles of level 2. They have no end, whatever the table says
    // about days.
    for (const id of earned) activate(player, id, Math.floor(level / LEVELS_A_STEP));
    player.user[medalTitle] = earned.at(-1) ?? 0;
    // Counts the cups within reach of the titles just activated, so it has to come after the loop.
    // The rich get one less: with five in reach they hold cup 4.
    const cups = rowsOf('t_collector').filter(({ exp = 0 }) => exp <= cupValueOf(player)).length;
    player.user[cup] = Math.max(0, cups - Number(isRich));
  },

  deeds: {
    titles: {
      task: task.medalNum,
      entrust: entrust.activeMedal,
      reached: (player) => activeOf(player).length,
    },
    rareTitles: { task: task.medalSRNum, reached: rare(Rarity.SR) },
    rarestTitles: { task: task.medalSSRNum, reached: rare(Rarity.SSR) },
    titleRaising: { entrust: entrust.upMedal, done: { a_user_warPrintedStrength: () => 1 } },
    feathersSpent: { task: task.costMedalItem, spends: FEATHER },
  },
};
