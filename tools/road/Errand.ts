import type { CTaskType, EntrustTaskType } from '../../src/defs/enums/tasks';
import type { Opening, Traveller } from './Traveller';

/** Something that the scripted player does again and again. */
export interface Errand {
  readonly opening?: Opening;
  /** Minutes between two runs. Without them he does it only for a task. */
  readonly every?: number;
  /** An open task of these kinds sends him at once. */
  readonly tasks?: readonly CTaskType[];
  readonly entrusts?: readonly EntrustTaskType[];
  /** Timed events have hours. */
  isOn?(me: Traveller): boolean;
  /** Gives `true` for a step that was taken; one that raises his combat power is noticed anyway. */
  run(me: Traveller): Promise<unknown>;
}

export type Errands = Readonly<Record<string, Errand>>;
