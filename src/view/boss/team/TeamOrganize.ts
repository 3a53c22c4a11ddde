/*
 * Shows a team's three seats, its rewards and its chat while it waits for the fight. The team
 * given on opening and each later team event run through updateUIShow, which stores the id and the
 * sorted members and redraws everything. Clicks then rely on that stored state: a kick finds its
 * member by the seat's position, and an invitation carries the team's id. An event without a team
 * closes the dialog, and that kind of closing returns to the normal battle.
 */
import type { Box } from '../../../platform/controls/Box';
import type { Label } from '../../../platform/controls/Label';
import type { PointerNotice } from '../../../platform/input/PointerNotice';
import type { StageNode } from '../../../platform/node/StageNode';
import { DESIGN_HEIGHT } from '../../../platform/stage/Stage';
import { Game } from '../../../core/app/Game';
import { exeCmd } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { GameEvent } from '../../../defs/enums/app';
import { BattleEvent } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/battleEntity';
import { prop_ChatEntity } from '../../../defs/models/chatEntity';
import type { BattleNews, TeamMember } from '../../../defs/protocol/battleMessages';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { getClothByTempId } from '../../../defs/util/rowReaders';
import { BattleMgr } from '../../../battle/BattleMgr';
import type { ChatMessage } from '../../../model/chat/messages';
import { getCooperateBossReward } from '../../../rules/item/lootLists';
import { getArmIdCloth } from '../../../rules/player';
import { TeamOrganizeUI } from '../../../ui/zel';
import type { Animation } from '../../../widgets/anim/Animation';
import { createUIAnime } from '../../../widgets/anim/createUIAnime';
import { ChatTicker } from '../../../widgets/chat/ChatTicker';
import { ChatMain } from '../../chat/ChatMain';
import { showRewards } from '../results/resultParts';
import { explainItems } from '../../../widgets/controls/rewardCells';
import { teamFight } from '../runningFight';

type Team = BattleNews['syncTeam'] | undefined;
/**
 * The order of a seat box's children in the layout. The kick button may be missing, so it is
 * tested before use.
 */
type Seat = readonly [name: Label, combat: Label, figure: Animation, kick?: StageNode];
type Rows = readonly (Readonly<Record<number, unknown>> | undefined)[] | undefined;

const { heroList, otherDataList } = dsConsts.ShowHeroData;
const { tempId } = dsConsts.HeroEntity;
const CLOTHES = 3;

/** What the hero wears who stands for a member. */
function clothOf({ id, iconId, data }: TeamMember): number | string {
  // The player's own clothes come from local data; for other members they are read from the data
  // sent with the team.
  if (id === BattleMgr.userId) return getArmIdCloth(iconId, BattleMgr.heroSkin);
  // The two lists run in parallel: the hero found at place 1 has its other data at place 1 too.
  // When no hero matches, place is -1, the lookup gives undefined, and the default clothes of the
  // icon are used.
  const place = (data.v[heroList] as Rows)?.findIndex((hero) => hero?.[tempId] === iconId) ?? -1;
  const worn = (data.v[otherDataList] as Rows)?.[place]?.[CLOTHES] as number | string | undefined;
  // With || a worn value of 0 or an empty one also leads to the default clothes.
  return worn || getClothByTempId(iconId);
}

/** Where a team gathers before its fight. Closing it leaves the team. */
export class TeamOrganize extends TeamOrganizeUI {
  static url = screens.TeamOrganize.url;

  private teamId = 0;
  /** The leader first. */
  private members: readonly TeamMember[] = [];
  /**
   * Set while the chat panel is open, so that a second click does not add another one.
   */
  private chat: ChatMain | undefined;
  /**
   * Runs right after the parent's constructor, so m_div_Chat must exist by then.
   */
  private readonly ticker = new ChatTicker(this.m_div_Chat);

  /**
   * Seat and member share one index: seat 0 belongs to members[0], the leader.
   */
  private get seats(): Box[] {
    return [this.m_box_Role0, this.m_box_Role1, this.m_box_Role2];
  }

