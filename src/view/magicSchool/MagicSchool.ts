/*
 * Shows the magic books of the selected hero, the school's experience and points, and what the
 * next level of one chosen book brings. New data enters through cp_magicBook, which redraws the
 * page and chooses the current book again. A click on a book only changes the choice and uses the
 * books kept from the last data. Studying sends the chosen type to the server, and the answer
 * starts the animation if there was no error.
 */
import { callHook } from '../../core/bridge/platform';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { magicBookTypeKey, type MagicBookType } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import {
  t_magicBook_needPoint,
  t_magicBook_propertys,
  t_magicLvl_mPropPoint,
  t_magicLvl_reqExp,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { type Book, BOOKS } from '../../model/magicSchool/books';
import { propName } from '../../rules/text/properties';
import { MagicSchoolUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { hangDots } from '../../widgets/controls/redDots';
import { styleText } from '../../widgets/text/styleText';
import { heroPage } from '../hero/heroPage';

type School = Value<'heroManagerEntity', 'cp_magicBook'>;

const Ink = { name: '#5c411f', gain: '#488dff' };
const WHITE = 0xffffff;

/**
 * Rates are hundredths of a percent, so 250 reads 2.5%.
 */
const percents = (rates: readonly number[]): string => rates.map((rate) => `${rate / 100}%`).join('\n');

/** The corners of the pentagon, clockwise from the top. */
const cornersOf = (levels: readonly number[]): number[] =>
  levels.flatMap((level, i) => {
    // The radius runs from 15 at level 0 to 85 at level 250, so a pentagon remains visible even
    // when all levels are 0.
    const radius = 15 + (70 * level) / 250;
    // Five corners lie 72 degrees apart, and -90 turns the first one to the top. At level 0 that
    // corner is at (0, -15).
    const angle = ((i * 72 - 90) * Math.PI) / 180;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  });

function gainsOf({ curCfg, nextCfg }: Book): string {
  if (!nextCfg) return `<span>${getLang(Lang.magicBookFinished)}</span>`;
  const gains = (nextCfg[t_magicBook_propertys] ?? []).map(([id, value]) => {
    // Tables hold totals, so the gain is the difference: from 200 to 300 it reads +1%. A property
    // that the current level lacks counts as 0.
    const now = curCfg[t_magicBook_propertys]?.find(([known]) => known === id)?.[1] ?? 0;
    return `${getLang(Lang.magicGain, Ink.name, propName(id), Ink.gain, `+${(value - now) / 100}%`)}&nbsp;&nbsp;`;
  });
  return getLang(Lang.magicNextGains, gains.join(''));
}

/** The five books of the selected hero. */
export class MagicSchool extends heroPage(MagicSchoolUI, {
  values: ['cp_magicBook'],
  dots: 'rd_heroMagicSchool',
}) {
  static url = screens.MagicSchool.url;
  static info = screens.MagicSchool.info;

  private m_type: MagicBookType = magicBookTypeKey.power;
  private m_books: School['bookInfo'] | undefined = undefined;

  override onAwake(): void {
    super.onAwake();
    hangDots(this, {
      ...Object.fromEntries(BOOKS.map((type) => [`rd_magicSchoolBook${type}`, this[`m_img_Book${type}`]])),
      rd_magicSchoolStudy: this.m_btn_Study,
      rd_magicSchoolPoint: { parent: this.m_btn_Add, pos: [20, -10], scale: 0.8 },
    });
    for (const type of BOOKS) bindClickEvent(this[`m_img_Book${type}`], this, () => this.choose(type));
    styleText(22, this.m_div_Prop);
  }

  set cp_magicBook({
    magicLv,
    magicExp,
    magicCfg,
    stoneNum,
    usedNum,
    bookInfo,
    leftProp,
    rightProp,
  }: School) {
    // The order of BOOKS decides both the lines of levels and the corners of the pentagon.
    const levels = BOOKS.map((type) => bookInfo[type].bookLv);
    const goal = magicCfg?.[t_magicLvl_reqExp] ?? 0;
    // The total joins the points of the school level with those from stones. With 10 and 3, of
    // which 4 are used, the text gets 9 and 13.
    const points = (magicCfg?.[t_magicLvl_mPropPoint] ?? 0) + stoneNum;
    this.m_books = bookInfo;
    this.m_txt_MagicLv.text = getLang(Lang.stage, magicLv);
    this.m_txt_BookLv.text = levels.map((level) => getLang(Lang.level, level)).join('\n');
    this.m_txt_PropLeft.text = percents(leftProp);
    this.m_txt_PropRight.text = percents(rightProp);
    this.m_txt_Exp.text = `Exp:${magicExp}/${goal}`;
    callHook('fixed_ChangeExp', this, magicExp, goal);
    // A goal of 0, as when there is no level row, shows a full bar and avoids dividing by zero.
    // Experience beyond the goal is capped at 1.
    this.m_bar_Exp.value = goal ? Math.min(1, magicExp / goal) : 1;
    this.m_txt_Point.text = getLang(Lang.magicPoints, points - usedNum, points);
    const pentagon = { form: 'polygon', points: cornersOf(levels) } as const;
    this.m_spr_Graph.clear().paint(pentagon, { fill: { colour: WHITE } });
    this.m_spr_Line.clear().paint(pentagon, { line: { colour: WHITE, width: 1 } });
    // Refreshes text, cost and button for the book already chosen. It reads m_books, which must
    // hold the new data by now.
    this.choose(this.m_type);
    this.askForDots('rd_magicSchoolGroup1');
  }

  private choose(type: MagicBookType): void {
    this.m_type = type;
    const book = this.m_books?.[type];
    // A choice made before the first data is remembered and drawn once the data arrives.
    if (!book) return;
    this.m_div_Prop.innerHTML = gainsOf(book);
    this.m_txt_Cost.text = getLang(Lang.magicCost, book.curCfg[t_magicBook_needPoint]);
    this.m_txt_Cost.visible = !!book.nextCfg;
    this.m_btn_Study.disabled = !book.nextCfg;
    for (const one of BOOKS) this[`m_ani_Book${one}`].visible = one === type;
    // The study dot depends on the chosen book, so it is asked for again with each choice.
    getEntityPoint(['rd_magicSchoolStudy'], [{ type }]);
  }

  onClickAdd(): void {
    Scene.loadDialog(screens.MagicStone.url);
  }
  onClickReset(): void {
    exeCmd(cmdID.magicBookReset);
  }
  onClickStudy(): void {
    // Passing the page lets it take the answer in on_cmd_heroManager_magicBookUp.
    exeCmd(cmdID.magicBookUp, { type: this.m_type }, this);
  }

  on_cmd_heroManager_magicBookUp({ errorId }: AnswerTo<'cmd_heroManager_magicBookUp'>): void {
    if (errorId === undefined) showUpAni(1, [320, 766], 260);
  }
}
