/*
 * Runs the screen of the shared boss lists: show switches to a page, asks for its list and follows
 * its kinds, and the answers come back through the cp_ setters. The setters of boss lists check
 * m_index first, since an answer can arrive after the player has moved on to another page. So
 * m_index decides both what is drawn and which kinds are unfollowed on leaving. On the two ticket
 * pages a countdown to the next free entry asks for the list again when it ends.
 */
import type { List } from '../../../platform/controls/List';
import { Game } from '../../../core/app/Game';
import { newDate } from '../../../core/base/serverClock';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import { quietly } from '../../../core/screen/binding';
import { ResType } from '../../../defs/consts/resources';
import { BossBattleType as kind } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { prop_BattleEntity } from '../../../defs/models/battleEntity';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { cmdID as timeCommand } from '../../../defs/models/timeEntity';
import { screens } from '../../../defs/screens/screens';
import { t_item_iconId } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import { BattleMgr } from '../../../battle/BattleMgr';
import { type BossList, followedRealm, Realm } from '../../../model/boss/bossLists';
import { magicLvlOf } from '../../../model/boss/ListedBoss';
import type { LootRecord } from '../../../model/boss/lootRecords';
import type { Ticket } from '../../../model/user/tickets';
import type { RewardItem } from '../../../rules/item/rewards';
import { SECOND } from '../../../rules/time/serverDays';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { BossWarUI } from '../../../ui/zel';
import { noteWhenEmpty } from '../../../widgets/controls/emptyNote';
import { greyLocked } from '../../../widgets/controls/greyLocked';
import { tellReady } from '../../../widgets/controls/tellReady';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { resetImgScale } from '../../../widgets/text/pictures';
import { type BossDestiny, destinyKindOf } from './BossDestiny';
import type { BossOtherWorld } from './BossOtherWorld';
import { guideRows } from './guideRows';
import { askList, followList, unfollowList } from './listWishes';
import type { TicketBoss } from './tickets';

interface Link {
  subId?: number | undefined;
  linkParam?: unknown;
}

/**
 * One index serves the tab, the page stack and KINDS, so their order must stay the same. For none,
 * KINDS has no entry and there is nothing to unfollow.
 */
const Page = { none: -1, allPeople: 0, field: 1, destiny: 2, illusion: 3, drops: 4 } as const;
/** The kinds that are followed while a page shows. */
const KINDS: readonly (readonly number[])[] = [
  [kind.quanMing],
  [kind.zhongLi],
  [kind.tianMing, kind.csTianMingBoss],
  [kind.huanjingBoss],
  [],
];
/** The names of pages that open later. */
const LOCKS = [undefined, undefined, undefined, 'YJBoss'];
/** With this parameter a link asks for the guided fight of its page. */
const GUIDED = 1;
const TAB_DOT = [478, 90] as const;

/** The lists of the bosses that all players share. */
export class BossWar extends BossWarUI {
  static url = screens.BossWar.url;
  static info = screens.BossWar.info;

  private m_index: number = Page.none;
  /**
   * Kept after opening, because the lists arrive later and showTicketBosses must still know
   * whether a guided fight was asked for.
   */
  private m_linkData: Link = {};

