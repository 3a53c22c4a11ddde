/*
 * Lets pictures of the rewards fly from the start point of the fight's bottom menu to an end point
 * chosen by item type. Each picture is a node of its own on the stage and destroys itself when its
 * timeline is done, so callers have nothing to clean up.
 */
import { random } from '../../platform/clock/random';
import { Timeline } from '../../platform/clock/Timeline';
import { Picture } from '../../platform/controls/Picture';
import { Layer, stage } from '../../platform/stage/Stage';
import { ResType } from '../../defs/consts/resources';
import { itemTypeKey, spItemIdKey } from '../../defs/enums/items';
import { FightBottomMenu as way } from '../../defs/screens/statics';
import type { Row } from '../../defs/tables/access';
import { t_item_iconId, t_item_type } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { RewardItem } from '../../rules/item/rewards';

const COINS: Readonly<Record<number, number | undefined>> = {
  [itemTypeKey.gold]: spItemIdKey.gold,
  [itemTypeKey.diamond]: spItemIdKey.diamond,
};
/** Coins and diamonds fly in a swarm. */
const SWARM = 5;
/**
 * Farthest distance from the start, along each axis, to which a picture first scatters.
 */
const SPREAD = 200;

function flyOne(skin: string, [endX, endY]: readonly [number, number]): void {
  const picture = stage.add(new Picture());
  const [x, y] = way.startPoint;
  picture.skin = skin;
  picture.zOrder = Layer.gains;
  picture.anchorX = picture.anchorY = 0.5;
  picture.moveTo(x, y);
  const aside = (): number => random.whole(-SPREAD, SPREAD);
  // The random pause keeps a swarm from moving as one block; a picture is gone after 1.3 to 1.6
  // seconds.
  new Timeline()
    .to(
      picture,
      { x: x + aside(), y: y + aside(), scaleX: 1.5, scaleY: 1.5 },
      { ms: 300, pause: random.whole(0, 300) },
    )
    .to(picture, { x: endX, y: endY, scaleX: 1, scaleY: 1 }, { ms: 1000 })
    .play({ done: () => picture.destroy() });
}

const pictureOf = (item: Row<'t_item'>, coin: number | undefined): string =>
  coin === undefined
    ? getResPath(ResType.rt_itemIcon, item[t_item_iconId] ?? 0)
    : getResPath(ResType.rt_coinIcon, coin);

/** What came out of the box flies to where it is counted. */
export function flyRewards(rewards: readonly RewardItem[]): void {
  for (const { itemCfg } of rewards) {
    const type = itemCfg[t_item_type] ?? 0;
    const coin = COINS[type];
    // Types without an end point of their own share entry 0.
    const end = way.endPoint[type] ?? way.endPoint[0];
    // Five pictures for gold or diamonds and one for other items, whatever the amount in the
    // reward.
    for (let i = 0; i < (coin === undefined ? 1 : SWARM); i++) flyOne(pictureOf(itemCfg, coin), end);
  }
}
