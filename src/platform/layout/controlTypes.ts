/*
 * Turns the type names found in layouts into control objects. `buildLayout` comes here when a node
 * names no class of the game or one that is not registered. Some names differ from their class,
 * such as `Image` for `Picture` and `HTMLDivElement` for `RichText`, so a layout's name cannot be
 * read as a class name.
 */
import { Box } from '../controls/Box';
import { Button } from '../controls/Button';
import { CheckBox } from '../controls/CheckBox';
import { FrameAnimation } from '../controls/FrameAnimation';
import { HBox } from '../controls/HBox';
import { Label } from '../controls/Label';
import { List } from '../controls/List';
import { Panel } from '../controls/Panel';
import { Picture } from '../controls/Picture';
import { ProgressBar } from '../controls/ProgressBar';
import { Radio } from '../controls/Radio';
import { RadioGroup } from '../controls/RadioGroup';
import { RichText } from '../controls/RichText';
import { Shape } from '../controls/Shape';
import { Tab } from '../controls/Tab';
import { TextInput } from '../controls/TextInput';
import { VBox } from '../controls/VBox';
import { ViewStack } from '../controls/ViewStack';
import type { StageNode } from '../node/StageNode';
import { BaseDialog } from '../screen/BaseDialog';
import { BaseScene } from '../screen/BaseScene';
import { BaseView } from '../screen/BaseView';
import type { NodeClass } from './ClassRegistry';
import { complain } from './complain';

/** The controls by the names that layouts use. */
export const CONTROLS: ReadonlyMap<string, NodeClass> = new Map<string, NodeClass>([
  ['View', BaseView],
  ['Dialog', BaseDialog],
  ['Scene', BaseScene],
  ['Box', Box],
  ['HBox', HBox],
  ['VBox', VBox],
  ['Image', Picture],
  ['Label', Label],
  ['Button', Button],
  ['CheckBox', CheckBox],
  ['TextInput', TextInput],
  ['List', List],
  ['Panel', Panel],
  ['Tab', Tab],
  ['RadioGroup', RadioGroup],
  ['Radio', Radio],
  ['ViewStack', ViewStack],
  ['ProgressBar', ProgressBar],
  ['HTMLDivElement', RichText],
  ['Sprite', Shape],
  ['Animation', FrameAnimation],
]);

/** An unknown control becomes an empty view, so that its children still show. */
export function plainControl(type: string, file: string): StageNode {
  // The match is exact: `image` would find nothing.
  const Control = CONTROLS.get(type);
  // `complain` drops repeats, so a list with many cells of an unknown type still costs one line.
  if (!Control) complain(file, `there is no control "${type}"`);
  return new (Control ?? BaseView)();
}
