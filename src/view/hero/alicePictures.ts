/** The backgrounds of the mage's story. */
export const ALICE_PICTURES = { asleep: 'ui_bg/alice_sleep.jpg', awake: 'ui_bg/alice_awake.jpg' } as const;
