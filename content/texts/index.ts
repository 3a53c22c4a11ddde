import '../tables';
import { saidTexts } from '../tables/words';
import './help';
import './messages';
import { abyss } from './abyss';
import { activities } from './activities';
import { arena } from './arena';
import { bossBattles } from './bossBattles';
import { bosses } from './bosses';
import { cafe } from './cafe';
import { common } from './common';
import { copies } from './copies';
import { devilArms } from './devilArms';
import { equipment } from './equipment';
import { fairies } from './fairies';
import { fishing } from './fishing';
import { forge } from './forge';
import { growth } from './growth';
import { guild } from './guild';
import { guildWar } from './guildWar';
import { heroes } from './heroes';
import { hud } from './hud';
import { jobs } from './jobs';
import { magic } from './magic';
import { mercenaries } from './mercenaries';
import { partners } from './partners';
import { pets } from './pets';
import { shops } from './shops';
import { spirits } from './spirits';
import { stars } from './stars';
import { stories } from './stories';
import { tasks } from './tasks';
import { taunts } from './taunts';
import type { Texts } from './text';
import { time } from './time';
import { titles } from './titles';
import { tower } from './tower';
import { unlocks } from './unlocks';

/** Texts whose ids the program names. The game data says its own with `say`, which gives them their ids. */
const FEATURES: Record<string, Texts> = {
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
export const languageTable = (): Texts => texts({ ...FEATURES, 'the game data': saidTexts() });
