/*
 * Sends the start and the end of fights to the server and turns the start answers into the rival
 * heroes. A fight against a player is kept in `pk.pending` between the two requests, so an end
 * without a start before it sends nothing. Staged fights keep no such state: their caller passes
 * the robot's id both times.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { splitText } from '../../rules/text/parameters';
import { type FightReport, rivalsOf } from '../arena/duels';
import type { HeroEntity } from '../hero/record/HeroEntity';
import { type FightData, fightPlace } from '../hero/record/records';
import type { PkOutEntity } from './PkOutEntity';

const field = dsConsts.ExPkOut;

export interface Challenge {
  enemyId: number;
  /** As in `PvpBattleType`. */
  fightType: number;
  isRevenge?: number;
}

/** Fights against players, and the staged ones against teams that the server makes up. */
export const fights = {
  commands: {
    [cmdID.start]: (pk: PkOutEntity, { enemyId, fightType, isRevenge }: Challenge): void => {
      // A second start replaces a fight not yet reported.
      pk.pending = { enemyId, fightType, isRevenge: isRevenge ?? 0 };
      pk.ask(cmdID.start, 'a_pkOut_start', { enemyId, fightType, isRevenge });
    },
    [cmdID.end]: (pk: PkOutEntity, report: FightReport): void => {
      const { pending } = pk;
      // Cleared before the request, so reporting the same fight twice sends it once.
      pk.pending = undefined;
      // The report is spread last, so its fields win over those of the challenge where names
      // coincide.
      if (pending) pk.ask(cmdID.end, 'a_pkOut_end', { ...pending, ...report });
    },
    [cmdID.fakeStart]: (pk: PkOutEntity, robot: { robotId: number; fightType: number }): void =>
      pk.ask(cmdID.fakeStart, 'a_pkOut_startPlot', robot),
    [cmdID.fakeEnd]: (pk: PkOutEntity, { robotId }: { robotId: number }): void =>
      pk.ask(cmdID.fakeEnd, 'a_pkOut_endPlot', { robotId }),
  },

  answers: {
    [cmdID.start]: (pk: PkOutEntity, answer: PlainRecord = {}): HeroEntity[] => {
      pk.merge(answer[field.pkOutData]);
      return rivalsOf(answer, field);
    },
    [cmdID.end]: (pk: PkOutEntity, result: PlainRecord = {}): PlainRecord => {
      pk.merge(result[dsConsts.FightResult.updatePkOut]);
      // The field offers the first enemy, who may be gone now.
      pk.publish('cp_enemyList');
      return result;
    },
    [cmdID.fakeStart]: (_pk: PkOutEntity, answer: PlainRecord = {}): HeroEntity[] => {
      // The names come as one text joined by underscores: 'A_B' is split into 'A' and 'B' for the
      // rivals.
      const names = (answer[field.fightData] as FightData | undefined)?.[fightPlace.name] as
        string | undefined;
      return rivalsOf(answer, field, splitText(names, '_'));
    },
    [cmdID.fakeEnd]: (_pk: PkOutEntity, answer: PlainRecord = {}) => answer,
  },
} satisfies Feature<'pkOutEntity'>;
