/*
 * Runs the city as a battle in which nobody fights, and hands the news of the battle service to
 * the part that it concerns. Control goes from start, which registers this battle and enters the
 * map, to onMapLoaded, which creates the player, reports him and then settles the people. After
 * that taps steer the player, while the on_ methods pass messages on to visitors, chests and
 * statues. Several parts share one OwnRole, so they see the same player even after his role has
 * been replaced. At the end his place is stored, and dtor shuts the other parts down.
 */
import type { PlainRecord } from '../../core/base/values';
import type { AnswerTo } from '../../core/model/answers';
import { unwatch, watch } from '../../core/model/commands';
import { TimeActiveType } from '../../defs/enums/app';
import { BattleEvent, BattleState, BattleType, BossBattleType } from '../../defs/enums/battle';
import { WorldEvent } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import { cmdID as arena } from '../../defs/models/arenaEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import type { BattleNews, PlayerRecord } from '../../defs/protocol/battleMessages';
import { getLang } from '../../defs/util/lang';
import { tween } from '../../platform/clock/Tween';
import { Label } from '../../platform/controls/Label';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { Point } from '../../platform/node/geometry';
import { stage } from '../../platform/stage/Stage';
import { Battle, type BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { type Look, looksOfMonsters } from '../looks';
import { MapView } from '../MapView';
import { kinds } from '../world/kinds';
import { World } from '../world/World';
import { Chests } from './Chests';
import { GoddessGlow } from './GoddessGlow';
import { GODDESS, npcInfo } from './npcInfo';
import { lastPlace, OwnRole } from './OwnRole';
import { Statues } from './Statues';
import { Townsfolk } from './Townsfolk';
import { Visitors } from './Visitors';
import { CITY } from './walking';

/**
 * Fifteen labels, one each 200 ms: the last starts after 14 * 200 = 2800 ms and is gone 800 ms
 * later.
 */
const GAIN = { labels: 15, every: 200, ms: 800, above: 40, rise: 120, share: 5 };

/** The city, where the player walks about among others and finds the ways to many screens. */
export class MainCity extends Battle {
  readonly kind = kinds.city;
  protected override needSort = true;
  private readonly me = new OwnRole();
  /**
   * Townsfolk and chests call each other off, so the player pursues one goal at a time. The arrow
   * function matters: chests is not yet set when this line runs, and is looked up only when
   * called.
   */
  private readonly townsfolk = new Townsfolk(this.me, () => this.chests.turnBack());
  private readonly visitors = new Visitors();
  private readonly chests = new Chests(this.me, () => this.townsfolk.giveUp());
  private readonly glow = new GoddessGlow();
  private readonly statues = new Statues(this.me);
  /** Whom the player wants to see as soon as the people are there. */
  private wish: number | undefined;
  private isSettled = false;

  constructor() {
    super(BattleType.city, BossBattleType.city);
    this.mapId = CITY;
    this.listen(WorldEvent.evt_change_main_role, this.createMe);
    watch('userEntity', this.changeAnimeInCity, this, user.iconId);
    // Takes the same arguments as the watch above; change both together, or the watcher may
    // outlive the city.
    this.atEnd(() => unwatch('userEntity', this.changeAnimeInCity, this, user.iconId));
  }

  override start({ isGirl }: BattleParams): void {
    this.state = BattleState.fighting;
    // The people do not exist before the map is loaded, so the visit is only noted here and made
    // at the end of onMapLoaded.
    if (isGirl === true) this.wish = GODDESS;
    BattleMgr.battleEntity.register(this);
    this.enterMap();
  }

  protected override get cast(): readonly Look[] {
    return [...super.cast, this.me.look, ...looksOfMonsters(npcInfo.map(({ npcId }) => npcId))];
  }

  /**
   * The same place that createMe falls back to, so the map opens where the player will appear.
   */
  protected override opensAt(): Readonly<Point> {
    return lastPlace();
  }

  protected override onMapLoaded(): void {
    const { battleEntity } = BattleMgr;
    this.createMe();
    // Nobody fights here. Only now there is somebody who could.
    World.instance.enableAI(false);
    // Needs the role from createMe: without it positions is an empty list, and the others would
    // not learn where he stands.
    battleEntity.syncEnter({ posArr: this.me.positions, mapType: CITY });
    this.setupControls();
    this.townsfolk.settle();
    this.ask(arena.getRankList);
    this.visitors.askForFillers();
    BattleMgr.emit(BattleEvent.evt_battle_start);
    // Has to come before moveTo, which would otherwise just store the wish again.
    this.isSettled = true;
    if (this.wish !== undefined) this.moveTo(this.wish);
  }

  override end(abort: boolean): void {
    if (!this.finish(abort)) return;
    // Comes first because the place is read from the living role.
    this.me.leave();
    BattleMgr.battleEntity.syncLeave();
    BattleMgr.battleEntity.register();
  }

  override dtor(): void {
    super.dtor();
    for (const part of [this.townsfolk, this.visitors, this.statues, this.chests, this.glow]) part.end();
    // World.instance is shared, so the AI that onMapLoaded switched off must be switched on again
    // for whatever comes next.
    World.instance.enableAI(true);
  }

  // ---- the player

  private createMe(place?: Readonly<Point>): void {
    this.me.appear(place);
  }

  /**
   * Rebuilds the role when the avatar changes. Nothing happens without a role, for an avatar of 0,
   * or when userIco already has the new value. Both arguments are needed: the defaults of appear
   * would take the stored place and the avatar that userIco still holds.
   */
  private changeAnimeInCity(changed: PlainRecord): void {
    const avatar = changed[user.iconId] as number;
    const sprite = this.me.entity?.transform;
    if (sprite && avatar && avatar !== BattleMgr.userIco)
      this.me.appear({ x: sprite.x, y: sprite.y }, avatar);
  }

  private setupControls(): void {
    const { sprite } = MapView.instance!;
    sprite.on('click', this, this.onTap);
    // Uses the sprite caught above, so the handler comes off the same node even if
    // MapView.instance has changed by then.
    this.atEnd(() => sprite.off('click', this, this.onTap));
  }

  /**
   * A tap on the map overrides whatever was going on: the way to a townsman, an open card and a
   * chest are all dropped.
   */
  private onTap({ x, y }: PointerNotice): void {
    this.townsfolk.giveUp();
    // The offset of the stage is taken off first: with stage.y at 40, a tap at y 500 is looked up
    // at 460.
    this.me.walkTo(MapView.instance!.placeUnder({ x, y: y - stage.y }));
    this.visitors.closeCard();
    this.chests.letGo();
  }

  /** Walks up to one of the people of the city, as if he had been tapped. */
  moveTo(npcId: number): void {
    // Before the city is settled only the latest wish is kept; a later call replaces an earlier
    // one.
    if (this.isSettled) this.townsfolk.visitById(npcId);
    else this.wish = npcId;
  }

  // ---- statues

  on_cmd_arena_getRankList(rows: AnswerTo<'cmd_arena_getRankList'>): void {
    if (Array.isArray(rows)) this.statues.show(rows);
  }

  // ---- the goddess

  private get isGoddessHere(): boolean {
    return BattleMgr.timeEntity.checkTimeLimitOpen(TimeActiveType.godness).isOpen;
  }

  /**
   * Called when syncEnter or a filled synChestList arrives. Nothing here watches the clock in
   * between, so the glow changes with the news.
   */
  private checkGodnessActivity(): void {
    this.glow.shines = this.isGoddessHere;
    if (!this.isGoddessHere) this.chests.stopFlight();
  }

  /** Lets the experience that the goddess gives rise from the player, part by part. */
  createExpFlyLabel(amount: number): void {
    if (amount !== 0 && this.isGoddessHere) this.eachFlyLabel(amount, GAIN.labels);
  }

  private eachFlyLabel(amount: number, left: number): void {
    // The next label is ordered before the role is looked for, so a moment without a role costs
    // one label and not the rest. Counting from 15 down to 1 gives 15 labels.
    if (left > 1) this.after(GAIN.every, this.eachFlyLabel, amount, left - 1);
    const sprite = this.me.entity?.transform;
    if (!sprite) return;
    // Each label shows the same number, a fifth of the amount: 500 gives 100.
    const label = new Label(getLang(Lang.expGained, amount / GAIN.share));
    label.fontSize = 24;
    label.color = '#ffffff';
    label.setSize(200, 30);
    label.align = 'center';
    label.anchorX = 0.5;
    label.zOrder = 10;
    label.moveTo(sprite.x, sprite.y - GAIN.above);
    // Hangs on the map and not on the player, so it rises where it began even if he walks on. With
    // him at y 1000 it goes from 960 to 840.
    MapView.instance!.addChild(label);
    const goal = { y: label.y - GAIN.rise, alpha: 0.2 };
    tween(label, goal, { ms: GAIN.ms, done: () => label.destroy() });
  }

  // ---- what the battle service tells

  get userList(): readonly PlayerRecord[] {
    // The live array and not a copy: it changes as visitors come and go, and is emptied at the
    // end.
    return this.visitors.list;
  }

  on_syncEnter({ userList = [], chestList = [] }: BattleNews['syncEnter']): void {
    // Visitors.enter first removes a role with the same id, so a player who is reported twice
    // still stands here once.
    for (const player of userList) this.visitors.enter(player);
    this.chests.add(chestList);
    this.checkGodnessActivity();
  }
  on_syncLeave(ids: BattleNews['syncLeave']): void {
    // A leaving player may be replaced at once by the filler that gave way to him.
    this.visitors.leave(ids);
  }
  on_syncPos(message: BattleNews['syncPos']): void {
    this.visitors.move(message);
  }
  on_syncPlayerProfile(player: BattleNews['syncPlayerProfile']): void {
    this.visitors.change(player);
  }
  on_fakeUser(players: BattleNews['fakeUser']): void {
    this.visitors.invite(players);
  }

  on_synChestList({ chestList = [] }: Partial<BattleNews['synChestList']>): void {
    if (chestList.length > 0) {
      this.checkGodnessActivity();
      this.chests.add(chestList);
      return;
    }
    // An empty or absent list ends the chests altogether: the glow goes out even if the time limit
    // is still open.
    this.glow.shines = false;
    this.chests.stopFlight();
    this.chests.clear();
  }
  on_syncChestEnter(chests: BattleNews['syncChestEnter']): void {
    this.chests.add(chests);
  }
  on_syncChestProfile(chest: BattleNews['syncChestProfile']): void {
    this.chests.change(chest);
  }
  on_syncSelf(record: BattleNews['syncSelf']): void {
    this.chests.count(record);
  }
}
