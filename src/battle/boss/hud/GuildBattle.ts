/*
 * Shows the guild war in its phases, from waiting through the fight to the eggs. The controller is
 * looked up anew for each use, and most handlers read its present state instead of relying on the
 * event's data. The screen itself keeps the last ranks, the attackers, the chest and the circle of
 * a running capture. All parts are drawn once in onAwake after the listeners are set, and
 * clearBattleUI ends the countdown and the circle at the end of the fight or of the screen.
 */
import { Label } from '../../../platform/controls/Label';
import { BattleEvent } from '../../../defs/enums/battle';
import { RoleType } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import type {
  BattleNews,
  GuildRankRow,
  KillEvent,
  MapData,
  OwnRecord,
  RankRow,
  ResultRecord,
} from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { newDate } from '../../../core/base/serverClock';
import { Scene } from '../../../core/screen/Scene';
import { SECONDS_A_CAPTURE } from '../../../rules/guild';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { GuildBattleUI } from '../../../ui/battle';
import { playAniAndHide } from '../../../widgets/anim/playAniAndHide';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { GuildBattle as Controller } from '../GuildBattle';
import { Pillar } from '../Pillar';
import { hpOf, ownTarget, rolesOf } from '../roles';
import { roleOf } from '../../world/fight/componentsOf';
import { Attackers } from './Attackers';
import { BattleScoreRank, type RankNews } from './BattleScoreRank';
import { Hud } from './Hud';
import { liftUpperPart } from '../../screens/liftUpperPart';
import { fill, headOf } from './panels';
import { PickCircle } from './Pickings';
import { ScoreChest } from './ScoreChest';

/** A phase that ends sooner counts as over. */
const ALMOST = 2000;
const BANNER_INTERVAL = 140;
/** Between the fighters and the cards of the enemies. */
const CIRCLE_AT = 822;

/**
 * May be undefined when no guild war is running, so the callers give an empty fallback.
 */
const war = (): Controller | undefined => running(Controller);

/** The screen of the guild war: phases, ranks, enemies, pillars and the chest of the score. */
export class GuildBattle extends Hud(GuildBattleUI) {
  /**
   * Made while the object is built, so the panels of the layout must exist before onAwake.
   */
  private readonly attackers = new Attackers(this.m_GrpBeAttacked, { most: 4 });
  private readonly chest = new ScoreChest(this);
  private listGRank: readonly GuildRankRow[] = [];
  private listPRank: readonly RankRow[] = [];
  /**
   * A pillar and its circle are set and dropped together, so the circle on the screen always
   * belongs to this pillar.
   */
  private capture: { pillar: Pillar; circle: PickCircle } | undefined;

  override onAwake(): void {
    this.hear(BattleEvent.evt_update_targets, this.updateTargets);
    this.hear(BattleEvent.evt_battle_result, this.battleResult);
    this.hear(BattleEvent.evt_boss_playerLeave, (ids: number[]) => this.attackers.remove(ids));
    this.hear(BattleEvent.evt_server_event, (kill: KillEvent) => this.m_KillShow.showKillAnime(kill));
    this.hear(BattleEvent.evt_battle_over, this.clearBattleUI);
    this.hear(BattleEvent.evt_boss_mapData_change, this.updateForMapData);
    this.hear(BattleEvent.evt_guild_egg_start, this.updateUIForEgg);
    this.hear(BattleEvent.evt_boss_damage_self_info, (record: OwnRecord) => this.chest.show(record));
    this.hear(BattleEvent.evt_boss_damage_rank, this.updateRankShow);
    this.hear(BattleEvent.evt_boss_userList_change, this.updateBattleList);
    this.hear(BattleEvent.evt_guild_pillar_change, this.updatePillarList);
    this.hear(BattleEvent.evt_server_sync_hp, this.showTarget);
    this.m_anime_Guild.interval = BANNER_INTERVAL;
    liftUpperPart(this.m_box_GuildBattle);
    // Without a controller the empty times leave no phase, which hides the background and stops
    // the countdown.
    this.updateForMapData(war()?.mapData ?? {});
    this.updateRankShow({ syncGuildRanks: [] });
    this.updateBattleList();
    this.updatePillarList();
    this.chest.show(war()?.selfInfoData ?? {});
  }

  override onDestroy(): void {
    // Also needed when the screen closes in the middle of a fight, as the countdown and the circle
    // would otherwise outlive it.
    this.clearBattleUI();
    super.onDestroy();
  }

  private clearBattleUI(): void {
    stopCountDown(this.m_txt_GTime);
    this.showCapture(undefined);
  }

  private battleResult(result: ResultRecord): void {
    Scene.loadDialog(screens.BossFightResult.url, false, { result, fightUI: this });
  }

  // ---- phases

  private updateForMapData(times: MapData): void {
    const { m_txt_GTime: label } = this;
    const phases = [
      [Lang.warBeginsIn, times.prepareEndTime],
      [Lang.timeLeft, times.battleEndTime],
      [Lang.eggTimeLeft, times.eggactCloseTime],
    ] as const;
    // The first phase in order with more than two seconds left is taken. If the preparation ends
    // at 12:00:00 and it is 11:59:58.5, only 1.5 seconds remain and the fight's phase is chosen. A
    // countdown that finishes slightly early therefore moves on and does not pick its own phase
    // again.
    const [text, end] =
      phases.find(([, until]) => until && newDate(until).getTime() - ALMOST > newDate().getTime()) ?? [];
    this.m_img_Bg.visible = end !== undefined;
    if (!text || !end) return stopCountDown(label);
    // Plays on each call that lands in the fight's phase, so also when the screen opens after the
    // fight has begun.
    if (text === Lang.timeLeft) playAniAndHide(this.m_anime_Guild);
    if (text === Lang.eggTimeLeft) this.updateUIForEgg();
    // At its end the same times are searched again, which leads to the next phase or, after the
    // last, hides the background.
    countDown(
      label,
      newDate(end),
      (ms) => getLang(text, getTimeStr(ms)),
      () => this.updateForMapData(times),
    );
  }

