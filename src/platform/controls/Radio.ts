import { MarkButton } from './MarkButton';

/** One choice of a radio group, which marks it. */
export class Radio extends MarkButton {}
