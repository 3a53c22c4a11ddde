/*
 * Offers star signs for one place, in one of two modes. onOpened picks the mode from the state of
 * the place, shows the group for it and asks for the matching list; the setter named after that
 * list then fills its own control.
 */
import { Game } from '../../core/app/Game';
import { getEntityInfo } from '../../core/model/commands';
import { CommonState } from '../../defs/consts/states';
import { prop_HeartStuntEntity } from '../../defs/models/heartStuntEntity';
import { screens } from '../../defs/screens/screens';
import type { SignOffer, SignPlace } from '../../model/starSign/signing';
import { CHANGE_FEE } from '../../rules/starSigns';
import { StarChangeUI } from '../../ui/zel';

const HELP = 51;

/** Chooses a star sign for a free place, or another one for a signed place. */
export class StarChange extends StarChangeUI {
  static url = screens.StarChange.url;

  override onAwake(): void {
    this.watch('heartStuntEntity', prop_HeartStuntEntity);
  }

  override onOpened({ index, state, layer, point }: SignPlace): void {
    // The state heart_stunt_normal means the place already holds a sign, so the offers are for a
    // change. Any other state is handled as a first choice.
    const isSigned = state === CommonState.heart_stunt_normal;
    this.m_grp_Change.visible = isSigned;
    this.m_grp_Select.visible = !isSigned;
    this.m_txt_Lvl.text = layer;
    this.m_txt_Point.text = `${point}/10`;
    getEntityInfo('heartStuntEntity', isSigned ? 'cp_starChangeList' : 'cp_starSignList', { index });
  }

  set cp_starChangeList(offers: SignOffer[]) {
    this.m_list_Change.array = offers;
  }
  set cp_starSignList(offers: SignOffer[]) {
    this.m_list_Select.array = offers;
  }

  onClickHelp(): void {
    Game.instance.showHelp(HELP, [CHANGE_FEE]);
  }
}
