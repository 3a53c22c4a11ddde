import { Component } from '../../../core/ecs/Component';
import { CpType, type Direction, type State } from '../../../defs/enums/world';

export interface StateValues {
  state: State;
  aspect?: Direction;
}

/** What a role does now: one main state and any sub-states, and where it looks. */
export class CState extends Component {
  override type = CpType.State;

  /** Asks for a state. What the present one forbids is refused without a word. */
  set state(_state: State) {}

  /** Sets a sub-state unless it is refused, and nothing else. */
  setSubState(_state: State): void {}

  /** True in at least one of the states. */
  isInState(..._states: State[]): boolean {
    return false;
  }

  /** Forgets states, and nothing else. */
  clearState(..._states: State[]): void {}

  get aspect(): Direction | undefined {
    return this.get('aspect');
  }
  set aspect(_aspect: Direction | -1 | undefined) {}
}
