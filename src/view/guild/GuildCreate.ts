import { exeCmd } from '../../core/model/commands';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { FOUNDING_PRICE } from '../../rules/guild';
import { GuildCreateUI } from '../../ui/zel';

/** Founds a guild. */
export class GuildCreate extends GuildCreateUI {
  static url = screens.GuildCreate.url;

  override onAwake(): void {
    this.watch('guildEntity', prop_GuildEntity);
  }

  /** `GuildList` below opens the hub. */
  set haveGuild(isMember: boolean) {
    if (isMember) this.close();
  }

  /** For a shell that has every purchase confirmed. */
  getCostDiamond(): number {
    return FOUNDING_PRICE;
  }
  getCostScore(): number {
    return 0;
  }

  onClickCreate(): void {
    exeCmd(cmdID.establishGuild, { name: this.m_txt_Name.text });
  }
}
