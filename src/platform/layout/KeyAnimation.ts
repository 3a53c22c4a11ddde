import type { Callback } from '../clock/Timers';
import { type Tween, tween } from '../clock/Tween';
import { NodeEvents } from '../node/NodeEvents';
import type { StageNode } from '../node/StageNode';
import type { Keyframe, LayoutAnimation } from './LayoutNode';

/** One number of one node through the frames. */
class Track {
  private readonly values: Record<string, number>;
  private readonly key: string;
  private readonly frames: Keyframe[];

  constructor(node: StageNode, key: string, frames: readonly Keyframe[]) {
    this.values = node as unknown as Record<string, number>;
    this.key = key;
    this.frames = frames.toSorted((a, b) => a.index - b.index);
  }

  get end(): number {
    return this.frames.at(-1)?.index ?? 0;
  }

  show(frame: number): void {
    const { frames } = this;
    if (frames.length === 0) return;
    let place = frames.length - 1;
    while (place > 0 && frames[place].index > frame) place--;
    const from = frames[place];
    const to = frames[place + 1];
    const way = to && from.tween ? Math.max(0, frame - from.index) / (to.index - from.index) : 0;
    this.values[this.key] = way > 0 ? from.value + (to.value - from.value) * way : from.value;
  }
}

/** An animation that a layout describes by keyframes. The end of a single run is the event "complete". */
export class KeyAnimation {
  private readonly events = new NodeEvents();
  private readonly owner: StageNode;
  private readonly frameRate: number;
  private readonly tracks: Track[] = [];
  private run: Tween | undefined;
  private shown = 0;

  constructor(owner: StageNode, layout: LayoutAnimation, nodes: ReadonlyMap<number, StageNode>) {
    this.owner = owner;
    this.frameRate = layout.frameRate > 0 ? layout.frameRate : 24;
    for (const { target, keyframes } of layout.nodes) {
      const node = nodes.get(target);
      if (!node) throw new Error(`animation "${layout.name}" moves a node ${target} that is not there`);
      for (const [key, frames] of Object.entries(keyframes)) this.tracks.push(new Track(node, key, frames));
    }
  }

  /** Number of the last frame. */
  get length(): number {
    return Math.max(0, ...this.tracks.map((track) => track.end));
  }

  /** The frame that shows now; it may lie between two whole ones. */
  get frame(): number {
    return this.shown;
  }
  set frame(frame: number) {
    this.shown = frame;
    for (const track of this.tracks) track.show(frame);
  }

  /** With its owner ends every run. */
  get destroyed(): boolean {
    return this.owner.destroyed;
  }

  /** Plays from a frame on. A run that was going on ends without its event. */
  play(from = 0, loop = true): void {
    this.stop();
    const { length } = this;
    this.frame = from <= length ? from : 0;
    const ms = ((length - this.frame) * 1000) / this.frameRate;
    this.run = tween<KeyAnimation>(
      this,
      { frame: length },
      { ms, done: () => (loop ? this.play(0) : this.complete()) },
    );
  }

  /** The nodes stay as they are. */
  stop(): void {
    this.run?.stop();
    this.run = undefined;
  }

  on(type: 'complete', owner: unknown, callback: Callback): this {
    this.events.add(type, callback, owner, false);
    return this;
  }

  once(type: 'complete', owner: unknown, callback: Callback): this {
    this.events.add(type, callback, owner, true);
    return this;
  }

  off(type: 'complete', owner: unknown, callback: Callback): void {
    this.events.remove(type, callback, owner);
  }

  offAll(): void {
    this.events.clear();
  }

  private complete(): void {
    this.run = undefined;
    this.events.emit('complete', []);
  }
}
