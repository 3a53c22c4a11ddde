/*
 * Hosts the four pet pages for the hero chosen in the menu. onSelectPet checks the lock, stores
 * the page in m_index and asks for the value that PAGES names at that index; the answer comes to
 * the setter of the same name. The raising and resonance setters fill lists here, while the show
 * and compose pages get their data through dataChanged, and only while in view. PAGES, Page, LOCKS
 * and the tabs share one order and have to change together.
 */
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { Game } from '../../core/app/Game';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import type { PetInBag } from '../../model/pet/composing';
import type { ListedPet, Resonance, ShownPet } from '../../model/pet/lists';
import { PetMainUI } from '../../ui/zel';
import { greyLocked } from '../../widgets/controls/greyLocked';
import { hangDots } from '../../widgets/controls/redDots';
import { markRows } from '../../widgets/controls/rows';
import { tellReady } from '../../widgets/controls/tellReady';
import { gameMenu } from '../hud/GameMenu';
import { PetCompose } from './PetCompose';
import { portraitOf } from './petLooks';
import type { PetShow } from './PetShow';

const PAGES = ['cp_petList', 'cp_petShow', 'cp_petGongMing', 'cp_petCompound'] as const;
const Page = { raising: 0, show: 1, resonance: 2, compose: 3 };
/**
 * One entry for each tab; undefined means that no test is made, so only the compose tab can be
 * refused.
 */
const LOCKS = [undefined, undefined, undefined, screens.PetCompose.url];
/** With more cards the owner would stand behind them. */
const MOST_PETS = 4;
const MOST_GROUPS = 2;
/** The link that leads to the second hero's pets. */
const SECOND_HERO = 5;

/** The pets of the hero who is selected above. */
export class PetMain extends PetMainUI {
  static url = screens.PetMain.url;
  static info = screens.PetMain.info;

  private m_index = Page.raising;

  override onAwake(): void {
    hangDots(
      this,
      { rd_petGrow: this.m_tab_Pet.children[Page.raising] },
      () => this.m_index !== Page.raising,
    );
    this.watch('heroTalismanEntity', prop_HeroTalismanEntity);
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
  }

  override onEnable(): void {
    gameMenu()?.updateHeroMenuRedType(dot.rd_heroPet);
    // Selecting the current page again asks for its data afresh each time the screen is enabled.
    this.onSelectPet(this.m_index);
    tellReady(this);
  }

  override onOpened(params?: { subId?: number }): void {
    // The menu counts heroes from 0, so 1 is the second hero.
    if (params?.subId === SECOND_HERO) gameMenu()?.updateHeroMenuHeroIndex(1);
  }

  override onRefresh(): void {
    super.onRefresh();
    getEntityInfo('heroTalismanEntity', PAGES[this.m_index]);
  }

  override onDestroy(): void {
    gameMenu()?.updateHeroMenuHeroIndex();
    super.onDestroy();
  }

  onSelectPet(index: number): void {
    const lock = LOCKS[index];
    const test = lock ? Game.instance.checkOpen(lock) : undefined;
    // Done before the test, so the greying is brought up to date even when the selection is
    // refused.
    greyLocked(this.m_tab_Pet, LOCKS);
    if (test && !test.isOpen) {
      Game.instance.msgBox(test.tips ?? '');
      // m_index still names the page in view, so this moves the tab mark back to it.
      this.m_tab_Pet.selectedIndex = this.m_index;
      return;
    }
    // Stored before the request, because the setters for the show and compose pages compare it
    // with their own page and would drop the answer.
    this.m_index = index;
    getEntityInfo('heroTalismanEntity', PAGES[index]);
    getEntityInfo('heroManagerEntity', 'cp_roleHeroInfo');
    this.m_stk_Pet.selectedIndex = index;
    // Judged by the lists as they stand now; the list setters call it again when new rows arrive.
    this.showOwner();
    getEntityPoint(['rd_petGrow']);
  }

  set cp_petList(pets: ListedPet[]) {
    this.m_list_GiftList.array = pets;
    this.showOwner();
    // Asked for once the rows are in place, as the flags that come back are laid on this list.
    getEntityPoint(['rd_petList']);
    this.updateHeroRed();
  }

  set rd_petList(flags: readonly object[]) {
    markRows(this.m_list_GiftList, flags);
  }

  set cp_petShow(shown: ShownPet) {
    // An answer that comes after the player has moved on is not drawn, though the hero's dot is
    // still updated.
    if (this.m_index === Page.show) (this.m_stk_Pet.pageAt(Page.show) as PetShow).dataChanged(shown);
    this.updateHeroRed();
  }

  set cp_petGongMing(groups: Resonance[]) {
    this.m_list_GongMing.array = groups;
    this.showOwner();
    this.updateHeroRed();
  }

  set cp_petCompound(pets: PetInBag[]) {
    if (this.m_index === Page.compose) (this.m_stk_Pet.pageAt(Page.compose) as PetCompose).dataChanged(pets);
  }

  /** The pets in the bag are the same for every hero. */
  set cp_heroChange(_index: number) {
    // The compose page is not asked for again, because a new delivery would empty the slots the
    // player has filled. The other pages are selected anew to load what belongs to the hero now
    // chosen.
    if (this.m_index === Page.compose) this.updateHeroRed();
    else this.onSelectPet(this.m_index);
  }

  set cp_roleHeroInfo(hero: Value<'heroManagerEntity', 'cp_roleHeroInfo'>) {
    this.m_img_OwnerBeside.skin = this.m_img_OwnerBelow.skin = portraitOf(hero);
  }

  private showOwner(): void {
    const { m_index: page, m_list_GiftList: pets, m_list_GongMing: groups } = this;
    // Each portrait belongs to one page, so at most one is visible, and the castle shows with
    // either. Four pets or two groups still leave it standing; one more hides it.
    this.m_img_OwnerBeside.visible = page === Page.raising && pets.length <= MOST_PETS;
    this.m_img_OwnerBelow.visible = page === Page.resonance && groups.length <= MOST_GROUPS;
    this.m_img_Castle.visible = this.m_img_OwnerBeside.visible || this.m_img_OwnerBelow.visible;
  }

  private updateHeroRed(): void {
    gameMenu()?.updateHeroMenuRed(dot.rd_heroPet);
  }
}
