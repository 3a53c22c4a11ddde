/**
 * Brings the player back to the field after a lost connection: whatever he did has ended on the server. The
 * battles put their own here.
 */
export const battles = {
  comeBack(): void {},
};
