import { ChoiceRow } from './ChoiceRow';

/** Radio buttons of which one is marked. */
export class RadioGroup extends ChoiceRow {}
