/*
 * Keeps the illusion boss screen in step with its controller: enemies, chests, score and the wait
 * for the boss. On waking it subscribes to the battle events and then runs the same handlers once
 * on the state the controller already holds. Chests that are being picked are passed on to the
 * pickings, which draw the progress outside this layout and so have to be cleared by hand. Taps go
 * back to the controller, or first ask the player to confirm.
 */
import { Game } from '../../../core/app/Game';
import { newDate } from '../../../core/base/serverClock';
import { exeCmd } from '../../../core/model/commands';
import { BattleEvent, BossBattleType } from '../../../defs/enums/battle';
import { chatChannelTypeKey } from '../../../defs/enums/chat';
import * as Lang from '../../../defs/lang';
import { cmdID as chat } from '../../../defs/models/chatEntity';
import {
  type ChestRecord,
  ChestStatus,
  type MapData,
  type OwnRecord,
} from '../../../defs/protocol/battleMessages';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { getLang } from '../../../defs/util/lang';
import type { StageNode } from '../../../platform/node/StageNode';
import { HJBossBattleUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { chestEntity, HJBossBattle as Controller } from '../HJBossBattle';
import { leaveTo, PAGES } from '../leaving';
import { confirmInBattle } from './Hud';
import { OwnerHud } from './OwnerHud';
import { awaitBoss, fillCaptioned, fillCentred, stackPanels } from './panels';
import { Pickings } from './Pickings';

const SCORE = {
  gathering: { title: Lang.gathering, colour: '#FF9300' },
  notGathering: { title: Lang.gathersWhenOwning, colour: '#ff6f6f' },
};
const RULES = 337;
const CELL = 110;

/** The screen of an illusion boss: beside the owner it has the chests, the score, and the time until he is back. */
export class HJBossBattle extends OwnerHud(HJBossBattleUI) {
  /**
   * A pick takes 10 seconds, and the player's own circle stands 124 below the middle of the map.
   * With 4 seconds left, a new bar starts at 60 percent.
   */
  private readonly pickings = new Pickings(10, 124);

  override onAwake(): void {
    super.onAwake();
    this.hear(BattleEvent.evt_boss_userList_change, this.updateLists);
    this.hear(BattleEvent.evt_boss_mapData_change, this.updateForMapData);
    this.hear(BattleEvent.evt_boss_damage_self_info, this.onScoreChange);
    this.hear(BattleEvent.evt_battle_over, () => this.pickings.show([]));
    // Events sent before the screen woke are not heard, so the first fill reads the controller,
    // with empty defaults when none runs.
    const { chests = [], mapData = {}, selfInfoData } = running(Controller) ?? {};
    this.updateLists(chests);
    this.updateForMapData(mapData);
    this.onScoreChange({ score: 0, ...selfInfoData });
  }

  override onDestroy(): void {
    // The bars are children of the chests' nodes on the map, not of this screen, so they are
    // removed here.
    this.pickings.show([]);
    super.onDestroy();
  }

  override fillPlayerBox(): void {
    super.fillPlayerBox();
    const { title, colour } = running(Controller)?.isOwner ? SCORE.gathering : SCORE.notGathering;
    this.m_txt_ScoreTitle.text = getLang(title);
    this.m_txt_ScoreTitle.color = colour;
    // Follows the player shown, not the ownership: an owner who is attacking another player sees
    // that player in the box, and the button is hidden meanwhile.
    this.m_img_GiveUp.visible = this.shownPlayer === BattleMgr.userId;
  }

  override get column(): readonly StageNode[] {
    return [this.m_box_Owner, this.m_box_Attack, this.m_grp_Score, this.m_GrpBeAttacked];
  }

  /**
   * The event may come without chests. Then only the enemies are refreshed, while an empty array
   * clears the chests and their bars too.
   */
  private updateLists(chests?: readonly ChestRecord[]): void {
    fillCaptioned(this.m_list_Enemy, running(Controller)?.getListInBattle() ?? []);
    if (!chests) return;
    fillCentred(this.m_list_MEnemy, chests, CELL);
    const picked = chests.filter(({ status }) => status === ChestStatus.picking);
    // Gets the full set of held chests each time: a chest missing from it loses its bar, and one
    // with the same holder keeps its running bar.
    this.pickings.show(
      picked.map(({ id, ownerId, statusEndTime }) => ({
        id,
        holderId: ownerId,
        secondsLeft: statusEndTime,
        view: chestEntity(id)?.transform,
      })),
    );
  }

  private updateForMapData({ nextSpawnBossTime }: MapData): void {
    const returns = nextSpawnBossTime ? newDate(nextSpawnBossTime) : undefined;
    awaitBoss(this.m_txt_Reborn, returns, Lang.bossRevivesIn);
    // A missing or zero time means there is no wait, and only the buttons need an update.
    if (!returns) return this.m_GrpBtn.updateBtnState();
    // Visibility is set before the column is stacked again, so that the stacking works on the
    // final state.
    this.m_box_Attack.visible = this.m_GrpBtn.visible = this.m_box_Owner.visible = false;
    stackPanels(this.column);
  }

  private onScoreChange({ score }: OwnRecord): void {
    // A record without a score leaves the text as it is, while a score of 0 is written.
    if (score !== undefined) this.m_txt_ScoreValue.text = String(score);
  }

  onClickImgGiveUp(): void {
    running(Controller)?.giveUpBoss();
  }

  onClickScoreCheck(): void {
    Game.instance.showHelp(RULES);
  }

  onClickShare(): void {
    // Read at the tap, before the question is asked, so the shared ids are those of the fight the
    // player saw.
    const { id: shareMapId, bossId: shareBossId } = running(Controller)?.enterData ?? {};
    const fight = { shareFightType: BossBattleType.huanjingBoss, shareMapId, shareBossId };
    confirmInBattle(id_c_msgCode.isShareBoss, [], () =>
      exeCmd(chat.sendData, { ...fight, channelType: chatChannelTypeKey.guild }),
    );
  }

  override onClickBtnQuit(): void {
    confirmInBattle(id_c_msgCode.tuichu, [], () => leaveTo(PAGES.illusion));
  }
}
