import { clock } from '../platform/clock/Clock';
import { Picture } from '../platform/controls/Picture';
import { AHEAD, files } from '../platform/files/Files';
import { TileMap, TILES_DONE } from '../platform/map/TileMap';
import type { MapObject, MapProperty } from '../platform/map/TiledFile';
import type { Point } from '../platform/node/geometry';
import type { StageNode } from '../platform/node/StageNode';
import { stage } from '../platform/stage/Stage';
import type { Direction } from '../defs/enums/world';
import { LoadingCover } from './LoadingCover';
import { closedAbove } from './world/bars/headerEnd';
import { type BattleMap, battlefield, type BornPoint } from './world/battlefield';

/** Large maps have a small picture that stands in for their tiles. */
const FIRST_LARGE = 100;
const OBJECTS = 'obj';
const ROLES = 'root';
/** Properties of the object layer, read by their places. */
const NAME = 0;
const BORN_POINTS = 1;
const ASPECT = 0;

const CITY = 1000;

/** Where a row of targets stands below, the middle of the fight lies higher than that of the screen. */
const LIFT = 70;

const SHAKE = { steps: 4, ms: 33, scale: 0.95 };
const TRY_AGAIN = 3000;
/** Pictures that are out of sight come after all others. */
const LAST = AHEAD + 1;

interface Waiting {
  callback: () => void;
  caller: unknown;
}

/** The one map on which battles are fought and on which the city stands. */
export class MapView extends TileMap implements BattleMap {
  static instance: MapView | undefined;
  /** The node that shows it; the battle scene gives it. */
  static root: StageNode;

  mapName = '';
  readonly url: string;
  readonly id: number;
  private queue: Waiting[] = [];
  private loading = true;
  private shakes = 0;
  private ptCount = 0;
  private ptIndex = 0;
  private roles: StageNode | undefined;
  private preview: Picture | undefined;
  private cover: LoadingCover | undefined;
  /** A scene may need more room below than its kind of fight: by so many pixels everything is shown higher. */
  sceneLift = (): number => 0;
  /** Whether everybody is there who belongs to the scene. Until then the map stays covered. */
  isPeopled = (): boolean => true;

  constructor(url: string, id: number) {
    super();
    this.url = url;
    this.id = id;
  }

  static getUrlById(id: number): string {
    return `map/${id}.json`;
  }

  static getSmallMapUrl(id: number): string | undefined {
    return id < FIRST_LARGE ? undefined : `map/${id}_small.jpg`;
  }

  /** Shows a map; one that is there already stays. The callback runs when it can be walked on. */
  static loadMap(url: string, id: number, callback?: () => void, caller?: unknown): void {
    const shown = MapView.instance;
    if (shown?.url === url) {
      if (!callback) return;
      if (shown.loading) shown.queue = [{ callback, caller }];
      else callback.call(caller);
      return;
    }
    MapView.closeMap();
    const map = new MapView(url, id);
    MapView.instance = map;
    if (callback) map.queue.push({ callback, caller });
    map.addCover();
    map.open();
  }

  static closeMap(): void {
    MapView.instance?.dtor();
    MapView.instance = undefined;
  }

  get isReady(): boolean {
    return this.hasGround && this.isPeopled();
  }

  /** Somebody sees it. */
  get isUncovered(): boolean {
    return this.cover?.isLifted === true;
  }

  private addCover(): void {
    this.cover = MapView.root.add(new LoadingCover(() => this.isReady));
    this.cover.zOrder = 1;
    this.cover.once('lift', this, this.loadRest);
  }

  /** The remaining tiles are requested last, so that the tiles in view do not wait behind them. */
  private loadRest(): void {
    if (this.loading) this.sprite.once(TILES_DONE, this, this.loadRest);
    else files.loadAll(this.pictures, () => this.onTextureDone(), undefined, { priority: LAST });
  }

  private open(): void {
    this.setViewSize(stage.width, stage.height);
    const small = MapView.getSmallMapUrl(this.id);
    if (small && !this.preview) {
      this.preview = new Picture();
      this.preview.skin = small;
      this.preview.setSize(stage.width, stage.height);
      MapView.root.insert(this.preview, 0);
    }
    this.load(this.url, (loaded) => {
      // Loading is retried until it works: the game cannot run without a map.
      if (loaded) this.onMapLoaded();
      else clock.timers.once(TRY_AGAIN, this, this.open);
    });
  }

