/*
 * Crawls through the game twice, tapping controls in quick succession and looking for payments
 * that should not have happened. The first crawl compares routes that were paid twice with the
 * UPGRADES list and fails on the others; the second fails on any payment that the hasty crawl
 * reports. Both sets of stops come from everywhere and so share their names, which is why the fast
 * ones get a suffix: without it the later spread would replace the slow ones.
 */
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Route } from '../../../src/defs/protocol/routeArgs';
import { crawl, findDoublePayments, toField } from '../crawl';
import { everywhere } from '../everywhere';
import type { Stops } from '../Stop';

/** Players tap these fast, and every tap counts. */
const UPGRADES: readonly Route[] = [
  'a_hero_upSkill',
  'a_hero_upSkill2',
  'a_hero_strength',
  'a_hero_strength2',
  'a_hero_equipRefine',
  'a_hero_upStar',
  'a_hero_starTop',
  'a_hero_upGem',
  'a_hero_enchant',
  'a_hero_upRealm',
  'a_hero_wearRune',
  'a_hero_wearAllRune',
  'a_hero_upWing',
  'a_hero_wingFos',
  'a_hero_wingFos2Top',
  'a_hero_wingStrength',
  'a_hero_addMagicPoint',
  'a_hero_addMagicExtraPoint',
  'a_hero_holyActivate',
  'a_hero_holyFos',
  'a_hero_actHolyRes',
  'a_hero_magicKingEvolution',
  'a_hero_magicKingUp',
  'a_hero_magicKingUp2',
  'a_hero_magicKingUpteps',
  'a_hero_kingAffixEdit',
  'a_hero_resetAffix',
  'a_hero_addAffixLimit',
  'a_equip_angelDemonLevelUp',
  'a_equip_holyEquipLevelUp',
  'a_equip_compoundHolyEquip',
  'a_equip_compoundEquip',
  'a_equip_inheritedEquip',
  'a_smelt_ringBreak',
  'a_talisman_upTrumpLvl',
  'a_talisman_upTrumpStar',
  'a_talisman_baptizeTrump',
  'a_talisman_upHeroStar',
  'a_talisman_giveGiftToHero',
  'a_user_heroArmsUpgrade',
  'a_user_elfWakingUpgrade',
  'a_user_warPrintedStrength',
  'a_user_upgradeCup',
  'a_user_useCapsule',
  'a_heartStunt_stuMenCulMethods',
  'a_heartStunt_levelUpStarSoul',
  'a_heartStunt_wearStarSoul',
  'a_demonLotus_upLotus',
  'a_demonLotus_lotusAdvance',
  'a_demonLotus_treasureTrain',
  'a_achieve_levelUp',
  'a_achieve_cybLevelUp',
  'a_achieve_jxLevelUp',
  'a_rebirth_rebirth',
  'a_employ_reduceCD',
  'a_user_activeNoble',
  'a_user_nobleReceive',
];

const onSlowLink = everywhere((stop, ways) =>
  stop.step('double taps', async (visit) => {
    // The crawl goes in as a callback, so findDoublePayments decides when it runs and can look at
    // what happens around it.
    const paidTwice = await findDoublePayments(visit, () => crawl(visit, 'twice', ways(visit)));
    // A route in UPGRADES may be paid twice, since two taps there mean two upgrades. A new route
    // of that kind has to join the list, or this step fails.
    const wrong = [...paidTwice].filter((route) => !UPGRADES.includes(route));
    if (wrong.length > 0) throw new Error(`two taps have paid twice for ${wrong.join(', ')}`);
  }),
);

const onFastLink = everywhere((stop, ways) =>
  stop.step('hasty taps', async (visit) => {
    // Worked out before the bag is changed, and used both to recognise the field's menus and to
    // steer the crawl.
    const all = ways(visit);
    // This is the player's own bag, not a copy, so the counts written below are what he really
    // has: 500 of an item become 1, and no entry is removed.
    const bag = visit.player.user[dsConsts.UserEntity.bag];
    // Where something is lacking, more of it is for sale. In the field's menus he has plenty.
    if (!all.includes(toField)) for (const id of Object.keys(bag)) bag[Number(id)] = 1;
    // Must come before the crawl, so that the taps meet the reduced counts.
    await visit.publish();
    const paid = await crawl(visit, 'hastily', all);
    // One payment can be reported from several places; the set names it once.
    if (paid.length > 0) throw new Error([...new Set(paid)].join('\n'));
  }),
);

/** Taps every control twice. */
export default {
  ...onSlowLink,
  ...Object.fromEntries(Object.entries(onFastLink).map(([name, stop]) => [`${name}, on a fast link`, stop])),
} satisfies Stops;
