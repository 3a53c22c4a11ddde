import { clock } from '../../platform/clock/Clock';
import { scenes } from '../../platform/screen/scenes';
import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';

const { url, info } = screens.PartnerDetail;

/** Shows partners who have joined, one after the other, and never on a page that the player is reading. */
export class PartnerWelcome {
  private readonly joined: number[] = [];

  constructor() {
    scenes.on(Scene.ShowView, this, () => clock.timers.callLater(this, this.showNext));
  }

  add(heroId: number): void {
    this.joined.push(heroId);
    this.showNext();
  }

  private showNext(): void {
    if (Scene.opening || Scene.viewList.some((view) => view.url === url)) return;
    const heroId = this.joined.shift();
    if (heroId !== undefined) Scene.loadView(url, info, { heroId, isUnlock: true });
  }
}
