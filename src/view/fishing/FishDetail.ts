/*
 * Shows what was just caught, as a fish or as a chest. A fish asks for the ranking of its kind,
 * and the reply fills in the records and decides which badges appear. A chest skips that and waits
 * for a tap, which uses the item at once or after an effect, and the answer puts the reward in
 * place of the picture. Both kinds rely on m_data, set on opening, and closing with the fish
 * button tells the fishery which bait was used.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID as bagCmd } from '../../defs/models/bagEntity';
import { cmdID as userCmd } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { t_item_id } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { Catch } from '../../model/user/fishing';
import { Timeline } from '../../platform/clock/Timeline';
import { stopTweens } from '../../platform/clock/Tween';
import type { StageNode } from '../../platform/node/StageNode';
import { takeStrip } from '../../platform/screen/SnugHeight';
import { escapeMarkup } from '../../platform/text/markup';
import { FishKind, leastWeight, weightText } from '../../rules/activity/fish';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { FishDetailUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { nameOf, noteOf, showItem, tipItems } from '../activity/shared/items';
import { Fishery } from './Fishery';
import { fishPicture } from './fishPicture';

const { myFishWeight, rankList } = dsConsts.FishRankData;
const { name, weight } = dsConsts.Rank;

const STYLE = { id: 27, width: 490 };
/**
 * A node grows to 1.5 times its size in 300 ms and returns in 200, half a second in all.
 */
const POP = { scale: 1.5, out: 300, back: 200 };
/** What the dialog tells of fish alone, from below: their weight, and how many are held. */
const FISH_ONLY = [
  [600, 676],
  [400, 432],
] as const;
/** Chests that have an effect of opening. */
const OPENINGS: Readonly<Record<number, number | undefined>> = { 100305: 100, 100304: 101 };

type Params = Catch & { target: Fishery; baitType: number };

/** A catch: a fish beside the best ones of its kind, or a chest to open. */
export class FishDetail extends FishDetailUI {
  static url = screens.FishDetail.url;

  /**
   * Declared without a value, so it is undefined until onOpened runs; reading itemId before that
   * would throw.
   */
  declare private m_data: Params;
  /**
   * Keeps each timeline so that onDestroy can stop those still running on the dialog's nodes.
   */
  private readonly pops: Timeline[] = [];

  override onAwake(): void {
    for (const line of [this.m_div_MaxFish, this.m_div_FishType, this.m_div_MyMaxFish]) {
      // The width stands after the style, so 490 wins over a width the style may bring.
      Object.assign(line.style, getStyle(STYLE.id), { width: STYLE.width });
    }
    this.m_btn_Open.label = getLang(Lang.open);
    tipItems(this);
  }

  override onDestroy(): void {
    for (const pop of this.pops) pop.stop();
    super.onDestroy();
  }

  private get itemId(): number {
    return this.m_data.t_item[t_item_id] ?? 0;
  }

  override onOpened(data: Params): void {
    this.m_data = data;
    const { fishType, fishWeight, haveNum } = data;
    const isChest = fishType === FishKind.chest;
    this.m_img_FishPic.skin = fishPicture(this.itemId);
    this.m_txt_FishName.text = getLang(Lang.fishName, nameOf(this.itemId));
    this.m_txt_Desc.text = noteOf(this.itemId);
    this.m_txt_Title.text = getLang(isChest ? Lang.chestCaught : Lang.fishBites);
    this.m_btn_Open.visible = isChest;
    this.m_grp_FishInfo.visible = this.m_btn_Fish.visible = !isChest;
    // A chest has no weight to compare, so it gives up the two strips and returns before anything
    // about ranks is asked for.
    if (isChest) {
      for (const [top, bottom] of FISH_ONLY) takeStrip(this, top, bottom);
      return;
    }

    this.m_div_FishType.innerHTML = getLang(
      Lang.caughtFish,
      getLang(fishType === FishKind.big ? Lang.bigFish : Lang.smallFish),
    );
    this.m_txt_HaveNum.text = getLang(Lang.fishHeld, haveNum);
    this.m_txt_FishWeight.text = getLang(Lang.fishWeight, weightText(fishType, fishWeight));
    // The badges stay hidden until the reply allows a comparison, so none left over from an
    // earlier catch shows meanwhile.
    this.m_img_MyMaxFish.visible = this.m_img_MaxFish.visible = this.m_img_TopRank.visible = false;
    this.doTween(this.m_img_FishWeight);
    exeCmd(userCmd.getFishRankData, { rankType: fishType }, this);
  }

