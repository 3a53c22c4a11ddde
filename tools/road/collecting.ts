/*
 * Does the small errands between fights: claiming rewards, using up items, buying from the grocer,
 * hiring and joining a guild. An errand reads the player's state through the Traveller, works out
 * what is due, and mostly acts through tries, so a refused command simply counts as false. State
 * that a command may change is read again through small functions instead of being kept. The
 * exported table joins the runs with the conditions that call for them, and stockUp also serves
 * the fighting and growing errands.
 */
import { rowOf, rowsOf } from '../../content/data';
import { recordOf } from '../../server/features/task/taskRecord';
import { stageOf } from '../../server/players/story';
import { mayWear } from '../../server/players/worn';
import { chatChannelTypeKey as channel } from '../../src/defs/enums/chat';
import { itemTypeKey as kind, spItemIdKey as item } from '../../src/defs/enums/items';
import { shopTypeKey } from '../../src/defs/enums/shop';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../src/defs/enums/tasks';
import { cmdID as achieve } from '../../src/defs/models/achieveEntity';
import { cmdID as bag } from '../../src/defs/models/bagEntity';
import { cmdID as chat } from '../../src/defs/models/chatEntity';
import { cmdID as copies } from '../../src/defs/models/copyEntity';
import { cmdID as wall } from '../../src/defs/models/cybEntity';
import { cmdID as employ } from '../../src/defs/models/employEntity';
import { cmdID as guild } from '../../src/defs/models/guildEntity';
import { cmdID as pets } from '../../src/defs/models/heroTalismanEntity';
import { cmdID as mail } from '../../src/defs/models/mailEntity';
import { cmdID as medal } from '../../src/defs/models/medalEntity';
import { cmdID as shop } from '../../src/defs/models/shopEntity';
import { cmdID as sign } from '../../src/defs/models/signEntity';
import { cmdID as tasks } from '../../src/defs/models/taskEntity';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { STAGE_BASE } from '../../src/rules/copies';
import type { EmployData } from '../../src/rules/mercenaries';
import { LinkMainId as to } from '../../src/defs/screens/links';
import type { Errands } from './Errand';
import { entrustGoals, entrustsOf, renewedGoals } from './goals';
import type { Traveller } from './Traveller';

const user = dsConsts.UserEntity;
const field = dsConsts.TaskEntity;
const { isPickAward } = dsConsts.CopyProgressEntity;

/** Kinds of items that are simply used up. */
const USED: ReadonlySet<number | undefined> = new Set([
  kind.chest,
  kind.expBall,
  kind.rebirthExp,
  kind.genuineQi,
  kind.achieveExp,
  kind.commonUseItem,
]);
/**
 * The cap for one command. A larger stack is worked off over several runs.
 */
const MOST_USED = 99;
/** Diamonds that he keeps for what an entrust may ask. */
const SAVINGS = 300;

/**
 * Works from the inside out: first the awards of the single tasks, then the reward of the entrust
 * as a whole, then the approval of the next one. In this order a single run can finish one entrust
 * and begin another.
 */
async function followEntrust(me: Traveller): Promise<void> {
  for (const { task: row, isDone, isTaken } of entrustGoals(me.player))
    if (isDone && !isTaken) await me.tries(tasks.taskAward, { taskId: row.id });
  const { length } = entrustsOf(me.player);
  // An empty list gives undefined, which also differs from 0, so a player without any entrust
  // counts as over and goes on to approve the first one with id 0.
  const isOver = (): boolean => entrustsOf(me.player).at(-1)?.isDone !== 0;
  // The goals are read again here, so that awards granted in the loop above count as taken. The id
  // is the place in the list: with 3 entrusts the last has id 2.
  if (!isOver() && entrustGoals(me.player).every(({ isTaken }) => isTaken))
    await me.tries(tasks.getUrgentEntrustReward, { id: length - 1 });
  // isOver is asked a second time because the reward just claimed may have ended the entrust. With
  // 3 entrusts the next id is 3, and the number of rows keeps it within the table.
  if (isOver() && length < rowsOf('c_entrust').length)
    await me.tries(tasks.approveUrgentEntrust, { id: length });
}

