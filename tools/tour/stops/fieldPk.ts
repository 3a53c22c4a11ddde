/*
 * Fights other players in the field, from finding enemies to the rank, the records and the
 * challenge of the best, and checks what the spies cost, also on a slow link.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { master, novice, type Stops } from '../Stop';

/**
 * The 1000 diamonds pay for both spies, 50 + 450. They would also cover the senior one twice, 900,
 * so a double charge would show up as spent and not fail for lack of diamonds.
 */
const hunter = novice
  .career({ level: 32, strength: 30, quality: 4 })
  .has([item.diamond, 1000], [item.jxExp, 1000]);

/**
 * The heroes are strengthened after the enemies have been listed, so the hunter meets opponents
 * found for his weaker self.
 */
export default {
  'an enemy is beaten, and the rank rises': hunter
    .tap('Pk')
    .photo('enemies')
    .with(({ state }) => state.heroes.forEach((hero) => hero[dsConsts.HeroEntity.intensifyArr].fill(200)))
    .tap(['m_list_Role', 0, 'Battle'])
    .photo('encounter')
    .tap('打Ta')
    .until('PvpWinOrFail', 200)
    .see('BtnOK')
    .gains(item.jxExp)
    .wait(1)
    .photo('won')
    .until('PKMain')
    .tap('军衔')
    .photo('military')
    .tap('Upgrade')
    .changes('m_txt_Effect')
    .tap('PK信息')
    .wait(1)
    .see(['m_txt_Red', '10'])
    .photo('self')
    .tap('Record')
    .see('进攻胜利')
    .photo('records'),

  'spies find more enemies': hunter
    .tap('Pk', 'SecretAgent', '确定')
    .spends(item.diamond, 50)
    .tap('SecretAgentAll')
    .spends(item.diamond, 450)
    .wait(2)
    .see('神圣钥匙携带中')
    .photo(),

  'on a slow link nobody pays the senior spy before he has read the price, nor twice': hunter
    .network('slow')
    .tap('Pk')
    .hurry('SecretAgentAll', 8)
    .spends(item.diamond, 0)
    .wait(2)
    .hurry('SecretAgentAll', 12)
    .wait(3)
    .spends(item.diamond, 450),

  'the best are challenged': master
    .tap('Pk', 'Rank')
    .photo('ranks')
    .tap(['m_list_Rank', 1, 'BattleItem'])
    .until('PvpWinOrFail', 300)
    .see('切磋不会有奖杯')
    .wait(1)
    .photo('duel')
    .until('m_txt_WinPro')
    .tap('Pk', 'Rank', 'Record')
    .see('PKRecordItem'),
} satisfies Stops;
