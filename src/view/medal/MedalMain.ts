/*
 * Holds the tabs of the title screen and passes model values on to the open page. Choosing a tab
 * switches the stack and asks for that page's value; the matching setter then hands it to the page
 * or fills the list of ways. Each setter also asks for the dots afresh.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { quietly } from '../../core/screen/binding';
import { prop_MedalEntity } from '../../defs/models/medalEntity';
import { screens } from '../../defs/screens/screens';
import { MedalMainUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import type { MedalCup } from './MedalCup';
import type { MedalTitle } from './MedalTitle';

/**
 * These numbers index the stack as well as VALUES and DOTS, so the order of all three has to
 * agree.
 */
const Page = { cup: 0, titles: 1 };
const VALUES = ['cp_medalCup', 'cp_medalTitle', 'cp_medalWayList'] as const;
const DOTS = ['rd_medalCup', 'rd_medalTitle'];

/** The cup, the titles, and the ways to earn them. */
export class MedalMain extends MedalMainUI {
  static url = screens.MedalMain.url;
  static info = screens.MedalMain.info;

  override onAwake(): void {
    const [rd_medalCup, rd_medalTitle] = this.m_tab_Medal.children;
    // The filter leaves out the dot of the page that is open. The third page has no entry in DOTS,
    // so both dots may show there.
    hangDots(this, { rd_medalCup, rd_medalTitle }, (name) => name !== DOTS[this.page]);
    this.watch('medalEntity', prop_MedalEntity);
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onOpened(params?: { subId?: number }): void {
    // Any subId other than that of the titles opens the cup.
    const page = params?.subId === Page.titles ? Page.titles : Page.cup;
    quietly(() => (this.m_tab_Medal.selectedIndex = page));
    // Called directly, so the value is asked for even if the tab already stood on this page.
    this.onSelectMedal(page);
  }

  private get page(): number {
    return this.m_stk_Medal.selectedIndex;
  }

  onSelectMedal(page: number): void {
    // The page is switched before the request, because the setters compare with it when the value
    // arrives.
    this.m_stk_Medal.selectedIndex = page;
    getEntityInfo('medalEntity', VALUES[page]);
  }

  set cp_medalCup(cup: Value<'medalEntity', 'cp_medalCup'>) {
    // A cup value that comes while another page is open is not drawn; choosing the cup asks for it
    // again.
    if (this.page === Page.cup) (this.m_stk_Medal.pageAt(Page.cup) as MedalCup).dataChanged(cup);
    getEntityPoint(['rd_medalGroup1']);
  }
  set cp_medalTitle(titles: Value<'medalEntity', 'cp_medalTitle'>) {
    if (this.page === Page.titles) (this.m_stk_Medal.pageAt(Page.titles) as MedalTitle).dataChanged(titles);
    getEntityPoint(['rd_medalGroup1']);
  }
  set cp_medalWayList(ways: Value<'medalEntity', 'cp_medalWayList'>) {
    this.m_list_MedalWay.array = ways;
    getEntityPoint(['rd_medalGroup1']);
  }
}
