import { Game } from '../../../core/app/Game';
import { RoleType } from '../../../defs/enums/world';
import { GatherStatus, type MonsterRecord } from '../../../defs/protocol/battleMessages';
import { getLang } from '../../../defs/util/lang';
import { GuildBattlePillarItemUI } from '../../../ui/zel';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { GuildBattle as Controller } from '../GuildBattle';
import { colourOfGuild } from '../Pillar';
import { aimAt } from '../roles';

const LANG = { none: 1151, holdOn: 1318, ours: 1177, friendHolds: 1178 };

/** A pillar on the screen. A tap captures it, or attacks whoever is doing so for another guild. */
export class GuildBattlePillarItem extends GuildBattlePillarItemUI {
  declare dataSource: MonsterRecord;

  dataChanged(): void {
    const { holderGName, holderGid, gatherStatus } = this.dataSource;
    this.m_txt_GName.text = holderGName || getLang(LANG.none);
    this.m_txt_GName.color = colourOfGuild(holderGid);
    this.m_txt_Holding.visible = gatherStatus === GatherStatus.gathering;
  }

  onClickImgPillar(): void {
    const war = running(Controller);
    if (!war) return;
    const { gatherStatus, holdingUserId = 0, holdingGId, holderGid } = this.dataSource;
    const isHeld = gatherStatus === GatherStatus.gathering;
    if (isHeld && holdingUserId === BattleMgr.userId) return Game.instance.error(getLang(LANG.holdOn));
    war.clearTargets();
    if (isHeld && holdingGId !== BattleMgr.guildId) {
      const rival = war.getOtherInfo(holdingUserId);
      if (rival) return war.syncTarget(aimAt(rival.id, RoleType.player, rival.mhId));
    } else if (holderGid === BattleMgr.guildId) return Game.instance.error(getLang(LANG.ours));
    else if (isHeld) return Game.instance.error(getLang(LANG.friendHolds));
    war.checkDisToPillar(this.dataSource);
  }
}
