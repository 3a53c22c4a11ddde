/*
 * Works out which suits a hero's spirit pieces make up and what these bring. `activateSuits`
 * stores the suits in `spiritData`, after two places of which the first holds the fighting skills.
 * `suitProperties` reads that stored state and not the pieces, so it is only as fresh as the last
 * call of `activateSuits`.
 */
import { rowOf } from '../../../content/data';
import { suitId } from '../../../content/tables/spirit';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { isApparatusSpirit } from '../../../src/defs/util/equipSlots';
import { SUIT_SIZES } from '../../../src/rules/suits';
import { Player } from '../../players/Player';
import type { HeroRecord, Piece } from '../../players/records';
import { fightingSkills, skillProperties } from '../../players/suitSkills';
import { pieceIn } from '../../players/worn';

const hero = dsConsts.HeroEntity;

export const SPIRIT_PARTS = Object.values(slot).filter(isApparatusSpirit);

/**
 * Slots that are closed or empty are left out, so the places in the result say nothing about the
 * slot.
 */
export const spiritsOf = (player: Player, record: HeroRecord): Piece[] =>
  SPIRIT_PARTS.map((part) => pieceIn(player, record, part)).filter((piece) => piece !== undefined);

/**
 * The lists of suits are in the order of `SUIT_SIZES`, and the size picks the column with the
 * skill.
 */
function suitSkills(record: HeroRecord): Pairs {
  const [, , ...suits] = record[hero.spiritData];
  return SUIT_SIZES.flatMap((size, i) =>
    suits[i].map((id) => rowOf('t_itemEquipSpiritRes', id)![`skill${size}`]!),
  );
}

/** A suit has the colour of the poorest among the best pieces of its kind that make it up. */
export function activateSuits(player: Player, record: HeroRecord): void {
  const rows = spiritsOf(player, record).map(([template]) => rowOf('t_itemEquipSpiritRes', template)!);
  // The best colours come first, which the choice by place below depends on.
  rows.sort((a, b) => b.color! - a.color!);
  const kinds = [...new Set(rows.map(({ spiritType }) => spiritType!))];
  const [two, four, six] = SUIT_SIZES.map((size) =>
    kinds.flatMap((kind) => {
      // Pieces of one kind with colours 5, 5, 4 and 3 give a suit of two in colour 5 and one of
      // four in colour 3. For six there is no such piece, so no suit.
      const last = rows.filter(({ spiritType }) => spiritType === kind).at(size - 1);
      return last ? [suitId(kind - 1, last.color!)] : [];
    }),
  );
  // Stored before the skills are worked out, because `suitSkills` reads the suits from the record.
  record[hero.spiritData] = [[], [], two, four, six];
  record[hero.spiritData][0] = fightingSkills(suitSkills(record));
}

export const suitProperties = (record: HeroRecord): Pairs => skillProperties(suitSkills(record));
