/*
 * Lets the player pick a number of fights between one and a limit, then enters with that number.
 * Opening works out the limit and starts from the highest count. The check box keeps a stored
 * list, per user, of bosses left out of the multiple offer, so a ticked box means the boss is
 * absent from it.
 */
import type { CheckBox } from '../../../platform/controls/CheckBox';
import { localStore } from '../../../core/base/localStore';
import { quietly } from '../../../core/screen/binding';
import { playerKeys } from '../../../defs/consts/storage';
import { screens } from '../../../defs/screens/screens';
import { c_bossOther_multipleFightLimit } from '../../../defs/tables/columns';
import { BossMultipleFightUI } from '../../../ui/zel';
import { enterFight } from '../entering';
import { checkEntry, entriesOf, type TicketBoss } from './tickets';

const USUAL_LIMIT = 5;

/** Asks for how many fights the player wants to pay at once. */
export class BossMultipleFight extends BossMultipleFightUI {
  static url = screens.BossMultipleFight.url;

  private boss!: TicketBoss;
  private m_limitNum = 1;
  private m_fightNum = 1;

  /** Bosses whom the quick offer enters only once. */
  private get singles(): number[] {
    return localStore.get<number[]>(playerKeys.multipleBossRecord(this.boss.userId)) ?? [];
  }

  override onOpened(boss: TicketBoss): void {
    const { bossCfg, ticketCfg, numInfo, npcId } = boss;
    // Must come before the check box is set, since singles reads the user id from this field.
    this.boss = boss;
    this.m_txt_TicketNum.text = ticketCfg.num ?? 0;
    this.m_txt_ChallengeNum.text = `${numInfo[0]}/${numInfo[2]}`;
    // The limit is the smaller of the entries and the table's value, where zero or missing means
    // 5. Eight entries without a table value give 5, three entries give 3.
    this.m_limitNum = Math.min(entriesOf(boss), bossCfg[c_bossOther_multipleFightLimit] || USUAL_LIMIT);
    this.choose(this.m_limitNum);
    quietly(() => (this.m_ckb_Multiple.selected = !this.singles.includes(npcId)));
  }

  private choose(count: number): void {
    // One is the floor even when the limit is 0.
    this.m_txt_FightNum.text = this.m_fightNum = Math.max(1, Math.min(count, this.m_limitNum));
  }
  onClickReduce(): void {
    this.choose(this.m_fightNum - 1);
  }
  onClickAdd(): void {
    this.choose(this.m_fightNum + 1);
  }

  onClickFight(): void {
    if (checkEntry(this.boss)) enterFight(this.boss, { num: this.m_fightNum });
  }

  onSelectMultiple({ selected }: CheckBox): void {
    const { npcId, userId } = this.boss;
    // The id is taken out first, so adding it back cannot store it twice.
    const others = this.singles.filter((id) => id !== npcId);
    localStore.set(playerKeys.multipleBossRecord(userId), selected ? others : [...others, npcId]);
  }
}
