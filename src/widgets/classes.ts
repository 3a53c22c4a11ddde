export { BoxScaleEffect, ImgScaleEffect } from './anim/pressEffects';
export { BoxReward } from './item/BoxReward';
export { GainItem } from './item/GainItem';
export { GainWay } from './item/GainWay';
export { GetNewSkill } from './item/GetNewSkill';
export { GetRewardsInfo } from './item/GetRewardsInfo';
export { ItemCompose } from './item/ItemCompose';
export { ItemDetail } from './item/ItemDetail';
export { ItemIcon } from './item/ItemIcon';
