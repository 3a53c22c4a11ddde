import { beforeEach, expect, test, vi } from 'vitest';
import { putAtlas } from '../../battle/world/testing/putAtlas';
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import type { GiftPack } from '../../model/guild/gifts';
import { useGame } from '../../model/testing/useGame';
import { clock } from '../../platform/clock/Clock';
import { classes } from '../../platform/layout/ClassRegistry';
import { stage } from '../../platform/stage/Stage';
import type { ItemData } from '../../rules/item/ItemData';
import { createRewardItems } from '../../rules/item/rewards';
import { useTables } from '../../rules/testing/useTables';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { GuildGiftPack } from './GuildGiftPack';
import { GuildGiftPackItem } from './GuildGiftPackItem';
import { GuildTreasureResult } from './GuildTreasureResult';

classes.add('runtime.GuildGiftPackItem', GuildGiftPackItem);

beforeEach(() => {
  useLayouts();
  useTables({ t_item: { 18: {} } });
  useGame();
});

test('a card turns when its flash is over, and the last step shows all prizes', () => {
  putAtlas(getResPath(ResType.rt_effect, 81), 3);
  const dialog = stage.add(new GuildTreasureResult());
  dialog.onOpened({ cost: 100, guildAct: 0, rewards: createRewardItems(Array<number>(20).fill(18)) });
  const turned = [150, 300, 400].map((ms) => {
    clock.advance(ms);
    return (dialog.m_list_Reward.array as ItemData[]).filter(({ m_itemCfg }) => m_itemCfg).length;
  });
  expect(turned).toEqual([0, 3, 20]);
  dialog.destroy();
});

test.each([
  [2, undefined],
  [3, 1],
  [7, 5],
  [8, undefined],
])('choosing pack %i of ten scrolls the strip to %s', (index, first) => {
  const screen = new GuildGiftPack();
  screen.m_list_Gift.array = Array.from(
    { length: 10 },
    () => ({ giftCfg: {}, rewards: [] }) as unknown as GiftPack,
  );
  const scroll = vi.spyOn(screen.m_list_Gift, 'scrollTo');
  screen.onSelectGift(index);
  expect(scroll.mock.lastCall?.[0]).toBe(first);
  screen.destroy();
});
