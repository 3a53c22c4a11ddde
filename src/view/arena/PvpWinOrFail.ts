/*
 * Shows how a fight between players ended. `onOpened` keeps the outcome, which the getters and the
 * other methods read from then on, picks the background, and fills the one box that suits the kind
 * of battle. After a defeat the advice is shown, and after a victory the background is cut to the
 * content instead. A button closes the dialog, by a tap or through `pressLater`, and closing runs
 * the caller's `fn`.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { Sound } from '../../defs/consts/sounds';
import { PvpBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { Counts } from '../../defs/tables/cells';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { ItemData } from '../../rules/item/ItemData';
import { getFightResultItems } from '../../rules/item/lootLists';
import { formatByWan } from '../../rules/text/numbers';
import { PvpWinOrFailUI } from '../../ui/zel';
import { pressLater } from '../../widgets/controls/pressLater';
import { waysToGrow } from '../copy/waysToGrow';
import { combatText, headOf } from '../rank/players';

const field = dsConsts.FightResult;
const SHOWN = 10;
/** The reward cells with their names, and the gap above them. */
const REWARDS = 142;

interface Outcome {
  isWin: boolean;
  fightResult: PlainRecord;
  /** As in `PvpBattleType`. */
  battleType: number;
  /** What follows when the player leaves. */
  fn?: () => void;
}

/**
 * The result carries a fighter as a plain tuple, so the order of these three matters.
 */
type Fighter = readonly [name: string, combat: number, iconId: number];

/** The end of every fight against another player. */
export class PvpWinOrFail extends waysToGrow(PvpWinOrFailUI) {
  static url = screens.PvpWinOrFail.url;

  private outcome!: Outcome;

  override onOpened(outcome: Outcome): void {
    this.outcome = outcome;
    const { isWin, battleType } = outcome;
    this.m_img_Bg.skin = getResPath(
      ResType.rt_commRes,
      isWin ? 'battle_win_bg3' : 'battle_fail_bg1',
      ResFolder.ui_bg,
    );
    if (isWin) Game.instance.playSound(Sound.end);
    else this.showWays();
    // A battle type not named here fills no box; `shorten` then finds nothing to measure and
    // leaves the layout alone.
    if (battleType === PvpBattleType.qiecuo) this.showSpar();
    else if (battleType === PvpBattleType.arena) this.showArena();
    else if (battleType === PvpBattleType.pk || battleType === PvpBattleType.rank) this.showField();
    // This must follow the methods above, since it measures by which box and whether the reward
    // list is visible.
    if (isWin) this.shorten();

    const button = isWin ? this.m_btn_OK : this.m_btn_FailOK;
    button.visible = true;
    // Both results share one handler here, because the two buttons do nothing but close.
    pressLater(button, SHOWN, () => this.onClickBtnOK());
  }

  /** The band has room for the advice after a defeat; after a victory it ends below what is shown. */
  private shorten(): void {
    const { m_box_PK, m_box_Arena, m_box_QieCuo, m_box_Upwarn, m_img_Bg, m_list_Reward, m_btn_OK } = this;
    const boxes = [m_box_PK, m_box_Arena, m_box_QieCuo];
    const shown = boxes.find(({ visible }) => visible);
    if (!shown) return;
    const end = shown.y + shown.height + (m_list_Reward.visible ? REWARDS : 0);
    // Take a shown box that ends at 500 without rewards, and advice that ends at 700: the spare
    // height is 200. The background loses 200 and the button moves up by 200.
    const spare = m_box_Upwarn.y + m_box_Upwarn.height - end;
    m_img_Bg.height -= spare;
    m_btn_OK.y -= spare;
    // Half of the spare height is given back as a shift down, so the shorter dialog does not hang
    // at the top. In the example above all nodes move down by 100, which leaves the button 100
    // higher than before.
    for (const node of [m_img_Bg, m_btn_OK, m_list_Reward, ...boxes]) node.y += spare / 2;
  }

  private amount(key: number): number {
    // A field that the result lacks counts as 0, so callers can compare and format without checks.
    return Number(this.outcome.fightResult[key] ?? 0);
  }

