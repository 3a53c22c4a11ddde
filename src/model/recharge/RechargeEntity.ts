import { FeatureModel } from '../../core/model/FeatureModel';
import { SocketEvent } from '../../core/net/WsClient';
import { cmdID, prop_RechargeEntity } from '../../defs/models/rechargeEntity';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    rechargeEntity: RechargeEntity;
  }
}

/** All that is bought for real money: the order, the shell's payment, the server's check and the credit. */
export class RechargeEntity extends FeatureModel('rechargeEntity', prop_RechargeEntity, features) {
  constructor() {
    super();
    this.client.on(SocketEvent.error, this.onRefused, this);
  }

  private onRefused(_client: unknown, command: string): void {
    if (command === cmdID.checkPayResult) this.skipRefusedOrder();
  }
}
