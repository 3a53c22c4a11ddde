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

/** What each state lets through, or forbids, of the main states asked for. */
const RULES: readonly (readonly [when: number, kind: 'only' | 'never', states: number])[] = [
  [following, 'only', idle | run],
  [stun, 'only', die | done],
  [pathing, 'never', idle],
  [immune, 'never', hitted],
  [die, 'only', done],
  [attack | magic, 'never', hitted | run | idle],
];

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
    return states.some((state) => hasFlag(word, state));
  }

  /** Forgets states, and nothing else. */
  clearState(...states: State[]): void {
    const word = states.reduce((rest, state) => setFlag(rest, state, false), this.word);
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
  // Nobody starts to run out of anything but standing.
  if (state === run && !hasFlag(word, idle | run)) return true;
  return RULES.some(
    ([when, kind, states]) => hasFlag(word, when) && hasFlag(states, state) === (kind === 'never'),
  );
}
