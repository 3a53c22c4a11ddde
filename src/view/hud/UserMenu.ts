/*
 * Shows the player's portrait, name, money, level and hourly profit in the bar at the top. On
 * waking it ties itself to the display fit and to screen changes, then watches the models. Their
 * values arrive one by one through the setters, which write straight into the controls and keep no
 * copy. The taps lead on to the settings and the two shops.
 */
import { followFit } from '../../core/bridge/followFit';
import { callHook, platform } from '../../core/bridge/platform';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { ignoreKeys } from '../../defs/consts/switches';
import { prop_CopyEntity } from '../../defs/models/copyEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import { getEntityInfo } from '../../core/model/commands';
import { BattleMgr } from '../../battle/BattleMgr';
import type { HourlyProfit } from '../../model/copy/profit';
import { levelText } from '../../rules/text/levelText';
import { UserMenuUI } from '../../ui/zel';
import { formatByWan } from '../../rules/text/numbers';
import { followScreens } from '../../widgets/controls/followScreens';
import { MainCity } from '../../battle/city/MainCity';
import { fitBar } from './fitBar';

/**
 * TitleMenu shows from header 2 upwards, so the two bars never share the top.
 */
const WITH_PLAYER = 1;

/** The name stands behind the level. */
const NAME_X = 124;

interface ProfitRecord {
  baseProfit: HourlyProfit;
  buffAddExpRate: number;
  expcRate: number;
  skillRateAdd?: readonly number[];
}

/** The player's head, level and money above the field. */
export class UserMenu extends UserMenuUI {
  override onAwake(): void {
    followFit(this, ({ above, notch }) => {
      // With 100 free above and a notch of 30 the bar moves up by 70, and its ground grows by the
      // 30 that the notch covers.
      this.top = notch - above;
      fitBar('player', this.m_grp_Fix, this.height, notch);
    });
    followScreens(this, ({ header }) => {
      this.visible = header === WITH_PLAYER && !BattleMgr.isBossBattle && !BattleMgr.isGuideBossBattle;
    });
    this.showPurchase();
    callHook('fixed_showServerTime', this, Date);
    this.watch('userEntity', prop_UserEntity);
    getEntityInfo('userEntity');
    getEntityInfo('userEntity', 'cp_lvlandexp');
    this.follow('copyEntity', prop_CopyEntity, 'cp_copyProfit');
  }

  private showPurchase(): void {
    this.m_btn_Diamond.visible = !platform.ignore(ignoreKeys.buyDiamond);
  }

  // ---- what the models tell

  set iconId(id: number) {
    this.m_img_Head.skin = getResPath(ResType.rt_avatar, `s${id || 1}`);
  }
  set nickName(name: string) {
    this.m_txt_Name.text = name;
  }
  set combat(combat: number) {
    this.m_txt_Combat.text = combat;
  }
  set gold(gold: number) {
    this.m_txt_Gold.text = formatByWan(gold);
  }
  set diamond(diamond: number) {
    this.m_txt_Diamond.text = formatByWan(diamond);
  }

  set cp_lvlandexp({ magicLvl, lvl, exp, reqExp = 0, godnessExp = 0 }: Value<'userEntity', 'cp_lvlandexp'>) {
    // Without a required amount the bar counts as full, which also avoids a division by zero.
    const share = reqExp > 0 ? Math.min(1, exp / reqExp) : 1;
    this.m_txt_Lv.text = levelText(lvl, magicLvl);
    // The level text must be set first, since its width decides where the name begins: a width of
    // 60 puts it at 184.
    this.m_txt_Name.x = NAME_X + this.m_txt_Lv.width;
    this.m_bar_Exp.value = share;
    // Cutting instead of rounding keeps 199 of 200 at 99%.
    this.m_txt_Percent.text = `${Math.trunc(share * 100)}%`;
    this.showPurchase();
    if (!BattleMgr.isCity) return;
    if (BattleMgr.battle instanceof MainCity) BattleMgr.battle.createExpFlyLabel(godnessExp);
  }

  set cp_copyProfit({ baseProfit, buffAddExpRate, expcRate, skillRateAdd }: ProfitRecord) {
    // Rates of 1 and 0.5 with a first skill rate of 0.25 show as (1.75).
    const more = expcRate + buffAddExpRate + (skillRateAdd?.[0] ?? 0);
    this.m_txt_Rate.text = formatByWan(baseProfit[1]);
    this.m_txt_Add.text = `(${more.toFixed(2)})`;
  }

  // ---- taps

  onClickHead(): void {
    Scene.loadDialog(screens.UserSetting.url);
  }
  onClickGold(): void {
    Scene.loadView(screens.StoreGold.url, screens.StoreGold.info);
  }
  onClickDiamond(): void {
    // A truthy answer from the hook replaces the shop screen.
    if (!callHook('fixed_ShowPay')) Scene.loadView(screens.StoreDiamond.url, screens.StoreDiamond.info);
  }
}
