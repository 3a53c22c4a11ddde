import { fightValue, propertiesOf } from '../../../content/growth';
import { ROBOTS } from '../../../content/robots';
import { heroPropKey as prop } from '../../../src/defs/enums/heroes';
import { entrustTaskTypeKey } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Deeds } from '../../players/Deed';
import { newHero } from '../../players/newPlayer';
import { dressed } from '../../players/shownHeroes';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { type Feature, keepsake } from '../Feature';

const hero = dsConsts.HeroEntity;
const field = dsConsts.ExPkOut;
/** A team falls after about so many blows of each of the player's heroes, and needs so many for his leader. */
const BLOWS = { taken: 22, given: 60 };
/** Above all ids of players. */
const FIRST_ROBOT = 900_000_000;

const stageOf = keepsake('stagedFight', () => ({ robotId: 0 }));

const deeds = { stagedFights: { entrust: entrustTaskTypeKey.battleGuide1 } } satisfies Deeds;

/** The cast is made to measure, so that the fight is a short one for every player. */
function castOf({ state: { heroes } }: Player, robotId: number): HeroRecord[] {
  const team = ROBOTS[robotId]!;
  const attack = heroes.reduce(
    (sum, { [hero.propArr]: own }) => sum + fightValue(own, prop.attack, prop.attackTemp),
    0,
  );
  const health = fightValue(heroes[0][hero.propArr], prop.maxHp, prop.maxHpTemp);
  return team.map(([, template], place) => {
    const level = heroes[0][hero.lvl];
    const properties = propertiesOf({ template, level, slots: {} });
    // The first is the weakest, and so the one who speaks.
    properties[prop.maxHp] = Math.ceil((attack * BLOWS.taken) / team.length) + place;
    properties[prop.attack] = Math.ceil(health / BLOWS.given / team.length);
    return {
      ...newHero(FIRST_ROBOT + robotId, place, template),
      [hero.lvl]: level,
      [hero.propArr]: properties,
    };
  });
}

/** The place of the avatar in the fight data. */
const AVATAR = 11;

/** The opponents of the story's staged fights. */
export const stagedFights: Feature = {
  deeds,
  answers: {
    a_pkOut_startPlot({ player }, args) {
      const robotId = whole(args.robotId);
      const team = ROBOTS[robotId] ?? refuse('paramsError');
      const [[, template, clothes = template]] = team;
      stageOf(player).robotId = robotId;
      return {
        [field.heroList]: castOf(player, robotId),
        [field.otherDataList]: team.map(([, , clothes]) => dressed(clothes)),
        [field.fightData]: Object.assign(
          [player.user[dsConsts.UserEntity.lvl], 0, team.map(([name]) => name).join('_')],
          { [AVATAR]: clothes },
        ),
      };
    },

    /** A fight that was broken off counts as well: the report does not tell, and the story goes on. */
    a_pkOut_endPlot({ player }, args) {
      const stage = stageOf(player);
      if (whole(args.robotId, 1) !== stage.robotId) refuse('abnormalData');
      stage.robotId = 0;
      player.did(deeds.stagedFights);
      return {};
    },
  },
};
