/*
 * Sets up the field when the game is entered and then stays as the lowest screen, reacting to
 * battles and models. onAwake lays the background and the loading cover, watches the two models,
 * prepares map and world, and starts the normal battle. A timer then closes the start scene, and
 * the lifting of the cover leads to the later fetch of common pages. After that, battle starts
 * choose music and root view, the cp_ setters turn model values into dialogs and banners, and two
 * game events put a mask over the screen or take it away.
 */
import { clock } from '../../platform/clock/Clock';
import { Picture } from '../../platform/controls/Picture';
import { files } from '../../platform/files/Files';
import { StageNode } from '../../platform/node/StageNode';
import { dialogs } from '../../platform/screen/dialogs';
import { scenes } from '../../platform/screen/scenes';
import { fillScreen } from '../../platform/stage/fillScreen';
import { Layer, stage } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import { callHook, platform } from '../../core/bridge/platform';
import { getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { Music } from '../../defs/consts/sounds';
import { GameEvent } from '../../defs/enums/app';
import { BattleEvent, BattleType } from '../../defs/enums/battle';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import {
  t_skill_icon,
  t_skill_name,
  t_skill_name_para,
  t_talismanSkill_icon,
  t_talismanSkill_name,
  t_talismanSkill_name_para,
} from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { NewSkill } from '../../model/hero/roster';
import { FightUI } from '../../ui/zel';
import { SystemNotice } from '../../widgets/chat/SystemNotice';
import { showLevelUp } from '../../widgets/banner/banners';
import { cellText } from '../../rules/text/cellText';
import { tm } from '../../rules/time/TimeManager';
import { BattleMgr } from '../BattleMgr';
import { controllers } from '../controllers';
import { LoadingCover } from '../LoadingCover';
import { MapView } from '../MapView';
import { World } from '../world/World';
import type { OfflineGains } from '../../model/user/offline';
import { PartnerWelcome } from './PartnerWelcome';

const BACKGROUND = 'ui_bg/bg_forge.jpg';
/** The pages that the interface is drawn from. */
const PAGES = 'atlas/';
/** What most screens are built of. It is fetched once the fight has its own pictures. */
const COMMON = { pages: ['atlas/ui_comm1.webp', 'atlas/ui_comm2.webp'], after: 4000 };
const FUNNEL = 3;
/** Phones need a moment before the start scene goes. */
const START_LEAVES = 300;
const SKILL_SHOWN = 2000;

const iconOf = (id: number | string | undefined): string => getResPath(ResType.rt_skillIcon, id ?? 0);

/**
 * The kind decides which columns the row is read with: 0 means a row with t_skill columns,
 * anything else one with t_talismanSkill columns. Reading a row with the wrong set would give an
 * unrelated icon and name.
 */
function describe([kind, row]: NewSkill): { skillIcon: string; skillName: string } {
  if (kind === 0)
    return {
      skillIcon: iconOf(row[t_skill_icon]),
      skillName: cellText(row[t_skill_name], row[t_skill_name_para]),
    };
  const skillName = cellText(row[t_talismanSkill_name], row[t_talismanSkill_name_para]);
  return { skillIcon: iconOf(row[t_talismanSkill_icon]), skillName };
}

/** The main scene: map and battles under everything else, from the entering of the game to its end. */
export class FightScene extends FightUI {
  static url = screens.Index.url_fight;
  static info = Scene.topViewInfo;

  private cover: StageNode | undefined;
  private readonly partners = new PartnerWelcome();

  constructor() {
    super();
    // The stack of screens knows the lowest one by this name.
    this.name = 'main';
  }

  override onAwake(): void {
    platform.trace(FUNNEL, 1);
    this.addBackground();
    this.coverEntrance();
    this.watch('userEntity', prop_UserEntity);
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    // The root of the map and the world are set up before setupBattleMgr, as that call starts a
    // battle at once.
    this.setupMapView();
    this.setupWorld();
    this.setupBattleMgr();
    // Registered after the first battle has been requested, so a start event sent during that
    // request does not reach onBattleStart. takeOver starts the music of the field itself.
    BattleMgr.on(BattleEvent.evt_battle_start, this.onBattleStart, this);
    clock.timers.once(stage.display === 'desktop' ? 1 : START_LEAVES, this, this.takeOver);
    Game.instance.on(GameEvent.evt_normalPveBattleStart, this.addMask, this);
    Game.instance.on(GameEvent.evt_normalPveBattleEnd, this.removeMask, this);
  }

  override onDestroy(): void {
    // Each off names the same event, method and owner as its on in onAwake. A listener added there
    // needs its counterpart here, or it would go on calling a destroyed scene.
    BattleMgr.off(BattleEvent.evt_battle_start, this.onBattleStart, this);
    Game.instance.off(GameEvent.evt_normalPveBattleStart, this.addMask, this);
    Game.instance.off(GameEvent.evt_normalPveBattleEnd, this.removeMask, this);
    this.unwatchAll();
    super.onDestroy();
  }

  /** What shows beside the map covers the screen without distortion. */
  private addBackground(): void {
    const picture = new Picture();
    picture.skin = BACKGROUND;
    // The picture is added to the stage and not to this scene, so its layer is weighed against
    // those of the other things on the stage.
    picture.zOrder = Layer.background;
    fillScreen(picture);
    stage.add(picture);
  }

  /** The first entry also waits for the bars and buttons around the field. */
  private coverEntrance(): void {
    // Before a map exists the optional chain gives undefined, and the comparison turns that into
    // false, so the cover stays. Afterwards it also waits until nothing under atlas/ is loading.
    const isReady = (): boolean => MapView.instance?.isReady === true && !files.isLoadingFrom(PAGES);
    const cover = stage.add(new LoadingCover(isReady, getResPath(ResType.rt_indexBg, platform.channelId)));
    // One step below the dialogs, so that a dialog opened while the field still loads is not
    // hidden by the cover.
    cover.zOrder = Layer.dialogs - 1;
    cover.once('lift', this, this.onEntered);
  }

  private onEntered(): void {
    // The chat has its button where that of the start scene was.
    dialogs.coverBusyFinger();
    // Counted from the lifting of the cover and not from the creation of the scene, so a slow
    // first load pushes this fetch back as well.
    clock.timers.once(COMMON.after, this, this.fetchCommonPages);
  }

  private fetchCommonPages(): void {
    files.loadAll(COMMON.pages);
  }

  private setupMapView(): void {
    MapView.root = this.m_grp_sp;
    this.m_grp_sp.mouseEnabled = true;
    this.m_grp_sp.mouseThrough = true;
  }

  private setupWorld(): void {
    World.create().run();
  }

  private setupBattleMgr(): void {
    BattleMgr.setup(controllers);
    BattleMgr.startBattle(BattleType.normal, 0);
  }

  /** The start scene has done its part. */
  private takeOver(): void {
    scenes.close(screens.Index.url);
    stage.add(new SystemNotice());
    Game.instance.playMusic(Music.fight, true);
    // Asked for only after the start scene is closed. The answer arrives in the cp_isNew setter,
    // which may open the welcome dialog.
    getEntityInfo('userEntity', 'cp_isNew');
  }

  /**
   * Field, stage boss and city share the first branch, where the root view is touched only if it
   * is showing already. Other battles force it, unless needCloseOther was cleared beforehand.
   */
  private onBattleStart(): void {
    const { isNormalBattle, isNormalCopy, isCity } = BattleMgr;
    if (isNormalBattle || isNormalCopy || isCity) {
      Game.instance.playMusic(isCity ? Music.city : Music.fight, true);
      if (Scene.isRootView)
        Scene.showRootView(true, !isNormalBattle, !isNormalBattle, BattleMgr.keepsDialogs);
    } else if (BattleMgr.needCloseOther) {
      Scene.showRootView(true, true);
      // The menus lie there, and one tap too many must not open them.
      dialogs.coverFinger();
    }
    // Clearing the flag spares just one battle start: whichever branch ran, the next one finds it
    // set again.
    BattleMgr.needCloseOther = true;
  }

  // ---- what the models tell

  set cp_offLineData(gains: OfflineGains) {
    Scene.loadDialog(screens.OfflineGain.url, false, gains);
  }

  set cp_levelUp(levels: number) {
    if (levels > 0) showLevelUp(levels);
  }

  set cp_isNew({ isNew }: { isNew: boolean }) {
    // Without such a hook, or with one that gives no value, the condition holds and a new player
    // sees the welcome.
    if (isNew && !callHook('hideWelcome')?.value) Scene.loadDialog(screens.Welcome.url);
  }

  set cp_unlockPartner(heroId: number) {
    this.partners.add(heroId);
  }

  set cp_getFightskill(skills: readonly NewSkill[]) {
    // Several skills can arrive together, so their dialogs are spread out: the first opens after
    // 2000 ms, the second after 4000, the third after 6000. The first waits too, because the index
    // is raised by one.
    for (const [i, skill] of skills.entries()) {
      const show = (): void => Scene.loadDialog(screens.GetNewSkill.url, false, describe(skill));
      tm.later(show, this, SKILL_SHOWN * (i + 1));
    }
  }

  // ---- the first bosses are fought without the player

  private addMask(): void {
    // A second start event without an end between them would otherwise leave the older mask on the
    // stage with no reference to remove it by.
    this.removeMask();
    const mask = new StageNode();
    mask.setSize(stage.width, stage.height);
    // Lines up the lower edge with the design height, since y plus the height of the mask gives
    // exactly designHeight. With a design height of 1000 and a stage of 1200, y is -200 and the
    // mask reaches the top of the taller screen.
    mask.y = stage.designHeight - stage.height;
    // The mask has no picture; it is there to take the taps that would otherwise reach the field
    // and its buttons.
    mask.mouseEnabled = true;
    mask.zOrder = Layer.mask;
    this.cover = stage.add(mask);
  }

  private removeMask(): void {
    this.cover?.destroy();
    // Forgetting the node makes a further call harmless, which addMask needs because it calls this
    // even when no mask is up.
    this.cover = undefined;
  }
}
