/*
 * Runs a ranked fight through the machinery of PvpBattle, swapping only the commands and the way
 * out. The start sends the rank and the end sends the report, both as arena commands. Their
 * answers are handed to the pkOut handlers of the base class, so errors, rivals and the result
 * dialog are treated as in other duels.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Answer } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import { cmdID } from '../../defs/models/arenaEntity';
import { LinkMainId } from '../../defs/screens/links';
import type { FightReport } from '../../model/arena/duels';
import type { HeroEntity } from '../../model/hero/record/HeroEntity';
import type { BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { PvpBattle } from './PvpBattle';

/** A challenge on the ladder. It leads back to where it began, with the arena's page open. */
export class ArenaBattle extends PvpBattle {
  constructor() {
    super(BattleType.pvp, PvpBattleType.arena);
  }

  protected override startCmd({ rank }: BattleParams): void {
    this.ask(cmdID.fightStart, { rank: rank as number });
  }

  on_cmd_arena_fightStart(heroes: Answer<HeroEntity[]>): void {
    this.on_cmd_pkOut_start(heroes);
  }

  protected override endCmd(report: FightReport): void {
    this.ask(cmdID.fightEnd, report);
  }

  on_cmd_arena_fightEnd(fightResult: Answer<PlainRecord>): void {
    this.on_cmd_pkOut_end(fightResult);
  }

  protected override leave(): void {
    if (this.isFromCity) BattleMgr.enterCity();
    else this.returnToField();
    // isNormalBattle is read after the move above, so the arguments follow the battle that is
    // current by then.
    Scene.showRootView(true, !BattleMgr.isNormalBattle, !BattleMgr.isNormalBattle);
    Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.ArenaMain);
  }
}
