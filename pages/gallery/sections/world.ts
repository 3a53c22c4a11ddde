import { FieldMap } from '../FieldMap';
import { loadGame } from '../loadGame';
import type { Section } from '../parts';
import { SampleFight } from '../SampleFight';

/** The battle world: four heroes on their way through monsters. */
export const world: Section = {
  name: '世界',
  build(page) {
    const map = new FieldMap(100);
    page.add(map.sprite);
    page.clips = true;
    map.setViewSize(page.width, page.height);
    loadGame(() => map.open(() => page.add(new SampleFight(map, { level: 12, stage: 14, foes: 6 }))));
  },
};
