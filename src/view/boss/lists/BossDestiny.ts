/*
 * Shows the list of destiny bosses to buyers of the fund and a sample of rewards with a buy button
 * to others. Two choices about realms are kept apart: the visited realm decides which list is
 * asked for, while the followed realm is stored per player and shown by the two check boxes. A
 * visit asks for a list, and dataChanged takes the bosses and their kind together. For buyers a
 * countdown to the next round asks for the list again when it runs out.
 */
import { CheckBox } from '../../../platform/controls/CheckBox';
import type { PointerNotice } from '../../../platform/input/PointerNotice';
import { Game } from '../../../core/app/Game';
import { localStore } from '../../../core/base/localStore';
import { newDate } from '../../../core/base/serverClock';
import { quietly } from '../../../core/screen/binding';
import { playerKeys } from '../../../defs/consts/storage';
import { newActivityTypeKey } from '../../../defs/enums/activities';
import { GameEvent } from '../../../defs/enums/app';
import { BossBattleType as kind } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { LinkMainId } from '../../../defs/screens/links';
import { t_item_level, t_item_magicLvl } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { type BossList, followedRealm, Realm } from '../../../model/boss/bossLists';
import { player } from '../../../model/player';
import type { ItemData } from '../../../rules/item/ItemData';
import type { RewardItem } from '../../../rules/item/rewards';
import { SECOND } from '../../../rules/time/serverDays';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { BossDestinyUI } from '../../../ui/zel';
import { showItems } from '../../../widgets/controls/itemStrip';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { explainItems } from '../../../widgets/controls/rewardCells';
import { asShellLikes, isPiece, namedCell } from '../bossCells';
import type { CardData } from './BossCard';
import { nextRoundOf } from './BossTMItem';
import { askList } from './listWishes';

const NOTE_Y = { buyer: 230, other: 890 };
const MOST_REWARDS = 5;
/** A list that the service has not renewed yet is asked for again no sooner. */
const PAUSE = 5 * SECOND;

export const destinyKindOf = (realm: number): number =>
  realm === Realm.own ? kind.tianMing : kind.csTianMingBoss;

function offerCell(reward: RewardItem): ItemData {
  const cell = namedCell(reward);
  // Pieces show their magic level, or the plain level when the magic level is missing or zero;
  // other rewards take a different look.
  if (!isPiece(reward)) return asShellLikes(cell);
  const { [t_item_magicLvl]: magicLvl, [t_item_level]: level = 0 } = reward.itemCfg;
  cell.m_des3 = magicLvl ? getLang(Lang.shortMagicLevel, magicLvl) : getLang(Lang.level, level);
  return cell;
}

/** The destiny bosses for those who have bought their fund, and the offer for all others. */
export class BossDestiny extends BossDestinyUI {
  /** The realm whose list is wanted. */
  tmType: number = Realm.own;
  /**
   * The kind of the list last drawn. It may differ from tmType between asking for another realm
   * and drawing its list.
   */
  private m_bossType: number = kind.tianMing;

  override onAwake(): void {
    explainItems(this.m_grp_Reward);
  }

  dataChanged({ bossList, lvl, magicLvl, isTmUser, bossType }: BossList & { bossType: number }): void {
    const first = bossList.at(0);
    this.m_bossType = bossType;
    this.m_grp_Open.visible = isTmUser;
    this.m_grp_Close.visible = !isTmUser;
    this.m_grp_Tips.y = isTmUser ? NOTE_Y.buyer : NOTE_Y.other;
    // beside it a buyer sees how long it is to the next round
    this.m_txt_Note.align = isTmUser ? 'left' : 'center';
    // Done before the branch, so that no countdown from an earlier drawing runs on behind the
    // offer.
    this.clearTm();
    if (!isTmUser) {
      // The offer takes its rewards from the first boss; an empty list clears the strip.
      showItems(this.m_grp_Reward, first?.rewards.slice(0, MOST_REWARDS).map(offerCell) ?? []);
      return;
    }
    this.showChoice(followedRealm());
    this.m_img_Left.visible = bossType === kind.tianMing;
    this.m_img_Right.visible = bossType === kind.csTianMingBoss;
    // The levels and the first boss's return time are written into the boss objects themselves, so
    // all rows share one time. With an empty list the callback does not run, so the missing first
    // boss is not touched.
    this.m_list_Boss.array = bossList.map((boss): CardData =>
      Object.assign(boss, { lvInfo: [lvl, magicLvl] as const, bornTime: first!.bornTime }),
    );
    if (first) this.countToRefresh(nextRoundOf(first));
  }

  private countToRefresh(end: Date): void {
    const now = newDate().getTime();
    // An end that is past or less than a second away is replaced by five seconds from now. With
    // 400 ms left the wait is 5000 ms, with 90 seconds left it is the real end. Without this, a
    // list still carrying the old time would be asked for again at once, over and over. The
    // callback asks only while the view is on stage.
    countDown(
      this.m_txt_Refresh,
      end.getTime() - now < SECOND ? now + PAUSE : end,
      (ms) => getLang(Lang.bossRefreshIn, getTimeStr(ms)),
      () => this.staged && askList(this.m_bossType),
    );
  }

  clearTm(): void {
    stopCountDown(this.m_txt_Refresh);
    this.m_txt_Refresh.text = '';
  }

  onClickBuy(): void {
    Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.Activity, 0, newActivityTypeKey.tmFund);
  }

  // ---- the realm that is shown

  onClickLeft(notice: PointerNotice): void {
    this.visit(Realm.own, notice);
  }
  onClickRight(notice: PointerNotice): void {
    this.visit(Realm.across, notice);
  }

  /** The check boxes have the names of the realms too. */
  private visit(realm: number, { target }: PointerNotice): void {
    // A tap on a check box concerns following, not visiting. A realm that is already shown is not
    // asked for again.
    if (target instanceof CheckBox || destinyKindOf(realm) === this.m_bossType) return;
    this.tmType = realm;
    askList(destinyKindOf(realm));
  }

  // ---- the realm that is followed

  onSelectLeft({ selected }: CheckBox): void {
    // Unticking is no choice of its own, so it is ignored.
    if (selected) this.choose(Realm.own);
  }

  onSelectRight({ selected }: CheckBox): void {
    if (!selected) return;
    const test = Game.instance.checkOpen('csTianMing');
    // A missing result from the check counts as open.
    if (!test || test.isOpen) return this.choose(Realm.across);
    // The tick is taken back before the reason is shown; a select event from this would end at the
    // first line of the handler.
    this.m_ckb_Right.selected = false;
    Game.instance.msgBox(test.tips);
  }

  private choose(realm: number): void {
    localStore.set(playerKeys.bossFollow(player().getId()), realm);
    this.showChoice(realm);
  }

  /** One of the two is always followed, so the ticked box takes no taps. */
  private showChoice(realm: number): void {
    // The ticks here show a choice already made, so they must not be handled as new choices by the
    // player.
    quietly(() => {
      // The place in this array is compared with the realm number, so the left box must stay
      // first.
      for (const [place, box] of [this.m_ckb_Left, this.m_ckb_Right].entries()) {
        box.selected = place === realm;
        box.mouseEnabled = place !== realm;
      }
    });
  }
}
