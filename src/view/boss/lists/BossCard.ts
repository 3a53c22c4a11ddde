import { ResFolder, ResType } from '../../../defs/consts/resources';
import * as Lang from '../../../defs/lang';
import * as statics from '../../../defs/screens/statics';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import { type ListedBoss, magicLvlOf } from '../../../model/boss/ListedBoss';
import type { ItemData } from '../../../rules/item/ItemData';
import { get_t_monster_level } from '../../../rules/monsters';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { BossCommItemUI } from '../../../ui/zel';
import { showItems } from '../../../widgets/controls/itemStrip';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { headOf, levelText, magicLvlText, nameOf } from '../bossTexts';
import { explainItems } from '../../../widgets/controls/rewardCells';
import { briefCell } from '../bossCells';

export interface CardData extends ListedBoss {
  lvInfo: readonly [lvl: number, magicLvl: number];
}

/** The language id of a word for how dangerous a boss is, and the picture behind it. */
export type Danger = readonly [word: number, picture: string];

export const DANGER = {
  easy: [Lang.dangerEasy, 'ti_e2'],
  even: [Lang.dangerEven, 'ti_e1'],
  hard: [Lang.dangerHard, 'ti_e1'],
  deadly: [Lang.dangerDeadly, 'ti_e3'],
} as const;
const REWARDS = { most: 4, scale: 0.65 };
/** The button stands below the tick, and in the middle of the row without it. */
const COLUMN = {
  ticked: { button: 74, condition: 64 },
  untickable: { button: 44, condition: 40 },
};

/** What the wide rows of all boss lists have in common. */
export abstract class BossCard extends BossCommItemUI {
  declare dataSource: CardData;
  private readonly usualTitle = this.m_img_Title.skin;

  override onAwake(): void {
    explainItems(this.m_grp_Reward);
  }

  protected get grade(): string {
    const boss = this.dataSource;
    return magicLvlOf(boss) > 0 ? magicLvlText(boss) : levelText(get_t_monster_level(boss.monsterCfg));
  }

  protected get danger(): Danger {
    const { lvInfo, dangerRange } = this.dataSource;
    const ahead = magicLvlOf(this.dataSource) - lvInfo[1];
    if (ahead >= dangerRange[3]) return DANGER.deadly;
    if (ahead >= dangerRange[2]) return DANGER.hard;
    return ahead <= dangerRange[0] ? DANGER.easy : DANGER.even;
  }

  /** Head, title and condition. Danger is told only to players who have a magic level. */
  protected showBoss(): void {
    const { monsterCfg, lvInfo, checkCond } = this.dataSource;
    const [word, picture] = lvInfo[1] === 0 ? [] : this.danger;
    this.m_img_Boss.skin = headOf(monsterCfg);
    this.m_txt_Title.text = [this.grade, nameOf(monsterCfg), ...(word ? [getLang(word)] : [])].join(' ');
    this.m_img_Title.skin = picture
      ? getResPath(ResType.rt_commRes, picture, ResFolder.comm2)
      : this.usualTitle;

    const { isOpen, openType = 0, extStr, need, tips } = checkCond;
    const gate = statics.BossWar.bossOpenType[openType];
    this.m_txt_Open.visible = !isOpen;
    if (!isOpen) this.m_txt_Open.text = gate ? getLang(Lang.bossNeeds, getLang(gate), extStr || need) : tips;
  }

  /** Counts down to the boss's return upon his head; without a time nothing shows. */
  protected showReturn(time: Date | undefined): void {
    this.m_txt_Time.visible = time !== undefined;
    const { button, condition } = COLUMN[this.m_ckb_Follow.visible ? 'ticked' : 'untickable'];
    this.m_txt_Open.y = condition;
    this.m_btn_Fight.y = this.m_btn_Multiple.y = button;
    if (time) countDown(this.m_txt_Time, time, (ms) => getLang(Lang.bossBackIn, getTimeStr(ms)));
    else stopCountDown(this.m_txt_Time);
  }

  protected showRewards(...first: ItemData[]): void {
    const rest = this.dataSource.rewards.slice(0, REWARDS.most - first.length).map(briefCell);
    showItems(this.m_grp_Reward, [...first, ...rest], REWARDS.scale);
  }
}
