import { HeroEntity } from './HeroEntity';
import { type EquipBag, type FightData, fightPlace, type HeroRecord, type OtherData } from './records';

/** What is known of another player; senders may leave fields out. */
export interface PlayerInfo {
  name?: string;
  id?: number | string;
  guildId?: number | string;
  guildName?: string;
  equipBag?: EquipBag;
}

/** A hero of another player. All heroes of that player share `fightData`. */
export function createNewEnemy(
  record: HeroRecord,
  fightData: FightData = [],
  otherData: OtherData = [],
  info?: PlayerInfo,
): HeroEntity {
  const hero = new HeroEntity();
  hero.isSelf = false;
  hero.fightData = fightData;
  hero.otherData = otherData;
  hero.set(record);
  if (info) {
    hero.playerName = info.name;
    hero.playerId = info.id;
    hero.guildId = info.guildId;
    hero.guildName = info.guildName;
    hero.equipBag = info.equipBag;
  } else {
    hero.playerName = fightData[fightPlace.name] as string | undefined;
  }
  hero.initSkill();
  return hero;
}
