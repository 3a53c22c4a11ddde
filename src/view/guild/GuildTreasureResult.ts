/*
 * Shows the prizes of a draw as covered cards that turn over one after another, and sends the
 * command for 1, 10 or 100 further draws. Opening the dialog and a successful answer both lead to
 * showDraw, which stores the new cards, lays out the covers and starts a chain of timed steps. The
 * last step swaps in the whole list and gives the mouse back.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { cmdID } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { Draw } from '../../model/guild/treasury';
import { clock } from '../../platform/clock/Clock';
import { ItemData } from '../../rules/item/ItemData';
import { GuildTreasureResultUI } from '../../ui/zel';
import { playEffect } from '../../widgets/anim/playEffect';
import { namedCells } from './rewardCells';

/**
 * Cards beyond the eighth get no cover and no flash; they appear together with the last step.
 */
const COVERED = 8;
const STEP_MS = 100;
const FLASH = { effect: 81, scale: 1.3 };

function coveredCard(): ItemData {
  const card = new ItemData();
  card.m_bg = getResPath(ResType.rt_commRes, 'qu_mark1', ResFolder.comm2);
  return card;
}

/** What draws have brought, card by card; more can be drawn from here. */
export class GuildTreasureResult extends GuildTreasureResultUI {
  static url = screens.GuildTreasureResult.url;

  private cost = 0;
  private cards: ItemData[] = [];

  override onOpened({ cost, ...draw }: Draw & { cost: number }): void {
    this.cost = cost;
    this.m_txt_ExployCost1.text = cost;
    this.m_txt_ExployCost10.text = this.m_txt_Explor10.text = 10 * cost;
    this.m_txt_Explor100.text = 100 * cost;
    this.showDraw(draw);
  }

  private showDraw({ guildAct, rewards }: Draw): void {
    const list = this.m_list_Reward;
    // The comparison is strict: at a cost of 100, a guildAct of 10000 still shows the first group
    // of buttons and 10001 the second.
    this.m_grp_Button2.visible = guildAct > 100 * this.cost;
    this.m_grp_Button1.visible = !this.m_grp_Button2.visible;
    this.cards = namedCells(rewards);
    list.mouseEnabled = false;
    list.array = this.cards.slice(0, COVERED).map(coveredCard);
    list.scrollTo(0);
    this.reveal(0);
  }

  private reveal(index: number): void {
    const list = this.m_list_Reward;
    const { cards } = this;
    const card = list.cellAt(index);
    if (card) {
      const { x, y } = this.fromStage(card.toStage({ x: card.width / 2, y: card.height / 2 }));
      // By the end of the flash the list may hold the covered cards of the next draw.
      const done = (): void => {
        if (cards === this.cards) list.setRecord(index, cards[index]);
      };
      playEffect(FLASH.effect, [x, y], FLASH.scale, this, { isAdded: true, done });
    }
    if (index + 1 < list.length) return clock.timers.once(STEP_MS, this, this.reveal, index + 1);
    // A draw of a single card comes here at once, so a step still waiting from a longer draw is
    // dropped and cannot touch the new list.
    clock.timers.clear(this, this.reveal);
    list.array = cards;
    list.mouseEnabled = true;
  }

  onClickExplore1(): void {
    exeCmd(cmdID.lottery, { count: 1 }, this);
  }
  onClickExplore10(): void {
    exeCmd(cmdID.lottery, { count: 10 }, this);
  }
  onClickExplore100(): void {
    exeCmd(cmdID.lottery, { count: 100 }, this);
  }

  on_cmd_guild_lottery(answer: AnswerTo<'cmd_guild_lottery'>): void {
    // The answer brings no cost, so the one given on opening stays in use; after an error the old
    // cards remain.
    if (answer.errorId === undefined) this.showDraw(answer);
  }
}
