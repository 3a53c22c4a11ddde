import { clock } from '../../platform/clock/Clock';
import { circularIn, circularOut } from '../../platform/clock/ease';
import { random } from '../../platform/clock/random';
import { Timeline } from '../../platform/clock/Timeline';
import type { Picture } from '../../platform/controls/Picture';
import { takeOut } from '../../platform/lists';
import { MovingPoint } from '../../platform/node/geometry';
import { remember } from '../../platform/remember';
import { get, restore } from '../../core/base/pool';
import { platform } from '../../core/bridge/platform';
import { ResExt, ResFolder, ResType } from '../../defs/consts/resources';
import { itemTypeKey, spItemIdKey } from '../../defs/enums/items';
import type { Row } from '../../defs/tables/access';
import { t_item_color, t_item_iconId, t_item_type } from '../../defs/tables/columns';
import { getItemCfg } from '../../defs/util/items';
import { getResPath } from '../../defs/util/resPath';
import { LootItemUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { showOverFight } from '../overFight';
import { itemColour, itemName } from '../../rules/text/cellText';

const SIZE = 0.6;
/** Loot must not be seen before the fighters. */
const ICON_SCALE = 0.7;
const LYING_ALPHA = 0.8;
const COINS = 5;
/** A swarm of coins at full size would hide the fight. */
const FLYING = { coin: 0.32, item: 0.6 };
const DROP = { height: 100, pickAfter: 800 };
const RISE = { ms: 500, ease: circularOut };
const FALL = { ms: 500, ease: circularIn };

/** Items that lie without a glow. */
const PLAIN = { from: 99, to: 112 };
const GLOW_BOTTOM = { item: -55, diamond: -150 };
const GLOW = [
  { alpha: 0.9, ms: 700 },
  { alpha: 1, ms: 100 },
  { alpha: 0.3, ms: 500 },
  { alpha: 0.2, ms: 100 },
];

/** Above this player level, loot flies to its counter faster. */
const HURRY_LEVEL = 15;
/** Milliseconds: first pieces wait unseen, then they spread over the fight, and then they fly home. */
const FLIGHT = {
  usual: { wait: 500, spread: 600, home: 1400 },
  quick: { wait: 250, spread: 200, home: 1000 },
} as const;
/** How strongly they show over the fight. They grow plain on their way home. */
const AMONG_FIGHTERS = 0.45;
/** Filled anew for every piece that drops or flies. */
const STEPS = {
  rises: { x: NaN, y: NaN, alpha: 1 },
  falls: new MovingPoint(),
  spreads: { x: NaN, y: NaN, alpha: AMONG_FIGHTERS, scaleX: NaN, scaleY: NaN },
  flies: { x: NaN, y: NaN, alpha: 1, scaleX: NaN, scaleY: NaN },
};
const counter = new MovingPoint();
/** Names show from this part of the way home on, where nobody fights. */
const NAME = { from: 0.6, ms: 150 };

const common = (name: string, folder: ResFolder, ext?: ResExt): string =>
  getResPath(ResType.rt_commRes, name, folder, ext);
const coin = remember((name: string) => common(name, ResFolder.comm1));
const iconOf = remember((id: number | string) => getResPath(ResType.rt_itemIcon, id));
const signOf = remember((id: number) => `LootItem_${id}`);

const NO_ITEM: Partial<Row<'t_item'>> = {};
/** Where the loot that is picked lay, on the stage. */
const from = new MovingPoint();

function show(picture: Picture, skin: string, scale = 1): void {
  picture.visible = true;
  picture.skin = skin;
  picture.scale = scale;
}

/** Something that a beaten enemy has dropped. It lies on the map and glows, or flies over it to its counter. */
export class LootItem extends LootItemUI {
  /** The loot that lies on the map, in the order in which it fell. */
  static readonly views: LootItem[] = [];
  /** The loot on its way to where it is counted. */
  private static readonly flying: LootItem[] = [];
  static readonly picType = { none: 0, autoPic: 2 } as const;
  /** Glows by colour. */
  static readonly lightType: Readonly<Record<number, string | undefined>> = {
    4: 'item_eff2',
    5: 'item_eff1',
    6: 'item_eff1',
    7: 'item_eff1',
    8: 'item_eff1',
    9: 'item_eff1',
  };
  static userLevel = 0;

  itemId = 0;
  itemNum = 0;
  pickType: number = LootItem.picType.none;
  isPicking = false;
  private isFlying = false;
  item_info = NO_ITEM;

  private lightTl: Timeline | undefined;
  private readonly way = new Timeline();
  private readonly nameWay = new Timeline();
  private readonly toLand = { done: () => this.landed() };
  private readonly toHide = { done: () => this.hide() };

  /** A piece of loot on the map. With `inMap` the roles see it. */
  static get(
    item: readonly [id: number, count: number],
    inMap: boolean,
    pickType: number,
    userLevel?: number,
  ): LootItem {
    const loot = LootItem.take(item[0], item[1]);
    loot.pickType = pickType;
    if (userLevel !== undefined) LootItem.userLevel = userLevel;
    if (inMap) LootItem.views.push(loot);
    battle.addToMap(loot);
    return loot;
  }

  private static take(id: number, count: number): LootItem {
    const loot = get(signOf(id), LootItem);
    // Heroes pick loot up by walking to it; it takes no taps.
    loot.mouseEnabled = false;
    loot.scale = SIZE;
    loot.itemId = id;
    loot.itemNum = count;
    return loot;
  }

  /** Puts a view away, or all that lie on the map. */
  static restore(view?: LootItem): void {
    if (view) view.hide();
    else for (let last = LootItem.views.at(-1); last; last = LootItem.views.at(-1)) last.hide();
  }

  /** Puts away what flies, too: on another map it would come from nowhere. */
  static clear(): void {
    LootItem.restore();
    for (let last = LootItem.flying.at(-1); last; last = LootItem.flying.at(-1)) last.hide();
  }

  hide(): void {
    const { itemId } = this;
    takeOut(LootItem.views, this);
    takeOut(LootItem.flying, this);
    if (itemId === 0) return;
    this.alpha = 1;
    this.itemId = this.itemNum = 0;
    this.pickType = LootItem.picType.none;
    this.isPicking = this.isFlying = false;
    this.item_info = NO_ITEM;
    this.offAll();
    this.detach();
    restore(signOf(itemId), this);
  }

  override onEnable(): void {
    this.item_info = getItemCfg(this.itemId);
    if (this.isFlying) this.showPick();
    else this.showDrop();
  }

  override onDisable(): void {
    clock.timers.clear(this, this.playPick);
    this.lightTl?.stop();
    this.way.stop();
    this.nameWay.stop();
  }

  private get isGold(): boolean {
    return this.item_info[t_item_type] === itemTypeKey.gold;
  }

  private get isDiamond(): boolean {
    return this.item_info[t_item_type] === itemTypeKey.diamond;
  }

  private get icon(): string {
    return iconOf(this.item_info[t_item_iconId] ?? 0);
  }

  private showDrop(): void {
    const { isGold, isDiamond, m_img_Loot: picture, m_img_Light: light } = this;
    this.m_img_Box.visible = this.m_txt_Name.visible = false;
    picture.alpha = LYING_ALPHA;
    if (isGold) show(picture, coin('icon_heap'), ICON_SCALE);
    else if (isDiamond) show(picture, coin('ico_diamond'), 2 * ICON_SCALE);
    else show(picture, this.icon, ICON_SCALE);
    const glow = isDiamond ? 'item_eff3' : this.glow;
    light.visible = glow !== undefined;
    if (glow === undefined) return;
    light.skin = common(glow, ResFolder.comm2, ResExt.jpg);
    light.bottom = isDiamond ? GLOW_BOTTOM.diamond : GLOW_BOTTOM.item;
    light.alpha = GLOW.at(-1)!.alpha;
    this.lightTl ??= GLOW.reduce((line, { alpha, ms }) => line.to(light, { alpha }, { ms }), new Timeline());
    this.lightTl.play({ loop: true });
  }

  private get glow(): string | undefined {
    const isPlain = this.itemId >= PLAIN.from && this.itemId <= PLAIN.to;
    return isPlain ? undefined : LootItem.lightType[this.item_info[t_item_color] ?? 0];
  }

  private showPick(): void {
    const { isGold, isDiamond, item_info: item, m_txt_Name: label, m_img_Loot: picture } = this;
    this.m_img_Light.visible = this.m_img_Box.visible = false;
    picture.alpha = 1;
    label.visible = !isGold && this.itemId !== spItemIdKey.diamond;
    label.text = itemName(item);
    label.color = itemColour(item);
    if (isGold) show(picture, coin('ico_gold'));
    else if (isDiamond) show(picture, coin('ico_diamond'), 1.5);
    else show(picture, this.icon, ICON_SCALE);
  }

  /** Jumps from the beaten enemy to where it stays. */
  playDrop(endX: number, endY: number, startX: number, startY: number): void {
    this.moveTo(startX, startY);
    this.alpha = 0;
    battle.addToMap(this);
    const { rises, falls } = STEPS;
    rises.x = (endX + startX) / 2;
    rises.y = startY - DROP.height;
    falls.x = endX;
    falls.y = endY;
    this.way.clear().to<LootItem>(this, rises, RISE).to<LootItem>(this, falls, FALL).play(this.toLand);
  }

  private landed(): void {
    if (this.pickType !== LootItem.picType.autoPic) return;
    clock.timers.once(DROP.pickAfter, this, this.playPick);
  }

  /** Flies to its counter, coins in a swarm. */
  playPick(): void {
    if (this.itemId === 0) return;
    this.isPicking = true;
    from.x = this.pivotX;
    from.y = this.pivotY;
    this.toStage(from);
    const count = this.isGold || this.isDiamond ? COINS : 1;
    for (let i = 0; i < count; i++) {
      const copy = LootItem.take(this.itemId, this.itemNum);
      copy.isFlying = true;
      LootItem.flying.push(copy);
      showOverFight(copy, from);
      copy.fly();
    }
    this.hide();
  }

  private fly(): void {
    const speed = random.whole(8, 9) / 10;
    const { wait, spread, home } = LootItem.userLevel > HURRY_LEVEL ? FLIGHT.quick : FLIGHT.usual;
    const x = this.x + random.whole(-200, 199);
    const y = this.y - random.whole(0, 99);
    this.findCounter();
    const spreading = spread * speed + random.whole(-200, 199);
    const size = this.isGold || this.isDiamond ? FLYING.coin : FLYING.item;
    this.scale = size;
    // Where it lay somebody may stand by now.
    this.alpha = 0;
    const { m_txt_Name: name } = this;
    name.alpha = 0;
    if (name.visible)
      this.nameWay
        .clear()
        .to(name, { alpha: 1 }, { ms: NAME.ms, pause: wait + spreading + NAME.from * home * speed })
        .play();
    const { spreads, flies } = STEPS;
    spreads.x = x;
    spreads.y = y;
    spreads.scaleX = spreads.scaleY = 1.2 * size;
    flies.x = counter.x;
    flies.y = counter.y;
    flies.scaleX = flies.scaleY = size;
    this.way
      .clear()
      .to<LootItem>(this, spreads, { ms: spreading, pause: wait })
      .to<LootItem>(this, flies, { ms: home * speed })
      .play(this.toHide);
  }

  /** Finds where things of this kind are counted on the screen. */
  private findCounter(): void {
    const { srHeight, fitHeight, screenScale } = platform;
    const isMoney = this.isGold || this.isDiamond;
    if (isMoney) {
      counter.x = this.isGold ? 125 : 300;
      counter.y = srHeight ? fitHeight - srHeight / screenScale : 0;
    } else {
      counter.x = 515;
      counter.y = 1080;
    }
    this.parent!.fromStage(counter);
  }
}
