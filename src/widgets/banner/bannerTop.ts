import { platform } from '../../core/bridge/platform';

const TOP = 300;

/** Where a banner stands from the top: on tall screens higher, but clear of the notch. */
export function bannerTop(): number {
  const { srHeight, screenScale, fitHeight } = platform;
  return srHeight ? TOP - srHeight / screenScale + fitHeight : TOP;
}
