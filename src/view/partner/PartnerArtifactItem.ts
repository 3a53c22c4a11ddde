/*
 * Draws one row in the list of artifacts, with its icon, its partner and either its combat value
 * or a note on its state. A tap on the background opens the detail page for that artifact.
 */
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { t_hero_id, t_heroArms_iconId, t_heroArms_name } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { Scene } from '../../core/screen/Scene';
import { cellText } from '../../rules/text/cellText';
import type { ListedArtifact } from '../../model/partner/artifacts';
import { PartnerArtifactItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';
import { combatText, partnerName } from './partnerLooks';

export class PartnerArtifactItem extends PartnerArtifactItemUI {
  declare dataSource: Marked<ListedArtifact>;

  override onAwake(): void {
    // The dot's place is set up once here; dataChanged then only turns it on or off.
    this.setupRedMap([{ key: dot.rd_default1, pos: [105, 0] }]);
  }

  dataChanged(): void {
    const { artCfg, heroCfg, state, combat } = this.dataSource;
    this.m_img_Icon.skin = getResPath(ResType.rt_artifactIcon, artCfg[t_heroArms_iconId] ?? 0);
    this.m_txt_Name.text = cellText(artCfg[t_heroArms_name]);
    this.m_img_Head.skin = getResPath(ResType.rt_head, heroCfg[t_hero_id]);
    this.m_txt_HeroName.text = partnerName(heroCfg);
    this.m_txt_Combat.text = combatText(combat);
    // Combat belongs to arms_active and the note to arms_disactive. In any other state both are
    // hidden.
    this.m_txt_Combat.visible = state === CommonState.arms_active;
    this.m_txt_State.visible = state === CommonState.arms_disactive;
    // A missing mark counts as false, so a dot left by earlier data goes out.
    this.setupRedPoint(dot.rd_default1, this.dataSource[dot.rd_default1] ?? false);
  }

  onClickBg(): void {
    const { url, info } = screens.PartnerArtifactDetail;
    Scene.loadView(url, info, { aid: this.dataSource.id });
  }
}
