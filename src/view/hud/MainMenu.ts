/*
 * Runs the bottom bar: it lights the tab of the shown screen, opens the main screens, and holds
 * the chat and the warning about a full bag. `showInfo` hears of screen changes and brings
 * visibility, tab, chat and bubble into line with them. Taps do not light a tab themselves; they
 * open a screen, and the light follows from `showInfo`. `m_chatMain` and `m_wordBubble` are
 * undefined while their parts are absent, and that is what the code tests before adding one.
 */
import { DESIGN_HEIGHT } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import { platform } from '../../core/bridge/platform';
import { getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { Music } from '../../defs/consts/sounds';
import { ignoreKeys } from '../../defs/consts/switches';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { prop_ChatEntity } from '../../defs/models/chatEntity';
import { prop_EquipEntity } from '../../defs/models/equipEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { LEAST_ROOM } from '../../defs/consts/bag';
import { BattleMgr } from '../../battle/BattleMgr';
import type { ChatMessage } from '../../model/chat/messages';
import { MainMenuUI } from '../../ui/zel';
import { WordBubble } from '../../widgets/banner/WordBubble';
import { ChatTicker } from '../../widgets/chat/ChatTicker';
import { ChatMain } from '../chat/ChatMain';
import { followScreens, type Shown } from '../../widgets/controls/followScreens';
import { fieldColumns } from './fieldColumns';
import { followDots } from './following';

/** In the order of the numbers by which screens name them. */
const TABS = ['Fight', 'Role', 'Partner', 'Make', 'Promote', 'Bag', 'Shop'] as const;
type TabName = (typeof TABS)[number];

/**
 * Fight is left out because it returns to the root view instead of loading a screen; see
 * `onClickFight`.
 */
const SCREENS = {
  Role: screens.RoleMain,
  Partner: screens.PartnerMain,
  Make: screens.ForgeMain,
  Promote: screens.GrowMain,
  Bag: screens.Bag,
  Shop: screens.ShopMain,
} as const;

/**
 * The index sets the dot's position, so the order must be that of the tabs after Fight.
 */
const DOTS = [
  dot.rd_roleMain,
  dot.rd_partnerMain,
  dot.rd_forgeMain,
  dot.rd_growMain,
  dot.rd_bagMain,
  dot.rd_shopMain,
];
/**
 * The dots stand at x 180, 266, 352 and so on, up to 180 + 5 * 86 = 610 for the shop.
 */
const DOT = { x: 180, y: 53, step: 86 };

/**
 * The index of 'Bag' in `TABS`; it must move with it.
 */
const BAG_TAB = 5;
/** How far the words about the bag hang below their point, so that they leave the buttons of the field free. */
const BUBBLE_DOWN = 72;
const WITH_CHAT = 1;

/** The bar at the bottom: the ways to the main screens, and the last line of the chat. */
export class MainMenu extends MainMenuUI {
  /** The open tab; none in the city. */
  private m_curName: TabName | undefined = 'Fight';
  private m_isInForceGuide = false;
  private m_chatMain: ChatMain | undefined;
  /** The screen over which the chat was opened. */
  private chatOver = Scene.curView;
  private m_wordBubble: WordBubble | undefined;
  /**
   * Created as soon as the base constructor returns, so `m_div_Chat` must exist by then.
   */
  private readonly ticker = new ChatTicker(this.m_div_Chat);

  override onAwake(): void {
    Game.instance.on(GameEvent.evt_closeChat, this.hideChat, this);
    followScreens(this, this.showInfo);
    followDots(
      this,
      DOTS.map((key, i) => ({ key, pos: [DOT.x + i * DOT.step, DOT.y] })),
    );
    this.follow('userEntity', prop_UserEntity, 'cp_isInForceGuide');
    this.follow('chatEntity', prop_ChatEntity, 'cp_lastMsg');
    this.follow('equipEntity', prop_EquipEntity, 'cp_equipBagSurplusGrid');
    this.updateRed();
  }

  override onDestroy(): void {
    // Needs the same function and context as the `on` in `onAwake`, or the listener would outlive
    // the bar.
    Game.instance.off(GameEvent.evt_closeChat, this.hideChat, this);
    this.ticker.stop();
  }

  override onRefresh(): void {
    super.onRefresh();
    this.updateRed();
  }
  updateRed(): void {
    getEntityPoint(['rd_mainMenuGroup1']);
  }

  private readonly showInfo = ({ footer, rootView, city, moduleId }: Shown): void => {
    // Read before it is overwritten, so that the dots are asked for when the bar reappears and not
    // at each screen change.
    const was = this.visible;
    this.visible = footer !== 0;
    // Hidden behind another screen it would come back by itself.
    if (this.chatIsOpen && (!this.visible || Scene.curView !== this.chatOver)) {
      // `hideChat` listens to this event, so `chatIsOpen` is false afterwards.
      Game.instance.emit(GameEvent.evt_closeChat);
    }
    if (!this.visible) return;
    if (!was) this.updateRed();
    const tab = moduleId === undefined ? undefined : TABS[moduleId];
    // The root view goes first: in the city no tab is lit, otherwise Fight. On other screens
    // `moduleId` 5 lights Bag, and a screen without a known number leaves the last tab lit.
    if (rootView && city) this.removeState();
    else if (rootView) this.changeState('Fight');
    else if (tab) this.changeState(tab);
    this.m_grp_Chat.visible = footer === WITH_CHAT;
    // The warning is hidden on the bag's own screen.
    if (this.m_wordBubble) this.m_wordBubble.visible = moduleId !== BAG_TAB;
  };

  // ---- tabs

  changeState(name: TabName | undefined): void {
    this.m_curName = name;
    for (const tab of TABS) {
      // The light is the second child of each tab, so the order of children in the layout matters.
      const light = this.childNamed(tab)?.children[1];
      if (light) light.visible = tab === name;
    }
  }
  removeState(): void {
    this.changeState(undefined);
  }
  /** Whether a tap on the tab leads anywhere. */
  checkState(name: TabName): boolean {
    return name !== this.m_curName;
  }

  private open(name: keyof typeof SCREENS): void {
    const { url, info } = SCREENS[name];
    if (this.checkState(name)) Scene.loadView(url, info, undefined, true);
  }
  onClickRole(): void {
    this.open('Role');
  }
  onClickPartner(): void {
    this.open('Partner');
  }
  onClickMake(): void {
    this.open('Make');
  }
  onClickPromote(): void {
    this.open('Promote');
  }
  onClickBag(): void {
    this.open('Bag');
  }
  onClickShop(): void {
    this.open('Shop');
  }

  onClickFight(): void {
    // In the city `m_curName` is undefined, so this tap gets through and leads back to the field.
    if (!this.checkState('Fight')) return;
    // Comes first because the battle flags below are read after it.
    if (Scene.topViewInfo.city) BattleMgr.backToNormalBattle();
    Scene.showRootView(true, !BattleMgr.isNormalBattle);
    if (!BattleMgr.isBossBattle) Game.instance.playMusic(Music.fight);
  }

  // ---- chat

  set cp_lastMsg({ msg }: { msg: ChatMessage }) {
    this.ticker.show(msg);
  }

  set cp_isInForceGuide({ isInForceGuide }: { isInForceGuide: boolean }) {
    this.m_isInForceGuide = isInForceGuide;
  }

  onClickChat(): void {
    // The platform switch blocks just the tap; calls to `showChat` from elsewhere pass it by.
    if (!platform.ignore(ignoreKeys.chat)) this.showChat();
  }

  get chatIsOpen(): boolean {
    return this.m_chatMain !== undefined;
  }
  showChat(): void {
    // A second call would add another panel over the first and lose the reference to it.
    if (this.chatIsOpen || this.m_isInForceGuide) return;
    this.chatOver = Scene.curView;
    const chat = this.add(new ChatMain());
    // The top edge moves to a nearby seam while the bottom stays. With a design height of 1000, a
    // chat of 600 and a seam at 380, the height becomes 620.
    chat.height = DESIGN_HEIGHT - fieldColumns.seamNear(DESIGN_HEIGHT - chat.height);
    this.m_chatMain = chat;
  }
  hideChat(): void {
    // Just forgets the panel, so that `showChat` can add a new one; it does not remove it from the
    // display.
    this.m_chatMain = undefined;
  }

  // ---- the bag

  set cp_equipBagSurplusGrid(room: number) {
    // Room equal to `LEAST_ROOM` still warns. Further low values keep the existing bubble, and
    // more room destroys it and clears the field so that a later shortage can create a new one.
    if (room > LEAST_ROOM) {
      this.m_wordBubble?.destroy();
      this.m_wordBubble = undefined;
    } else if (!this.m_wordBubble) {
      this.m_wordBubble = this.add(new WordBubble());
      this.m_wordBubble.dataChanged({ type: 2, word: getLang(Lang.bagNearlyFull), posX: 340, posY: -20 });
      this.m_wordBubble.m_grp_Info.bottom = -BUBBLE_DOWN;
    }
  }
}
