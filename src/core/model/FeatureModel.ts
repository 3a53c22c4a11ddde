import type { Command, KeyTables, ModelName, ValueName } from '../../defs/models/tables';
import { iface } from '../../defs/protocol/iface';
import { type ArgName, type Route, routeArgs } from '../../defs/protocol/routeArgs';
import { Game } from '../app/Game';
import type { PlainRecord } from '../base/values';
import type { WsClient } from '../net/WsClient';
import { unserved } from '../app/unserved';
import type { Refusal } from './answers';
import { cmdDispather } from './CmdDispatcher';
import type { CmdImpl } from './CmdImpl';
import type { CommandOf } from './Feature';
import type { ArgOf, OneArg, PartNames, ResultOf, Value } from './inferred';
import { Model } from './Model';
import { GET_INFO } from './questions';

type Kind = 'commands' | 'answers' | 'values';
type Table = { readonly [K in Kind]?: object };
type Steps = ReadonlyMap<string, (model: object, data: unknown) => unknown>;
type RouteArgs<R extends Route> = { readonly [A in ArgName<R>]?: unknown };
type Part = new () => object;

/** Keys below this are the server's fields, the others are computed values. */
const FIRST_COMPUTED = 1000;

/** A computed value must be declared in a feature's `values`; the server's fields have no types. */
type Told<N extends ModelName, V extends ValueName<N>> = V extends `cp_${string}` ? Value<N, V> : unknown;

function join(tables: readonly Table[], kind: Kind): Steps {
  const entries = tables.flatMap((table) => Object.entries(table[kind] ?? {}));
  const steps: Steps = new Map(entries);
  const twice = entries.find(([name, step]) => steps.get(name) !== step);
  if (twice) throw new Error(`Two features of a model have "${twice[0]}" in their ${kind}`);
  return steps;
}

/** Connects a model's features with the command bus and the server. Models get it through `FeatureModel`. */
export abstract class ServingModel<N extends ModelName> extends Model {
  private readonly keyTable: KeyTables[N];
  private readonly commands: Steps;
  private readonly answers: Steps;
  private readonly values: Steps;

  constructor(keys: KeyTables[N], tables: readonly Table[]) {
    super();
    this.keyTable = keys;
    this.commands = join(tables, 'commands');
    this.answers = join(tables, 'answers');
    this.values = join(tables, 'values');
    for (const id of this.commands.keys()) cmdDispather.on(id, this.serve, this);
    cmdDispather.on(GET_INFO, this.serveQuestion, this);
    for (const id of this.answers.keys()) this.client.on(id, this.network, this);
  }

  get client(): WsClient {
    return Game.instance.client;
  }

  // ---- commands

  private serve({ id, params }: CmdImpl): void {
    const answer = this.commands.get(id as string)!(this, params ?? {});
    if (typeof answer === 'object') this.answerScreen(id as string, answer);
  }

  /** Sends a request. The server's answer comes to the step of the same command in `answers`. */
  ask<R extends Route>(command: CommandOf<N>, route: R, args?: RouteArgs<R>): void {
    this.tryAsk(command, route, args);
  }

  /**
   * `ask` for purchases: sends nothing while the same one waits for its answer or was sent just now, so that two taps
   * pay once. Upgrades are asked for with `ask`, since players tap them fast.
   */
  buy<R extends Route>(command: CommandOf<N>, route: R, args?: RouteArgs<R>): void {
    this.client.request(command, routeArgs(route, args), iface[route], 'same');
  }

  /** `ask` for draws: sends nothing while the result of another one is still to come. */
  draw<R extends Route>(command: CommandOf<N>, route: R, args?: RouteArgs<R>): void {
    this.client.request(command, routeArgs(route, args), iface[route], 'any');
  }

  /** `buy` without the rest after each tap: only an answer that waits, or has come late just now, holds the next back. */
  donate<R extends Route>(command: CommandOf<N>, route: R, args?: RouteArgs<R>): void {
    this.client.request(command, routeArgs(route, args), iface[route], 'waiting');
  }

  /** `ask` for callers that must know whether the request went out. */
  tryAsk<R extends Route>(command: CommandOf<N>, route: R, args?: RouteArgs<R>): boolean {
    return this.client.request(command, routeArgs(route, args), iface[route]);
  }