/**
 * Chests are asked for whenever they are not marked as taken, without checking whether they are
 * due. The answer is not looked at, so a refusal does not hold up the rest.
 */
async function claimTasks(me: Traveller): Promise<void> {
  for (const { task: row, isDone, isTaken } of renewedGoals(me.player))
    if (isDone && !isTaken) await me.tries(tasks.taskAward, { taskId: row.id });
  const record = recordOf(me.player);
  for (const [index, isTaken] of record[field.vitalityChests].entries())
    if (!isTaken) await me.tries(tasks.getVitalityChest, { index });
  for (const [index, isTaken] of record[field.wVitalityChests].entries())
    if (!isTaken) await me.tries(tasks.getWeekVitalityChest, { index });
  await me.tries(tasks.achieveTaskAwardAll);
  await me.repeats(achieve.lvUp);
  if (await me.seesDot('rd_cybUpgrade')) await me.repeats(wall.lvUp);
}

/** The box beside the field: a partner, a pet or items for some stages. */
async function claimStageAwards(me: Traveller): Promise<void> {
  // The comparison with the current stage is strict, so the stage he still stands at is left out.
  // Awards already marked in his progress are skipped, which spares needless commands.
  const { copyId: current, progress } = stageOf(me.player);
  for (const { id: copyId, friend } of rowsOf('t_copy'))
    if (friend && copyId > STAGE_BASE && copyId < current && !progress[isPickAward][copyId])
      await me.tries(copies.normalAward, { copyId });
}

/**
 * Goes through a snapshot of the bag: what an item yields during the run is not visited as a new
 * entry until the next run.
 */
async function useItems(me: Traveller): Promise<void> {
  for (const [key, held] of Object.entries(me.player.user[user.bag])) {
    const itemId = Number(key);
    const type = rowOf('t_item', itemId)?.type;
    // An item may need another one to be opened. Where the amount is not given, one per piece is
    // assumed.
    const [lock, keys = 1] = rowOf('t_itemLogic', itemId)?.needItems ?? [];
    // The keys are counted now and not taken from the snapshot, since an earlier item may have
    // used some. With 5 keys and 2 needed for each piece, 2 pieces can be opened.
    const opened = lock === undefined ? held : Math.floor(me.player.count(lock) / keys);
    // The smallest of the three limits wins: 10 held and 2 that can be opened give 2, while 250
    // held without a lock give 99.
    const count = Math.min(held, opened, MOST_USED);
    // Gifts and medals have commands of their own that take no count, so the count above matters
    // only for the kinds in USED.
    if (type === kind.gift) await me.tries(pets.useTrumpItem, { itemId });
    else if (type === kind.medal) await me.tries(medal.activeMedal, { warPrintedId: itemId });
    else if (USED.has(type) && count > 0 && mayWear(me.player, itemId))
      await me.tries(bag.itemUse, { itemId, count, index: 0 });
  }
}

/** Buys from the grocer until he has so many. */
export async function stockUp(me: Traveller, itemId: number, count: number): Promise<void> {
  const type = shopTypeKey.normal;
  // The index is the place among the rows of this shop type, not in the whole table, hence the
  // filter before the search.
  const index = rowsOf('c_shop')
    .filter((row) => row.type === type)
    .findIndex((row) => row.itemId === itemId);
  // Leaving here also keeps the amount below positive: with 20 held and 50 wanted he buys 30.
  if (me.has(itemId, count)) return;
  await me.tries(shop.getShopData, { type });
  await me.tries(shop.buy, { type, index, num: count - me.player.count(itemId) });
}

/**
 * Finishes the running hire before starting another: shorten the wait, take the outcome, then
 * choose whom to send for. If time is still left after the speeding up, the rest is put off to a
 * later run.
 */
