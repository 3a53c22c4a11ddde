/*
 * Shows one partner on four stacked pages and doubles as the scene that plays when a partner has
 * just joined. onOpened decides between the two: a normal opening asks for the owned partners and
 * lets that answer pick the first menu, while a joining one breaks the lock and then leaves by
 * itself. Menus and arrows change m_menuIndex or m_heroId and call getViewInfo, whose answers
 * arrive through the cp_ setters. The cp_partnerHeroInfo setter is what turns the stack to the
 * chosen page, so that request has to go with every change of menu.
 */
import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import { random } from '../../platform/clock/random';
import type { Timeline } from '../../platform/clock/Timeline';
import { tween } from '../../platform/clock/Tween';
import { Label } from '../../platform/controls/Label';
import type { StageNode } from '../../platform/node/StageNode';
import { dialogs } from '../../platform/screen/dialogs';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import {
  t_hero_describe,
  t_hero_getTarget,
  t_hero_getType,
  t_hero_id,
  t_hero_title,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { Game } from '../../core/app/Game';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { cellText } from '../../rules/text/cellText';
import type { ListedPartner } from '../../model/partner/partners';
import { PartnerDetailUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { LongText } from './LongText';
import type { PartnerBiography } from './PartnerBiography';
import { howToGet, shake } from './partnerLooks';
import type { PartnerPledge } from './PartnerPledge';
import type { PartnerStar } from './PartnerStar';

interface Opening {
  heroId: number;
  /** The partner has just joined: his lock breaks, and the screen closes itself. */
  isUnlock?: boolean;
  /**
   * Link target, translated by LINKED. It picks the first menu once and is then set to 0.
   */
  subId?: number;
}

const MENUS = [0, 1, 2, 3] as const;
/**
 * Indexed by menu number, as are MENU_DOTS and GATES. The stack holds its pages in the same order,
 * so a new menu needs an entry in each.
 */
const PAGES = [
  'cp_partnerHeroInfo',
  'cp_partnerHeroStar',
  'cp_partnerHeroBiography',
  'cp_partnerHeroPledge',
] as const;
const MENU_DOTS = [undefined, 'rd_heroDetailUpStar', 'rd_heroDetailBiography', 'rd_heroDetailPledge'];
/** Names under which menus must be unlocked. */
const GATES = [undefined, undefined, 'PartnerBiography', 'PartnerPledge'];
/** The menus that links lead to, by sub id. */
const LINKED: Readonly<Record<number, number | undefined>> = { 1: 2, 2: 3 };

/** The chosen menu is brass, larger, and stands a little higher. */
const MenuLook = {
  chosen: {
    picture: 'sw_menu2',
    width: 130,
    word: { width: 130, height: 56, surface: 'paper', color: '#4a2a10', stroke: 0 },
  },
  other: {
    picture: 'sw_menu1',
    width: 110,
    word: { width: 110, height: 60, surface: 'night', color: '#ffffff', stroke: 3 },
  },
} as const;
/** Red dots hang beside it. */
const wordOn = (menu: StageNode): StageNode => menu.children.find((child) => child instanceof Label)!;
/**
 * Holds the x of the menu, the y of the pages and the rotation of the tip for both positions; ms
 * is the length of either slide.
 */
const Slide = {
  shown: { menu: 0, detail: 536, turn: 0 },
  away: { menu: -160, detail: 1300, turn: 180 },
  ms: 300,
};
/** These partners have a fifth line to say. */
const TALKATIVE = new Set([2, 3, 4, 101, 116, 203]);
/** Prestige is spent again, so it has no bar. */
const BY_PRESTIGE = 1;
/**
 * Milliseconds from the end of the unlock animation to closeItself.
 */
const CLOSES_AFTER = 2000;

// prettier-ignore
const RATTLE = [
  [-5, 80], [-5, 80], [7, 75], [-7, 75], [9, 70], [-9, 70], [11, 65], [-11, 65], [15, 60], [-15, 60],
  [19, 55], [-19, 55], [25, 50], [-25, 50], [25, 40], [-25, 40], [25, 30], [-25, 30], [0, 40],
] as const;

/** One partner: who he is, his stars, his story and his bond. */
export class PartnerDetail extends PartnerDetailUI {
  static url = screens.PartnerDetail.url;
  static info = screens.PartnerDetail.info;

  private m_openData: Opening = { heroId: 0 };
  private m_heroId = 0;
  /**
   * Stays empty until cp_partnerHeroHaved is answered, and the arrows do nothing while it is.
   */
  private m_haveHeros: readonly ListedPartner[] = [];
  /**
   * Undefined until a menu has been accepted. This differs from 0 on purpose: selectMenu(0) after
   * an opening would otherwise count as a repeat and return early.
   */
  private m_menuIndex: number | undefined;
  private m_hideMenu = false;
  private m_talkUrl: string | undefined;
  private m_timeLine: Timeline | undefined;
  /**
   * True from breakLock until the unlock animation has ended.
   */
  private m_isLocked = false;
  /**
   * Set once closing is due, so that onEnable can finish a close that another screen held up.
   */
  private m_isOver = false;
  /**
   * Field initialisers run right after the base constructor, so m_txt_Introduction must already
   * exist by then.
   */
  private readonly m_introduction = new LongText(this.m_txt_Introduction);

  override onAwake(): void {
    const dots = {
      rd_heroDetailUpStar: this.m_img_Menu1,
      rd_heroDetailBiography: this.m_img_Menu2,
      rd_heroDetailPledge: this.m_img_Menu3,
    };
    // The test is false for the dot of the menu being shown. With no menu chosen it compares with
    // entry 0, which is undefined, so each of the three names passes.
    hangDots(this, dots, (name) => name !== MENU_DOTS[this.m_menuIndex ?? 0]);
    for (const menu of MENUS) bindClickEvent(this[`m_img_Menu${menu}`], this, () => this.selectMenu(menu));
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
  }

  override onOpened(opening: Opening): void {
    const { heroId, isUnlock = false } = opening;
    // A copy, because the cp_partnerHeroHaved setter resets subId and would otherwise change the
    // caller's object.
    this.m_openData = { ...opening };
    this.m_heroId = heroId;
    this.m_menuIndex = undefined;
    this.m_stk_Info.selectedIndex = 0;
    this.m_isOver = false;
    // A close still pending from an earlier opening would shut the new one.
    clock.timers.clear(this, this.closeItself);
    this.m_grp_Menu.visible = this.m_btn_Left.visible = this.m_btn_Right.visible = !isUnlock;
    this.m_talkUrl = Game.instance.playTalk(
      `${heroId}_${isUnlock ? 0 : random.whole(1, TALKATIVE.has(heroId) ? 5 : 4)}`,
    );
    getEntityInfo('heroManagerEntity', 'cp_partnerHeroInfo', { heroId });
    // The joining scene does not ask for the owned partners, so no menu is selected from here,
    // m_menuIndex stays undefined and the stack stays on page 0.
    if (isUnlock) this.breakLock();
    else getEntityInfo('heroManagerEntity', 'cp_partnerHeroHaved');
  }

  override onEnable(): void {
    tellReady(this);
    if (this.m_isOver) clock.timers.frameOnce(1, this, this.closeItself);
  }

  override onRefresh(): void {
    this.getViewInfo();
  }

  override onDestroy(): void {
    this.m_timeLine?.stop();
    if (this.m_talkUrl) Game.instance.stopSound(this.m_talkUrl);
    super.onDestroy();
  }

  /** The lock waits for the picture of whoever is behind it. */
  private breakLock(): void {
    // Kept for the callback: if another partner is opened while the picture loads, the ids differ
    // and the late load does not start the shaking.
    const heroId = this.m_heroId;
    this.m_timeLine?.stop();
    this.m_isLocked = true;
    files.load(getResPath(ResType.rt_avatar, heroId), () => {
      if (!this.destroyed && heroId === this.m_heroId) this.shakeLock();
    });
  }

  private shakeLock(): void {
    this.m_timeLine = shake(this.m_img_Lock, RATTLE, () =>
      playAniAndHide(this.m_ani_Unlock, () => {
        // Both must be cleared together. The cp_partnerHeroInfo setter reads m_isLocked, and a
        // later answer would bring the lock back if it were still true.
        this.m_grp_Unlock.visible = this.m_isLocked = false;
        clock.timers.once(CLOSES_AFTER, this, this.closeItself);
      }),
    );
  }

  /** Under another screen it waits until it shows again, so that it does not close that one. */
  private closeItself(): void {
    this.m_isOver = true;
    if (Scene.curView !== this) return;
    dialogs.coverUntilRest();
    Scene.backView();
  }

  private selectMenu(menu: number): void {
    if (menu === this.m_menuIndex) return;
    // Menu 0 is open for every partner, the others need one who has joined. Both refusals return
    // before the looks or m_menuIndex change, so the current page stays.
    if (menu > 0 && !Game.getEntity('heroManagerEntity').getSkinById(this.m_heroId)) {
      Game.instance.msgBox(getLang(Lang.partnerNotJoined));
      return;
    }
    const gate = GATES[menu];
    const test = gate ? Game.instance.checkOpen(gate) : undefined;
    if (test && !test.isOpen) {
      Game.instance.msgBox(test.tips ?? '');
      return;
    }
    for (const one of MENUS) {
      const { picture, width, word } = one === menu ? MenuLook.chosen : MenuLook.other;
      Object.assign(this[`m_img_Menu${one}`], {
        skin: getResPath(ResType.rt_commRes, picture, ResFolder.ui_partner),
        width,
      });
      Object.assign(wordOn(this[`m_img_Menu${one}`]), word);
    }
    this.m_menuIndex = menu;
    this.getViewInfo();
  }

  private getViewInfo(): void {
    const about = { heroId: this.m_heroId };
    // Menu 0 and undefined are both falsy and need no data beyond cp_partnerHeroInfo, which is
    // requested for the other menus too because the picture, name and page index depend on it.
    if (this.m_menuIndex) getEntityInfo('heroManagerEntity', PAGES[this.m_menuIndex], about);
    getEntityInfo('heroManagerEntity', 'cp_partnerHeroInfo', about);
    getEntityPoint(['rd_heroDetailGroup1'], [this.m_heroId]);
  }

  set cp_partnerHeroHaved(owned: ListedPartner[]) {
    this.m_haveHeros = owned;
    const { subId = 0 } = this.m_openData;
    // Cleared before selecting, so that a repeated answer does not follow the link again. Sub id 1
    // leads to menu 2 and 2 to menu 3; a missing or unknown one gives menu 0.
    this.m_openData.subId = 0;
    this.selectMenu(LINKED[subId] ?? 0);
  }

  set cp_partnerHeroInfo({ heroCfg, state, progress }: Value<'heroManagerEntity', 'cp_partnerHeroInfo'>) {
    const { isUnlock = false } = this.m_openData;
    const isOwned = state === CommonState.hero_skin_have;
    const target = Number(heroCfg[t_hero_getTarget] ?? 0);
    // Capped so that the bar cannot overrun: progress 7 with target 5 gives "5/5" and a bar value
    // of 1. Without a target the value is 0, which avoids dividing by zero.
    const reached = Math.min(progress, target);
    this.m_img_Role.skin = getResPath(ResType.rt_avatar, heroCfg[t_hero_id]);
    this.m_txt_Name.text = cellText(heroCfg[t_hero_title]);
    this.m_introduction.show(heroCfg[t_hero_describe]);
    this.m_stk_Info.selectedIndex = this.m_menuIndex ?? 0;
    // In the joining scene the lock follows the animation rather than ownership, since the partner
    // already belongs to the player while his lock is still shaking.
    this.m_grp_Unlock.visible = isUnlock ? this.m_isLocked : !isOwned;
    this.m_bar_Target.visible = this.m_txt_Target.visible =
      isUnlock && target > 0 && heroCfg[t_hero_getType] !== BY_PRESTIGE;
    this.m_bar_Target.value = target > 0 ? reached / target : 0;
    this.m_txt_Target.text = `${reached}/${target}`;
    this.m_txt_GetWay.text = howToGet(heroCfg);
  }

  // An answer may come after the arrows have led on to somebody else.
  set cp_partnerHeroStar(stars: Value<'heroManagerEntity', 'cp_partnerHeroStar'>) {
    if (stars.heroId === this.m_heroId) (this.m_stk_Info.pageAt(1) as PartnerStar).dataChanged(stars);
  }
  set cp_partnerHeroBiography(story: Value<'heroManagerEntity', 'cp_partnerHeroBiography'>) {
    (this.m_stk_Info.pageAt(2) as PartnerBiography).dataChanged(story);
  }
  set cp_partnerHeroPledge(bond: Value<'heroManagerEntity', 'cp_partnerHeroPledge'>) {
    if (bond.heroId === this.m_heroId) (this.m_stk_Info.pageAt(3) as PartnerPledge).dataChanged(bond);
  }

  onClickLeft(): void {
    this.step(1);
  }
  onClickRight(): void {
    this.step(-1);
  }

  /**
   * Moves through the owned partners in a ring and keeps the menu. With three owned, going on from
   * place 2 gives 3 % 3 = 0, and going back from place 0 gives -1, which at() reads as the last. A
   * partner who is not in the list counts as place 0.
   */
  private step(by: number): void {
    const owned = this.m_haveHeros;
    if (owned.length === 0) return;
    const place = Math.max(
      0,
      owned.findIndex(({ heroId }) => heroId === this.m_heroId),
    );
    this.m_heroId = owned.at((place + by) % owned.length)!.heroId;
    this.getViewInfo();
  }

  /** Slides the menu and the pages away from the picture, and back. */
  onClickTip(): void {
    this.m_hideMenu = !this.m_hideMenu;
    const { menu, detail, turn } = this.m_hideMenu ? Slide.away : Slide.shown;
    this.m_img_Tip.rotation = turn;
    tween(this.m_grp_Menu, { x: menu }, { ms: Slide.ms });
    tween(this.m_grp_Detail, { y: detail }, { ms: Slide.ms });
  }
}
