/*
 * Fills three tabbed lists of dungeons and dresses their rows with red dots and loot bonuses that
 * arrive separately. Choosing a tab goes through onSelectCopy, which asks for the list of that
 * tab. The answer lands in the cp_getCopyList setter, which fills the list and then asks for the
 * dots and, outside the team tab, for the drop bonus. Those later answers come back through their
 * own setters and are merged into the rows already in the list, so the list has to be filled
 * first. The tab numbers, ListType and the arrays of dot names share one order, and openTab
 * remembers the present choice for refreshes.
 */
import type { List } from '../../platform/controls/List';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { DotName } from '../../core/model/dots';
import type { Value } from '../../core/model/inferred';
import { prop_ActivityEntity } from '../../defs/models/activityEntity';
import { prop_CopyEntity } from '../../defs/models/copyEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { ListType } from '../../model/copy/lists';
import { CopyEntranceUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import type { RowMarks } from './rowMarks';

/** The red dots of the rows, by tab. */
const ROW_DOTS = ['rd_copyChallengeList', 'rd_copyNormalList', 'rd_copyTeamList'] as const;
/**
 * The position in this array is the tab number: onAwake uses it to find the tab's button, and
 * openTab indexes it again in the filter there.
 */
const TAB_DOTS: readonly DotName[] = ['rd_copyChallenge', 'rd_copyNormal', 'rd_copyTeam'];

type Row = { type: number } & RowMarks;

/** The way to everything that can be fought beside the field. */
export class CopyEntrance extends CopyEntranceUI {
  static url = screens.CopyEntrance.url;
  static info = screens.CopyEntrance.info;

  /** None before the first choice. */
  private openTab = -1;

  /**
   * The filter given to hangDots rejects the dot name of the open tab. While openTab is still -1
   * the lookup yields undefined, so no name is rejected.
   */
  override onAwake(): void {
    const tabs = this.m_tab_Copy.children;
    const dots = Object.fromEntries(TAB_DOTS.map((name, tab) => [name, tabs[tab]]));
    hangDots(this, dots, (name) => name !== TAB_DOTS[this.openTab]);
    this.watch('copyEntity', prop_CopyEntity);
    this.watch('activityEntity', prop_ActivityEntity);
    this.follow('userEntity', prop_UserEntity, 'gold', 'diamond');
  }

  override onOpened(params?: { subId?: number }): void {
    // A missing subId and a subId of 0 both lead to the challenge tab, because || treats 0 as
    // absent.
    const tab = params?.subId || ListType.challenge;
    // When the wanted tab is already selected, assigning the same index would change nothing, so
    // the list is asked for directly.
    if (tab === this.m_tab_Copy.selectedIndex) this.onSelectCopy(tab);
    else this.m_tab_Copy.selectedIndex = tab;
  }

  /** The rows may have changed while another screen was in front. */
  override onEnable(): void {
    tellReady(this);
    this.onRefresh();
  }
  override onRefresh(): void {
    super.onRefresh();
    // Before the first choice there is no list to renew, and -1 must not be sent as a type.
    if (this.openTab >= 0) this.onSelectCopy(this.openTab);
  }

  private listOf(tab: number): List | undefined {
    return [this.m_list_Challenge, this.m_list_Normal, this.m_list_Team][tab];
  }

  onSelectCopy(tab: number): void {
    this.openTab = this.m_stk_Copy.selectedIndex = tab;
    getEntityInfo('copyEntity', 'cp_getCopyList', { type: tab });
    getEntityPoint(['rd_copyGroup1']);
  }

  set cp_getCopyList({ type, copyList }: Value<'copyEntity', 'cp_getCopyList'>) {
    // The list is found by the type in the answer, not by openTab, so an answer that comes after a
    // change of tab still fills its own list. A type outside the three lists is dropped.
    const list = this.listOf(type);
    if (!list) return;
    list.array = copyList;
    // Asked after the array is set, since the dots are written into the rows of that array by
    // index.
    getEntityPoint([ROW_DOTS[type]]);
    if (type !== ListType.team) getEntityInfo('activityEntity', 'cp_dropBuff');
  }

  set gold(gold: number) {
    this.m_txt_Gold.text = gold;
  }
  set diamond(diamond: number) {
    this.m_txt_Diamond.text = diamond;
  }

  // ---- what the rows carry beside their own record

  private mark(tab: number, marksOf: (row: Row, index: number) => RowMarks | undefined): void {
    const list = this.listOf(tab);
    (list?.array as Row[] | undefined)?.forEach((row, index) => {
      const marks = marksOf(row, index);
      // The marks are copied into the existing row object, so a row keeps its dot when the bonus
      // arrives later, and the other way round. Where marksOf returns undefined the row is left as
      // it is.
      if (marks) list!.setRecord(index, Object.assign(row, marks));
    });
  }

  set rd_copyChallengeList(dots: readonly boolean[]) {
    this.mark(ListType.challenge, (_row, index) => ({ red: dots[index] }));
  }
  set rd_copyTeamList(dots: readonly boolean[]) {
    this.mark(ListType.team, (_row, index) => ({ red: dots[index] }));
  }
  /**
   * Here each entry is already a set of marks rather than a boolean, because a row of this list
   * has a separate dot for its fight and its sweep button.
   */
  set rd_copyNormalList(dots: readonly RowMarks[]) {
    this.mark(ListType.vip, (_row, index) => dots[index]);
  }
  /** Some days bring more loot in some of the dungeons. */
  set cp_dropBuff({ copyRate }: { copyRate?: Readonly<Record<number, number>> }) {
    // This answer names no tab, so it is applied to the open one. Rates are keyed by dungeon type:
    // with { 5: 2 } a row of type 5 gets buff { copyRate: 2 } and a row of type 6 stays untouched.
    if (!copyRate || this.openTab === ListType.team) return;
    this.mark(this.openTab, ({ type }) =>
      type in copyRate ? { buff: { copyRate: copyRate[type] } } : undefined,
    );
  }
}
