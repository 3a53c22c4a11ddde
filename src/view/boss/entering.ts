/*
 * Holds what boss views share around a fight: starting it, following a boss, and reckoning return
 * time and fatigue. Most of it works directly on the boss or list passed in. Following changes the
 * boss at once and takes the change back if the answer brings an error.
 */
import { Game } from '../../core/app/Game';
import { onAnswer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import { BattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { cmdID as userCommand } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { c_bossOther_refreshInterval } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { BattleMgr } from '../../battle/BattleMgr';
import type { BossList } from '../../model/boss/bossLists';
import type { ListedBoss } from '../../model/boss/ListedBoss';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { addSeconds } from '../../rules/time/serverDays';

export function enterFight(
  { type, mapLogicId, mapId }: ListedBoss,
  more: { bossId?: number; num?: number } = {},
): void {
  // The extra fields are spread first, so the id and map of the boss have the last word.
  BattleMgr.startBattle(BattleType.boss, type, { ...more, id: mapLogicId, mapId });
}

interface BossCell {
  dataSource: ListedBoss;
  dataChanged(): void;
}

/** The player has ticked a boss, or taken the tick away. It stands as it was when that is refused. */
export function setFollowed(cell: BossCell, isFollowed: boolean): void {
  const boss = cell.dataSource;
  // A tick that matches the known state sends nothing, so showing the box again after a refusal
  // does not start another command.
  if (isFollowed === boss.isFollowed) return;
  boss.isFollowed = isFollowed;
  const command = isFollowed ? userCommand.followZhongLiBoss : userCommand.unfollowZhongLiBoss;
  // The boss is held in a constant because the cell may show another one by the time the answer
  // comes. The boss is then still corrected, but the cell is left alone.
  const hear = onAnswer(command, ({ errorId }) => {
    if (errorId === undefined) return;
    boss.isFollowed = !isFollowed;
    if (cell.dataSource === boss) cell.dataChanged();
  });
  exeCmd(command, { id: boss.npcId }, hear);
}

/**
 * Without an interval the return time is the time of death.
 */
export const returnTimeOf = ({ deadTime, bossCfg }: ListedBoss): Date =>
  addSeconds(deadTime, bossCfg[c_bossOther_refreshInterval] ?? 0);

export const fatigueOf = ({ extData }: BossList): number => extData?.num ?? 0;
/**
 * With a maximum of 3, a fatigue of 3 is already tired and 2 is not.
 */
export const isTired = (list: BossList): boolean => fatigueOf(list) >= list.ownerMax;

/** Offers the potion against fatigue, or the way to one. */
export function offerPotion(list: BossList): void {
  if (fatigueOf(list) <= 0) return Game.instance.msgBox(getLang(Lang.notTired));
  // Without potion data the loop has no entries and nothing opens.
  for (const [id, { num, needNum }] of Object.entries(list.potionItem?.items ?? {})) {
    const itemId = Number(id);
    if (num < needNum) raiseGainWay(itemId, needNum);
    else Scene.loadDialog(screens.ItemDetail.url, false, { itemId, operType: CommonState.item_oper_bag });
  }
}
