/*
 * Writes a typed class for each layout, so that screens can use their named nodes with the right
 * types. `makeLayouts` joins the names from the catalogue with those of the client layouts and
 * splits them by folder into four files. For each file, `source` first builds the classes and then
 * searches that text to decide which imports it needs. The form of the text written by
 * `layoutClass` and the patterns in `source` must therefore change together.
 */
import { clientLayouts, layoutPath } from '../layouts';
import { catalogue } from '../layouts/kit/catalogue';
import { ownNodes } from '../layouts/kit/compare';
import { classOf } from '../layouts/kit/layout';
import { CONTROLS } from '../src/platform/layout/controlTypes';
import type { Layout, LayoutNode } from '../src/platform/layout/LayoutNode';
import type { MadeFiles } from './make';

/** The file of the layouts in each folder below "zel". */
const FILES = { '': 'zel', activity: 'activity', battle: 'battle', otherPlayer: 'otherPlayer' };

/** Controls whose members are of a class from a later room. */
const EXTENDED = ['View', 'Animation'];

const BASES: Readonly<Record<string, string>> = {
  View: 'viewLayout',
  Dialog: 'dialogLayout',
  Scene: 'sceneLayout',
};

function memberType({ type, props }: LayoutNode, name: string): string {
  const control = CONTROLS.get(type);
  // A plain control is typed by its class. A `View` whose runtime is `runtime.FightLeftMenu` falls
  // through and becomes `Part<'FightLeftMenu'>`; without a runtime it is `Part<'View'>`.
  if (control && !EXTENDED.includes(type)) return control.name;
  // Nested layouts go by the name of their class.
  if (!control && !props.runtime) throw new Error(`${props.var} in "${name}": there is no control "${type}"`);
  return `Part<'${String(props.runtime ?? type).replace('runtime.', '')}'>`;
}

/**
 * `activity/Shop` gives `activity`. A name without a slash gives the empty folder; without the
 * `Math.max`, the index -1 would cut off its last letter instead.
 */
const folderOf = (name: string): string => name.slice(0, Math.max(0, name.lastIndexOf('/')));

function layoutClass(name: string, layout: Layout): string {
  const members = ownNodes(layout).filter(({ props }) => props.var);
  // `declare` gives a field a type but no code, so it cannot overwrite a value that the base class
  // has set.
  const lines = members.map((node) => `declare ${node.props.var}: ${memberType(node, name)};`);
  return `export class ${classOf(name)}UI extends ${BASES[layout.type]}('zel/${name}') {${lines.join('\n')}}`;
}

function source(file: string, names: readonly string[], layouts: Readonly<Record<string, Layout>>): string {
  const body = names.map((name) => layoutClass(name, layouts[layoutPath(name)])).join('\n\n');
  // The colon before and the semicolon after make it match the whole type, so a control is not
  // imported because its name is part of a longer one.
  const used = (name: string): boolean => new RegExp(`: ${name};`).test(body);
  const imports = [...CONTROLS.values()]
    .map((control) => control.name)
    .filter(used)
    .map((name) => `import type { ${name} } from '../platform/controls/${name}';`);
  const bases = Object.values(BASES).filter((name) => body.includes(`${name}(`));
  return [
    '// Made by tools/makeLayouts.ts from layouts/features: change those, not this file.',
    '',
    ...imports,
    `import { ${bases.join(', ')} } from './layoutClass';`,
    body.includes('Part<') ? "import type { Part } from './Parts';" : '',
    '',
    body,
    '',
    '/** In the order of registration. */',
    `export const ${file}Layouts = { ${names.map((name) => `${classOf(name)}UI`).join(', ')} };`,
  ].join('\n');
}

/** The typed classes of all layouts. Those that the catalogue knows come first, in its order. */
export function makeLayouts(): MadeFiles {
  const layouts = clientLayouts();
  const written = Object.keys(layouts).map((path) => path.replace(/^zel\/|\.json$/g, ''));
  // A set keeps the place of the first mention, so names from the catalogue hold their order and
  // the others follow.
  const names = [...new Set([...Object.keys(catalogue), ...written])];
  // Without this check, a layout in a new folder would silently be left out, as each file takes
  // only the names of its own folder.
  const homeless = names.filter((name) => !(folderOf(name) in FILES));
  if (homeless.length > 0) throw new Error(`no file is named for the folder of ${homeless.join(', ')}`);
  const files = Object.entries(FILES).map(([folder, file]) => {
    const own = names.filter((name) => folderOf(name) === folder);
    return [`src/ui/${file}.ts`, source(file, own, layouts)];
  });
  return Object.fromEntries(files) as MadeFiles;
}
