import { clearFlagsAfterPos, hasFlag, setFlag } from '../../../core/base/flags';
import { Component } from '../../../core/ecs/Component';
import { CpType, type Direction, State } from '../../../defs/enums/world';
import type { CAnimRender } from '../render/CAnimRender';
import { SSate } from './SSate';

export interface StateValues {
  state: State;
  aspect?: Direction;
}

/** Sub-states begin at this bit. */
const SUB = 16;
const FIRST_SUB = 1 << SUB;

const { idle, run, attack, magic, hitted, die, done, stun, immune, pathing, following } = State;

/** What a role does now: one main state and any sub-states, and where it looks. */
export class CState extends Component {
  override type = CpType.State;

  private get word(): number {
    return this.get('state') ?? 0;
  }

  /** Asks for a state. What the present one forbids is refused without a word. */
  set state(state: State) {
    const { word } = this;
    if (hasFlag(word, state | done)) return;
    if (state >= FIRST_SUB) {
      this.setSubState(state);
      return;
    }
    if (isRefused(word, state)) return;
    this.markDirty('state', setFlag(clearFlagsAfterPos(word, SUB), state, true));
    SSate.update(this);
  }

  /** Sets a sub-state unless it is refused, and nothing else. */
  setSubState(state: State): void {
    const { word } = this;
    if (state === pathing && !hasFlag(word, idle | run)) return;
    if (state === stun && hasFlag(word, immune)) return;
    this.markDirty('state', setFlag(word, state, true));
  }

  /** True in at least one of the states. */
  isInState(...states: State[]): boolean {
    const { word } = this;
    for (const state of states) if (hasFlag(word, state)) return true;
    return false;
  }

  /** Forgets states, and nothing else. */
  clearState(...states: State[]): void {
    let { word } = this;
    for (const state of states) word = setFlag(word, state, false);
    this.markDirty('state', word);
  }

  get isInMainState(): boolean {
    return hasFlag(this.word, FIRST_SUB - 1);
  }

  get aspect(): Direction | undefined {
    return this.get('aspect');
  }
  set aspect(aspect: Direction | -1 | undefined) {
    if (aspect === undefined || aspect === -1 || aspect === this.aspect) return;
    const render = this.entity?.getComponent<CAnimRender>(CpType.AnimRender);
    if (render) render.aspect = aspect;
    this.markDirty('aspect', aspect);
  }
}

function isRefused(word: number, state: number): boolean {
  if (hasFlag(word, following) && !hasFlag(state, idle | run)) return true;
  if (hasFlag(word, stun) && !hasFlag(state, die | done)) return true;
  if (hasFlag(word, pathing) && hasFlag(state, idle)) return true;
  if (hasFlag(word, immune) && hasFlag(state, hitted)) return true;
  if (hasFlag(word, die) && !hasFlag(state, done)) return true;
  if (hasFlag(word, attack | magic) && hasFlag(state, hitted | run | idle)) return true;
  // Nobody starts to run out of anything but standing.
  return hasFlag(state, run) && !hasFlag(word, idle | run);
}
