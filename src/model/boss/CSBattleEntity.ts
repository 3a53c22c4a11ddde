import { BossBattleType as kind } from '../../defs/enums/battle';
import { cmdID as accountCommand } from '../../defs/models/accountEntity';
import { cmdID } from '../../defs/models/battleEntity';
import { Game } from '../../core/app/Game';
import { ACROSS_SERVERS } from '../../core/net/WsClient';
import { fightsAcross } from './wishes';
import { BattleEntity } from './BattleEntity';

declare module '../../core/model/Models' {
  interface Models {
    csBattleEntity: CSBattleEntity;
  }
}

const FIRST_SERVER = 1;

/** The way to the battle service that players of several servers share. It has to let the player in first. */
export class CSBattleEntity extends BattleEntity {
  protected override readonly m_iface = ACROSS_SERVERS;
  protected override readonly followable: readonly number[] = [
    kind.huanjingBoss,
    kind.devilBoss,
    kind.csTianMingBoss,
  ];
  /** 1 once the player was let in for the first time. */
  m_state = 0;
  m_battleServerId = FIRST_SERVER;

  constructor() {
    super(fightsAcross);
  }

  /** Enters now, and from then on with every new connection. */
  enterBattleServer(battleServerId?: number): void {
    const account = Game.getEntity('accountEntity');
    this.m_state = 1;
    this.m_battleServerId = battleServerId || FIRST_SERVER;
    this.say(cmdID.enterBattleServer, {
      accountId: account.accountId,
      serverIndexId: account.serverIndex,
      loginKey: account.loginKey,
      battleId: this.m_battleServerId,
      serverId: account.serverId,
    });
    account.off(accountCommand.enterGameOk, this.onEnterGameOk, this);
    account.on(accountCommand.enterGameOk, this.onEnterGameOk, this);
  }

  onEnterGameOk(): void {
    this.enterBattleServer(this.m_battleServerId);
  }

  override network(message: string, data: unknown): void {
    if (message === cmdID.enterBattleServer) this.followPersistently();
    super.network(message, data);
  }

  /** Without a connection nothing changes, so that the next attempt follows what is missing. */
  override followPersistently(): void {
    if (this.client.connected) super.followPersistently();
  }
}
