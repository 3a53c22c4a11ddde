/*
 * Shows a ranking by tabs: the first player large with his heroes, the others in a list, and the
 * player's own entry. Choosing a tab asks for its list, and the setter cp_rankList fills the page.
 * If there is a first player, this starts a second chain: a command for his heroes, its answer, a
 * request for the shown heroes, and the setter that builds their figures.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { cmdID, prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { prop_RankEntity } from '../../defs/models/rankEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { Rank as statics } from '../../defs/screens/statics';
import type { HeroEntity } from '../../model/hero/record/HeroEntity';
import type { RankedUser } from '../../model/rank/RankEntity';
import { Box } from '../../platform/controls/Box';
import { levelText } from '../../rules/text/levelText';
import { RankUI } from '../../ui/zel';
import { Animation } from '../../widgets/anim/Animation';
import { createUIAnime } from '../../widgets/anim/createUIAnime';
import { headOf } from './players';
import { guildLine, showHeroesOf, showRankValue } from './rankTexts';

const field = dsConsts.ExUserRankData;
const row = dsConsts.UserRankEntity;
const FIGURE = { width: 112, height: 200, scale: 1.6 };

const TYPES: readonly number[] = statics.rankTypeList;

/** The best players of the server, with the heroes of the first. */
export class Rank extends RankUI {
  static url = screens.Rank.url;
  static info = screens.Rank.info;

  /**
   * Kept for the click on the background, which opens his heroes.
   */
  private champion: RankedUser | undefined;
  /**
   * The type whose list was last drawn, undefined until the first one arrives. onRefresh compares
   * it with the tab to learn whether a list is still owed.
   */
  private shownType: number | undefined;

  override onAwake(): void {
    this.watch('rankEntity', prop_RankEntity);
    this.watch('enemyManagerEntity', prop_EnemyManagerEntity);
  }

  override onOpened(params?: { rankType?: number }): void {
    const tab = TYPES.indexOf(params?.rankType ?? TYPES[0]);
    // Assigning the index that is already selected would be no change, so the list is asked for
    // directly. Otherwise the new index is left to bring about the selection.
    if (tab === this.m_tab_Rank.selectedIndex) this.onSelectRank(tab);
    else this.m_tab_Rank.selectedIndex = tab;
  }

  /** Only a list that never came: any other also asks for the heroes of the first, and a page above may show others. */
  override onRefresh(): void {
    const tab = this.m_tab_Rank.selectedIndex;
    if (this.shownType !== TYPES[tab]) this.onSelectRank(tab);
  }

  onSelectRank(tab: number): void {
    getEntityInfo('rankEntity', 'cp_rankList', { rankType: TYPES[tab] });
  }

  set cp_rankList({ data }: Value<'rankEntity', 'cp_rankList'>) {
    const rankType = TYPES[this.m_tab_Rank.selectedIndex];
    // An answer for a tab that the player has left meanwhile is dropped, or it would fill the
    // present tab with foreign values.
    if (data[field.rankType] !== rankType) return;
    this.shownType = rankType;
    // The first is shown apart, so the list starts at the second place; RankItem relies on this
    // when it counts. An empty ranking gives no first and no rows.
    const [first, ...others] = data[field.userRankList] ?? [];
    this.m_list_Rank.array = others.map((rankData) => ({ rankData, rankType }));
    this.m_list_Rank.scrollTo(0);
    this.showChampion(first, rankType);

    const own = data[field.userRankData];
    // The place is written even when there is no entry of one's own, and is blank if it is
    // missing.
    this.m_txt_MyRank.text = data[field.userRank] ?? '';
    if (!own) return;
    this.m_txt_MyName.text = own[row.userName];
    this.m_txt_MyLvl.text = levelText(own[row.userLvl]);
    this.m_img_Avatar.skin = headOf(own[row.iconId]);
    showRankValue(this.m_txt_MyRankDes, this.m_txt_MyRankValue, rankType, own);
  }

  private showChampion(first: RankedUser | undefined, rankType: number): void {
    // Set before the check, so that an empty ranking also clears the last champion and a click
    // then does nothing.
    this.champion = first;
    for (const part of [this.m_grp_UserName, this.m_grp_Ani, this.m_img_FirstAvatar, this.m_txt_UserName])
      part.visible = first !== undefined;
    if (!first) return;
    this.m_txt_UserName.text = `${first[row.userName]}  ${levelText(first[row.userLvl])}`;
    this.m_txt_Guild.text = guildLine(first);
    this.m_img_FirstAvatar.skin = headOf(first[row.iconId]);
    showRankValue(this.m_txt_Valve, this.m_txt_Achieve, rankType, first);
    // The page is passed along so that the answer reaches the handler below, which asks for the
    // heroes only once the command has succeeded.
    exeCmd(cmdID.getShowHeroData, { userId: first[row.userId] }, this);
  }

  on_cmd_enemyManager_getShowHeroData(answer: AnswerTo<'cmd_enemyManager_getShowHeroData'>): void {
    if (answer.errorId === undefined) getEntityInfo('enemyManagerEntity', 'cp_enemyHeroShowList');
  }

  set cp_enemyHeroShowList(heroes: readonly HeroEntity[]) {
    const { m_grp_Ani: group } = this;
    // Goes through a copy, because destroying a child can change the very list being walked. The
    // old figures must go first, or those of two champions would stand together.
    for (const old of group.children.slice()) old.destroy();
    for (const hero of heroes) {
      const box = group.add(new Box());
      box.setSize(FIGURE.width, FIGURE.height);
      const figure = box.add(new Animation());
      // Puts the figure's origin in the middle of its box, at 56 and 100. The scale is set on the
      // figure, so the box keeps its 112 by 200.
      figure.moveTo(FIGURE.width / 2, FIGURE.height / 2);
      figure.scaleX = figure.scaleY = FIGURE.scale;
      createUIAnime(figure, { id: hero.getClothDisplayID(1), preix: 'role_stage/r' });
      figure.play();
    }
  }

  onClickFirstBg(): void {
    if (this.champion) showHeroesOf(this.champion);
  }
}
