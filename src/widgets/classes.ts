import type { NodeClass } from '../platform/layout/ClassRegistry';
import { BoxScaleEffect, ImgScaleEffect } from './anim/pressEffects';

/** The widgets that layouts name, each under its own name. */
export const widgetClasses: Readonly<Record<string, NodeClass>> = { BoxScaleEffect, ImgScaleEffect };
