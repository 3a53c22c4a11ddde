/*
 * Fills the page of the hero's fairy from cp_roleWing: guardian, name, stage, money, values,
 * stars, buttons and skills, followed by a request for the dots and a spoken greeting. The boosts
 * arrive separately through cp_dropBuff. Training and evolution send commands with this page as
 * receiver, and the on_cmd methods only play animations. The idle watch lasts from onEnable to
 * onDisable, while the greeting is stopped when the next one starts or the page is destroyed.
 */
import { random } from '../../platform/clock/random';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { heroPropKey as prop, wingFosTypeKey } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { prop_ActivityEntity } from '../../defs/models/activityEntity';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { FULL_STARS, TEARS_A_TRAINING } from '../../rules/fairies';
import { FairyMainUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { lightStars } from '../../widgets/controls/lightStars';
import { hangDots } from '../../widgets/controls/redDots';
import { type Boosts, showBoosts } from '../growth/boosts';
import { leadOutWhenIdle } from '../guide/checkCloseGuide';
import { heroPage } from '../hero/heroPage';
import { openScreen, type Target } from '../links/openScreen';
import { showGuardian } from './guardian';
import { border, describe, type SkillCell } from './skillCell';

type Fairy = Value<'heroManagerEntity', 'cp_roleWing'>;

/**
 * In the order of the jobs, which count from 1: job 3 reads entry 2, Lang.fairyBell.
 */
const NAMES = [Lang.fairyEmber, Lang.fairyMoon, Lang.fairyBell, Lang.fairyHeather];
/** Each job has two greetings, from this talk on. */
const FIRST_TALK = 26;
const PRAYER_SHINES_FROM = 20;
const SKILL_BORDER = 15;

/** The fairy of the selected hero: her stage, her stars and her training. */
export class FairyMain extends heroPage(FairyMainUI, { values: ['cp_roleWing'], dots: 'rd_heroFairy' }) {
  static url = screens.FairyMain.url;
  static info = screens.FairyMain.info;

  /**
   * What playTalk returned for the latest greeting; hush needs it to stop that sound.
   */
  private m_talk: string | undefined = undefined;
  private m_endWatch: (() => void) | undefined = undefined;

  override onAwake(): void {
    super.onAwake();
    hangDots(this, {
      rd_fairyPray: this.m_img_Pray,
      rd_fairyAwaken: this.m_img_Awaken,
      rd_fairyActive: this.m_btn_Active,
      rd_fairyTrain: this.m_btn_High,
      rd_fairyTrainAll: this.m_btn_OneKey,
      rd_fairyEvolve: this.m_btn_Evolution,
    });
    this.follow('activityEntity', prop_ActivityEntity, 'cp_dropBuff');
  }

  override onEnable(): void {
    super.onEnable();
    // The function that ends the watch is kept, so that onDisable can end the one started here.
    this.m_endWatch = leadOutWhenIdle(this);
  }

  override onDisable(): void {
    this.m_endWatch?.();
    super.onDisable();
  }

  override onDestroy(): void {
    // Stops a greeting that is still playing, which could otherwise outlast the page.
    this.hush();
    super.onDestroy();
  }

  set cp_dropBuff(boosts: Boosts) {
    showBoosts(this, boosts, { wingStrength: [145, 215], wingStrengthCrit: [145, 250] });
  }

  set cp_roleWing(fairy: Fairy) {
    const { job, wingOpt, haveMoney, skillArr } = fairy;
    showGuardian(this, fairy);
    this.m_txt_WingName.text = getLang(NAMES[job - 1]);
    this.m_txt_WingLv.text = getLang(Lang.stage, wingOpt.wingLvl);
    this.m_ani_Pray.visible = wingOpt.wingLvl >= PRAYER_SHINES_FROM;
    this.m_txt_NumGold.text = haveMoney.gold;
    this.m_txt_NumDiamond.text = haveMoney.diamond;
    this.m_txt_NumTears.text = haveMoney.tear;
    this.showGrowth(fairy);
    this.showButtons(fairy);
    // The fields assigned here are laid over those of describe, which gets the table row alone. A
    // skill is open from the very level it needs: curLv 20 is enough for needLv 20.
    this.m_list_Skill.array = skillArr.map(({ skillCfg, curLv, needLv }): SkillCell =>
      Object.assign(describe({ skillCfg }), {
        bg: border(SKILL_BORDER),
        cond: getLang(Lang.fairyOpensAt, getLang(Lang.fairyPrayer), needLv),
        open: curLv >= Number(needLv),
        touch: true,
      }),
    );
    this.askForDots('rd_fairyGroup1', 'rd_fairyAwaken');
    // This setter runs for each new value, so the previous greeting is stopped before another
    // begins and the two do not overlap.
    this.hush();
    // Job 1 starts at 26 and job 3 at 26 + 2 * 2 = 30; the random number picks one of the two
    // talks from there.
    this.m_talk = Game.instance.playTalk(FIRST_TALK + (job - 1) * 2 + random.whole(0, 1));
  }

  private hush(): void {
    if (this.m_talk) Game.instance.sound.stopSound(this.m_talk);
  }

  private showGrowth({ wingOpt }: Fairy): void {
    const { nowPro, nowExp, needExp, nowExpPer, nowStarCount, wingCombat } = wingOpt;
    // The bar takes a fraction: 45 percent becomes 0.45, and anything above 100 percent is held at
    // 1.
    this.m_bar_Exp.value = Math.min(1, nowExpPer / 100);
    this.m_txt_ExpPoint.text = `${nowExp}/${needExp}`;
    this.m_txt_Attack.text = nowPro[prop.attackTemp];
    this.m_txt_Hp.text = nowPro[prop.maxHpTemp];
    this.m_txt_Defence.text = nowPro[prop.defenceTemp];
    this.m_txt_MagicDefence.text = nowPro[prop.magicDefenceTemp];
    this.m_txt_Combat.text = wingCombat;
    lightStars(this.m_grp_Star, nowStarCount);
    // With three stars the children 0, 1 and 2 twinkle and the rest are hidden.
    for (const [i, twinkle] of this.m_grp_StarAni.children.entries()) twinkle.visible = i < nowStarCount;
  }

  /**
   * Sorts the fairy into one of four states. Inactive offers activation; active with stars missing
   * offers the three trainings; active with full stars offers evolution; at the maximum no growth
   * button is left, and a text takes the place of the experience bar.
   */
  private showButtons({ isActive, wingOpt: { isMax, nowStarCount, comTrain = 0 } }: Fairy): void {
    const isFull = nowStarCount >= FULL_STARS;
    const grows = isActive && !isMax;
    this.m_btn_Active.visible = this.m_img_Active.visible = !isActive;
    for (const node of [this.m_btn_Normal, this.m_btn_High, this.m_btn_OneKey])
      node.visible = grows && !isFull;
    // The parent is switched rather than the label, so everything in the box of the price goes
    // with it. Both labels must therefore sit in a parent.
    for (const price of [this.m_txt_NormalNum, this.m_txt_HighNum]) price.parent!.visible = grows && !isFull;
    this.m_txt_NormalNum.text = comTrain;
    this.m_txt_HighNum.text = TEARS_A_TRAINING;
    this.m_btn_Evolution.visible = grows && isFull;
    this.m_bar_Exp.visible = this.m_txt_ExpPoint.visible = !isMax;
    this.m_txt_Max.visible = isMax;
  }

  onClickPray(): void {
    openScreen<Target>(screens.FairyPray, { retainHero: true });
  }
  onClickAwaken(): void {
    Scene.loadView(screens.FairyAwaken.url, screens.FairyAwaken.info);
  }
  onClickOneKey(): void {
    Scene.loadDialog(screens.FairyTrain.url);
  }
  onClickActive(): void {
    exeCmd(cmdID.fairyActivate);
  }

  onClickNormal(): void {
    // Both kinds of training use the same command and differ in fosType alone, so one method takes
    // the answers of both.
    exeCmd(cmdID.fairyFos, { fosType: wingFosTypeKey.comFoster }, this);
  }
  onClickHigh(): void {
    exeCmd(cmdID.fairyFos, { fosType: wingFosTypeKey.advFoster }, this);
  }
  on_cmd_heroManager_fairyFos(answer: AnswerTo<'cmd_heroManager_fairyFos'>): void {
    if (answer.errorId !== undefined) return;
    showUpAni(1, [320, 826], 500);
    // A critical training plays a second animation as well, 38 lower than the first.
    if (answer.isWingCrit) showUpAni(5, [320, 864], 500);
  }

  onClickEvolution(): void {
    // The command has no parameters; undefined holds their place so that this page can be passed
    // as receiver.
    exeCmd(cmdID.fairyEvolution, undefined, this);
  }
  on_cmd_heroManager_fairyEvolution({ errorId }: AnswerTo<'cmd_heroManager_fairyEvolution'>): void {
    if (errorId === undefined) playAniAndHide(this.m_ani_Evolution);
  }
}
