/*
 * Shows what a boss fight or a chest has brought and then leads the player on. onOpened stores the
 * result, fills the winning or the losing part and sets up the buttons. Most ways out run through
 * doClose, which chooses the next place by the type of the fight; onClickBtnNext and giveWay can
 * also close the screen directly. onDestroy comes last and may start the score ring on the HUD of
 * the fight.
 */
import { Game } from '../../../core/app/Game';
import { exeCmd } from '../../../core/model/commands';
import { ResType } from '../../../defs/consts/resources';
import { GameEvent } from '../../../defs/enums/app';
import { BattleEvent, BossBattleType as kind } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/battleEntity';
import type { ResultRecord } from '../../../defs/protocol/battleMessages';
import { LinkMainId as to } from '../../../defs/screens/links';
import { screens } from '../../../defs/screens/screens';
import { c_bossOther_nextCopy } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import { getBossCfg } from '../../../defs/util/rowReaders';
import { BattleMgr } from '../../../battle/BattleMgr';
import type { TMBossBattle } from '../../../battle/boss/hud/TMBossBattle';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import type { StageNode } from '../../../platform/node/StageNode';
import { getBossFightResultItems } from '../../../rules/item/lootLists';
import { BossFightResultUI } from '../../../ui/zel';
import { DEVIL_TABS } from '../devil/devilTabs';
import { playerOnMap, teamFight } from '../runningFight';
import { autoPress } from './autoPress';
import { BossPickScore } from './BossPickScore';
import { backdrop, cheerOwner, showRewards } from './resultParts';

export interface FightResult extends Partial<ResultRecord> {
  /** It is what a chest has given. */
  fromPick?: boolean;
  errorId?: number | undefined;
}

/** A result together with the HUD of its fight. */
interface FromHud {
  result: FightResult;
  fightUI?: StageNode;
}

const LOST = 1;
const TEAM_COPIES = 2;
/**
 * These must equal the page numbers of BossWar, where the link leads.
 */
const List = { allPeople: 0, field: 1 };

const goTo = (mainId: number, subId?: number): void =>
  Game.instance.emit(GameEvent.evt_linkTo, mainId, subId);

function showOwner(id: number, head: Picture, label: Label): void {
  const { iconId, name = '' } = playerOnMap(id) ?? {};
  head.skin = iconId ? getResPath(ResType.rt_head, iconId) : '';
  label.text = name;
}

/** The end of a boss fight: its owner and what he has won. */
export class BossFightResult extends BossFightResultUI {
  static url = screens.BossFightResult.url;

  private result: FightResult = {};
  private fightUI: StageNode | undefined;

  override onOpened(data: FightResult | FromHud): void {
    // One of the two forms brings the HUD along; leadOn and onDestroy need it later.
    if ('result' in data) ({ result: this.result, fightUI: this.fightUI } = data);
    else this.result = data;
    const { errorId, ret, owner } = this.result;
    // Any error number, 0 included, closes the screen before a result is drawn.
    if (errorId !== undefined) return this.doClose();
    // A result without ret counts as won.
    const isWon = ret !== LOST;
    const goesOn = isWon && BattleMgr.isCooperateBattle;
    this.m_img_Bg.skin = backdrop(isWon ? 'battle_win_bg3' : 'battle_fail_bg1');
    this.m_box_Win.visible = isWon;
    this.m_btn_OK.visible = !goesOn;
    this.m_btn_Next.visible = this.m_btn_Exit.visible = goesOn;
    if (isWon) this.showSpoils();
    else this.showWinner();
    if (goesOn) {
      this.m_btn_Next.mouseEnabled = teamFight()?.isLeader === true;
      this.m_btn_Next.gray = !this.m_btn_Next.mouseEnabled;
      // Members who are not the leader cannot click this button, but autoPress still runs
      // onClickBtnNext for them, which then just closes their screen.
      autoPress(this.m_btn_Next, () => this.onClickBtnNext(), Lang.nextStageIn);
      if (!this.result.items?.length) this.m_txt_Tips.text = getLang(Lang.wonThisWeek);
      BattleMgr.on(BattleEvent.evt_battle_result, this.giveWay, this);
    } else {
      autoPress(isWon ? this.m_btn_OK : this.m_btn_Exit, () => this.doClose());
    }
    cheerOwner(owner);
  }

