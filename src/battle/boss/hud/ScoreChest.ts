/*
 * Drives the score chest of the guild war through its states: filling, claimable, opening and
 * emptied. A new record sets the state, and opening hands the claimed box's index to the caller
 * while the animation plays. During that time new records do not touch the chest pictures; the
 * timer at the end puts them right from the latest state.
 */
import { color } from '../../../defs/consts/colors';
import type { OwnRecord } from '../../../defs/protocol/battleMessages';
import { clock } from '../../../platform/clock/Clock';
import { getGuildBattleBoxCfg } from '../../../rules/item/lootLists';
import { GuildBattleUI } from '../../../ui/battle';
import { playAniAndHide } from '../../../widgets/anim/playAniAndHide';

const STAYS_OPEN = 1500;

/** The chest on the screen of the guild war, which the player's score fills box by box. */
export class ScoreChest {
  /** The box that can be claimed. */
  private due: number | undefined;
  private isEmptied = false;
  private isOpening = false;

  constructor(private readonly ui: GuildBattleUI) {}

  show({ score = 0, rewards = {} }: OwnRecord): void {
    const { ui } = this;
    const boxes = getGuildBattleBoxCfg();
    const next = boxes.find(({ index }) => !rewards[index]);
    // Say boxes 1 and 2 need 100 and 200, and 1 is claimed: a score of 150 shows 150/200 with
    // nothing due. Once all are claimed, the last box's need stays on show. The list must not be
    // empty.
    const { needScore } = next ?? boxes.at(-1)!;
    this.due = score >= needScore ? next?.index : undefined;
    this.isEmptied = !next;
    ui.m_txt_score.text = `${score}/${needScore}`;
    ui.m_txt_score.color = color[score >= needScore ? 109 : 203];
    ui.m_anime_Box.visible = ui.m_img_ChestRed.visible = this.due !== undefined;
    if (!this.isOpening) this.rest();
  }

  /** The index of the box that is claimed, if one can be. */
  open(): number | undefined {
    const { ui, due } = this;
    if (due === undefined) return undefined;
    // Cleared at once, so a second tap gets nothing until a new record arrives.
    this.due = undefined;
    this.isOpening = true;
    // A closing timer left from the previous opening would otherwise end this one early.
    clock.timers.clear(ui, this.rest);
    ui.m_anime_Box.visible = ui.m_img_chest.visible = ui.m_img_chestOpen.visible = false;
    playAniAndHide(ui.m_ani_Open, () => {
      ui.m_img_chestOpen.visible = true;
      clock.timers.once(STAYS_OPEN, ui, this.rest);
    });
    return due;
  }

  /**
   * An arrow field keeps its own this although the timer is registered for the ui, and being one
   * function object it can be cleared again.
   */
  private readonly rest = (): void => {
    this.isOpening = false;
    this.ui.m_img_chestOpen.visible = this.isEmptied;
    this.ui.m_img_chest.visible = !this.isEmptied;
  };
}