  private updateUIForEgg(): void {
    this.m_box_Chest.visible = this.m_list_Pillar.visible = this.m_box_Top.visible = false;
    this.m_list_GEnemy.visible = false;
    // Must follow the hiding of the enemy list, because the caption is shown according to that
    // list's visibility.
    this.updateBattleList();
    this.showCapture(undefined);
  }

  // ---- enemies

  /** One cell stands for all guards. */
  private updateBattleList(): void {
    const all = war()?.getListInBattle() ?? [];
    // With 3 guards and 5 players of other guilds the list has 6 cells, the guard's first.
    const guards = all.filter(({ type }) => type === RoleType.monster).slice(0, 1);
    const players = all.filter(
      ({ type, guildId }) => type === RoleType.player && guildId !== BattleMgr.guildId,
    );
    this.m_list_GEnemy.array = [...guards, ...players];
    this.m_box_GuildBattle.childNamed('EnemyCaption')!.visible =
      this.m_list_GEnemy.visible && guards.length + players.length > 0;
    // A change of the list can bring or take away the target's roles, so its box is drawn again.
    this.showTarget();
  }

  private updateTargets(news?: BattleNews['syncTarget']): void {
    // The player's own news are not followed as an attack. His target is read from ownTarget in
    // showTarget, whoever the news are about.
    if (news && news.id !== BattleMgr.userId) this.attackers.follow(news);
    this.showTarget();
  }

  private showTarget(): void {
    const roles = rolesOf(ownTarget()?.id);
    const hp = hpOf(roles);
    // A target with 1 hp or less counts as gone, and the box is hidden before any of its roles are
    // read.
    this.m_box_GCurAttack.visible = hp > 1;
    if (hp <= 1) return;
    // The added 1 keeps the divisor above 0. Roles with 500 hp left and 999 maxHp together give
    // 500 / 1000, shown as "50%".
    const share = hp / (roles.reduce((sum, role) => sum + roleOf(role)!.maxHp, 0) + 1);
    this.m_img_GEnemy.skin = headOf(roles[0]);
    this.m_txt_GEnemy.text = roleOf(roles[0])!.name ?? '';
    this.m_bar_GEnemy.value = share;
    this.m_txt_GEnemyPer.text = `${Math.floor(share * 100)}%`;
  }

  // ---- pillars

  private updatePillarList(): void {
    // Copied into an array because it is gone through twice, once for the list and once for the
    // pillar the player holds.
    const pillars = [...(war()?.pillars.values() ?? [])];
    fill(
      this.m_list_Pillar,
      pillars.map(({ info }) => info),
    );
    // The enemies are the same, but their cells are drawn again after a change of the pillars.
    this.m_list_GEnemy.refresh();
    this.showCapture(pillars.find(({ isHeldByPlayer }) => isHeldByPlayer));
  }

  private showCapture(pillar: Pillar | undefined): void {
    // Pillar news arrive during a capture too. The same pillar keeps its running circle, and no
    // pillar before or now needs nothing done.
    if (pillar === this.capture?.pillar) return;
    // The circle is created by this class, which must therefore destroy it before taking another
    // or none.
    this.capture?.circle.destroy();
    this.capture = pillar && {
      pillar,
      circle: PickCircle.show(SECONDS_A_CAPTURE, pillar.info.gatherStatusEndTime!, CIRCLE_AT),
    };
    if (this.capture) this.capture.circle.m_box_Tips.visible = false;
  }

  // ---- scores

  private updateRankShow({ syncRanks, syncGuildRanks: guilds }: RankNews): void {
    // News may carry one of the two ranks. The one left out keeps its last rows for the dialog.
    this.listPRank = syncRanks ?? this.listPRank;
    if (!guilds) return;
    this.listGRank = guilds;
    for (const [place, box] of [this.m_box_GRank0, this.m_box_GRank1, this.m_box_GRank2].entries()) {
      const [name, score] = box.children as Label[];
      // With two guilds the third box is hidden, and its labels are left untouched.
      box.visible = place < guilds.length;
      if (box.visible)
        [name.text, score.text] = [`${place + 1}.${guilds[place].guildName}`, guilds[place].score];
    }
    // A guild that is not listed gives -1 + 1 = 0, which is falsy and shows the text for none.
    // Index 2 shows as 3.
    const own = guilds.findIndex(({ guildId }) => guildId === BattleMgr.guildId) + 1;
    this.m_txt_GMyGuild.text = getLang(Lang.warMyGuildRank, own || getLang(Lang.none));
  }

  onClickTxtGInfo(): void {
    const { listGRank, listPRank } = this;
    const battleType = BattleScoreRank.battleType.guildBattle;
    Scene.loadDialog(screens.BattleScoreRank.url, false, { battleType, listGRank, listPRank });
  }

  onClickRankBg(): void {
    this.m_box_GRankShow.visible = false;
  }

  onClickBoxChest(): void {
    const index = this.chest.open();
    // Compared with undefined because 0 is a valid index and must reach the controller.
    if (index !== undefined) war()?.getScoreReward(index);
  }
}
