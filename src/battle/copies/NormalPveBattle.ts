import { random } from '../../platform/clock/random';
import { stage } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Entity } from '../../core/ecs/Entity';
import type { Answer } from '../../core/model/answers';
import { doCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { Sound } from '../../defs/consts/sounds';
import { GameEvent } from '../../defs/enums/app';
import { BattleEvent } from '../../defs/enums/battle';
import { EGroup } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import { cmdID as userCmd } from '../../defs/models/userEntity';
import type { Row } from '../../defs/tables/access';
import { getLang } from '../../defs/util/lang';
import type { CopyOpening } from '../../model/copy/fights';
import { player } from '../../model/player';
import { STAGE_BASE } from '../../rules/copies';
import { GuideTips } from '../../widgets/banner/GuideTips';
import { BattleMgr } from '../BattleMgr';
import { type Look, looksOfNextStage } from '../looks';
import { kinds } from '../world/kinds';
import { traceCopy } from './funnel';
import { PveBattle } from './PveBattle';

const { end, sound_26, sound_29 } = Sound;

/** What is said and played when the boss of one of the first stages falls. */
const FIRST_WINS: readonly (readonly [text: number, sound: string])[] = [
  [Lang.nameTravels, end],
  [Lang.biggerOnesAhead, sound_26],
  [Lang.nameTravels, end],
  [Lang.wearBetterPieces, sound_26],
  [Lang.autoFightFrom30, end],
  [Lang.nameTravels, end],
  [Lang.wearBetterPieces, sound_26],
  [Lang.cityTalksOfYou, sound_26],
  [Lang.nameTravels, end],
];
const WINS = [end, sound_29, sound_26];
const TIP = { type: 2, px: 415, py: 600 };

/** Up to here nobody may disturb the fight. */
const LAST_SHOW = 100_003;

/** The boss at the end of a stage of the main story. */
export class NormalPveBattle extends PveBattle {
  override readonly kind = kinds.stageBoss;
  private leader: Row<'t_monster'> | undefined;

  override on_cmd_copy_start(answer: Answer<CopyOpening>): void {
    if (answer.errorId !== undefined) {
      this.returnToField();
      return;
    }
    traceCopy(answer.copyId, 'answer');
    this.leader = answer.bossCfg;
    this.begin(BattleMgr.copyEntity.getNormalCurCopy(), answer);
    const { copyId } = this;
    if (this.destroyed || copyId > LAST_SHOW) return;
    Game.instance.emit(GameEvent.evt_normalPveBattleStart, copyId);
    this.atEnd(() => Game.instance.emit(GameEvent.evt_normalPveBattleEnd, copyId));
  }

  /** The server makes the boss; without word from it he is as his row says. */
  protected override get boss(): Row<'t_monster'> | null {
    return this.leader ?? super.boss;
  }

  protected override get extras(): readonly Look[] {
    return looksOfNextStage(this.copyId);
  }

  /** An automatic fight may begin behind a page, and must not cover what the player reads there. */
  protected override announce(bossName: string): void {
    if (Scene.isRootView) super.announce(bossName);
  }

  protected override onRoleDie(entity: Entity): void {
    traceCopy(this.copyId, 'death');
    if (entity.group !== EGroup.enemy) return;
    const first = FIRST_WINS[BattleMgr.curNormalCopy - 1];
    if (!first) {
      Game.instance.playSound(random.pick(WINS)!);
      return;
    }
    const [langId, sound] = first;
    Game.instance.playSound(sound);
    stage.add(new GuideTips()).dataChanged({ ...TIP, langId });
  }

  /** Whoever leaves while the loot still flies home has won. */
  override end(abort: boolean): void {
    super.end(abort && !this.result.isWin);
  }

  protected override doOnCmdEnd(answer: PlainRecord): void {
    traceCopy(this.copyId, 'over');
    BattleMgr.emit(BattleEvent.evt_battle_over, answer);
    const wasAuto = player().isAutoFight();
    // Nothing comes over what the player reads or writes while bosses are fought by themselves.
    const isUnseen = wasAuto && !(Scene.isRootView && Scene.isNoDialog);
    if (this.result.isWin) {
      if (Scene.isRootView && !isUnseen)
        Game.instance.msgBox(getLang(Lang.passStage, this.copyId - STAGE_BASE));
      this.returnToField();
      return;
    }
    doCmd(userCmd.setAutoFight, { isAuto: false });
    const goBack = (): void => {
      this.returnToField();
      if (wasAuto) Game.instance.msgBox(getLang(Lang.autoFightStops));
    };
    if (isUnseen) goBack();
    else this.mourn(goBack);
  }
}
