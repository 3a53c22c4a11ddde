/*
 * Shows who owns a pillar and whether it is being captured, and decides what a tap on it means.
 * The tap handler sorts the cases by who is capturing first and by who owns the pillar second,
 * then refuses with a message, attacks the rival or sends the player to the pillar.
 */
import { Game } from '../../../core/app/Game';
import * as Lang from '../../../defs/lang';
import { GatherStatus, type MonsterRecord } from '../../../defs/protocol/battleMessages';
import { getLang } from '../../../defs/util/lang';
import { GuildBattlePillarItemUI } from '../../../ui/zel';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { GuildBattle as Controller } from '../GuildBattle';
import { colourOfGuild } from '../Pillar';

/** A pillar on the screen. A tap captures it, or attacks whoever is doing so for another guild. */
export class GuildBattlePillarItem extends GuildBattlePillarItemUI {
  declare dataSource: MonsterRecord;

  dataChanged(): void {
    const { holderGName, holderGid, gatherStatus } = this.dataSource;
    this.m_txt_GName.text = holderGName || getLang(Lang.none);
    this.m_txt_GName.color = colourOfGuild(holderGid);
    this.m_txt_Holding.visible = gatherStatus === GatherStatus.gathering;
  }

  onClickImgPillar(): void {
    const war = running(Controller);
    if (!war) return;
    const { gatherStatus, holdingUserId = 0, holdingGId, holderGid } = this.dataSource;
    const isHeld = gatherStatus === GatherStatus.gathering;
    if (isHeld && holdingUserId === BattleMgr.userId) return Game.instance.error(getLang(Lang.holdOn));
    // Comes after the check above, so a tap during the player's own capture leaves his targets
    // alone.
    war.clearTargets();
    // Tested before ownership: a rival capturing our own pillar is attacked, not answered with the
    // message that it is ours.
    if (isHeld && holdingGId !== BattleMgr.guildId) {
      const rival = war.getOtherInfo(holdingUserId);
      // If the rival's info is not found, control drops to the last line and the player heads for
      // the pillar.
      if (rival) return war.fightForPillar(this.dataSource, rival);
    } else if (holderGid === BattleMgr.guildId) return Game.instance.error(getLang(Lang.pillarIsOurs));
    else if (isHeld) return Game.instance.error(getLang(Lang.comradeHolds));
    war.checkDisToPillar(this.dataSource);
  }
}
