/*
 * Draws a partner's stars with a glowing effect on each, the skills they open and the cost of the
 * next star. PartnerDetail passes the data to dataChanged, which replaces everything shown. A
 * click either sends heroUpStar or, if an item is short, opens the compose dialog for it. The
 * twinkles are owned by this page and must be closed by it.
 */
import { ResType } from '../../defs/consts/resources';
import { GameEvent } from '../../defs/enums/app';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { lacking } from '../../rules/item/costs';
import { PartnerStarUI } from '../../ui/zel';
import { Effect } from '../../widgets/anim/Effect';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { lightStars } from '../../widgets/controls/lightStars';
import { showNamedCost } from '../../widgets/controls/namedCost';
import { hangDots } from '../../widgets/controls/redDots';
import { UPGRADED } from './partnerLooks';

type Stars = Value<'heroManagerEntity', 'cp_partnerHeroStar'>;

const TWINKLE = { effect: 28, x: 20, y: 20, step: 55, scale: 1.4 };
const COST_SIZE = 30;

/** A partner's stars and their skills. */
export class PartnerStar extends PartnerStarUI {
  private m_data: Stars | undefined;
  private m_twinkles: Effect[] = [];

  override onAwake(): void {
    hangDots(this, { rd_heroUpStar: this.m_btn_Star });
  }

  /** Pooled effects must leave before their parent is destroyed. */
  override destroy(destroyChildren = true): void {
    // A second call must not emit evt_partnerDetailClose again.
    if (this.destroyed) return;
    this.twinkle(0);
    super.destroy(destroyChildren);
    Game.instance.emit(GameEvent.evt_partnerDetailClose);
  }

  dataChanged(stars: Stars): void {
    const { heroId, star, isMax, needItems, skillArr } = (this.m_data = stars);
    lightStars(this.m_grp_Star, star);
    this.twinkle(star);
    this.m_list_Skill.array = skillArr;
    this.m_grp_Cost.visible = needItems.length > 0;
    this.m_btn_Star.visible = this.m_img_Star.visible = !isMax;
    this.m_txt_Max.visible = isMax;
    for (const i of [0, 1] as const) {
      // There are two cost lines; at() gives undefined past the end, and the unused line is hidden
      // through its parent.
      const need = needItems.at(i);
      const line = [
        this[`m_img_CostIcon${i}`],
        this[`m_txt_CostName${i}`],
        this[`m_txt_CostNum${i}`],
      ] as const;
      line[0].parent!.visible = need !== undefined;
      if (need) showNamedCost(line, need, COST_SIZE);
    }
    getEntityPoint(['rd_heroUpStar'], [heroId]);
  }

  private twinkle(stars: number): void {
    // The old effects are closed before new ones are made, so repeated data does not pile them up;
    // 0 stars just clears them.
    for (const effect of this.m_twinkles) effect.close();
    this.m_twinkles = Array.from({ length: stars }, (_, place) => {
      const effect = Effect.get(getResPath(ResType.rt_effect, TWINKLE.effect), true);
      Object.assign(effect, { scale: TWINKLE.scale, alpha: 1, blendMode: 'lighter', visible: true });
      // One step apart from left to right: three stars stand at x 20, 75 and 130.
      effect.moveTo(TWINKLE.x + place * TWINKLE.step, TWINKLE.y);
      this.m_grp_AniStar.add(effect).play(0, true);
      return effect;
    });
  }

  onClickStar(): void {
    if (!this.m_data) return;
    const short = this.m_data.needItems.find((need) => lacking(need) > 0);
    // comNum is the missing amount rather than the whole cost.
    if (short) Scene.loadDialog(screens.ItemCompose.url, false, { itemId: short.id, comNum: lacking(short) });
    else exeCmd(cmdID.heroUpStar, { heroId: this.m_data.heroId }, this);
  }

  on_cmd_heroManager_heroUpStar(answer: AnswerTo<'cmd_heroManager_heroUpStar'>): void {
    if (answer.errorId === undefined) showUpAni(UPGRADED.kind, UPGRADED.at, UPGRADED.height);
  }
}
