import { parameters } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { otherBuffIdKey as buff } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { DAY } from '../../../src/rules/time/serverDays';
import { keepsake } from '../../players/keepsake';
import type { ById } from '../../players/records';
import { daysLater, hourOf, isWaiting } from '../../services/serverDay';
import type { Call } from '../Feature';
import { postMail, postMore, type Letter } from '../mail/mails';

const user = dsConsts.UserEntity;

const lettersOf = keepsake<{ at: number; since?: number; letter: Letter }[]>('owedLetters', () => []);
/** By card: the next morning on which it pays. */
const morningsOf = keepsake<ById<number>>('cardMornings', () => ({}));

/** On how many mornings a card still pays, counted up to its end. */
interface Unpaid {
  end: number;
  days: number;
}

/** By card. */
const unpaidOf = keepsake<Partial<ById<Unpaid>>>('unpaidMornings', () => ({}));

const PAYING_HOUR = 5;
const CARDS = [
  { id: buff.month, name: '月卡', fromName: '瓦尔基里', diamonds: parameters[id_c_game.mouthlycard]![4]! },
  { id: buff.week, name: '周卡', fromName: '阿尔忒弥斯', diamonds: parameters[id_c_game.mouthlycard]![5]! },
];

/** Promises a letter after some days, whatever becomes of its activity. `sendOwed` posts it. */
export function owe({ player, now }: Call, days: number, letter: Letter): void {
  lettersOf(player).push({ at: daysLater(now, days), since: now, letter });
}

/** A card pays once for each day that was bought, whatever the clock does. */
function countUnpaid({ player, now }: Call, id: number, end: number): Unpaid {
  const known = unpaidOf(player)[id];
  if (known?.end === end) return known;
  // Cards of earlier versions were not counted.
  const from = known ? Math.max(now, known.end) : Math.min(now, morningsOf(player)[id] ?? now);
  const days = (known?.days ?? 0) + Math.max(0, Math.ceil((end - from) / DAY));
  return (unpaidOf(player)[id] = { end, days });
}

function payCards(call: Call): void {
  const { player, now } = call;
  for (const { id, name, fromName, diamonds } of CARDS) {
    const end = player.user[user.buff][id]?.[1];
    if (end === undefined) continue;
    const mornings = morningsOf(player);
    const unpaid = countUnpaid(call, id, end);
    const today = hourOf(now, PAYING_HOUR);
    const next = today > now ? today : daysLater(today, 1);
    if (now < end) mornings[id] = Math.min(mornings[id] ?? next, next);
    let due = 0;
    for (; mornings[id] <= Math.min(now, end); mornings[id] = daysLater(mornings[id], 1)) due++;
    if (now >= end) delete mornings[id];
    due = Math.min(due, unpaid.days);
    if (due === 0) continue;
    unpaid.days -= due;
    postMore(call, {
      type: mailTypeKey.admin,
      fromName,
      title: `${name}每日钻石`,
      content: '早上好，这是每天的祝福。',
      items: { [item.diamond]: due * diamonds },
    });
  }
}

/**
 * Sends the letters that are due: those that were promised, and the cards' diamonds of each morning. They expire, so
 * they wait until the player is there, whatever others do for him meanwhile.
 */
export function sendOwed(call: Call): void {
  if (!call.game.online.has(call.player.id)) return;
  const owed = lettersOf(call.player);
  for (const due of owed.filter(({ at, since = 0 }) => !isWaiting(since, at - since, call.now))) {
    owed.splice(owed.indexOf(due), 1);
    postMail(call, due.letter);
  }
  payCards(call);
}
