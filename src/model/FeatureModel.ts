import type { CmdImpl } from '../core/model/CmdImpl';
import { Model } from '../core/model/Model';
import type { Command, KeyTables, ModelName, ValueName } from '../defs/models/tables';

/** Works on a model with the parameters of a screen or with what the server sent. */
type Step<M> = (model: M, data: never) => unknown;

/** A feature of a large model: what it does for the screens, for the server, and what it tells. */
export interface Feature<M, C extends Command, V> {
  /** Wishes of the screens. */
  readonly commands?: { readonly [K in C]?: Step<M> };
  /** Answers and pushes of the server. What a step returns goes to whoever waits for the command. */
  readonly answers?: { readonly [K in C]?: Step<M> };
  /** Builds the values that screens watch; nothing is told when there is nothing. */
  readonly values?: { readonly [K in V & string]?: Step<M> };
}

type Steps = Readonly<Record<string, Step<never> | undefined>>;
type AnyFeature = Readonly<Partial<Record<'commands' | 'answers' | 'values', object>>>;

const join = (features: readonly AnyFeature[], part: keyof AnyFeature): Steps =>
  Object.assign({}, ...features.map((feature) => feature[part])) as Steps;

/** A model whose work is told in features, each in a file of its own. */
export abstract class FeatureModel<N extends ModelName> extends Model {
  private readonly keys: KeyTables[N];
  private readonly commands: Steps;
  private readonly answers: Steps;
  private readonly values: Steps;

  constructor(keys: KeyTables[N], features: readonly AnyFeature[]) {
    super();
    this.keys = keys;
    this.commands = join(features, 'commands');
    this.answers = join(features, 'answers');
    this.values = join(features, 'values');
    this.registerServices(Object.keys(this.commands));
    this.registerNet(Object.keys(this.answers));
  }

  override service(command: CmdImpl): void {
    const step = this.commands[command.id];
    if (step) step(this as never, (command.params ?? {}) as never);
    else super.service(command);
  }

  override network(command: string, value: unknown): void {
    const answer = this.answers[command]?.(this as never, value as never);
    if (answer !== undefined) this.notifyCmd(command, answer);
  }

  override cmd_get_entity_info(command: CmdImpl): void {
    const [model, value, params] = command.params as [string, ValueName<N>?, object?];
    if (value === undefined) super.cmd_get_entity_info(command);
    else if (model === this.name) this.publish(value, params);
  }

  /** Builds a value anew and tells its watchers. */
  publish(name: ValueName<N>, params: object = {}): void {
    const value = this.values[name as string]?.(this as never, params as never);
    if (value !== undefined) this.tell(name, value);
  }

  tell(name: ValueName<N>, value: unknown): void {
    this.setOne(this.keys[name] as number, value);
  }
}