  override onAwake(): void {
    Game.instance.on(GameEvent.evt_closeChat, this.hideChat, this);
    BattleMgr.on(BattleEvent.evt_team_info_change, this.updateUIShow, this);
    explainItems(this.m_list_Reward);
    this.follow('chatEntity', prop_ChatEntity, 'cp_lastMsg');
  }

  override onOpened(team: Team): void {
    this.updateUIShow(team);
  }

  override onClosed(how: string): void {
    // Only the reason 'close' leads back to the normal battle; closing for another reason leaves
    // the battle as it is.
    if (how === 'close') BattleMgr.backToNormalBattle();
  }

  override onDestroy(): void {
    // Both listeners go off with the same method and owner they were added with, and the ticker
    // stops before the parent cleans up.
    Game.instance.off(GameEvent.evt_closeChat, this.hideChat, this);
    BattleMgr.off(BattleEvent.evt_team_info_change, this.updateUIShow, this);
    this.ticker.stop();
    super.onDestroy();
  }

  // ---- members

  private updateUIShow(team: Team): void {
    // No team means that there is nothing left to wait for; the reason given here is the one that
    // onClosed acts upon.
    if (!team) return this.close('close');
    this.teamId = team.teamId;
    // toSorted copies, so the message's own list keeps its order. The sort is stable: only the
    // leader moves to the front and the others stay in sequence.
    this.members = team.memberList.toSorted((a, b) => Number(b.isLeader) - Number(a.isLeader));
    const leads = this.members.some(({ id, isLeader }) => isLeader && id === BattleMgr.userId);
    showRewards(this.m_list_Reward, getCooperateBossReward(teamFight()?.bossId ?? 0));
    this.m_btn_Battle.visible = leads;
    this.m_txt_Wait.visible = !leads;
    // All three seats are drawn every time, so a seat whose member has left is emptied as well.
    for (const [place, seat] of this.seats.entries()) this.showSeat(seat, this.members[place], leads);
    // These pictures stand for free seats: with two members the first is hidden and the second
    // still shows.
    this.m_img_Role1.visible = this.members.length < 2;
    this.m_img_Role2.visible = this.members.length < 3;
  }

  private showSeat(seat: Box, member: TeamMember | undefined, leads: boolean): void {
    const [name, combat, figure, kick] = seat.children as unknown as Seat;
    name.text = member?.name ?? '';
    combat.text = member ? getLang(Lang.combat, member.combat) : '';
    figure.visible = member !== undefined;
    if (kick) kick.visible = leads && member !== undefined;
    // A free seat stops its figure and ends here, since clothOf needs a member.
    if (!member) return figure.stop();
    createUIAnime(figure, { id: clothOf(member), preix: 'role/r' });
    figure.play();
  }

  onClickBtnBattle(): void {
    const fight = teamFight();
    if (fight) exeCmd(cmdID.cscreateCooperateMapView, fight.bossId);
  }

  onClickBtnKickOut({ target }: PointerNotice): void {
    // The button's parent is the seat box, whose index leads to the member. This holds only while
    // seats and members keep the same order.
    exeCmd(cmdID.cskickTeamMemberView, this.members[this.seats.indexOf(target.parent as Box)].id);
  }

  onClickImgRole(): void {
    Scene.loadDialog(screens.TeamOrganizeTip.url, false, { teamId: this.teamId });
  }

  // ---- chat

  set cp_lastMsg({ msg }: { msg: ChatMessage }) {
    this.ticker.show(msg);
  }

  /** The panel stands on the stage's lower edge, wherever the dialog stands. */
  onClickChat(): void {
    if (this.chat) return;
    const chat = this.add(new ChatMain({ noJump: true }));
    // The stage's lower edge is turned into the dialog's own coordinates. As bottom is measured
    // from the dialog's lower edge, y is taken from the height: a height of 800 and a y of 900
    // give -100, below the dialog.
    const { x, y } = this.fromStage({ x: 0, y: DESIGN_HEIGHT });
    chat.x = x;
    chat.bottom = this.height - y;
    this.chat = chat;
  }

  private hideChat(): void {
    // Only forgets the panel, which allows the next click to open a new one.
    this.chat = undefined;
  }
}
