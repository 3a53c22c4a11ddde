/*
 * Draws a boss row in one of three states, locked, away or ready to fight, and leads its buttons
 * to the right kind of fight. The shared parts come from the base class, while dataChanged decides
 * on buttons, labels and the return time. A guide boss starts a fake battle, a paid one is entered
 * directly, and otherwise the ticket check must pass first.
 */
import type { CheckBox } from '../../../platform/controls/CheckBox';
import { Scene } from '../../../core/screen/Scene';
import { BattleType, BossBattleType as kind, FakeBattleType } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { c_bossOther_multipleFightLimit } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { BattleMgr } from '../../../battle/BattleMgr';
import { ItemData } from '../../../rules/item/ItemData';
import type { RewardItem } from '../../../rules/item/rewards';
import { get_t_monster_level } from '../../../rules/monsters';
import { formatByWan } from '../../../rules/text/numbers';
import { enterFight, returnTimeOf, setFollowed } from '../entering';
import { BossCard } from './BossCard';
import { checkEntry, type TicketBoss } from './tickets';

/** From this level on one entry may pay for several fights. */
const MULTIPLE_FROM = { allPeople: 130, other: 200 };

function expCell({ itemCfg, num }: RewardItem): ItemData {
  const cell = new ItemData(itemCfg);
  cell.m_des2 = formatByWan(num);
  return cell;
}

/** An all-people boss or a field boss in his list. */
export class BossCommItem extends BossCard {
  declare dataSource: TicketBoss;

  /** The player has paid for this life of the boss already. */
  private get isFree(): boolean {
    const { userIdList, userId } = this.dataSource;
    // The list holds strings, so the id is converted before it is compared.
    return userIdList.includes(String(userId));
  }

  private get isSingle(): boolean {
    const { type, monsterCfg, bossCfg, isGuide } = this.dataSource;
    if (this.isFree || isGuide) return true;
    const from = type === kind.quanMing ? MULTIPLE_FROM.allPeople : MULTIPLE_FROM.other;
    // A fight is single below the level bound unless the boss's row sets a limit. An all-people
    // boss of level 129 without a limit is single, one of level 130 is not.
    return get_t_monster_level(monsterCfg) < from && !bossCfg[c_bossOther_multipleFightLimit];
  }

  dataChanged(): void {
    const { type, hp, checkCond, isFollowed, expCfg } = this.dataSource;
    const { isOpen } = checkCond;
    // A locked boss is not away even with no hit points, so he is neither greyed nor counted down.
    const isAway = isOpen && hp <= 0;
    this.showBoss();
    this.m_btn_Fight.visible = this.m_img_Fight.visible = isOpen && this.isSingle;
    this.m_btn_Multiple.visible = isOpen && !this.isSingle;
    for (const button of [this.m_btn_Fight, this.m_img_Fight, this.m_btn_Multiple])
      button.mouseEnabled = hp > 0;
    this.m_btn_Fight.label = getLang(
      this.isFree ? Lang.fightFree : type === kind.quanMing ? Lang.joinFight : Lang.challenge,
    );
    this.m_ckb_Follow.mouseEnabled = isOpen;
    this.m_ckb_Follow.selected = isFollowed;
    this.m_grp_Info.gray = isAway;
    // Passing undefined also stops a countdown left from an earlier drawing.
    this.showReturn(isAway ? returnTimeOf(this.dataSource) : undefined);
    // The extra cell takes one of the four reward places, leaving three for the boss's own
    // rewards.
    this.showRewards(...(expCfg ? [expCell(expCfg)] : []));
  }

  onSelectFollow({ selected }: CheckBox): void {
    setFollowed(this, selected);
  }

  onClickFight(): void {
    const boss = this.dataSource;
    if (boss.isGuide) {
      BattleMgr.startBattle(
        BattleType.fake,
        boss.type === kind.quanMing ? FakeBattleType.team : FakeBattleType.zhongLi,
      );
    } else if (this.isFree || checkEntry(boss)) {
      enterFight(boss);
    }
  }

  onClickMultiple(): void {
    // The number of fights is chosen in the dialog, which runs the entry check again before it
    // enters.
    if (checkEntry(this.dataSource)) Scene.loadDialog(screens.BossMultipleFight.url, false, this.dataSource);
  }
}
