/** Component types, at the same time the types of the systems that run them. */
export const CpType = {
  Null: 0,
  View: 1,
  Movement: 2,
  State: 3,
  Hero: 4,
  AnimRender: 5,
  NameRender: 6,
  ImgRender: 7,
  CenterCam: 8,
  Follow: 9,
  Team: 10,
  Path: 11,
  PickLoot: 12,
  AI: 13,
  MAI: 14,
  OtherAI: 15,
  TargetFind: 16,
  Fight: 17,
  Role: 18,
  Addon: 19,
} as const;
export type CpType = (typeof CpType)[keyof typeof CpType];

/** The sides of a fight; `main` is the player's own. */
export const EGroup = { main: 1, enemy: 2, friend: 3, other: 4 } as const;
export type EGroup = (typeof EGroup)[keyof typeof EGroup];

export const EntityEvent = {
  created: 'created',
  actived: 'actived',
  disactived: 'disactived',
  destroyed: 'destroyed',
  addcomp: 'addcomp',
  removecomp: 'removecomp',
  update: 'update',
  move: 'move',
  targetChanged: 'targetChanged',
  picking: 'picking',
} as const;
