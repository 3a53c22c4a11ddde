import { CommonState } from '../../defs/consts/states';
import { copyTypeKey } from '../../defs/enums/fights';
import { getItemById } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_copy,
  cfg_t_monster,
  cfg_t_paTaTreasury,
  t_monster_userExp,
  t_paTaTreasury_displayId,
  t_paTaTreasury_preview,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { get_t_copy_bossID } from '../../defs/util/rowReaders';
import { readNumbers } from '../../rules/text/parameters';
import type { CopyEntity } from './CopyEntity';
import type { CopyProgress } from './CopyProgress';

/** The first place is -1 once the server has paid the award of the floor; the second tells that it is passed. */
type FloorEntry = readonly [award: number, isPassed?: number];

const SETTLED = -1;
const GROUP = 3;

/** One of the three floors that are shown together; without a floor there is only the state. */
export interface FloorCell {
  state: number;
  floorNum?: number;
  expGet?: number;
  /** The monster whose figure the floor shows. */
  monsterId?: number | undefined;
}

const progressOf = (copies: CopyEntity): CopyProgress | undefined => copies.getCopyProgress(copyTypeKey.paTa);

const entryOf = (copies: CopyEntity, copyId: number): FloorEntry | undefined =>
  progressOf(copies)?.copyObj[copyId] as FloorEntry | undefined;

function floorCell(copies: CopyEntity, copyId: number, focus: number): FloorCell {
  const { tower_copy_not, tower_copy_passed, tower_copy_fight, tower_copy_unreached } = CommonState;
  const copy = getItemById(cfg_t_copy, copyId);
  if (!copy) return { state: tower_copy_not };
  const next = copyId === focus ? tower_copy_fight : tower_copy_unreached;
  return {
    state: copies.isTwerPassed(copyId) ? tower_copy_passed : next,
    floorNum: copies.getTowerIndex(copyId),
    expGet: getItemById(cfg_t_monster, get_t_copy_bossID(copy))?.[t_monster_userExp] ?? 0,
    monsterId: getItemById(cfg_t_paTaTreasury, copyId)?.[t_paTaTreasury_displayId],
  };
}

/** The floors of the tower, which are climbed one after the other. */
export class Tower {
  getTowerCopyIdRange(): [first: number, last: number] {
    return readNumbers(getItemById(cfg_c_game, id_c_game.towerCopy)?.[0]) as [number, number];
  }
  /** The number of a floor. */
  getTowerIndex(this: CopyEntity, copyId: number | string): number {
    return Number(copyId) - this.getTowerCopyIdRange()[0] + 1;
  }

  isTwerPassed(this: CopyEntity, copyId: number): boolean {
    return entryOf(this, copyId)?.[1] === 1;
  }
  /** Whether the award of a passed floor is still to come, or was paid. */
  getIsAwardArr(this: CopyEntity, copyId: number): [isDue: boolean, isPaid: boolean] {
    const [award, isPassed] = entryOf(this, copyId) ?? [];
    return award === SETTLED ? [!isPassed, Boolean(isPassed)] : [false, false];
  }

  /** The floor that the player has reached. */
  getHighPata(this: CopyEntity): number {
    const [first, last] = this.getTowerCopyIdRange();
    const reached = Object.keys(progressOf(this)?.copyObj ?? {}).map(Number);
    if (reached.length === 0) return first;
    const highest = Math.max(...reached);
    return highest < last && this.isTwerPassed(highest) ? highest + 1 : highest;
  }
  /** Whether nothing is left to climb. */
  PataIsPass(this: CopyEntity): boolean {
    return this.isTwerPassed(this.getHighPata());
  }
  isFirstTowerCopyId(this: CopyEntity): boolean {
    return this.getHighPata() === this.getTowerCopyIdRange()[0];
  }
  isFinalTowerCopyId(this: CopyEntity): boolean {
    return this.getHighPata() >= this.getTowerCopyIdRange()[1];
  }
  isTowerCompleted(this: CopyEntity): boolean {
    return this.isFinalTowerCopyId() && this.PataIsPass();
  }

  /** The floor to fight. A passed one stays until its award is paid. */
  getFocusTowerCopyId(this: CopyEntity): number {
    const [first, last] = this.getTowerCopyIdRange();
    const highest = this.getHighPata();
    const below = highest - 1;
    return Math.min(last, below >= first && !this.getIsAwardArr(below)[1] ? below : highest);
  }

  /** The floor whose treasury is open: the highest passed one. */
  getTowerBaokuNum(this: CopyEntity): number {
    const [first] = this.getTowerCopyIdRange();
    const highest = this.getHighPata();
    return this.PataIsPass() ? highest : Math.max(first, highest - 1);
  }
  /** The next floor from this one on whose treasury is announced. */
  findSpAward(copyId: number): number | undefined {
    for (let id = copyId; ; id++) {
      const row = getItemById(cfg_t_paTaTreasury, id);
      if (!row) return undefined;
      if (row[t_paTaTreasury_preview]) return id;
    }
  }

  /** The floors around the one to fight. */
  getTowerMonList(this: CopyEntity): FloorCell[] {
    const [first] = this.getTowerCopyIdRange();
    const focus = this.getFocusTowerCopyId();
    const from = focus - ((focus - first) % GROUP);
    return Array.from({ length: GROUP }, (_, place) => floorCell(this, from + place, focus));
  }
}
