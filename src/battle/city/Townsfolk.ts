import { clock } from '../../platform/clock/Clock';
import { Label } from '../../platform/controls/Label';
import type { StageNode } from '../../platform/node/StageNode';
import { Game } from '../../core/app/Game';
import type { Entity } from '../../core/ecs/Entity';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { LinkMainId } from '../../defs/screens/links';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_monster, t_monster_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { Sign } from '../world/bars/Sign';
import type { RoleSprite } from '../world/render/RoleSprite';
import { World } from '../world/World';
import { type NpcInfo, npcInfo } from './npcInfo';
import type { OwnRole } from './OwnRole';
import { onTap, pathOf } from './walking';

/** Near enough to talk, in pixels. */
const REACH = 60;
const LOOK = 120;
/** Visitors stop beside those whom they visit, not on them. */
const BESIDE = 40;
/** Whoever has the player standing so near before or behind him is drawn beside him. Pace in pixels a millisecond. */
const ROOM = { beside: 90, deep: 60, pace: 0.4 };
const GODDESS_HELP = 300;

const SIGN = [
  { size: 22, y: -50 },
  { size: 18, y: -25 },
] as const;
const MIDDLE = 50;

function addSign(sprite: StageNode, texts: readonly number[], read: () => void): Sign {
  const lines = texts.map((text, i) => {
    const label = sprite.add(new Label(getLang(text)));
    label.fontSize = SIGN[i].size;
    label.bold = true;
    label.color = '#ffffff';
    label.stroke = 5;
    label.strokeColor = '#1a0f30';
    label.anchorX = 0.5;
    label.moveTo(MIDDLE, SIGN[i].y);
    onTap(label, sprite, read);
    return label;
  });
  return new Sign(sprite, lines);
}

/** The people who stand in the city. Whoever comes up to one of them is led on to his screen. */
export class Townsfolk {
  private readonly me: OwnRole;
  private readonly leaveOthers: () => void;
  private readonly people = new Map<number, Entity>();
  private readonly figures: RoleSprite[] = [];
  private readonly signs: Sign[] = [];
  /** The one the player walks to, and the way there. */
  private goal: { npc: Entity; info: NpcInfo; way: unknown } | undefined;

  /** `leaveOthers` is called when the player sets out for somebody here. */
  constructor(me: OwnRole, leaveOthers: () => void) {
    this.me = me;
    this.leaveOthers = leaveOthers;
  }

  settle(): void {
    World.instance.signs = this.signs;
    clock.timers.frameLoop(1, this, this.arrange);
    for (const info of npcInfo) {
      const row = getItemById(cfg_t_monster, info.npcId);
      if (!row) continue;
      const npc = World.instance.createNpc(row, info);
      const sprite = npc.transform as RoleSprite;
      this.people.set(info.npcId, npc);
      this.figures.push(sprite);
      onTap(sprite, this, () => this.visit(info));
      if (info.title === undefined) continue;
      const texts = [info.title, row[t_monster_name] ?? 0];
      sprite.afterReady(() => this.signs.push(addSign(sprite, texts, () => this.visit(info))));
    }
  }

  private arrange(): void {
    const me = this.me.entity?.transform as RoleSprite | undefined;
    for (const figure of this.figures) stepAside(figure, me);
    for (const sign of this.signs) sign.follow();
  }

  /** Goes up to somebody, or talks to him at once when he is near. */
  visit(info: NpcInfo): void {
    this.giveUp();
    this.leaveOthers();
    const npc = this.people.get(info.npcId);
    const role = this.me.entity;
    if (!npc?.transform || !role) return;
    if (this.me.distanceTo(npc.transform) <= REACH) {
      openNpcView(info);
      return;
    }
    this.me.walkTo({ x: info.x + BESIDE, y: info.y });
    this.goal = { npc, info, way: pathOf(role).path };
    clock.timers.loop(LOOK, this, this.checkPathEnd);
  }

  visitById(npcId: number): void {
    const info = npcInfo.find((one) => one.npcId === npcId);
    if (info) this.visit(info);
  }

  private checkPathEnd(): void {
    const role = this.me.entity;
    const place = this.goal?.npc.transform;
    if (!role || !place || pathOf(role).path !== this.goal!.way) return this.giveUp();
    if (this.me.distanceTo(place) >= REACH) return;
    const { info } = this.goal!;
    this.giveUp();
    openNpcView(info);
  }

  /** The player goes where he goes, and talks to nobody. */
  giveUp(): void {
    this.goal = undefined;
    clock.timers.clear(this, this.checkPathEnd);
  }

  end(): void {
    this.giveUp();
    clock.timers.clear(this, this.arrange);
    this.signs.length = this.figures.length = 0;
    this.people.clear();
  }
}

function stepAside(figure: RoleSprite, me: RoleSprite | undefined): void {
  let goal = 0;
  if (me && !me.isRunning && Math.abs(figure.y - me.y) < ROOM.deep) {
    const x = figure.x - me.x;
    if (Math.abs(x) < ROOM.beside) goal = (x > 0 ? ROOM.beside : -ROOM.beside) - x;
  }
  figure.moveAside(goal - figure.asideX, 0, ROOM.pace * clock.delta);
}

/** Whoever has opened a page on his way stays on it. */
function openNpcView({ link }: NpcInfo): void {
  if (link === LinkMainId.Girl) Game.instance.showHelp(GODDESS_HELP);
  else if (Scene.isRootView) Game.instance.emit(GameEvent.evt_linkTo, link);
}
