/*
 * Plays the banner that names the killer and the defeated player. One timeline drives it: the
 * banner pops up, shakes, stays and fades, with a strike animation started on the way. The
 * timeline is kept in a field so that a new kill or the closing of the screen can stop it.
 */
import type { KillEvent } from '../../../defs/protocol/battleMessages';
import { Timeline } from '../../../platform/clock/Timeline';
import type { Box } from '../../../platform/controls/Box';
import type { Picture } from '../../../platform/controls/Picture';
import { KillAnimeUI } from '../../../ui/battle';
import { playAniAndHide } from '../../../widgets/anim/playAniAndHide';
import { avatar, labelIn } from './panels';

declare module '../../../ui/Parts' {
  interface Parts {
    KillAnime: KillAnime;
  }
}

const SHAKE = { ms: 33, rests: 4, flips: 7, scale: 0.95 };
const STAYS = 600;
const FADES = 850;

function showFighter(box: Box, iconId: number, name: string): void {
  (box.childNamed('ImgHead') as Picture).skin = avatar(iconId);
  labelIn(box, 'TxtName').text = name;
}

/** Who has defeated whom. A second kill takes the place of the first. */
export class KillAnime extends KillAnimeUI {
  private course: Timeline | undefined;

  showKillAnime({ attackIconId, attackName, iconId, userName }: KillEvent): void {
    showFighter(this.m_box_Kill, attackIconId, attackName);
    showFighter(this.m_box_BeKilled, iconId, userName);
    this.course?.stop();
    // An earlier run leaves the banner transparent and hidden, or half faded when it was stopped,
    // so both are set back.
    this.alpha = 1;
    this.visible = true;
    const course = (this.course = new Timeline())
      .to<KillAnime>(this, { scale: 1.4 }, { ms: 30 })
      .to<KillAnime>(this, { scale: 1 }, { ms: 120 })
      .wait(100)
      .label('strike')
      .wait(SHAKE.rests * SHAKE.ms);
    for (let flip = 0; flip < SHAKE.flips; flip++) {
      // Even flips jump to 0.95 and odd ones to 1, each without a transition. The seventh, flip 6,
      // leaves the banner at 0.95 for the fade.
      course.to<KillAnime>(this, { scale: flip % 2 ? 1 : SHAKE.scale }, { ms: 0, pause: SHAKE.ms });
    }
    course.to<KillAnime>(this, { alpha: 0 }, { ms: FADES, pause: STAYS });
    course.play({ passed: () => playAniAndHide(this.m_anime_Kill), done: () => (this.visible = false) });
  }

  override onDestroy(): void {
    this.course?.stop();
    super.onDestroy();
  }
}
