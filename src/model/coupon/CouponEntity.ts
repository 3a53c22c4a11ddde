/*
 * Passes a gift code to the server exactly as given and, on the answer, shows one fixed message
 * without reading the answer's content.
 */
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { cmdID, prop_CouponEntity } from '../../defs/models/couponEntity';
import { id_c_msgCode } from '../../defs/tables/rowIds';

/**
 * Registers the model's type under the same key that FeatureModel and Feature are given below.
 */
declare module '../../core/model/Models' {
  interface Models {
    couponEntity: CouponEntity;
  }
}

const redeeming = {
  commands: {
    [cmdID.use]: (model: CouponEntity, code: string) => model.ask(cmdID.use, 'a_coupon_use', { code }),
  },
  answers: { [cmdID.use]: (model: CouponEntity) => model.error(id_c_msgCode.redeemRewardMail) },
} satisfies Feature<'couponEntity'>;

/** Gift codes. The server judges them, and sends their gifts by mail. */
export class CouponEntity extends FeatureModel('couponEntity', prop_CouponEntity, { redeeming }) {}
