/*
 * Shows a fight's full ranking, with one list for guilds and one for players, or a single list for
 * a devil boss. The opener passes in the first rows, and later news arrives through a battle
 * event, where renew merges it and setList redraws. The chosen tab lives in rankType, which
 * decides the rows that setList shows.
 */
import { BattleEvent } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import type { GuildRankRow, RankRow } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { BattleScoreRankUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { BossBattle, running } from '../BossBattle';
import { RankBattle, type RankItem, RankType } from './GuildBattleRankItem';

type Rows = readonly Partial<RankRow>[];

/** One of a fight's two ranks, anew. */
export interface RankNews {
  syncRanks?: readonly RankRow[];
  syncGuildRanks?: readonly GuildRankRow[];
}

export interface ScoreRankParams {
  battleType: RankBattle;
  /** The guilds; for a devil boss the players, and there is no other list. */
  listGRank?: Rows;
  listPRank?: Rows;
}

/** Without the buttons the rest moves up by this much. */
const BUTTONS = 76;

/** The whole ranks of the running fight. */
export class BattleScoreRank extends BattleScoreRankUI {
  static url = screens.BattleScoreRank.url;
  /**
   * Lets an opener name the kind of battle through this class, as CSGuildBossBattle does.
   */
  static readonly battleType = RankBattle;

  private ranks: ScoreRankParams = { battleType: RankBattle.guildBattle };
  private rankType: RankType = RankType.guilds;

  override onAwake(): void {
    BattleMgr.on(BattleEvent.evt_boss_damage_rank_score, this.renew, this);
  }

  override onDestroy(): void {
    BattleMgr.off(BattleEvent.evt_boss_damage_rank_score, this.renew, this);
    super.onDestroy();
  }

  override onOpened(ranks: ScoreRankParams): void {
    // A copy, because renew replaces the lists in it and the opener's object should stay as it
    // was.
    this.ranks = { ...ranks };
    if (ranks.battleType === RankBattle.devilBattle) {
      // With the tabs hidden rankType stays at guilds, which is why a devil boss's players are
      // passed as listGRank.
      this.m_btn_GuildRank.visible = this.m_btn_PersonRank.visible = false;
      this.m_txt_Title2.text = getLang(Lang.nickname);
      this.m_txt_Title3.text = getLang(Lang.damageColumn);
      this.m_grp_Titl1.y -= BUTTONS;
      this.m_list_GRank.top -= BUTTONS;
    }
    this.setList();
  }

  private renew({ syncRanks, syncGuildRanks }: RankNews): void {
    const { ranks } = this;
    // The devil list is the one given on opening; guild news would overwrite its players.
    if (ranks.battleType === RankBattle.devilBattle) return;
    // News may bring one rank alone, and the missing one keeps its old rows. An empty array is not
    // missing, so it does clear the list.
    ranks.listGRank = syncGuildRanks ?? ranks.listGRank;
    ranks.listPRank = syncRanks ?? ranks.listPRank;
    this.setList();
  }

  private setList(): void {
    const { rankType } = this;
    const { battleType, listGRank = [], listPRank = [] } = this.ranks;
    const isOfGuilds = rankType === RankType.guilds;
    this.m_btn_GuildRank.selected = isOfGuilds;
    this.m_btn_PersonRank.selected = !isOfGuilds;
    this.m_grp_Titl1.visible = isOfGuilds;
    this.m_grp_Titl2.visible = !isOfGuilds;
    // Each row carries the kind of battle and of rank along, since a cell sees nothing but its own
    // data.
    this.m_list_GRank.array = (isOfGuilds ? listGRank : listPRank).map((row): RankItem => ({
      ...row,
      battleType,
      rankType,
    }));
  }

  onClickGuildRank(): void {
    // Nothing is redrawn here: the tab and its rows change together when the next news reaches
    // renew.
    this.rankType = RankType.guilds;
    running(BossBattle)?.battleEntity.guildRankAll();
  }

  onClickPersonRank(): void {
    this.rankType = RankType.players;
    running(BossBattle)?.battleEntity.userRank();
  }
}
