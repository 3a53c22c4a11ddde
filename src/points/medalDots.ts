/*
 * Decides the dots of the medal cup, its capsules and the medal titles by asking the medal entity.
 * One group gathers the cup and the titles, and the growth list asks that group with an empty
 * record, since nothing here depends on a hero.
 */
import { Game } from '../core/app/Game';
import { prop_PointEntity as dot } from '../defs/models/pointEntity';
import { isUsable } from '../model/medal/capsules';
import { any, type DotTable } from './dots';

const medals = () => Game.getEntity('medalEntity');

const getMedalCapsuleList = (): boolean[] => medals().getCapsuleList().map(isUsable);

/**
 * Each medal tells two points, one for activating and one for strengthening. Either is enough for
 * the buttons above: false and true still light rd_medalTitle.
 */
const getMedalList = () =>
  medals()
    .getMedalTitleList()
    .map(({ medalId }) => ({
      [dot.rd_default1]: medals().checkMedalActive(medalId).success,
      [dot.rd_default2]: medals().checkMedalStrength(medalId).success,
    }));

export const checkGrowMedal = (): boolean => any('rd_medalGroup1')({});

export const medalDots = {
  rd_medalGroup1: {
    tells: {
      rd_medalCup: any('rd_medalGroup2'),
      rd_medalTitle: any('rd_medalTitleChange', 'rd_medalTitleList'),
    },
  },
  rd_medalGroup2: {
    tells: {
      rd_medalCupCapsule: any(getMedalCapsuleList),
      rd_medalCupUpgrade: () => medals().checkMedalCupUpgrade().success,
    },
  },
  rd_medalCapsuleList: getMedalCapsuleList,
  rd_medalTitleChange: () => medals().checkMedalChange(),
  rd_medalTitleList: getMedalList,
  rd_medalTitleStrength: ({ medalId }: { medalId: number }) => medals().checkMedalStrength(medalId).success,
} satisfies DotTable;
