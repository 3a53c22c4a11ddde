import type { Picture } from '../../../platform/controls/Picture';
import type { Label } from '../../../platform/controls/Label';
import type { CRole } from '../role/CRole';

export type FlyLabel = Picture | Label;

/** Shows that a role lives again. */
export function showRevive(_role: CRole, _hp: number): void {}
