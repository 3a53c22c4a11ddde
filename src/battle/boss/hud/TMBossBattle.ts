import { BattleType, BossBattleType } from '../../../defs/enums/battle';
import { prop_BattleEntity } from '../../../defs/models/battleEntity';
import { t_monster_magicLvl } from '../../../defs/tables/columns';
import { TMBossBattleUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { leaveTo, PAGES } from '../leaving';
import { TMBossBattle as Controller } from '../TMBossBattle';
import { type DestinyBoss, type DestinyRow, pauseLeft } from './BossEnemyItem';
import { OwnerHud } from './OwnerHud';
import { fillCaptioned } from './panels';

interface DestinyList {
  bossList: readonly DestinyBoss[];
  lvl: number;
  magicLvl: number;
}

/** The row of the boss who is being fought. */
const PRESENT = 0;

/** Alive, open, and on the own server not yet outgrown. */
function isWorthFighting({ type, hp, checkCond, monsterCfg, lvInfo }: DestinyRow): boolean {
  const magicLevel = Math.abs(monsterCfg?.[t_monster_magicLvl] ?? 0);
  const isOutgrown = type === BossBattleType.tianMing && magicLevel > 0 && magicLevel <= lvInfo[1];
  return hp > 0 && checkCond.isOpen && !isOutgrown;
}

function goTo({ type, mapLogicId: id, mapId }: DestinyRow): void {
  BattleMgr.endBattle(true);
  // A full bag lets no fight start.
  if (!BattleMgr.startBattle(BattleType.boss, type, { id, mapId })) BattleMgr.backToNormalBattle();
}

/** The screen of a destiny boss, from which the player goes on to the others. */
export class TMBossBattle extends OwnerHud(TMBossBattleUI) {
  private rows: DestinyRow[] = [];

  override onAwake(): void {
    super.onAwake();
    fillCaptioned(this.m_list_TianMing, []);
    this.watch('battleEntity', prop_BattleEntity);
  }

  set cp_tmBossList(list: DestinyList) {
    this.setTmList(list);
  }

  set cp_csTmBossList(list: DestinyList) {
    this.setTmList(list);
  }

  private setTmList({ bossList, lvl, magicLvl }: DestinyList): void {
    const battle = running(Controller);
    if (!battle?.bossId) return;
    const isPresent = ({ npcId }: DestinyBoss): number => Number(npcId === battle.bossId);
    this.rows = bossList
      .map((boss): DestinyRow => ({ ...boss, lvInfo: [lvl, magicLvl], changeTime: battle.enterTime }))
      .sort((a, b) => isPresent(b) - isPresent(a));
    fillCaptioned(this.m_list_TianMing, this.rows);
    battle.expectNext(this.next?.npcId);
  }

  private get next(): DestinyRow | undefined {
    const present = running(Controller)?.enterData.id;
    return this.rows.find((row) => row.mapLogicId !== present && isWorthFighting(row));
  }

  onSelectTianMing(index: number): void {
    const row = this.rows[index];
    if (index === PRESENT) return;
    if (isWorthFighting(row) && pauseLeft(row) <= 0) goTo(row);
    else this.m_list_TianMing.selectedIndex = PRESENT;
  }

  /** After a result: on to the next boss, or to the page when none is left. */
  checkForAutoTmFight(): void {
    const { next } = this;
    if (next) goTo(next);
    else leaveTo(PAGES.destiny);
  }
}