  private get destiny(): BossDestiny {
    return this.m_stk_Boss.pageAt(Page.destiny) as BossDestiny;
  }

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_YJboss, pos: TAB_DOT }]);
    // Both gateways hear every list; the red dots read this one's.
    this.watch('csBattleEntity', prop_BattleEntity);
    this.watch('pointEntity', dot);
  }

  override onOpened(link: Link = {}): void {
    const { subId = Page.allPeople } = link;
    this.m_linkData = link;
    // An unknown page number, such as 7, leads to the first page.
    this.show(subId in KINDS ? subId : Page.allPeople);
    // show refuses the illusion page while it is blocked, which on a first opening leaves m_index
    // at -1; the first page is shown then.
    if (this.m_index === Page.none) this.show(Page.allPeople);
  }

  override onEnable(): void {
    tellReady(this);
    this.onRefresh();
  }

  override onRefresh(): void {
    greyLocked(this.m_tab_Boss, LOCKS);
    // Showing the same page again renews its follows and asks for a fresh list.
    if (this.m_index !== Page.none) this.show(this.m_index);
  }

  override onDestroy(): void {
    this.clearBossFollow();
    exeCmd(timeCommand.updateQuickBoss);
    super.onDestroy();
  }

  // ---- pages

  onSelectBoss(index: number): void {
    if (index !== this.m_index) this.show(index);
  }

  private show(index: number): void {
    const obstacle = index === Page.illusion ? illusionObstacle() : undefined;
    // Runs before the refusal below, so that a tab the player has already pressed goes back to the
    // page still shown.
    quietly(() => (this.m_tab_Boss.selectedIndex = obstacle === undefined ? index : this.m_index));
    if (obstacle !== undefined) return Game.instance.msgBox(obstacle);

    stopCountDown(this.m_txt_RecoveTime);
    this.destiny.clearTm();
    // Reads the old m_index, so it must come before the new one is set; otherwise the old kinds
    // would stay followed.
    this.clearBossFollow();
    this.m_stk_Boss.selectedIndex = this.m_index = index;
    this.m_grp_NumInfo.visible = index <= Page.field;
    noteWhenEmpty(this.m_list_Drop, false);
    if (index === Page.drops) return getEntityInfo('battleEntity', 'cp_dropRecord');
    // Without a cross-server connection the list falls back to the player's own realm.
    if (index === Page.destiny)
      this.destiny.tmType = BattleMgr.isCSBattleConnected ? followedRealm() : Realm.own;
    askList(index === Page.destiny ? destinyKindOf(this.destiny.tmType) : KINDS[index][0]);
    // The destiny page follows two kinds but asks for one list, so showDestiny has to pick out the
    // wanted one.
    for (const type of KINDS[index]) followList(type);
    getEntityPoint(['rd_bossGroup']);
  }

  private clearBossFollow(): void {
    for (const type of KINDS[this.m_index] ?? []) unfollowList(type);
  }

  set rd_YJboss(canOpenBox: boolean) {
    this.setupRedPoint(dot.rd_YJboss, canOpenBox && this.m_index !== Page.illusion);
  }

  // ---- lists

  set cp_teamBossList(list: BossList) {
    if (this.m_index === Page.allPeople) this.showTicketBosses(this.m_list_QMBoss, list);
  }
  set cp_zlBossList(list: BossList) {
    if (this.m_index === Page.field) this.showTicketBosses(this.m_list_ZLBoss, list);
  }
  set cp_tmBossList(list: BossList) {
    this.showDestiny(kind.tianMing, list);
  }
  set cp_csTmBossList(list: BossList) {
    this.showDestiny(kind.csTianMingBoss, list);
  }
  set cp_hjBossList(list: BossList) {
    if (this.m_index === Page.illusion)
      (this.m_stk_Boss.pageAt(Page.illusion) as BossOtherWorld).dataChanged(list);
  }
  set cp_dropRecord(records: LootRecord[]) {
    this.m_list_Drop.array = records;
    noteWhenEmpty(this.m_list_Drop, this.m_index === Page.drops && records.length === 0);
  }

  private showDestiny(bossType: number, list: BossList): void {
    const isWanted = this.m_index === Page.destiny && destinyKindOf(this.destiny.tmType) === bossType;
    if (isWanted) this.destiny.dataChanged({ ...list, bossType });
  }

  private showTicketBosses(rows: List, list: BossList): void {
    const { bossList, lvl, magicLvl, userId, numInfo, ticketCfg } = list as Required<BossList>;
    const [type] = KINDS[this.m_index];
    const { linkParam, subId = Page.allPeople } = this.m_linkData;
    // Guided rows appear on the page the link named, and not after a switch to another.
    const guides = linkParam === GUIDED && subId === this.m_index ? guideRows(type, bossList) : [];
    this.setNumInfo(numInfo, ticketCfg, type);
    // Guided rows come first. A player at magic level 0 does not see bosses with a level above 0;
    // at level 1 no boss is filtered out. Object.assign writes into the bosses of the list itself,
    // so other holders of these objects see the added fields too.
    rows.array = [...guides, ...bossList]
      .filter((boss) => magicLvl !== 0 || magicLvlOf(boss) <= 0)
      .map((boss): TicketBoss =>
        Object.assign(boss, { lvInfo: [lvl, magicLvl] as const, userId, numInfo, ticketCfg }),
      );
  }

  private setNumInfo([free, , most, next]: Ticket, { itemCfg, num }: RewardItem, type: number): void {
    const { m_txt_RecoveTime: label } = this;
    this.m_txt_ChallengeNum.text = `${free}/${most}`;
    resetImgScale(this.m_img_TicketIcon, getResPath(ResType.rt_itemIcon, itemCfg[t_item_iconId] ?? 0));
    this.m_txt_TicketNum.text = num ?? 0;
    // With 2 of 3 entries left the label counts down to the next one; at 3 of 3 it is hidden and
    // the countdown stopped.
    label.visible = free < most;
    if (!label.visible) return stopCountDown(label);
    // Countdowns round to seconds: one that ended at once would ask again before the entry has come.
    const end = Math.max(newDate(next).getTime(), newDate().getTime() + SECOND);
    countDown(
      label,
      end,
      (ms) => getLang(Lang.nextTryIn, getTimeStr(ms)),
      () => {
        label.visible = false;
        // The new list leads back to setNumInfo, which starts the next countdown if entries are
        // still missing.
        askList(type);
      },
    );
  }
}

/** Why the illusion bosses cannot be shown. */
function illusionObstacle(): string | undefined {
  // Without a test the page counts as open. The connection is checked last, so a locked player
  // first reads what he lacks.
  const test = Game.instance.checkOpen(LOCKS[Page.illusion]!);
  if (test && !test.isOpen) return test.tips;
  return BattleMgr.isCSBattleConnected ? undefined : getLang(Lang.crossServerConnecting);
}
