/*
 * Finds out which bonus applies today, shows a banner for it and leads to the matching screen on a
 * tap. The day's bonus is stored in m_bonus by showActivity, and onClickGoTo reads it later. Both
 * go through FAVOURED in its order, so the order of the entries decides which bonus wins.
 */
import { Game } from '../../core/app/Game';
import { GameEvent } from '../../defs/enums/app';
import { copyTypeKey } from '../../defs/enums/fights';
import * as Lang from '../../defs/lang';
import { LinkMainId as to } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Shown } from '../../model/activity/kinds';
import type { DropBonus } from '../../rules/activity/forms';
import { BONUS_TABLES, type BonusDay } from '../../rules/activity/limits';
import { DropRateUI } from '../../ui/activity';
import { activityPage } from './shared/activityPage';
import { bannerOf, bannerPath, dataOf } from './shared/record';
import { nextMidnight, showTimeLeft } from './shared/timeLeft';

interface Favoured {
  /**
   * Any truthy result counts, so a rate of 0 is treated like a missing one.
   */
  isIn: (bonus: DropBonus) => unknown;
  /**
   * An entry without a picture can still lead somewhere but is passed over when the banner is
   * chosen.
   */
  picture?: string;
  link: readonly number[];
}

/**
 * Builds the test for one copy type; without any copy rates it yields undefined.
 */
const inCopies = (copyType: number) => (bonus: DropBonus) => bonus.copyRate?.[copyType];

/** What a day may favour; the first that applies is shown. */
const FAVOURED: readonly Favoured[] = [
  { isIn: (bonus) => bonus.wingStrength, link: [to.FairyMain] },
  { isIn: (bonus) => bonus.wingStrengthCrit, picture: 'dream_text05', link: [to.FairyMain] },
  { isIn: (bonus) => bonus.petUpStar, picture: 'dream_text04', link: [to.PetMain] },
  { isIn: (bonus) => bonus.yijieItemsRate, picture: 'dream_text06', link: [to.BossWar, 3] },
  { isIn: inCopies(copyTypeKey.hell), picture: 'dream_text03', link: [to.CopyEntrance, 0] },
  { isIn: inCopies(copyTypeKey.vip7), picture: 'dream_text01', link: [to.CopyEntrance, 1] },
  { isIn: inCopies(copyTypeKey.abyss), picture: 'dream_text02', link: [to.CopyAbyss] },
];

/** Tells what gives more today, and leads there. */
export class DropRate extends activityPage(DropRateUI) {
  static url = screens.DropRate.url;
  static info = screens.DropRate.info;

  /**
   * While this is empty no entry applies, and a tap tells that it is not open yet.
   */
  private m_bonus: DropBonus = {};

  showActivity(data: Shown<'dropRate'>): void {
    const { loots } = dataOf(data);
    // Each name in BONUS_TABLES is used twice, as a key of loots and as a field of today. The
    // weekday is therefore added under the name week.
    const today: BonusDay = { ...data, week: data.weekDay };
    // The first table that is present wins, even if it holds nothing for today; the bonus is then
    // empty.
    const table = BONUS_TABLES.find((name) => loots[name]);
    this.m_bonus = (table && loots[table]?.[today[table]]) ?? {};
    const named = FAVOURED.find(({ isIn, picture }) => picture && isIn(this.m_bonus))?.picture;
    // If no entry with a picture applies, the activity's own banner is used.
    this.m_img_text.skin = named ? bannerPath(named) : bannerOf(data);
    showTimeLeft(this.m_txt_EndTime, nextMidnight());
  }

  onClickGoTo(): void {
    const favoured = FAVOURED.find(({ isIn }) => isIn(this.m_bonus));
    // The link is spread into separate arguments: the screen's id first, then a further number
    // where the entry has one.
    if (favoured) Game.instance.emit(GameEvent.evt_linkTo, ...favoured.link);
    else if (!this.m_bonus.copyRate) Game.instance.error(getLang(Lang.notOpenYet));
  }
}
