/*
 * Resolves the id in a request to a table row, the hero of the matching job and that hero's own
 * entry for the arms. The getters work out their values from the entry at each call, and grow
 * changes it in place, so nothing has to be written back to the player.
 */
import { parameters, rowOf } from '../../../content/data';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { type Extension, extensionOf, FIRST_AFFIX_SLOTS } from '../../../src/rules/devilArms';
import { readNumbers } from '../../../src/rules/text/parameters';
import { jobOf } from '../../players/heroOf';
import { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { key } from '../../services/input';
import { refuse } from '../../services/refuse';

const hero = dsConsts.HeroEntity;
const { heroData, extData } = dsConsts.ExUserData;

/** The arms that a request names, with the hero who has them. */
export class Arms {
  readonly row: NamedRow<'t_magicKing'>;
  readonly owner: HeroRecord;
  /**
   * By place: level, gathered experience, worn affixes, extension steps bought, and the fighting
   * skills that follow from the affixes.
   */
  readonly record: HeroRecord[typeof hero.magicKingData][number];

  constructor(player: Player, sent: unknown) {
    this.row = rowOf('t_magicKing', key(sent)) ?? refuse('noCareer');
    this.owner = player.state.heroes.find((one) => jobOf(one) === this.row.job) ?? refuse('noCareer');
    this.record = this.owner[hero.magicKingData][this.row.id];
  }

  get level(): number {
    return this.record[0];
  }
  get isTop(): boolean {
    return !rowOf('t_magicKingLvl', this.level + 1);
  }
  /** 0 where a grade ends. */
  get needExp(): number {
    return rowOf('t_magicKingLvl', this.level)?.needExp ?? 0;
  }
  get extension(): Extension {
    return extensionOf(this.record[3], readNumbers(parameters[id_c_game.magicKingCfg]![4]));
  }
  get slots(): number {
    return (rowOf('t_magicKingLvl', this.level)?.limit ?? FIRST_AFFIX_SLOTS) + this.extension.steps;
  }

  /** Turns the gathered experience into levels, up to the end of the grade. */
  grow(): void {
    // The level rises after the body, so each round takes off the need of the level being left.
    // With needs of 100 and 120, 230 experience gives two levels and leaves 10. Without the test
    // for a need above 0, the loop would run on past the end of a grade.
    for (; !this.isTop && this.needExp > 0 && this.record[1] >= this.needExp; this.record[0]++) {
      this.record[1] -= this.needExp;
    }
  }

  get answer(): object {
    return { [heroData]: this.owner, [extData]: this.row.id };
  }
}
