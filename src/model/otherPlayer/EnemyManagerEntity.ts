/*
 * Holds the heroes and the fight data of one other player and looks heroes up by index, by job or
 * by selection. Both come from a single answer, which meet takes apart and which replaces them
 * together. The selected index is no field here: it is the published value cp_heroChange, which
 * the command for changing heroes sets. The features passed to FeatureModel supply the values,
 * commands and answers that work on this state.
 */
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { prop_EnemyManagerEntity as key } from '../../defs/models/enemyManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { HeroEntity } from '../hero/record/HeroEntity';
import { createNewEnemy } from '../hero/record/createNewEnemy';
import {
  type ArmRecord,
  type EquipBag,
  type FightData,
  fightPlace,
  type HeroRecord,
  type OtherData,
} from '../hero/record/records';
import { abyssEquips, type AbyssEquips, type HolyParts } from '../abyss/worn';
import { devilArm } from '../devilArms/worn';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    enemyManagerEntity: EnemyManagerEntity;
  }
}

const show = dsConsts.ShowHeroData;
const { id: heroId } = dsConsts.HeroEntity;

/** The heroes of one other player: the last one whom a screen asked for. */
export class EnemyManagerEntity extends FeatureModel('enemyManagerEntity', key, features) {
  /**
   * Sorted by id, so an index into this list is not the position the hero had in the answer.
   */
  private heroes: readonly HeroEntity[] = [];
  private fightData: FightData = [];

  constructor() {
    super();
    // selectedIndex reads this value with a non-null assertion, so it needs a number from the
    // start.
    this.tell('cp_heroChange', 0);
  }

  /** Takes the place of whoever was shown before. */
  meet(answer: PlainRecord): void {
    // A part that the answer lacks counts as empty, so an empty answer leaves no heroes.
    const looks = (answer[show.otherDataList] ?? []) as readonly (OtherData | undefined)[];
    const equipBag = (answer[show.equipBag] ?? {}) as EquipBag;
    // Set before the heroes are built, because createNewEnemy is given it.
    this.fightData = (answer[show.fightData] ?? []) as FightData;
    // The looks are matched by position in the answer, so the sorting has to come last. With
    // heroes 12 and 9, looks[0] belongs to 12, although that hero ends up at index 1.
    this.heroes = ((answer[show.heroList] ?? []) as readonly HeroRecord[])
      .map((record, i) => createNewEnemy(record, this.fightData, looks[i], { equipBag }))
      .sort((a, b) => Number(a.get(heroId)) - Number(b.get(heroId)));
  }

  readonly createNewEnemy = createNewEnemy;

  // ---- the player and his heroes

  getLvl(): number | undefined {
    return this.fightData[fightPlace.lvl] as number | undefined;
  }
  getUserName(): string | undefined {
    return this.fightData[fightPlace.name] as string | undefined;
  }

  /** By their ids. */
  get heroList(): readonly HeroEntity[] {
    return this.heroes;
  }
  get selectedIndex(): number {
    return this.get(key.cp_heroChange)!;
  }
  get selectedHero(): HeroEntity | undefined {
    // Undefined when the index points past the last hero, or before any player was met.
    return this.heroes[this.selectedIndex];
  }
  getHeroByIndex(index: number): HeroEntity | undefined {
    return this.heroes[index];
  }
  getHeroByJob(job: number): HeroEntity | undefined {
    // If two heroes share a job, the one with the lower id is found.
    return this.heroes.find((hero) => hero.job === job);
  }

  // ---- what they have

  getDevilArmsInfo(armsId: number): ArmRecord | undefined {
    return devilArm(this, armsId);
  }
  getAbyssEquipList(index = this.selectedIndex): AbyssEquips {
    return abyssEquips(this.getHeroByIndex(index));
  }
  getAbyssHFInfo(index = this.selectedIndex): HolyParts | null {
    return this.getAbyssEquipList(index).abyss;
  }
}
