import '../tables';
import { saidTexts } from '../tables/words';
import './help';
import './messages';
import { abyss } from './abyss';
import { activities } from './activity/activities';
import { arena } from './arena';
import { bossBattles } from './boss/bossBattles';
import { bosses } from './boss/bosses';
import { cafe } from './cafe';
import { common } from './common';
import { copies } from './copy/copies';
import { devilArms } from './devilArms';
import { equipment } from './equip';
import { fairies } from './fairy';
import { fishing } from './activity/fishing';
import { forge } from './forge';
import { growth } from './growth';
import { guild } from './guild/guild';
import { guildWar } from './guild/guildWar';
import { heroes } from './hero/heroes';
import { hud } from './hud';
import { jobs } from './hero/jobs';
import { magic } from './magicSchool';
import { mercenaries } from './mercenary';
import { partners } from './partner';
import { pets } from './pet';
import { shops } from './shop';
import { spirits } from './spirit';
import { stars } from './starSign';
import { stories } from './stories';
import { tasks } from './task';
import { taunts } from './taunts';
import { wordsOf, type Texts, type Words } from './text';
import { time } from './time';
import { titles } from './medal';
import { tower } from './copy/tower';
import { unlocks } from './unlocks';

/**
 * Texts with ids of their own, which the program knows by their names. The game data says its own with `say`,
 * which gives them their ids.
 */
export const FEATURES: Record<string, Texts> = {
  abyss,
  activities,
  arena,
  bossBattles,
  bosses,
  cafe,
  common,
  copies,
  devilArms,
  equipment,
  fairies,
  fishing,
  forge,
  growth,
  guild,
  guildWar,
  heroes,
  hud,
  jobs,
  magic,
  mercenaries,
  partners,
  pets,
  shops,
  spirits,
  stars,
  stories,
  tasks,
  taunts,
  time,
  titles,
  tower,
  unlocks,
};

/** One table of several; an id that stands in two of them is a mistake. */
export function texts(parts: Readonly<Record<string, Texts>>): Texts {
  const homes = new Map<string, string>();
  for (const [home, part] of Object.entries(parts)) {
    for (const id of Object.keys(part)) {
      const other = homes.get(id);
      if (other) throw new Error(`Text ${id} stands in ${other} and in ${home}`);
      homes.set(id, home);
    }
  }
  return Object.assign({}, ...Object.values(parts)) as Texts;
}

/** Every text of the game by language id: the content of the client's language file. */
export const languageTable = (): Words => wordsOf(texts({ ...FEATURES, 'the game data': saidTexts() }));
