/** How a task leads the player step by step. The tutorial puts itself here. */
export const guides = {
  start(_guideId: number, _taskId: number): void {},
};
