/*
 * Fills one row of the destiny list and starts the fight when its button is pressed. dataChanged
 * derives two states from the boss, away and too weak, and sets button, warning, greying and
 * return time from them. The getters grade and danger replace the base card's answers for some
 * bosses.
 */
import { BossBattleType as kind } from '../../../defs/enums/battle';
import { openRequireTypeKey as gate } from '../../../defs/enums/player';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { isOutgrown, type ListedBoss, magicLvlOf } from '../../../model/boss/ListedBoss';
import { addHours } from '../../../rules/time/serverDays';
import { enterFight } from '../entering';
import { BossCard, DANGER, type Danger } from './BossCard';

const ROUND_HOURS = 2;
const HARMLESS: Danger = [DANGER.easy[0], DANGER.even[1]];

/**
 * A boss born at 10:00 is due again at 12:00.
 */
export const nextRoundOf = ({ bornTime }: ListedBoss): Date => addHours(bornTime, ROUND_HOURS);

/** A destiny boss in his list. */
export class BossTMItem extends BossCard {
  override onAwake(): void {
    super.onAwake();
    this.m_btn_Fight.label = getLang(Lang.challenge);
    this.m_ckb_Follow.visible = false;
  }

  protected override get grade(): string {
    const { openType, extStr = '' } = this.dataSource.checkCond;
    return openType === gate.rebirthLvl ? extStr : super.grade;
  }

  protected override get danger(): Danger {
    return this.dataSource.type === kind.tianMing ? HARMLESS : super.danger;
  }

  dataChanged(): void {
    const { type, hp, deadTime, checkCond, lvInfo } = this.dataSource;
    const isTooWeak = checkCond.isOpen && isOutgrown(type, magicLvlOf(this.dataSource), lvInfo[1]);
    // A set deadTime counts as away even while hp is above zero; a locked boss is neither away nor
    // too weak.
    const isAway = checkCond.isOpen && (hp <= 0 || Boolean(deadTime));
    this.showBoss();
    this.m_btn_Fight.visible = checkCond.isOpen;
    this.m_btn_Fight.mouseEnabled = !isAway && !isTooWeak;
    this.m_grp_Warning.visible = isTooWeak;
    this.m_grp_Info.gray = isAway || isTooWeak;
    // A boss who is too weak gets no return time, since his button stays disabled anyway.
    this.showReturn(isAway && !isTooWeak ? nextRoundOf(this.dataSource) : undefined);
    this.showRewards();
  }

  onClickFight(): void {
    enterFight(this.dataSource);
  }
}
