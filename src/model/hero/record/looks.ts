/*
 * Decides which cloth and wing a hero is drawn with. For the player's own heroes the answer comes
 * from the player's live data, for others from the `otherData` list they were created with.
 */
import { prop_HeroManagerEntity } from '../../../defs/models/heroManagerEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_wing, t_hero_displayID, t_wing_displayID } from '../../../defs/tables/columns';
import { wornArtifactOf } from '../../../rules/partner';
import { splitText } from '../../../rules/text/parameters';
import type { PartnerMap } from '../HeroManagerEntity';
import type { HeroEntity } from './HeroEntity';
import { lookPlace, wingPlace } from './records';

/**
 * A worn artifact or a sent cloth wins; otherwise `skinid` picks an entry of the template's list,
 * so 1 in '2011,2012' gives '2012'.
 */
export function getClothDisplayID(hero: HeroEntity, skinid: number): string {
  const own = hero.isSelf
    ? wornArtifactOf(hero.heroManagerEntity.get<PartnerMap>(prop_HeroManagerEntity.heroData)?.[hero.tempId])
    : (hero.otherData[lookPlace.cloth] as string | number | undefined);
  return String(own || splitText(hero.cfg?.[t_hero_displayID])[skinid]);
}

export function getWingDisplayID(hero: HeroEntity): number | string | undefined {
  if (!hero.isSelf) return hero.otherData[lookPlace.wing] as number | undefined;
  const { wingData } = hero;
  // At level 0 the hero has no wing to show.
  return wingData[wingPlace.lvl]
    ? getItemById(cfg_t_wing, wingData[wingPlace.id])?.[t_wing_displayID]
    : undefined;
}

/**
 * The awakened fairy that the player displays replaces the wing; 0 means none and falls through.
 */
export function getWingInFight(hero: HeroEntity): number | string | undefined {
  const fairy = hero.isSelf && hero.userEntity.get<number>(dsConsts.UserEntity.elfWakingAppear);
  return fairy || hero.getWingDisplayID();
}
