import { cssFont } from '../draw/cssFont';
import { insist } from '../files/insist';
import { textMeter } from '../text/TextMeter';

const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;

/** Measures texts as this browser draws them. */
export function measureTexts(): void {
  let font = '';
  textMeter.width = (text, style) => {
    const wanted = cssFont(style);
    if (wanted !== font) context.font = font = wanted;
    return context.measureText(text).width;
  };
}

/** Whether this system has a Chinese font: without one, all its characters are the same box. */
function showsChinese(): boolean {
  const draw = (text: string): string => {
    context.canvas.width = context.canvas.height = 24;
    context.font = '20px sans-serif';
    context.fillText(text, 0, 20);
    return context.getImageData(0, 0, 24, 24).data.join();
  };
  return draw('一') !== draw('龍');
}

/** Adds the web fonts that this system needs. `arrived` is called when one has come. */
export async function addFonts(arrived: () => void): Promise<void> {
  document.fonts.addEventListener('loadingdone', arrived);
  await insist(() => import('@fontsource/cinzel-decorative/900.css'));
  if (showsChinese()) return;
  await Promise.all([
    insist(() => import('@fontsource/noto-sans-sc/400.css')),
    insist(() => import('@fontsource/noto-sans-sc/700.css')),
  ]);
}
