import { ChoiceRow } from './ChoiceRow';

/** A row or column of tab buttons. */
export class Tab extends ChoiceRow {}
