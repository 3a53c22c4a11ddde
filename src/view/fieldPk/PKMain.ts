/*
 * Switches between the enemies, the military rank and the player's own status, and asks for the
 * data of the page shown. Opening and refreshing both lead to onSelectPK, which turns the stack
 * and sends the requests.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { screens } from '../../defs/screens/screens';
import { PKMainUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';

const Page = { enemies: 0, military: 1, self: 2 };

/** Field PK: the enemies near, the military rank, and the player's own name. */
export class PKMain extends PKMainUI {
  static url = screens.PKMain.url;
  static info = screens.PKMain.info;

  override onAwake(): void {
    hangDots(
      this,
      { rd_pkMilitary: this.m_tab_PK.children[Page.military] },
      () => this.m_tab_PK.selectedIndex !== Page.military,
    );
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onOpened(params?: { subId?: number }): void {
    // Only the military page can be asked for from outside; any other subId, or none, opens the
    // enemies.
    const page = params?.subId === Page.military ? Page.military : Page.enemies;
    // If the tab already stands on the page, setting the index would change nothing, so the
    // handler is called directly to fetch the data.
    if (page === this.m_tab_PK.selectedIndex) this.onSelectPK(page);
    else this.m_tab_PK.selectedIndex = page;
  }

  override onRefresh(): void {
    this.onSelectPK(this.m_tab_PK.selectedIndex);
  }

  onSelectPK(page: number): void {
    this.m_stk_PK.selectedIndex = page;
    if (page === Page.military) getEntityInfo('armyGradeEntity', 'cp_armyGrade');
    else getEntityInfo('pkOutEntity', page === Page.enemies ? 'cp_enemyList' : 'cp_selfInfo');
    getEntityPoint(['rd_pkMilitary']);
  }
}
