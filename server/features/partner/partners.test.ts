/*
 * Plays requests through a test playground and checks how partners join, fight, claim chapters and
 * strengthen their hero. One test sends no request and compares the partners' texts with the
 * content of the activities instead. The others start from one prepared player, change his state
 * directly and then send requests; refusals are recognised by the message code in the thrown
 * error.
 */
import { expect, test } from 'vitest';
import { heroPropKey } from '../../../src/defs/enums/heroes';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode } from '../../../src/defs/tables/rowIds';
import { PARTNER_ITEMS, partnerPlace } from '../../../src/rules/partner';
import { plans } from '../../../content/activities/calendar';
import { rowOf, rowsOf } from '../../../content/data';
import { STAR_SAND } from '../../../content/tables/partner';
import { languageTable } from '../../../content/texts';
import { newPartner } from '../../players/newPlayer';
import { Playground } from '../../testing/Playground';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const FIRST_FRIENDSHIP = 101;

function leader() {
  const guest = new Playground(Date.UTC(2027, 0, 4)).join();
  guest.player.user[user.lvl] = 150;
  guest.player.settle();
  return { guest, player: guest.player, hid: guest.player.state.heroes[0][hero.id] };
}

test('a partner given as an item joins once; his twin brings sand', () => {
  const { guest, player, hid } = leader();
  // The first copy puts 102 in the team; the second finds him there and turns into 100 sand.
  player.give([[PARTNER_ITEMS + 102, 2]]);
  guest.ask('a_hero_saveHeroTmpId', { hid, tid: 1 });
  expect([
    102 in player.user[user.heroData],
    player.count(PARTNER_ITEMS + 102),
    player.count(STAR_SAND),
  ]).toEqual([true, 0, 100]);
});

test('whoever is said to come with limited activities is given by one of them', () => {
  const limited = Object.values(plans).filter(({ when }) => when !== 'always');
  // Replaces recharge ids by their rows, so that partners given through a recharge are found in
  // the text too.
  const gifts = JSON.stringify(limited, (name, value) =>
    name === 'rechargeIds' ? (value as number[]).map((id) => rowOf('c_recharge', id)) : value,
  );
  const texts = languageTable();
  const invited = rowsOf('t_hero').filter(({ getDesc }) => texts[getDesc!].includes('限时活动'));
  // An empty list would let the next check pass without testing anything.
  expect(invited).not.toEqual([]);
  expect(invited.flatMap(({ id }) => (gifts.includes(String(PARTNER_ITEMS + id)) ? [] : id))).toEqual([]);
});

test('only an owned partner of the same job fights', () => {
  const { guest, player, hid } = leader();
  // Owning him makes the second refusal come from the job and not from a missing partner.
  player.user[user.heroData][201] = newPartner();
  player.settle();
  expect(() => guest.ask('a_hero_saveHeroTmpId', { hid, tid: 101 })).toThrow(
    `refused with ${id_c_msgCode.noHero}`,
  );
  expect(() => guest.ask('a_hero_saveHeroTmpId', { hid, tid: 201 })).toThrow(
    `refused with ${id_c_msgCode.paramsError}`,
  );
});

test('chapters are claimed in their order, when done, and once', () => {
  const { guest, player } = leader();
  player.user[user.heroData][1][partnerPlace.star] = 3;
  player.settle();
  const claim = (index: number) => () => guest.ask('a_hero_receiveHeroTask', { heroId: 1, index });
  // Chapter 1 is refused while chapter 0 is unclaimed and goes through after that. Chapter 2 is
  // refused although its predecessor is claimed, because its own task is not done.
  expect(claim(1)).toThrow(`refused with ${id_c_msgCode.giftNonstandard}`);
  claim(0)();
  expect(claim(0)).toThrow(`refused with ${id_c_msgCode.hasReceivedReward}`);
  claim(1)();
  expect(claim(2)).toThrow(`refused with ${id_c_msgCode.giftNonstandard}`);
});

test('a gift makes the hero of the job as much stronger as the page says', () => {
  const { guest, player } = leader();
  player.give([[620, 10]]);
  player.settle();
  const attack = () => player.state.heroes[0][hero.propArr][heroPropKey.attackTemp];
  const before = attack();
  guest.ask('a_talisman_giveGiftToHero', { tempId: 1 });
  // Takes the value of the second pair in the row, the one compared with the attack gained.
  const [, [, told]] = rowOf('t_heroGift', FIRST_FRIENDSHIP)!.properties!;
  expect(attack() - before).toBe(told);
});
