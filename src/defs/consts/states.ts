import type { MemberOf } from '../enums/members';

/**
 * States of list cells and buttons. Only the states of one group are compared with each other, so their
 * numbers repeat from group to group.
 */
export const CommonState = {
  // hero slot of the four-slot hero list
  hero_normal: 0, // a hero stands there
  hero_unlock: 1, // the first empty slot, which can be unlocked
  hero_lock: 2, // every later empty slot

  // hero skin
  hero_skin_nothave: 0,
  hero_skin_have: 1,
  hero_skin_inbattle: 2,

  // ordinary equipment slot
  equip_null: 0, // empty, nothing to wear
  equip_comp: 1, // empty, a piece can be composed
  equip_unwear: 2, // empty, a wearable piece lies in the bag
  equip_wear: 3, // worn
  equip_change: 4, // worn, a better piece lies in the bag

  // inherited equipment
  eq_inherit_up: 0,
  eq_inherit_compose: 1,
  eq_inherit_cantUp: 2,
  eq_inherit_decompose: 3,

  // abyss equipment
  eq_abyss_up: 0,
  eq_abyss_compose: 1,

  // devil arms of a hero
  arms_nothero: 0,
  arms_disactive: 1,
  arms_active: 2,
  arms_wear: 3,

  // reward (chests, tasks, gift lists)
  reward_can: 0, // can be claimed
  reward_cannot: 1, // not yet
  reward_already: 2, // claimed

  // item detail state
  item_state_normal: 0,
  item_state_wear: 2, // held
  item_state_comp: 3, // can be composed
  item_state_way: 4, // has a gain way

  // item detail opened from
  item_oper_normal: 0,
  item_oper_bag: 1,
  item_oper_wear: 2,

  // item red mark
  item_red_normal: 0,
  item_red_show: 1,

  // sign-in day
  sign_cannot: 0,
  sign_already: 1,
  sign_can: 2,
  sign_retroactive: 3, // can be signed late

  // smelt choice
  smelt_normal: 0,
  smelt_selected: 1,

  // partner skill
  partner_skill_unactive: 0,
  partner_skill_active: 1,

  // partner task
  partner_task_lock: 0,
  partner_task_not: 1,
  partner_task_can: 2,
  partner_task_get: 3,

  // forge page
  forge_normal: 0,
  forge_strength: 1,
  forge_star: 2,
  forge_gem: 3,
  forge_magic: 4,
  forge_spirit: 5,

  // boss reward page
  boss_reward_guild: 0,
  boss_reward_output: 1,
  boss_reward_damage: 2,

  // devil arms owned
  devil_arms_not: 0,
  devil_arms_have: 1,

  // heart stunt
  heart_stunt_not: 0,
  heart_stunt_sign: 1,
  heart_stunt_normal: 2,

  // copy entry action
  copy_normal: 0,
  copy_sweep: 1,
  copy_fight: 2,

  // star soul slot
  star_soul_lock: 0,
  star_soul_unlock: 1,
  star_soul_null: 2,
  star_soul_wearing: 3,
  star_soul_weared: 4,
  star_soul_change: 5,

  // noble reward
  noble_reward_unactive: 0,
  noble_reward_normal: 1,
  noble_reward_received: 2,
  noble_reward_higher: 3,
  noble_reward_unreached: 4,

  // guild copy stage
  guild_copy_normal: 0,
  guild_copy_passed: 1,
  guild_copy_unreached: 2,

  // tower floor
  tower_copy_not: 0,
  tower_copy_passed: 1,
  tower_copy_fight: 2,
  tower_copy_unreached: 3,
} as const;
export type CommonState = MemberOf<typeof CommonState>;
