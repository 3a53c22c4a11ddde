/**
 * Returns the player to the field after a lost connection, because the server has ended his fight by then. The
 * battle room installs the real implementation here.
 */
export const battles = {
  comeBack(): void {},
};