  private get items(): ItemData[] {
    return getFightResultItems(this.outcome.fightResult[field.items] as Counts | undefined);
  }

  private showSpar(): void {
    // After a defeat the opponent's box stays hidden. His portrait and name come from `BattleMgr`,
    // not from the fight result.
    this.m_box_QieCuo.visible = this.outcome.isWin;
    this.m_img_Head.skin = headOf(BattleMgr.userIco);
    this.m_txt_Qicuo.text = BattleMgr.userName;
  }

  private showArena(): void {
    const { isWin, fightResult } = this.outcome;
    const sides = [
      [field.attackMember, this.m_txt_Name, this.m_txt_CombatM, this.m_img_My],
      [field.beAttackMember, this.m_txt_Enemy, this.m_txt_CombatE, this.m_img_Enemy],
    ] as const;
    // Both fighters must be in an arena result, as a missing tuple could not be taken apart here.
    for (const [key, nameLabel, combatLabel, head] of sides) {
      const [name, combat, iconId] = fightResult[key] as Fighter;
      nameLabel.text = name;
      combatLabel.text = combatText(combat);
      head.skin = headOf(iconId);
    }
    // A victory over someone placed lower changes nothing, so winning alone is not enough: with
    // `changeRank` 0 the text says that the rank stays.
    const hasRisen = isWin && this.amount(field.changeRank) > 0;
    this.m_box_Arena.visible = true;
    this.m_txt_Win.visible = this.m_img_WinR.visible = hasRisen;
    this.m_txt_Fail.visible = !hasRisen;
    this.m_txt_Win.text = getLang(Lang.rankRises, this.amount(field.curRank));
    this.m_txt_Fail.text = getLang(Lang.rankStays, this.amount(field.curRank));
    // The number of keys is read from the last item of the loot; without items it is 0.
    const keys = this.items.at(-1)?.m_des2 ?? 0;
    this.m_txt_Gnum.text = formatByWan(this.amount(field.gold));
    this.m_txt_Hnum.text = this.amount(field.prestige);
    this.m_txt_Knum.text = keys;
    // The row closes up over it.
    if (!Number(keys)) this.m_box_Key.destroy();
  }

  private showField(): void {
    const {
      items,
      outcome: { isWin },
    } = this;
    const [rank, gained, trophies] = [field.curRank, field.changeRank, field.killValue].map((key) =>
      this.amount(key),
    );
    // Not every server tells whom the player met.
    const rival = this.outcome.fightResult[field.beAttackMember] as Fighter | undefined;
    this.m_box_Rival.visible = rival !== undefined;
    if (rival) {
      const [name, combat, iconId] = rival;
      this.m_txt_Rival.text = name;
      this.m_txt_CombatR.text = combatText(combat);
      this.m_img_Rival.skin = headOf(iconId);
    }
    this.m_box_PK.visible = true;
    this.m_txt_Rank.text = rank;
    // The two boxes are not opposites. A victory with a gain of 3 up to rank 5 shows the rise, a
    // victory without gain shows no change, and a defeat without gain shows neither; nor does a
    // gain that ends at rank 1.
    this.m_box_NoChange.visible = isWin && gained <= 0;
    this.m_box_Up.visible = gained > 0 && rank !== 1;
    this.m_txt_UpNum.text = gained;
    this.m_txt_CupNum.text = isWin ? trophies : 0;
    this.m_txt_Exp.text = formatByWan(this.amount(field.expc));
    this.m_txt_Gold.text = formatByWan(this.amount(field.gold));
    this.m_txt_Tips.visible = trophies === 0;
    // Hidden when there is no loot, which also tells `shorten` to leave out the height of the
    // rewards.
    this.m_list_Reward.visible = items.length > 0;
    this.m_list_Reward.array = items;
  }

  onClickBtnOK(): void {
    this.close();
  }
  onClickBtnFailOK(): void {
    this.close();
  }

  /** However it is closed, the player does not stay on the empty map. */
  override onDestroy(): void {
    super.onDestroy();
    // The dialog may be destroyed before it was opened, when there is no outcome yet, and `fn` is
    // optional.
    this.outcome?.fn?.();
  }
}
