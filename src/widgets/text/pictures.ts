import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { files } from '../../platform/files/Files';
import type { Texture } from '../../platform/files/Texture';
import type { StageNode } from '../../platform/node/StageNode';
import { callHook } from '../../core/bridge/platform';
import { color } from '../../defs/consts/colors';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';

/** Shows a picture on an image and scales it evenly, so that its shorter side has the given size. */
export function resetImgScale(
  image: Picture | null | undefined,
  path: string,
  width = 30,
  height = 30,
): void {
  if (!image) return;
  image.skin = path;
  const fit = (picture: Texture | undefined): void => {
    // The image may show another picture by now.
    if (!picture || image.destroyed || image.skin !== path) return;
    // The scale is meant for the picture's own size, not for the one that the layout gave the image.
    image.width = picture.width;
    image.height = picture.height;
    image.scale = picture.width >= picture.height ? height / picture.height : width / picture.width;
  };
  const known = files.get<Texture>(path);
  if (known) fit(known);
  else files.load(path, fit);
}

interface Badge {
  lang: number;
  scale: number;
}

const PLAIN = 1.3;
const BADGES: Readonly<Record<string, Badge | undefined>> = {
  copyRate: { lang: Lang.moreDrops, scale: PLAIN },
  wingStrength: { lang: Lang.morePrayer, scale: PLAIN },
  wingStrengthCrit: { lang: Lang.morePrayerCrits, scale: PLAIN },
  petUpStar: { lang: Lang.morePetStars, scale: 1 },
  yijieItemsRate: { lang: Lang.moreTreasure, scale: PLAIN },
};

/** Puts the badge of a drop buff on a screen, in place of an earlier one of its kind. `hideBuff` hides them. */
export function showBuff(
  buff: Readonly<Record<string, unknown>>,
  [x, y]: readonly [x: number, y: number],
  parent: StageNode & { buffs?: Record<string, StageNode> },
): void {
  const [kind] = Object.keys(buff);
  if (kind === undefined) return;
  const { lang, scale } = BADGES[kind] ?? { lang: 0, scale: PLAIN };
  const badge = new Picture();
  badge.skin = getResPath(ResType.rt_commRes, 'buff_magic', ResFolder.comm2);
  badge.moveTo(x, y);
  badge.scale = scale;
  const label = new Label(getLang(lang, buff[kind]));
  label.fontSize = 13;
  label.bold = true;
  label.color = color[351];
  label.centerX = 0;
  label.centerY = 0;
  callHook('fixed_ShowBuffText', label);
  badge.add(label);
  const badges = (parent.buffs ??= {});
  badges[kind]?.destroy();
  badges[kind] = parent.add(badge);
}