  private showSpoils(): void {
    // Without an owner in the result the spoils count as the player's own.
    const { items, owner = BattleMgr.userId, fromPick } = this.result;
    showOwner(owner, this.m_img_Head, this.m_txt_Name);
    this.m_txt_Title.text = getLang(fromPick ? Lang.robbingDone : Lang.rewardIsYours);
    this.m_txt_Tips.visible = !fromPick;
    showRewards(this.m_list_Reward, getBossFightResultItems(items));
  }

  /** A boss who went to another player still gives something to those who took part. */
  private showWinner(): void {
    const { owner, share } = this.result;
    this.m_box_Lost.visible = !!owner;
    if (!owner) return;
    showOwner(owner, this.m_img_Winner, this.m_txt_Winner);
    showRewards(this.m_list_Share, getBossFightResultItems(share));
    // Follows the list, so the box is hidden along with it; it must stay below showRewards.
    this.m_box_Share.visible = this.m_list_Share.visible;
  }

  override onDestroy(): void {
    // Without this the event would still call giveWay on a destroyed screen.
    BattleMgr.off(BattleEvent.evt_battle_result, this.giveWay, this);
    const { bossNpcId: bossId, addScore, realScore = 0 } = this.result;
    const { fightUI: fight } = this;
    // The ring becomes a child of the HUD, so it needs one that still exists; a gain of 0 shows no
    // ring.
    if (bossId && addScore && fight && !fight.destroyed)
      BossPickScore.show(fight, { bossId, addScore, realScore });
    super.onDestroy();
  }

  /** Whoever takes over the lead is shown his result again, with the button that goes on. */
  private giveWay(): void {
    this.close();
  }

  onClickBtnOK(): void {
    this.doClose();
  }
  onClickBtnExit(): void {
    this.doClose();
  }

  /** The leader takes his team to the next boss; the others wait on the map. */
  onClickBtnNext(): void {
    const team = teamFight();
    const next = getBossCfg(this.result.bossNpcId ?? 0)?.[c_bossOther_nextCopy];
    // A leader without a next boss and the members of his team just close; a player outside a team
    // leaves through doClose.
    if (next && team?.isLeader) exeCmd(cmdID.cscreateCooperateMapView, next);
    else if (!team?.isInTeam) return this.doClose();
    this.close();
  }

  private doClose(): void {
    if (BattleMgr.isGuideBossBattle) BattleMgr.backToNormalBattle();
    else if (BattleMgr.isBossBattle && !this.result.fromPick) this.leadOn(BattleMgr.subType);
    this.close();
  }

  /** Leads the player to where such fights begin. */
  private leadOn(type: number): void {
    // The player is not led away here, so the HUD can stay for the score ring.
    if (type === kind.huanjingBoss) return;
    if (type === kind.tianMing || type === kind.csTianMingBoss) {
      // A destiny result has to be opened together with its HUD, since this call goes to it.
      (this.fightUI as TMBossBattle).checkForAutoTmFight();
    } else if (type === kind.devilBoss) {
      // Taken before the return to normal battle, after which battle need not be this one any
      // more.
      const { mapId } = BattleMgr.battle!;
      BattleMgr.backToNormalBattle();
      // A map in the second group of DEVIL_TABS opens tab 1.
      goTo(
        to.DevilField,
        DEVIL_TABS.findIndex((maps) => maps.includes(mapId)),
      );
    } else {
      if (type === kind.cooperate) goTo(to.CopyEntrance, TEAM_COPIES);
      else goTo(to.BossWar, type === kind.zhongLi ? List.field : List.allPeople);
      BattleMgr.backToNormalBattle();
    }
  }
}
