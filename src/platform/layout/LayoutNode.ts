/** A control of a layout file with its children in drawing order. */
export interface LayoutNode {
  /** The control, or the layout that a class of its own is built from. */
  type: string;
  props: Record<string, string | number | boolean>;
  /** Known to timeline animations; unique within the layout. */
  compId?: number;
  child?: LayoutNode[];
  /** What a preview shows in place of the screen's data; never part of a client file. */
  sample?: string | number | boolean;
}

/** The root of a layout file. */
export interface Layout extends LayoutNode {
  /** What must be loaded before the layout is built. */
  loadList?: string[];
  loadList3D?: string[];
  animations?: LayoutAnimation[];
}

export interface LayoutAnimation {
  /** The member that plays it. */
  name: string;
  id: number;
  frameRate: number;
  /** Whether it starts by itself. */
  action: number;
  nodes: { target: number; keyframes: Record<string, Keyframe[]> }[];
}

export interface Keyframe {
  index: number;
  value: number;
  key: string;
  /** Whether the value moves on towards the next keyframe. */
  tween: boolean;
  tweenMethod?: string;
}
