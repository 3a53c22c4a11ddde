/** Sends a projectile from a caster to its target; answers how many milliseconds it flies. */
export function createFlyEffect(_id: number, _x: number, _y: number, _tx: number, _ty: number): number {
  return 0;
}