  /** Takes an answer or a push of the server. */
  network(command: string, data: unknown): void {
    const answer = this.answers.get(command)?.(this, data);
    if (answer !== undefined) this.answerScreen(command, answer);
  }

  /** Answers the waiting screen from outside a step, or before the step ends. */
  notifyCmd<C extends CommandOf<N> & Command>(command: C, answer: ResultOf<C> | Refusal): void {
    this.answerScreen(command, answer);
  }

  /** Shows the message of a code, and answers the waiting screen with it. `error` only shows the message. */
  refuse(command: CommandOf<N>, code: number, data?: readonly unknown[]): void {
    this.answerScreen(command, { errorId: code });
    this.error(code, data);
  }

  private answerScreen(command: string, answer: unknown): void {
    cmdDispather.emit(`on_${command}`, command, answer);
  }

  // ---- values

  private serveQuestion(command: CmdImpl): void {
    const [model, name, arg] = command.params as [ModelName, string?, unknown?];
    if (model !== this.name) return;
    if (name === undefined) this.republishFields();
    else this.build(name, arg);
  }

  private republishFields(): void {
    const stored: PlainRecord = {};
    for (const key of this.data.keys) if (Number(key) < FIRST_COMPUTED) stored[key] = this.get(key);
    this.set(stored);
  }

  /** Builds a value with its step in `values`, and sends it to the screens that follow the model. */
  publish<V extends ValueName<N>>(name: V, ...[arg]: OneArg<ArgOf<N, V>>): void {
    this.build(name as string, arg);
  }

  private build(name: string, arg: unknown): void {
    const step = this.values.get(name);
    // The server's fields have no step: they reach the screens when they change.
    if (!step && name.startsWith('cp_')) unserved('value', `${this.name}.${name}`);
    const value = step?.(this, arg ?? {});
    if (value !== undefined) this.setOne(this.keyTable[name as ValueName<N>] as number, value);
  }

  /** Sends a finished value to the screens that follow the model. */
  tell<V extends ValueName<N>>(name: V, value: Told<N, V>): void {
    this.setOne(this.keyTable[name] as number, value);
  }
}

type Intersection<Union> = (Union extends unknown ? (one: Union) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never;

type MembersOf<F> = Intersection<
  { [K in PartNames<F>]: F[K] extends new () => infer P ? P : never }[PartNames<F>]
>;

/** `only` narrows the tables, for two models that share a class. */
type ModelClass<N extends ModelName, F> = abstract new (
  only?: readonly Table[],
) => ServingModel<N> & { readonly features: F } & MembersOf<F>;

/**
 * The base class of every model: `class MailEntity extends FeatureModel('mailEntity', prop_MailEntity, features)`.
 *
 * `features` are the exports of the model's `features.ts`. Lower-case names are tables (see `Feature`).
 * Capitalised names are classes whose methods and fields the model takes over; their methods declare
 * `this: MailEntity`.
 */
export function FeatureModel<N extends ModelName, F>(
  name: N,
  keys: KeyTables[N],
  features: F,
): ModelClass<N, F> {
  let hasParts = false;

  abstract class WithFeatures extends ServingModel<N> {
    readonly features = features;

    // The features are first read here, so that it does not matter in which order their files are loaded.
    constructor(only: readonly Table[] = ofType<Table>(features, 'object')) {
      super(keys, only);
      for (const Part of ofType<Part>(features, 'function')) {
        if (!hasParts) takeOver(name, WithFeatures.prototype, Part);
        Object.assign(this, new Part());
      }
      hasParts = true;
    }
  }
  return WithFeatures as unknown as ModelClass<N, F>;
}

const ofType = <T>(features: unknown, type: 'object' | 'function'): T[] =>
  Object.values(features as Record<string, T>).filter((one) => typeof one === type);

function takeOver(name: ModelName, prototype: object, Part: Part): void {
  const { constructor: _, ...members } = Object.getOwnPropertyDescriptors(Part.prototype as object);
  const known = Object.keys(members).find((member) => member in prototype);
  if (known) throw new Error(`Two features of ${name} have a member "${known}"`);
  Object.defineProperties(prototype, members);
}
