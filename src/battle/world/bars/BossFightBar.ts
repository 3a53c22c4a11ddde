/*
 * Shows name, level, face and hit points of a boss, with a button that opens a dialog about him.
 * Each update takes the role of the entity it is given, hands the hit points to the stacked bar
 * and sets the buttons by the kind of battle. The counts of bars are kept between updates, so they
 * have to be forgotten when the view is disabled or put to rest; otherwise the next boss would
 * start from the bars of the last.
 */
import { stopTweens } from '../../../platform/clock/Tween';
import type { Picture } from '../../../platform/controls/Picture';
import type { PointerNotice } from '../../../platform/input/PointerNotice';
import { followFit } from '../../../core/bridge/followFit';
import type { Entity } from '../../../core/ecs/Entity';
import { Scene } from '../../../core/screen/Scene';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { CpType } from '../../../defs/enums/world';
import { screens } from '../../../defs/screens/screens';
import type { Row } from '../../../defs/tables/access';
import { t_monster_displayID, t_monster_id } from '../../../defs/tables/columns';
import { getResPath } from '../../../defs/util/resPath';
import { BossFightBarUI } from '../../../ui/zel';
import { battlefield } from '../battlefield';
import type { CRole } from '../role/CRole';
import { bossBarTop } from './bossBarTop';
import type { BarNames, NameBar } from './NameBar';
import { levelText } from './overRole';
import { checkBossBar } from './stackedBar';

const TOP = 20;

/** What a button of the bar tells about the boss. */
type Dialog = readonly [button: 'm_img_Reward' | 'm_img_Strategy', url: string, params: unknown];

/**
 * At most one button comes out of this. The parameters differ by dialog: the plain reward takes an
 * object with the sub type, the other two take the bare id.
 */
function dialogAbout(bossId: number): Dialog | undefined {
  const { BossFieldRewardInfo, CooperateStrategy, BossRewardInfo } = screens;
  switch (battlefield.kind.bossDialog) {
    case 'reward':
      return ['m_img_Reward', BossRewardInfo.url, { bossId, subType: battlefield.subType }];
    case 'fieldReward':
      return ['m_img_Reward', BossFieldRewardInfo.url, bossId];
    case 'strategy':
      return ['m_img_Strategy', CooperateStrategy.url, bossId];
    case undefined:
      return undefined;
  }
}

/** The bar of a boss whom many players fight: bars of a million hit points in a stack. */
export class BossFightBar extends BossFightBarUI implements NameBar {
  static readonly PNAME = 'BossFightBar';
  /** While its colours are on their way, a full bar looks empty. */
  static readonly PICTURES = [0, 1, 2, 3, 4].map((colour) =>
    getResPath(ResType.rt_commRes, `boss_bar${colour}`, ResFolder.ui_fight),
  );
  m_exInfo: BarNames | undefined = undefined;
  /** Bars on show. */
  m_animeNum = 0;
  /** Bars that the hit points make. */
  m_curNum = 0;
  m_setFirst = false;

  static faceOf(monster: Row<'t_monster'> | undefined): string {
    // Without a monster row the path is made with 0, so a picture is still asked for.
    return getResPath(ResType.rt_mhead, monster?.[t_monster_displayID] ?? 0);
  }

  constructor() {
    super();
    followFit(this, () => (this.top = bossBarTop(TOP)));
  }

  override onDisable(): void {
    this.forget();
  }

  /** The next hit points are shown at once. */
  private forget(): void {
    this.m_animeNum = this.m_curNum = 0;
    this.m_setFirst = false;
  }

  updateNameViewShow(target: Entity): void {
    const role = target.getComponent<CRole>(CpType.Role);
    // An entity without a role leaves the bar as it was.
    if (!role) return;
    this.m_txt_Name.text = `${levelText(role)} ${role.name}`;
    checkBossBar(this, role);
    this.m_box_Boss.visible = battlefield.kind.screen.hasPanels;
    this.m_img_Boss.skin = BossFightBar.faceOf(role.monsterInfo);
    this.showButtons(role);
  }

  private showButtons({ monsterInfo }: CRole): void {
    const dialog = dialogAbout(monsterInfo?.[t_monster_id] ?? 0);
    for (const name of ['m_img_Reward', 'm_img_Strategy'] as const) {
      const button: Picture = this[name];
      // This runs at each update of the view. Without taking the old listeners off, one click
      // would open several dialogs, some of them about an earlier boss.
      button.offAll('click');
      // With 'strategy' the reward button is hidden and the other shown; without a dialog neither
      // name matches and both are hidden.
      button.visible = dialog?.[0] === name;
      if (dialog && button.visible) {
        button.on('click', this, (notice: PointerNotice) => {
          // The map below would send the hero there.
          notice.stop();
          Scene.loadDialog(dialog[1], false, dialog[2]);
        });
      }
    }
  }

  /**
   * Goes further than onDisable: the shield and the running tweens are reset as well.
   */
  rest(): void {
    this.forget();
    this.m_box_Shield.visible = false;
    // Stopped before the value is set, as a tween still running would write over the 0.
    stopTweens(this.m_bar_Shield);
    this.m_bar_Shield.value = 0;
    for (const picture of this.m_box_Bgs.children) stopTweens(picture);
  }
}
