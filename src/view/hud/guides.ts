/** What screens want of the tutorial, which puts itself here. */
export const guides = {
  /** Leads the player through a task step by step. */
  start(_guideId: number, _taskId?: number): void {},
  isGuiding: (): boolean => false,
};
