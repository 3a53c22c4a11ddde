/** Pieces that play in a loop. */
export const Music = {
  battle: 'music/battle1.mp3',
  city: 'music/city.mp3',
  fight: 'music/fight.mp3',
} as const;

/** Sound effects, without the ending that the platform needs. */
export const Sound = {
  start: 'sound/start',
  end: 'sound/end',
  godness1: 'sound/godness1',
  godness3: 'sound/godness3',
  offLineAward: 'sound/offLineAward',
  sound_1: 'sound/sound_001',
  sound_20: 'sound/sound_020',
  sound_21: 'sound/sound_021',
  sound_22: 'sound/sound_022',
  sound_24: 'sound/sound_024',
  sound_25: 'sound/sound_025',
  sound_26: 'sound/sound_026',
  sound_27: 'sound/sound_027',
  sound_29: 'sound/sound_029',
  sound_32: 'sound/sound_032',
  sound_33: 'sound/sound_033',
  sound_34: 'sound/sound_034',
  sound_39: 'sound/sound_039',
} as const;