  private onMapLoaded(): void {
    const properties = this.layer(OBJECTS)?.properties;
    this.mapName = String(properties?.[NAME]?.value ?? '');
    this.ptCount = Number(properties?.[BORN_POINTS]?.value ?? 0);
    this.roles = this.container(this.object(OBJECTS, ROLES) ?? { name: ROLES, x: 0, y: 0 });
    this.loading = false;
    MapView.root.add(this.sprite);
    this.preview?.setSize(this.mapWidth, this.mapHeight);
    stage.on('resize', this, this.fit);
    this.fit();
    this.moveViewPort(-100, -100);
    battlefield.map = this;
    const { queue } = this;
    this.queue = [];
    for (const { callback, caller } of queue) callback.call(caller);
  }

  /** Fills the screen, also above the design where the screen is taller. */
  private fit(): void {
    this.sprite.moveTo(0, stage.designHeight - stage.height);
    this.setViewSize(stage.width, stage.height);
    this.placePreview();
  }

  /** Called when all tiles of the map have their pictures. */
  private onTextureDone(): void {
    this.preview?.destroy();
    this.preview = undefined;
  }

  dtor(): void {
    this.queue = [];
    clock.timers.clearAll(this);
    stage.off('resize', this, this.fit);
    this.cover?.destroy();
    this.onTextureDone();
    if (battlefield.map === this) battlefield.map = undefined;
    this.close();
    for (const path of this.pictures) files.drop(path);
  }

  // ---- places

  get curPtIndex(): number {
    return this.ptIndex;
  }
  set curPtIndex(index: number) {
    this.ptIndex = index >= 0 && index < this.ptCount ? index : 0;
  }

  getCurBornPoint(): BornPoint {
    return this.point(`pt_${this.ptIndex}`);
  }
  getBossPoint(): BornPoint {
    return this.point('pt_boss');
  }
  getPlayerPoint(): BornPoint {
    return this.point('pt_player');
  }

  /** The named point of the map, or the map's middle when it has no such point. */
  private point(name: string): BornPoint {
    const object: MapObject | undefined = this.object(OBJECTS, name);
    const aspect: MapProperty | undefined = object?.properties?.[ASPECT];
    const { x, y } = object ?? { x: this.mapWidth / 2, y: this.mapHeight / 2 };
    return { x, y, aspect: aspect?.value as Direction | undefined };
  }

  // ---- what stands on it

  addChild(node: StageNode, nolink = false): void {
    (nolink ? this.sprite : this.roles)?.add(node);
  }
  removeChild(node: StageNode): void {
    node.detach();
  }
  removeAllChild(): void {
    for (const node of this.roles?.children.slice() ?? []) node.destroy();
  }

  /** The place on the map under a point of the stage. */
  placeUnder({ x, y }: Readonly<Point>): Point {
    return this.roles!.fromStage({ x, y });
  }

  // ---- the window

  get width(): number {
    return this.mapWidth;
  }
  get height(): number {
    return this.mapHeight;
  }
  get viewPortWidth(): number {
    return this.viewWidth;
  }
  get viewPortHeight(): number {
    return this.viewHeight;
  }

  override moveViewPort(x: number, y: number): void {
    const { screen } = battlefield.kind;
    this.lift = Math.max(this.sceneLift(), screen.hasTargetsBelow ? LIFT : 0);
    // The city may end behind the menus, which keeps roles at its edges out from under the buttons.
    if (this.id === CITY) this.hideEdges(closedAbove(), screen.closedBelow);
    super.moveViewPort(x, y);
    this.placePreview();
  }

  private placePreview(): void {
    this.preview?.moveTo(this.viewPortX + this.sprite.x, this.viewPortY + this.sprite.y);
  }

  /** The strength only tells whether to shake at all. */
  shake(_times?: number): void {
    this.shakes = SHAKE.steps;
    clock.timers.loop(SHAKE.ms, this, this.shakeOnce);
  }

  private shakeOnce(): void {
    this.shakes--;
    if (this.shakes === 0) clock.timers.clear(this, this.shakeOnce);
    this.scale = this.shakes % 2 === 0 ? 1 : SHAKE.scale;
  }
}
