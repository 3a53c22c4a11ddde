import { clock } from '../../platform/clock/Clock';
import { sinceScreenLoad } from '../../platform/screen/createScreen';
import { dialogs } from '../../platform/screen/dialogs';
import { scenes } from '../../platform/screen/scenes';
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { screens } from '../../defs/screens/screens';

const { url, info } = screens.PartnerDetail;

/** The message about the gift that brought a partner comes some frames after the news of him. */
const MESSAGES_COME = 300;

/** Shows partners who have joined, one after the other: never on a page that the player reads, nor under a dialog. */
export class PartnerWelcome {
  private readonly joined: number[] = [];

  constructor() {
    scenes.on(Scene.ShowView, this, this.showSoon);
    Game.instance.on(GameEvent.evt_noDialog, this.showSoon, this);
  }

  add(heroId: number): void {
    this.joined.push(heroId);
    this.showSoon();
  }

  private showSoon(): void {
    if (this.joined.length > 0) clock.timers.once(MESSAGES_COME, this, this.showNext);
  }

  private showNext(): void {
    if (Scene.opening || dialogs.count > 0 || sinceScreenLoad() === 0) return;
    if (Scene.viewList.some((view) => view.url === url)) return;
    const heroId = this.joined.shift();
    if (heroId !== undefined) Scene.loadView(url, info, { heroId, isUnlock: true });
  }
}
