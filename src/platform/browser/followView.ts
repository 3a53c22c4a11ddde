import { viewer } from '../clock/viewer';
import { sound } from '../sound/SoundPlayer';

/** A line of pixels is a larger share of any page. */
const LEAST_SHARE = 1e-6;

/**
 * Notes whether the player can see the page, and is silent while he cannot. In a frame of another site's page it may be
 * scrolled out of view: browsers stop its frames then, but do not call it hidden.
 */
export function followView(): void {
  let isInView = true;
  const follow = (): void => {
    viewer.seesPage = isInView && !document.hidden;
    sound.device.pause(!viewer.seesPage);
  };
  follow();
  document.addEventListener('visibilitychange', follow);
  const observer = new IntersectionObserver(
    (changes) => {
      // A page that only touches the edge counts as intersecting, but its frames stand still.
      isInView = changes.at(-1)!.intersectionRatio > 0;
      follow();
    },
    { threshold: LEAST_SHARE },
  );
  observer.observe(document.documentElement);
}