  on_cmd_user_getFishRankData(reply: AnswerTo<'cmd_user_getFishRankData'>): void {
    if (reply.errorId !== undefined) return;
    const { fishType, fishWeight, userName, c_game } = this.m_data;
    const first = reply[rankList]?.at(0);
    // A player without a best weight has 0, so the catch counts as his best.
    const mine = reply[myFishWeight] ?? 0;
    // Names go into innerHTML, so they are escaped to show as plain text. If nobody is ranked yet,
    // the record says that nothing was caught and leaves the name empty.
    this.m_div_MaxFish.innerHTML = first
      ? getLang(Lang.fishRecord, weightText(fishType, first[weight]), escapeMarkup(first[name]))
      : getLang(Lang.fishRecord, getLang(Lang.nothingCaught), '');
    this.m_div_MyMaxFish.innerHTML = getLang(
      Lang.myBestFish,
      weightText(fishType, mine),
      escapeMarkup(userName),
    );
    // A tie counts: a catch of 120 against an own best of 120 shows the badge.
    this.m_img_MyMaxFish.visible = fishWeight >= mine;
    // The catch must reach both the leader's weight and the least weight. With a leader at 500 and
    // a least of 300, 450 fails and 500 passes; with no leader, 300 is enough.
    const isTop = fishWeight >= Math.max(first?.[weight] ?? 0, leastWeight(c_game, fishType));
    this.m_img_TopRank.visible = this.m_img_MaxFish.visible = isTop;
    if (isTop) this.doTween(this.m_img_TopRank);
  }

  onClickFish(): void {
    // Sent before closing, with the bait type that this catch was opened with.
    this.m_data.target.emit(Fishery.ON_BREAK_DIALOG_CHANGE, this.m_data.baitType);
    this.close();
  }

  onClickOpen(): void {
    // Kept as a function, because it runs either at once or when handed to the animation.
    const open = (): void => exeCmd(bagCmd.itemUse, { itemId: this.itemId, count: 1 }, this);
    const effect = OPENINGS[this.itemId];
    // Hidden before the command goes out, so a second tap can't use another chest. The fish button
    // takes over as the way to close.
    this.m_btn_Open.visible = false;
    this.m_btn_Fish.visible = true;
    // Chests missing from OPENINGS have no effect to play and are used straight away.
    if (!effect) return open();
    this.m_img_FishPic.visible = false;
    this.m_ani_OpenBox.loadAtlas(getResPath(ResType.rt_effect, effect));
    playAniAndHide(this.m_ani_OpenBox, open);
  }

  on_cmd_bag_itemUse(result: AnswerTo<'cmd_bag_itemUse'>): void {
    // After an error no reward appears, but the fish button is already visible, so the dialog can
    // still be closed.
    if (result.errorId !== undefined) return;
    const { itemCfg, count } = result.data;
    showItem(this.m_item_Reward, countedItem(new ItemData(itemCfg), count));
    this.m_item_Reward.visible = true;
    // Needed for chests without an effect, whose picture is still visible at this point.
    this.m_img_FishPic.visible = false;
    this.doTween(this.m_item_Reward);
  }

  private doTween(node: StageNode): void {
    // Ends tweens still running on the node, which would otherwise work against the new ones on
    // its scale.
    stopTweens(node);
    const pop = new Timeline()
      .to(node, { scale: POP.scale }, { ms: POP.out })
      .to(node, { scale: 1 }, { ms: POP.back });
    this.pops.push(pop.play());
  }
}
