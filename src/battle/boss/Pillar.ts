import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { GatherStatus, type MonsterRecord } from '../../defs/protocol/battleMessages';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { clock } from '../../platform/clock/Clock';
import { stopTweens, tween } from '../../platform/clock/Tween';
import type { Point } from '../../platform/node/geometry';
import { stage } from '../../platform/stage/Stage';
import { footOf, SECONDS_A_CAPTURE } from '../../rules/guild';
import { SECOND } from '../../rules/time/serverDays';
import { PillarItemInMapUI } from '../../ui/zel';
import { BattleMgr } from '../BattleMgr';
import { Spot } from '../world/bars/Spot';
import { isUnderPanel } from '../world/render/room/panels';
import { keepFree, letCover } from '../world/render/room/signs';

const BAR = 125;
/** Around a pillar that somebody holds. */
const LIGHT = { own: '61', foe: '61_foe' } as const;
/** What tells whose it is. */
const SIGN = 80;
/** How wide the words over the name are. */
const TITLE = 80;
/** Half of the pillar below it. */
const STEM = 30;
/** Milliseconds between looks whether a panel covers the sign. */
const LOOK_EVERY = 150;
const spot = new Spot();

/** The colour of a guild's name in the war. */
export const colourOfGuild = (guildId: number | undefined): string =>
  color[guildId === BattleMgr.guildId ? 151 : 204];

/** A pillar on the map of the guild war: whose it is, and how far a capture has come. */
export class Pillar extends PillarItemInMapUI {
  declare info: MonsterRecord;
  /** Where one stands to capture it. */
  readonly foot: Point;
  private isBarRunning = false;

  constructor(info: MonsterRecord, corner: Readonly<Point>) {
    super();
    this.foot = footOf(corner);
    // The picture is smaller than the room that the map leaves for it.
    this.moveTo(this.foot.x - this.width / 2, this.foot.y - this.height);
    this.mouseEnabled = false;
    keepFree(this, SIGN, STEM);
    this.update(info);
    clock.timers.loop(LOOK_EVERY, this, this.showSign);
  }

  /**
   * Half a name at the screen's edge or under a panel tells nothing, and the panels at the top tell the same. They may
   * touch the empty ends of the sign.
   */
  private showSign(): void {
    const name = this.m_txt_GuildName;
    const sign = name.parent!;
    spot.x = sign.width / 2;
    spot.y = sign.height / 2;
    spot.width = Math.max(name.textWidth, TITLE);
    spot.height = sign.height;
    sign.toStage(spot);
    const isInSight = Math.abs(spot.x - stage.width / 2) <= (stage.width - spot.width) / 2;
    sign.visible = isInSight && !isUnderPanel(spot);
  }

  get isHeld(): boolean {
    return this.info.gatherStatus === GatherStatus.gathering;
  }
  get isHeldByPlayer(): boolean {
    return this.isHeld && this.info.holdingUserId === BattleMgr.userId;
  }

  update(info: MonsterRecord): void {
    const { m_img_PillarMask: mask, m_box_PillarBar: box } = this;
    const { holderGName = '', holderGid = 0, holdingGId, gatherStatusEndTime: left = 0 } = (this.info = info);
    this.m_txt_GuildName.text = holderGName || getLang(Lang.none);
    this.m_txt_GuildName.color = colourOfGuild(holderGid);
    const light = this.m_anime_Pillar;
    light.visible = holderGid > 0;
    if (light.visible) {
      const side = holderGid === BattleMgr.guildId ? 'own' : 'foe';
      light.source = getResPath(ResType.rt_effect, LIGHT[side]);
    }
    if (this.isHeld && this.isBarRunning) return;
    stopTweens(mask);
    this.isBarRunning = box.visible = this.isHeld;
    if (!this.isHeld) return;
    this.m_img_PillarBar.skin = getResPath(
      ResType.rt_commRes,
      `pickBar${holdingGId === BattleMgr.guildId ? 1 : 2}`,
      ResFolder.ui_fight,
    );
    mask.width = BAR * (1 - left / SECONDS_A_CAPTURE);
    tween(mask, { width: BAR }, { ms: left * SECOND, done: () => (box.visible = false) });
  }

  override onDestroy(): void {
    stopTweens(this.m_img_PillarMask);
    letCover(this);
    super.onDestroy();
  }
}
