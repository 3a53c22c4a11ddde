import type { Label } from '../../../platform/controls/Label';
import { stopTweens, tween } from '../../../platform/clock/Tween';
import { files } from '../../../platform/files/Files';
import type { Atlas } from '../../../platform/files/Texture';
import { Game } from '../../../core/app/Game';
import type { Entity } from '../../../core/ecs/Entity';
import { ResExt, ResFolder, ResType } from '../../../defs/consts/resources';
import { CpType } from '../../../defs/enums/world';
import { getResPath } from '../../../defs/util/resPath';
import { NameBarMainUI } from '../../../ui/zel';
import type { Effect } from '../../../widgets/anim/Effect';
import { battlefield } from '../battlefield';
import { createEffect } from '../effect/createEffect';
import type { CRole } from '../role/CRole';
import { type Side, sideOf } from '../role/sideOf';
import type { BarNames, NameBar } from './NameBar';
import { placeOver, showValues } from './overRole';

const NAMES: Readonly<Record<Side, string>> = { own: '#ffe08a', fellow: '#d6eaff', foe: '#ffc2b8' };

/** Names of players begin with it. */
const SERVER = /^S\d+\./;

/** The player knows his own server. */
function withoutOwnServer(name: string): string {
  const server = SERVER.exec(Game.getEntity('userEntity').getName())?.[0];
  return server && name.startsWith(server) ? name.slice(server.length) : name;
}

/** A title that he has not must not push his name aside. */
function closeGap(title: Label): void {
  title.layoutEnabled = title.text !== '';
  if (!title.layoutEnabled) title.x = 0;
}

/** Where the line of the name begins. */
const LINE = 28;
const LIFT_MS = 250;

/** The bar of a leader, with his titles. */
export class NameBarMain extends NameBarMainUI implements NameBar {
  static readonly PNAME = 'NameBarMain';
  m_exInfo: BarNames | undefined = undefined;
  /** When its health last lay on somebody who matters more. */
  hiddenAt = -Infinity;
  isOwn = false;
  hasTitle = false;
  /** The name stands alone, without titles, level and guild: in a crowd, and over the own leader in every fight. */
  isBrief = false;
  private m_medal_effect: Effect | undefined = undefined;
  private m_lastAnime = 0;
  /** Where the name is lifted to. */
  private goal = 0;

  override onEnable(): void {
    placeOver(this);
  }

  updateNameViewShow(target: Entity): void {
    const role = target.getComponent<CRole>(CpType.Role);
    if (!role) return;
    showValues(this, role);
    this.isOwn = !!role.heroInfo?.isSelf;
    // Whoever falls loses his name before his body has faded. In stories the player's leader stays on his feet.
    this.alpha = role.hp > 0 || (this.isOwn && battlefield.kind.isStaged) ? 1 : 0;
    this.m_txt_Name.color = NAMES[sideOf(role)];
    const guild = this.isOwn ? Game.getEntity('guildEntity').getName() : role.guildName;
    // The next check of all names comes too late: the name would be long for a moment whenever somebody else leads.
    if (this.isOwn && battlefield.kind.names !== 'all') this.isBrief = true;
    const { isBrief } = this;
    if (isBrief) {
      this.m_txt_Lv.text = '';
      this.m_txt_Name.text = withoutOwnServer(this.m_txt_Name.text);
    } else if (guild) this.m_txt_Name.text = `${this.m_txt_Name.text}〈${guild}〉`;
    const rebirthInfo = isBrief ? null : role.rebirthInfo;
    const achieveInfo = isBrief ? null : role.achieveInfo;
    this.m_txt_RebirthLv.text = rebirthInfo ? `[${rebirthInfo.rebirthName}]` : '';
    this.m_txt_RebirthLv.color = rebirthInfo?.color ?? '';
    this.m_txt_AchieveLv.text = achieveInfo?.title ?? '';
    this.m_txt_AchieveLv.color = achieveInfo?.color ?? '';
    this.m_txt_AchieveLv.visible = achieveInfo !== null;
    closeGap(this.m_txt_AchieveLv);
    closeGap(this.m_txt_RebirthLv);
    closeGap(this.m_txt_Lv);
    this.showMedal(isBrief ? null : role.medalAnime, isBrief ? 0 : role.medalID);
    this.showContract(isBrief ? null : role.angelDevilEquip);
    this.showRank(isBrief ? 0 : role.nobelLevel);
  }

  /** Lets the name and the titles stand this far above their places, with room for others below. */
  get nameLift(): number {
    return LINE - this.m_grp_Content.y;
  }
  set nameLift(pixels: number) {
    this.m_grp_Content.y = LINE - pixels;
    this.m_grp_Medal.y = -pixels;
  }

  /** Moves the name there, if it is not on its way already. */
  liftName(pixels: number): void {
    if (pixels === this.goal) return;
    this.goal = pixels;
    tween<NameBarMain>(this, { nameLift: pixels }, { ms: LIFT_MS });
  }

  private showMedal(medalAnime: number | null, medalID: number): void {
    const { m_img_Medal: picture } = this;
    this.hasTitle = !!medalAnime || medalID > 0;
    if (medalAnime !== this.m_lastAnime) this.destroyMedalEffect();
    if (medalAnime && !this.m_lastAnime) this.playMedal(medalAnime);
    picture.visible = !medalAnime && medalID > 0;
    picture.skin = picture.visible ? getResPath(ResType.rt_medal, medalID) : '';
  }

  private playMedal(anime: number): void {
    const { m_grp_Medal: parent } = this;
    this.m_lastAnime = anime;
    files.load<Atlas>(getResPath(ResType.rt_medalEffect, anime), (atlas) => {
      // The bar may show somebody else by now.
      if (!atlas || this.destroyed || this.m_lastAnime !== anime || this.m_medal_effect) return;
      const height = atlas.frames[0]?.height ?? 0;
      this.m_medal_effect = createEffect({
        id: anime,
        isMedal: true,
        loop: true,
        parent,
        x: parent.width / 2,
        y: Math.abs(height / 2 - parent.height),
      });
    });
  }

  private showContract(contract: CRole['angelDevilEquip']): void {
    const { m_img_AngelEquip: icon, m_grp_Content: row } = this;
    icon.visible = contract !== null;
    if (!contract) {
      icon.detach();
      return;
    }
    const { type, star } = contract;
    icon.skin = getResPath(ResType.rt_angelDevilIco, type, ResFolder.comm1, ResExt.png, star);
    if (row.children.at(-1) !== icon) row.add(icon);
  }

  private showRank(rank: number): void {
    const { m_grp_Noble: badge, m_grp_Content: row } = this;
    badge.visible = rank > 0;
    if (rank <= 0) {
      badge.detach();
      return;
    }
    this.m_txt_NobleLv.text = rank;
    if (row.children[0] !== badge) row.insert(badge, 0);
  }

  destroyMedalEffect(): void {
    this.m_medal_effect?.close();
    this.m_medal_effect = undefined;
    this.m_lastAnime = 0;
  }

  rest(): void {
    this.isBrief = false;
    this.m_grp_Content.centerX = 0;
    stopTweens(this);
    this.nameLift = this.goal = 0;
    this.m_bar_Hp.alpha = this.m_bar_Hp2.alpha = 1;
    this.m_bar_Hp.value = 0;
    this.destroyMedalEffect();
  }

  override onDestroy(): void {
    this.destroyMedalEffect();
    this.m_grp_Noble.destroy();
    this.m_img_AngelEquip.destroy();
  }
}