async function hire(me: Traveller): Promise<void> {
  // A function, so that the data is looked up again after each command that may have changed it.
  const camp = () => me.player.user[user.employData] as EmployData;
  await me.tries(employ.getEmployData);
  // The break on a refusal matters: without it the loop would go on for as long as time and
  // speed-up items remain.
  while (camp().eper?.leftTime && me.has(item.employSpeed)) if (!(await me.tries(employ.reduceCD))) break;
  const { eper } = camp();
  if (eper?.leftTime) return;
  // A success has two rewards, at index 0 and 1; a failure has its own command. With no hire at
  // all neither is given.
  if (eper?.succ) for (const index of [0, 1]) await me.tries(employ.employReward, { index });
  else if (eper) await me.tries(employ.getFeedBack);
  // Only tasks that are not yet done count, so a tier stops being wanted once its task is
  // fulfilled.
  const wanted = renewedGoals(me.player).flatMap(({ task: row, isDone }) => (isDone ? [] : [row.cTaskType]));
  // The list starts at tier 3: tier 4 looks at place 1, and tiers 5 and 6 share one task type.
  const isWanted = (tier: number): boolean =>
    wanted.includes([task.employ3, task.employ4, task.employerSNum, task.employerSNum][tier - 3]);
  const offered = (): number => camp().eplist.findIndex(({ id }) => isWanted(id));
  // Refreshes at most once in a run, and only if a tier from 3 to 5 is wanted, none is on offer
  // and the savings are there.
  if (offered() < 0 && [3, 4, 5].some(isWanted) && me.has(item.diamond, SAVINGS))
    await me.tries(employ.refreshEmploy);
  const tiers = camp().eplist.map(({ id }) => id);
  // Takes the first wanted offer, or else the lowest tier: for tiers 4, 2 and 3 with none wanted,
  // that is index 1.
  await me.tries(employ.employ, { index: offered() < 0 ? tiers.indexOf(Math.min(...tiers)) : offered() });
}

/** Taking what is given, and small deeds for tasks. */
export const collecting: Errands = {
  entrust: { every: 0, run: followEntrust },
  tasks: { every: 3, run: claimTasks },
  stageAwards: { every: 2, run: claimStageAwards },
  mail: {
    every: 5,
    entrusts: [entrust.getMail],
    async run(me) {
      await me.tries(mail.getList);
      if (await me.seesDot('rd_mailReceive')) await me.tries(mail.pickAllItems);
    },
  },
  signing: { opening: 'sign', every: 120, run: (me) => me.tries(sign.sign) },
  bag: { every: 2, run: useItems },
  keys: { opening: 'shop', tasks: [task.openCopperChest], run: (me) => stockUp(me, item.copperKey, 2) },
  shopping: {
    opening: 'shop',
    tasks: [task.shopBuy],
    // Asking for one more than he holds makes stockUp buy exactly one: with 12 in the bag the goal
    // is 13. A fixed goal would buy nothing once it was reached.
    run: (me) => stockUp(me, item.intensify, me.player.count(item.intensify) + 1),
  },
  chat: {
    tasks: [task.chat],
    run: (me) => me.tries(chat.sendData, { channelType: channel.selfServer, content: '大家好' }),
  },
  joining: {
    opening: 'guild',
    entrusts: [entrust.hasGuild],
    async run(me) {
      // go first brings him back to the field, so the list is opened afresh and not under some
      // other window.
      await me.go(to.GuildMain);
      await me.tap(['m_list_Guild', '史莱姆之友', 'Join']);
    },
  },
  donating: {
    opening: 'guildDonate',
    tasks: [task.guildPersonAct],
    run: (me) => me.tries(guild.pickAct, { actId: rowsOf('c_guildAct')[0].id }),
  },
  mercenaries: { opening: 'mercenary', every: 2, entrusts: [entrust.employNum], run: hire },
  slotMachine: {
    entrusts: [entrust.labaPet, entrust.giftLabaNum],
    run: (me) => me.tries(shop.laba, { type: 0, guide: 0, num: 1 }),
  },
};
