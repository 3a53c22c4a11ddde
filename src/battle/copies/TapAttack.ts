/*
 * Turns a click on the map into a strike by the player's swordsman. Each click is first moved from
 * the screen to the design, marked with a short flash and then turned into a place on the map. The
 * enemies drawn near that place are struck together in one use of the tap skill. The object
 * listens from its construction until end is called, which its owner must do.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { Picture } from '../../platform/controls/Picture';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { Point } from '../../platform/node/geometry';
import { stage } from '../../platform/stage/Stage';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { heroJobKey } from '../../defs/enums/heroes';
import { CpType, EGroup } from '../../defs/enums/world';
import { getResPath } from '../../defs/util/resPath';
import { OWN, TAP_SKILL } from '../../defs/consts/world';
import type { MapView } from '../MapView';
import type { CFight } from '../world/fight/CFight';
import { SFight } from '../world/fight/SFight';
import { drawnX, drawnY } from '../world/render/RoleSprite';
import type { CRole } from '../world/role/CRole';
import { World } from '../world/World';

/**
 * Measured on the map; a foe at exactly 100 is out of reach.
 */
const REACH = 100;

/** Against bosses the player helps with his finger: the swordsman strikes whoever is tapped, where he is drawn. */
export class TapAttack {
  private readonly map: MapView;
  /**
   * One picture serves all taps, so a quick second tap moves it instead of adding another.
   */
  private readonly marker = new Picture();
  private readonly flash: Timeline;

  constructor(map: MapView) {
    this.map = map;
    const { marker } = this;
    marker.skin = getResPath(ResType.rt_commRes, 'fight_tap', ResFolder.ui_fight);
    marker.anchorX = marker.anchorY = 0.5;
    // The marker lies on the stage where the finger is and must not catch the next tap.
    marker.mouseEnabled = false;
    this.flash = new Timeline()
      .to<Picture>(marker, { scaleX: 1.5, scaleY: 1.5, alpha: 1 }, { ms: 100 })
      .to<Picture>(marker, { alpha: 0 }, { ms: 200 });
    map.sprite.on('click', this, this.onTap);
  }

  private onTap({ x, y }: PointerNotice): void {
    // The design begins below the upper edge of a tall screen.
    const point = { x, y: y - stage.y };
    // Comes before any check, so the player sees his tap even when nobody is struck.
    this.mark(point);
    const place = this.map.placeUnder(point);
    const hero = World.instance.findEntityByGroup(
      OWN,
      (entity) => entity.getComponent<CRole>(CpType.Role)?.heroInfo?.job === heroJobKey.zs,
    );
    const skill = hero?.getComponent<CFight>(CpType.Fight)?.skills.find(({ id }) => id === TAP_SKILL);
    // Without a swordsman in the team, or if he lacks the skill, the tap leaves only its mark.
    if (!hero || !skill) return;
    const foes = World.instance.findEntitiesByGroup(
      EGroup.enemy,
      ({ transform: sprite }) =>
        sprite !== undefined && Math.hypot(drawnX(sprite) - place.x, drawnY(sprite) - place.y) < REACH,
    );
    if (foes.length > 0) SFight.useTapSkill(skill, hero, foes);
  }

  private mark({ x, y }: Point): void {
    const { marker } = this;
    stage.add(marker);
    marker.moveTo(x, y);
    // The flash before left it enlarged and transparent. The size is reset here, while the first
    // step of the flash brings the alpha back to 1.
    marker.scale = 1;
    marker.visible = true;
    this.flash.play({ done: () => (marker.visible = false) });
  }

  end(): void {
    this.map.sprite.off('click', this, this.onTap);
    // Stopped before the marker is destroyed, because the flash writes to it.
    this.flash.stop();
    this.marker.destroy();
  }
}
