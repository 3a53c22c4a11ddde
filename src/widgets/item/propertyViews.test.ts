/*
 * Checks the texts that the property views build, using tables small enough to work out each
 * number by hand. `values` reduces the lines to their texts without the property names, so layout
 * and ink play no part in the comparison.
 */
import { expect, test } from 'vitest';
import { Label } from '../../platform/controls/Label';
import type { StageNode } from '../../platform/node/StageNode';
import { heroPropKey as prop } from '../../defs/enums/heroes';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_itemAngelDemon, cfg_t_itemEquip, cfg_t_itemEquipSpirit } from '../../defs/tables/columns';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import { angelDemonLines, equipLines, spiritEntryLines, spiritLines } from './propertyViews';

const { maxHp, attack, maxHpScale } = prop;

/** The last text of every line, and what follows a value. */
const values = (lines: readonly StageNode[]): (string | number)[] =>
  lines.map((line) =>
    line.children
      .slice(line.children.length > 1 ? 1 : 0)
      .map((label) => (label as Label).text)
      .join(' '),
  );

useTables({
  t_itemEquip: {
    1: {
      propertys: [
        [attack, 100],
        [maxHpScale, 250],
      ],
      randomRate: 10,
    },
    2: { propertys: [[attack, 100]] },
    3: { propertys: [[attack, 100]], isUp: 1, fixProp: [[attack, 40]] },
  },
  t_itemAngelDemon: { 1: { propertys: [[attack, 333]] } },
  t_itemEquipSpirit: {
    1: {
      propertys: [
        [attack, 10000],
        [maxHp, 5000],
        [maxHpScale, 5000],
        [attack, 3000],
      ],
      propertysValue: [
        [attack, 200],
        [maxHp, 50],
      ],
    },
  },
});
// These texts stand for a rise, a fall and a random slot in the results below.
setLangTexts({ 71: '+%s', 72: '-%s', 4030: '?' });

// A new piece has a rate of 10 + 20 = 30 percent, so 100 shows as 101 to 130. An owned piece adds
// its 7, but its 9 on a percentage is left out. An inherited one adds the fixed 40 and ignores the
// 7.
test.each([
  ['a new piece', 1, undefined, ['101 ~ 130', '2.5%']],
  ['one without a rate', 2, undefined, ['101 ~ 120']],
  [
    'an owned piece',
    1,
    [
      [attack, 7],
      [maxHpScale, 9],
    ],
    ['107', '2.5%'],
  ],
  ['an inherited piece', 3, [[attack, 7]], ['140']],
] as const)('equipment: %s', (_, id, own, shown) => {
  const equip = getItemById(cfg_t_itemEquip, id)!;
  expect(values(equipLines(equip, own && [id, own]))).toEqual(shown);
});

test('contracts show between what their values lie', () => {
  // 333 × 1.01 is 336.33 and 333 × 1.2 is 399.6, which shows that both ends are rounded.
  expect(values(angelDemonLines(getItemById(cfg_t_itemAngelDemon, 1)!))).toEqual(['336 ~ 400']);
});

test('spirit weapons show the factors of a piece, or certain values and random slots', () => {
  const spirit = getItemById(cfg_t_itemEquipSpirit, 1)!;
  const entry = (factor: number) =>
    values(
      spiritEntryLines(spirit, [
        1,
        [
          [attack, factor],
          [maxHpScale, 2],
        ],
      ]),
    );
  // The second property has no base value, so it gives no line at all.
  expect([1.25, 1, 0.9].map(entry)).toEqual([['250 +25.0'], ['200'], ['180 -10.0']]);
  // The first weight is full and makes a certain line. The two of 5000 fill one slot together, and
  // the last 3000 fill none.
  expect(values(spiritLines(spirit))).toEqual(['200', '?']);
});
