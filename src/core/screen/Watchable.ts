import { clock } from '../../platform/clock/Clock';
import type { StageNode } from '../../platform/node/StageNode';
import type { KeyTables, ModelName, ValueName } from '../../defs/models/tables';
import { renewing } from '../base/renewal';
import { getEntityInfo, unwatch, watch } from '../model/commands';
import type { ArgOf } from '../model/inferred';
import { NEWS } from '../model/Model';
import { initEvents, removeEvents } from './binding';
import { LastValues } from './LastValues';
import { RedDot, SMALL_DOT } from './RedDot';
import type { Followed, Members } from './setters';

/** Where the red dot of a key is shown. */
export interface RedMark {
  key: number;
  pos: readonly [x: number, y: number];
  scale?: number;
  /** The node that carries it; the screen itself when left out. */
  parent?: StageNode;
  widget?: RedDot;
}

type KeyTable = Readonly<Record<string, number>>;

/** The name of a value, or its name and argument where it takes one. */
type Question<M extends ModelName> = {
  [V in ValueName<M>]: (undefined extends ArgOf<M, V> ? V : never) | readonly [value: V, arg: ArgOf<M, V>];
}[ValueName<M>];

interface Watched {
  keys: KeyTable;
  /** Member names by key number. */
  names: Map<string, string>;
}

// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type NodeClass = abstract new (...args: any[]) => StageNode;

/**
 * Gives a screen base its bound handlers, its members that follow a model, and its red dots. A value with
 * the key `name` goes to the member `ename`, since a node's own name is taken.
 */
export function Watchable<B extends NodeClass>(Base: B) {
  abstract class WatchableScreen extends Base {
    private watched: Map<ModelName, Watched> = new Map();
    private redMarks: Map<number, RedMark> = new Map();
    private questions: Map<ModelName, () => void> = new Map();
    private lastValues = new LastValues(this);

    // oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
    constructor(...args: any[]) {
      super(...args);
      initEvents(this);
    }

    /**
     * Called when a dialog or a page above was closed, on a new day, when a lost link stands again, and when others or
     * the hour have changed something in a model that the screen watches.
     */
    onRefresh(): void {
      for (const ask of this.questions.values()) ask();
    }

    /**
     * Watches a model and asks it for values, now and with every `onRefresh`:
     * `this.follow('bagEntity', prop_BagEntity, ['cp_itemComp', { itemId }])`
     */
    follow<M extends ModelName, S>(
      this: Members<S>,
      model: M & Followed<M, S>,
      keys: KeyTables[M],
      ...values: readonly Question<NoInfer<M>>[]
    ): void;
    follow(model: ModelName, keys: KeyTable, ...values: readonly unknown[]): void {
      const ask = (): void => {
        for (const value of values) getEntityInfo(model, ...([value].flat() as [never]));
      };
      this.watchKeys(model, keys);
      this.questions.set(model, ask);
      ask();
    }

    /** Every value of the model goes into the member of the same name from now on. */
    watch<M extends ModelName, S>(this: Members<S>, model: M & Followed<M, S>, keys: KeyTables[M]): void;
    watch(model: ModelName, keys: KeyTable): void {
      this.watchKeys(model, keys);
    }

    private watchKeys(model: ModelName, table: KeyTable): void {
      const names = new Map(Object.entries(table).map(([name, key]) => [String(key), name]));
      this.watched.set(model, { keys: table, names });
      watch(model, this.__update__, this, Object.values(table));
      watch(model, this.hearNews, this, NEWS);
    }

    /** Pushes often come in twos and threes. */
    private hearNews(): void {
      clock.timers.callLater(this, this.takeNews);
    }

    private takeNews(): void {
      renewing(() => this.onRefresh());
    }

    unwatch<M extends ModelName>(model: M, keys?: KeyTables[M]): void {
      const table = (keys as KeyTable | undefined) ?? this.watched.get(model)?.keys;
      if (table) unwatch(model, this.__update__, this, Object.values(table));
      unwatch(model, this.hearNews, this, NEWS);
      this.watched.delete(model);
      this.questions.delete(model);
    }

    protected unwatchAll(): void {
      for (const model of this.watched.keys()) this.unwatch(model);
    }

    __update__(changed: Readonly<Record<string, unknown>>, _data: unknown, model: ModelName): void {
      const names = this.watched.get(model)?.names;
      for (const [key, value] of Object.entries(changed ?? {})) {
        const member = names?.get(key);
        if (member) this.lastValues.take(member === 'name' ? 'ename' : member, value);
      }
    }

    setupRedMap(marks: readonly RedMark[]): void {
      for (const mark of this.redMarks.values()) mark.widget?.destroy();
      this.redMarks = new Map(marks.map((mark) => [mark.key, { ...mark, widget: undefined }]));
    }

    setupRedPoint(key: number, show: boolean): void {
      const mark = this.redMarks.get(key);
      if (!mark || (!mark.widget && !show)) return;
      if (!mark.widget) {
        const dot = new RedDot();
        dot.moveTo(...mark.pos);
        dot.scale = mark.scale ?? (mark.parent ? 1 : SMALL_DOT);
        (mark.parent ?? this).add(dot);
        mark.widget = dot;
      }
      mark.widget.visible = show;
    }

    protected unbind(): void {
      removeEvents(this);
    }
  }
  return WatchableScreen;
}
