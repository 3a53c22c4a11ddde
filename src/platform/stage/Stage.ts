import { StageNode } from '../node/StageNode';

/** The screen as the game was drawn for. */
export const DESIGN_WIDTH = 640;
export const DESIGN_HEIGHT = 1136;

/** The root of everything shown. */
export class Stage extends StageNode {
  constructor() {
    super();
    this.name = 'stage';
    this.setSize(DESIGN_WIDTH, DESIGN_HEIGHT);
    this.beStage();
  }
}

export const stage = new Stage();
