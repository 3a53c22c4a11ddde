/*
 * Tours the pets: activating, drawing, showing, raising, feeding and composing them. `pets` and
 * `detail` are a master's list and its second entry, and other stops prepare their own player by
 * emptying or filling the pet records. The results are read from the screen, from what was spent,
 * or from the records of the first hero.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { master, novice, type Stops } from '../Stop';

const CHICK = 2_001_000;
const [CANDY, CAKE, CAT_FOOD] = [56, 58, 1807];
/** On 升星, while a star can be had. */
const UP_STAR = { x: 380, y: 1047 };

const pets = master.link(to.PetMain);
/**
 * Index 1 is the second pet in the list, the same that the stops for the top level and the missing
 * candy open.
 */
const detail = pets.tap(['m_list_GiftList', 1, 'Bg']);

/**
 * The records are arrays whose third value is the star and whose fourth may be absent, hence the
 * default of 0 in the check after ClearStar: some pet must have star 0 and yet a fourth value
 * above 0. The novice who draws pets early is raised from level 12 to 34 directly, and only then
 * opens the list.
 */
export default {
  'a first pet is activated and follows its hero': novice
    .career({ level: 34 })
    .with(({ state }) => state.heroes.forEach((hero) => Object.assign(hero, { 20: 0, 21: {}, 22: {} })))
    .has([CHICK, 1])
    .link(to.PetMain)
    .photo('first')
    .tap('宠物展示')
    .photo('none shown')
    .tap('宠物养成', ['m_list_GiftList', 0, 'Active'])
    .spends(CHICK, 1)
    .tap(['m_list_GiftList', 0, 'Bg'], 'Feed')
    .locked(/级/)
    .tap('Back', '宠物合成')
    .locked(/级/),

  'pets that a newcomer draws wait until his heroes may keep them': novice
    .career({ level: 12 })
    .has([CAT_FOOD, 10])
    .tap('Shop')
    .wait(2)
    .tap('Pet', 'm_ckb_Ten', 'GanZi')
    .until('ShopPetResult', 5)
    .wait(3)
    .tap('close')
    .with(({ user }) => (user[dsConsts.UserEntity.lvl] = 34))
    .link(to.PetMain)
    .photo('drawn before')
    .tap(['m_list_GiftList', 0, 'Active'])
    .see(['m_list_GiftList', /^Lv1 /]),

  'another pet is shown, and groups light up': pets
    .photo('raising')
    .tap(['m_list_GiftList', 0, 'Active'], '宠物共鸣')
    .wait(2)
    .gone(/未激活/)
    .photo('resonance')
    .tap('宠物展示', 'Change', ['m_list_Pet', 3, 'Change'])
    .see(['m_list_Pet', 3, 'm_img_Select'])
    .photo('choice')
    .tap('Back')
    .wait(1)
    .photo('shown'),

  'levels, stars and feeding': detail
    .photo('detail')
    .tap('Strength', 'Upgrade')
    .spends(CANDY)
    .wait(2)
    .photo('level')
    .tap('Back', 'UpStar', 'm_btn_UpStar')
    .see('PetStarResult', '1星')
    .tap('sure', 'm_btn_UpStar')
    .wait(2)
    .photo('new star')
    .tap('sure')
    .photo('stars')
    .tap('ClearStar')
    .check(({ state }) =>
      Object.values(state.heroes[0][21]).some(([, , star, capStep = 0]) => star === 0 && capStep > 0),
    )
    .see(['m_txt_LimitPotential', '1100'])
    .tap('Back', 'Feed', 'CkbUse', 'BtnUpTen')
    .spends(CAKE, 10)
    .spends(item.diamond, 200)
    .wait(2)
    .photo('feeding'),

  'at the top nothing more is offered': master
    .with(({ state }) => {
      // Overwrites the first four values in place and keeps whatever follows. A record with only
      // three values grows to four. The star becomes 10, and the tap by position at UP_STAR, where
      // the button stood, must leave it at 10.
      for (const pet of Object.values(state.heroes[0][21])) pet.splice(0, 4, 100, 1900, 10, 10);
    })
    .link(to.PetMain)
    .tap(['m_list_GiftList', 1, 'Bg'], 'Strength')
    .gone('m_btn_Upgrade')
    .photo('top level')
    .tap('Back', 'UpStar')
    .see('星级已达最高')
    .photo('top star')
    .step('one tap too many', (visit) => visit.act('tapAt', UP_STAR))
    .check(({ state }) => Object.values(state.heroes[0][21]).every(([, , star]) => star === 10))
    .tap('Back', 'Feed')
    .see('m_txt_Max'),

  'missing candy leads to where it is found': master
    .lacks(CANDY)
    .link(to.PetMain)
    .tap(['m_list_GiftList', 1, 'Bg'], 'Strength', 'Upgrade')
    .see('GainWay'),

  'two pets become a new one': pets
    .tap('宠物合成', 'Compose')
    .told(/两只/)
    .tap('MakePet')
    .photo('formulas')
    .tap('close', ['m_list_Compose', 0], ['m_list_Compose', 0])
    .wait(2)
    .photo('composing')
    .tap('Compose')
    .until('PetInfo', 5)
    .spends(CHICK),
} satisfies Stops;
