import type { NodeClass } from '../platform/layout/ClassRegistry';
import { BoxScaleEffect, ImgScaleEffect } from './anim/pressEffects';
import { BoxReward } from './item/BoxReward';
import { GainItem } from './item/GainItem';
import { GainWay } from './item/GainWay';
import { GetNewSkill } from './item/GetNewSkill';
import { GetRewardsInfo } from './item/GetRewardsInfo';
import { ItemCompose } from './item/ItemCompose';
import { ItemDetail } from './item/ItemDetail';
import { ItemIcon } from './item/ItemIcon';
import { MsgBox } from './popup/MsgBox';

/** The widgets that layouts name, each under its own name. */
export const widgetClasses: Readonly<Record<string, NodeClass>> = {
  BoxScaleEffect,
  ImgScaleEffect,
  BoxReward,
  GainItem,
  GainWay,
  GetNewSkill,
  GetRewardsInfo,
  ItemCompose,
  ItemDetail,
  ItemIcon,
  MsgBox,
};
