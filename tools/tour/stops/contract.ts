/*
 * Takes a hero's contract through levels, stars and replacement, buys the feathers it needs, and
 * signs a first one. Combat power is checked after the steps that should change it.
 */
import { contractId } from '../../../content/tables/contract';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { master, novice, type Stops } from '../Stop';

/**
 * Spent on upgrades. One stop gives 500 of them, another takes them all away so that the tap leads
 * to GainWay, where 20 are bought.
 */
const FEATHER = 52;

export default {
  'a contract rises by levels and stars, and is replaced': master
    .has([FEATHER, 500], [contractId(0, 0, 1), 1], [contractId(1, 4, 50), 1])
    .tap('Role')
    .photo('hero')
    .tap('Contract')
    .photo('contract')
    .tap('Upgrade')
    .spends(FEATHER)
    .combat()
    .tap('UpStar')
    .photo('star')
    .tap(['ContractUpStar', 'UpStar'])
    .combat()
    .gone('ContractUpStar')
    .tap('Replace')
    .photo('offers')
    .tap(['m_grp_ChooseEquip', 'Choose'])
    .combat()
    .see('等级已达上限')
    .photo('top'),

  'missing feathers are bought on the spot': master
    .lacks(FEATHER)
    .tap('Role', 'Contract', 'Upgrade', ['GainWay', 'Buy'])
    .gains(FEATHER, 20)
    .see(['m_txt_AllItem', '20'])
    .tap('Upgrade')
    .combat(),

  'the first contract is signed and shows over the leader': novice
    .career({ level: 80 })
    .with(({ state, user }) => {
      // Empties the contract's slot on every hero, so that the contract signed later is really the
      // first.
      for (const record of state.heroes) delete record[dsConsts.HeroEntity.equipData][slot.angelOrDemon];
      // The user record names a contract too, so it is cleared as well; the stop then checks that
      // nothing shows over the leader before signing.
      user[dsConsts.UserEntity.angelDemonId] = 0;
    })
    .has([contractId(1, 0, 1), 1])
    .gone('m_img_AngelEquip')
    .tap('Role', 'Contract', ['m_grp_ChooseEquip', 'Choose'])
    .combat()
    .tap('Back')
    // While people fight, leaders show their mere names.
    .tap('Home')
    .until('m_img_AngelEquip', 10),
} satisfies Stops;
