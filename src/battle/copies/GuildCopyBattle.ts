/*
 * Fights one boss of a guild chapter, with start and end commands of its own in place of those of
 * PveBattle. The chapter and boss ids are kept in one field, from which the rows, the report and
 * the way back are taken. Between the two answers the fight follows the course of the base class.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Entity } from '../../core/ecs/Entity';
import type { Answer, AnswerTo } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { BattleEvent, BattleType, PveBattleType } from '../../defs/enums/battle';
import { cmdID } from '../../defs/models/copyEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { LinkMainId } from '../../defs/screens/links';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_copy,
  cfg_t_guildCopyBoss,
  cfg_t_monster,
  t_guildCopyBoss_copyId,
} from '../../defs/tables/columns';
import type { GuildFight } from '../../model/copy/guildCopies';
import type { BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { addBossWord } from '../field/speech';
import { PveBattle } from './PveBattle';

const { isWin, items } = dsConsts.ExCopyProgress;

const RESULT_SHOWN = 5;

/** One wave of a boss in the guild's dungeon. */
export class GuildCopyBattle extends PveBattle {
  private fight!: GuildFight;

  constructor() {
    super(BattleType.pve, PveBattleType.guild);
  }

  protected override doStartCmd({ chapterId, bossId }: BattleParams): void {
    // Must be set before anything else is read: the boss getter and both answer handlers depend on
    // it, and until now it is undefined in spite of its type.
    this.fight = { chapterId, bossId } as GuildFight;
    this.ask(cmdID.guildStart, this.fight);
  }

  on_cmd_guildCopy_guildStart(answer: AnswerTo<'cmd_guildCopy_guildStart'>): void {
    // A refused start leads to the city and the guild's copy screen, not to the field as in the
    // base class.
    if (answer.errorId !== undefined) {
      BattleMgr.enterCity();
      Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.GuildCopy);
      return;
    }
    const copyId = getItemById(cfg_t_guildCopyBoss, this.fight.bossId)![t_guildCopyBoss_copyId]!;
    // No loot is known at the start, so the boss is made with an undefined loot entry. The items
    // to show come with the answer to guildEnd.
    this.begin(getItemById(cfg_t_copy, copyId), { lootArr: [] });
  }

  protected override get boss(): Row<'t_monster'> | null {
    // The same id is a key in two tables: here it finds the monster, in the start answer the guild
    // row that names the copy.
    return getItemById(cfg_t_monster, this.fight.bossId);
  }

  /**
   * Leaves out the path finding of the base method, and passes no delay for the boss's words.
   */
  protected override rouse(entity: Entity, boss: Row<'t_monster'>): void {
    addBossWord(entity, boss);
  }

  /**
   * Left empty so that no TapAttack is set up on the map.
   */
  protected override setClickAttack(): void {}

  protected override report(): void {
    const fightData = {
      [dsConsts.FightData.isWin]: this.result.isWin,
      [dsConsts.FightData.star]: this.result.stars,
    };
    this.ask(cmdID.guildEnd, { ...this.fight, isWin: this.result.isWin, fightData });
  }

  on_cmd_guildCopy_guildEnd(answer: Answer<PlainRecord>): void {
    if (answer.errorId !== undefined) {
      this.returnToField();
      return;
    }
    const { fight } = this;
    const fn = (): void => {
      this.returnToField();
      Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.GuildCopyDetail, undefined, {
        chapterId: fight.chapterId,
      });
    };
    BattleMgr.emit(BattleEvent.evt_battle_over, answer);
    Scene.loadDialog(this.resultUrl!, false, {
      isWin: !!answer[isWin],
      time: RESULT_SHOWN,
      itemArr: answer[items] ?? {},
      fight,
      fn,
    });
  }
}
