import { buildData } from '../../content/data';
import { propertiesOf } from '../../content/growth';
import { languageTable } from '../../content/texts';
import { newHero, newPlayer } from '../../server/players/newPlayer';
import type { PlayerState } from '../../server/players/records';
import { Game } from '../../src/core/app/Game';
import { initModels, PLAYER_MODELS } from '../../src/core/login/initModels';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { setTableSource, useJson } from '../../src/defs/tables/access';
import { setLangTexts } from '../../src/defs/util/lang';
import { registerModels } from '../../src/model/models';
import { useQuietFiles } from './quietFiles';

type Entrant = Pick<PlayerState, 'user' | 'heroes'>;

const login = dsConsts.LoginData;
const hero = dsConsts.HeroEntity;
const SKILLS = 6;
const PLAYER = 7;

/** The game without a connection. */
class QuietGame extends Game {
  protected override initNetwork(): void {}
}

/** Heroes as they are at a level, without equipment. */
export function heroesAt(level: number, count: number, owner = PLAYER) {
  return [1, 2, 3, 4].slice(0, count).map((template, place) =>
    Object.assign(newHero(owner, place, template), {
      [hero.lvl]: level,
      [hero.skillLvlArr]: Array<number>(SKILLS).fill(level),
      [hero.propArr]: propertiesOf({ template, level, slots: {} }),
    }),
  );
}

/** A player who has nothing but his level and four heroes. */
export function plainPlayer(level: number): Entrant {
  const { user } = newPlayer({ id: PLAYER, accountId: PLAYER, serverId: 1, name: '暮色旅人' }, 0);
  user[dsConsts.UserEntity.lvl] = level;
  return { user, heroes: heroesAt(level, 4) };
}

/** Starts the game with its own data, texts, layouts and models, and a player who has entered it. */
export async function startQuietGame({ user, heroes }: Entrant): Promise<void> {
  const data = buildData();
  setTableSource({ loaded: (path) => data[path], remoteUrl: () => '', fetch: () => {} });
  useJson(true);
  setLangTexts(languageTable());
  registerModels();
  await useQuietFiles();
  new QuietGame().run();
  initModels(PLAYER_MODELS, { [login.user]: user, [login.heroList]: heroes });
}
