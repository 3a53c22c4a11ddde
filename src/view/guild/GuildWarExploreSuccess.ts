/*
 * Lays out the boxes of an exploration, opens those the player picks and finally uncovers the
 * rest. The setter takes the rewards, finds the boxes picked earlier and starts the deal. A click
 * goes through pick, which notes the place and sends the command; the answer then opens that box.
 * The set of picked places decides the light, the alpha, the picks left and the moment when
 * everything is shown.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, isUnderWay } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { clock } from '../../platform/clock/Clock';
import { RUIN_PICKS } from '../../rules/guild';
import { GuildWarExploreSuccessUI } from '../../ui/zel';
import { type Deal, ShuffledBoxes } from '../../widgets/controls/ShuffledBoxes';
import { rewardCell } from '../../widgets/controls/rewardCells';

/**
 * The literal tuple makes Place the union of 0 to 5, which lets names such as m_grp_Box0 be built
 * from a place and still be type-checked.
 */
const BOXES = [0, 1, 2, 3, 4, 5] as const;
type Place = (typeof BOXES)[number];

const DEAL: Deal = {
  shownFor: 500,
  middle: [275, 500],
  places: [
    [115, 435],
    [275, 435],
    [441, 435],
    [115, 589],
    [275, 589],
    [441, 589],
  ],
};
const BEFORE_REST = 1000;
/** The alpha of what was not picked. */
const MISSED = 0.4;

/** Six shuffled boxes of the ruin, of which the player picks three. */
export class GuildWarExploreSuccess extends GuildWarExploreSuccessUI {
  static url = screens.GuildWarExploreSuccess.url;
  static info = screens.GuildWarExploreSuccess.info;

  private readonly boxes = new ShuffledBoxes(
    BOXES.map((i) => ({
      box: this[`m_grp_Box${i}`],
      cover: this[`m_img_Cover${i}`],
      content: this[`m_item_Item${i}`],
      effect: this[`m_ani_Open${i}`],
    })),
    DEAL,
  );
  private picked = new Set<number>();
  /**
   * The place last sent to the server; the answer's handler takes it from here.
   */
  private asked: Place = 0;

  override onAwake(): void {
    this.m_txt_Title.text = getLang(Lang.exploringReward);
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildExploreResult');
  }

  override onDestroy(): void {
    this.boxes.stop();
    super.onDestroy();
  }

  /** Asking again after an item's tip would deal the boxes anew. */
  override onRefresh(): void {}

  set cp_guildExploreResult(rewards: Value<'guildEntity', 'cp_guildExploreResult'>) {
    // A reward whose state is set belongs to a box picked earlier, so picks survive reopening the
    // screen.
    this.picked = new Set(BOXES.filter((i) => rewards[i].state));
    for (const i of BOXES) {
      this[`m_item_Item${i}`].dataChanged(i, rewardCell(rewards[i], false));
      this[`m_img_Light${i}`].visible = false;
    }
    this.showPicksLeft();
    this.boxes.deal((i) => this.picked.has(i) && this.openBox(i as Place));
  }

  private showPicksLeft(): void {
    this.m_txt_ReamTimes.text = getLang(Lang.picksLeft, RUIN_PICKS - this.picked.size);
  }

  private openBox(place: Place, withEffect = false): void {
    this.boxes.open(place, withEffect);
    this[`m_img_Light${place}`].visible = this.picked.has(place);
    this[`m_item_Item${place}`].alpha = this.picked.has(place) ? 1 : MISSED;
  }

  private openAll(): void {
    // Runs over the picked boxes too; they keep their light and full alpha because openBox looks
    // them up again.
    for (const place of BOXES) this.openBox(place);
  }

  private pick(index: Place): void {
    // Waiting for the running command matters because a second pick would overwrite the noted
    // place before its answer came.
    if (this.picked.has(index) || this.picked.size >= RUIN_PICKS || isUnderWay(cmdID.explore)) return;
    this.asked = index;
    exeCmd(cmdID.explore, { index }, this);
  }
  onClickBox0(): void {
    this.pick(0);
  }
  onClickBox1(): void {
    this.pick(1);
  }
  onClickBox2(): void {
    this.pick(2);
  }
  onClickBox3(): void {
    this.pick(3);
  }
  onClickBox4(): void {
    this.pick(4);
  }
  onClickBox5(): void {
    this.pick(5);
  }

  on_cmd_guild_explore({ errorId }: AnswerTo<'cmd_guild_explore'>): void {
    if (errorId !== undefined) return;
    // Must come before openBox, which would otherwise show the box as missed, without light and at
    // an alpha of 0.4.
    this.picked.add(this.asked);
    this.openBox(this.asked, true);
    this.showPicksLeft();
    if (this.picked.size === RUIN_PICKS) clock.timers.once(BEFORE_REST, this, this.openAll);
  }
}
