import { clock } from '../../platform/clock/Clock';
import { stage } from '../../platform/stage/Stage';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { GameMenuUI } from '../../ui/zel';
import { LinkMgr } from '../links/LinkMgr';
import { HeroMenuOther } from '../otherPlayer/HeroMenuOther';
import { HeroMenu } from './HeroMenu';
import { MainMenu } from './MainMenu';
import { TitleMenu } from './TitleMenu';
import { UserMenu } from './UserMenu';

/** Above all screens of its layer. */
const ORDER = 100;
/** On phones the first frames belong to the field. */
const LATER = 300;

/**
 * The frame around whatever the player looks at. Screens talk to it through `gameMenu()`; what they say to a
 * part that is not there yet is lost.
 */
export class GameMenu extends GameMenuUI {
  private m_mainMenu: MainMenu | undefined;
  private m_heroMenu: HeroMenu | undefined;
  private m_otherHeroMenu: HeroMenuOther | undefined;
  private m_titleMenu: TitleMenu | undefined;

  constructor() {
    super();
    Scene.gameMenu = this;
    this.zOrder = ORDER;
    this.mouseThrough = true;
  }

  override onAwake(): void {
    LinkMgr.__init__();
    this.add(new UserMenu());
    this.m_mainMenu = this.add(new MainMenu());
    if (stage.display === 'desktop') this.addTitles();
    else clock.timers.once(LATER, this, this.addTitles);
  }

  private addTitles(): void {
    this.m_heroMenu = this.add(new HeroMenu());
    this.m_otherHeroMenu = this.add(new HeroMenuOther());
    this.m_titleMenu = this.add(new TitleMenu());
  }

  // ---- the title

  /** For screens whose title comes with their data. */
  updateTitleMenuTitle(title?: string | null): void {
    this.m_titleMenu?.updateTitle(title);
  }
  updateTitleMenuHelp(help: number, isActivity = false): void {
    this.m_titleMenu?.updateHelp(help, isActivity);
  }
  /** The player is asked this message code before he goes back. */
  updateTitleMenuTips(code?: number | null): void {
    this.m_titleMenu?.updateBackTips(code);
  }

  // ---- the bar at the bottom

  updateMainMenuRed(): void {
    this.m_mainMenu?.updateRed();
  }
  updateMainMenuChat(isShow: boolean): void {
    if (isShow) this.m_mainMenu?.showChat();
    else this.m_mainMenu?.hideChat();
  }
  getMainMenuChatIsOpen(): boolean {
    return this.m_mainMenu?.chatIsOpen ?? false;
  }

  // ---- the heroes

  /** Which growth the dots of the heroes stand for, by its `rd_hero…` key. */
  updateHeroMenuRedType(family: number): void {
    this.m_heroMenu?.updateRedType(family);
  }
  updateHeroMenuRed(family: number, extra?: unknown): void {
    this.m_heroMenu?.updateRed(family, extra);
  }
  updateHeroMenuInheritBagRed(): void {
    getEntityPoint(['rd_inheritBag']);
  }
  updateHeroMenuHeroIndex(index = 0): void {
    exeCmd(cmdID.heroChange, { index });
  }
  updateHeroMenuOtherList(): void {
    this.m_otherHeroMenu?.getViewInfo();
  }
}

export const gameMenu = (): GameMenu | undefined => Scene.gameMenu as GameMenu | undefined;
