/*
 * Draws one partner's card from its dataSource and handles the clicks on it. The delegate, which
 * PartnerMain adds to the rows of its fight page, switches the card between showing general
 * information and offering the partner for battle. A click on the frame opens PartnerDetail.
 * Sending a partner to battle runs saveFightHero, and its answer goes back to the delegate, which
 * plays the change.
 */
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { t_hero_job, t_hero_talismanstar } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import type { ListedPartner } from '../../model/partner/partners';
import { PartnerItemUI } from '../../ui/zel';
import { lightStars } from '../../widgets/controls/lightStars';
import type { Marked } from '../../widgets/controls/rows';
import { combatText, howToGet, partnerName } from './partnerLooks';
import type { PartnerMain } from './PartnerMain';

/** A partner's card. With a `delegate` it stands on the page that chooses who fights. */
export class PartnerItem extends PartnerItemUI {
  declare dataSource: Marked<ListedPartner & { delegate?: PartnerMain }>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [105, 0] }]);
  }

  dataChanged(): void {
    const { heroId, heroCfg, state, star, combat, isPledge, delegate } = this.dataSource;
    // A partner in battle is owned as well, so the test is against "not have" rather than for
    // "have".
    const isOwned = state !== CommonState.hero_skin_nothave;
    this.m_img_Bg.skin = getResPath(ResType.rt_jobBg, heroCfg[t_hero_job] ?? 0);
    this.m_img_Hero.skin = getResPath(ResType.rt_avatar, `s${heroId}`);
    this.m_img_Quality.skin = getResPath(ResType.rt_petRareIcon, heroCfg[t_hero_talismanstar] ?? 0);
    this.m_txt_Name.text = partnerName(heroCfg);
    // With a delegate an owned partner shows either the button or the battle mark, depending on
    // his state. Without one both are hidden and m_grp_Info takes their place.
    this.m_btn_GoBattle.visible = !!delegate && state === CommonState.hero_skin_have;
    this.m_img_OnBattle.visible = !!delegate && state === CommonState.hero_skin_inbattle;
    this.m_grp_Info.visible = !delegate && isOwned;
    this.m_img_Pledge.gray = !isPledge;
    lightStars(this.m_grp_Star, star);
    this.m_txt_Combat.text = combatText(combat);
    this.m_img_Combat.visible = combat > 0;
    this.m_grp_Unlock.visible = !isOwned;
    this.m_txt_GetWay.text = howToGet(heroCfg);
    // A row may carry no mark yet; that counts as no red dot.
    this.setupRedPoint(dot.rd_default1, this.dataSource[dot.rd_default1] ?? false);
  }

  onClickFrame(): void {
    Scene.loadView(screens.PartnerDetail.url, screens.PartnerDetail.info, { heroId: this.dataSource.heroId });
  }

  onClickGoBattle(): void {
    const { heroId: tempId, heroCfg } = this.dataSource;
    // Narrowed to the four jobs because the number becomes part of a control's name below.
    const job = heroCfg[t_hero_job] as 1 | 2 | 3 | 4;
    const { delegate } = this.dataSource;
    // When hasHeroByJob turns the job down, nothing is sent, and the player reads the text that
    // the page already shows on that job's locked place.
    if (Game.getEntity('heroManagerEntity').hasHeroByJob(job))
      exeCmd(cmdID.saveFightHero, { tempId, job }, this);
    else if (delegate) Game.instance.msgBox(delegate[`m_txt_JobLock${job}`].text);
  }

  on_cmd_heroManager_saveFightHero(answer: AnswerTo<'cmd_heroManager_saveFightHero'>): void {
    // An answer with an errorId leaves the page as it is, without the flash.
    if (answer.errorId === undefined) this.dataSource.delegate?.changeFightHeroFlash();
  }
}
