import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { format, resolveConfig } from 'prettier';
import { type CatalogueLayout, type CatalogueNode, catalogue } from '../layouts/kit/catalogue';

/** Writes the typed layout classes: `npx tsx tools/makeLayouts.ts`. */
const ROOT = fileURLToPath(new URL('..', import.meta.url));

/** The file of each namespace. */
export const FILES: Readonly<Record<string, string>> = {
  'ui.zel': 'src/ui/zel.ts',
  'ui.zel.activity': 'src/ui/activity.ts',
  'ui.zel.battle': 'src/ui/battle.ts',
  'ui.zel.otherPlayer': 'src/ui/otherPlayer.ts',
};

const CONTROLS: Readonly<Record<string, string>> = {
  Box: 'Box',
  HBox: 'HBox',
  VBox: 'VBox',
  Image: 'Picture',
  Label: 'Label',
  Button: 'Button',
  CheckBox: 'CheckBox',
  TextInput: 'TextInput',
  List: 'List',
  Panel: 'Panel',
  Tab: 'Tab',
  RadioGroup: 'RadioGroup',
  Radio: 'Radio',
  ViewStack: 'ViewStack',
  ProgressBar: 'ProgressBar',
  HTMLDivElement: 'RichText',
  Sprite: 'Shape',
};

const BASES = { View: 'viewLayout', Dialog: 'dialogLayout', Scene: 'sceneLayout' };

function memberType({ type, runtime }: CatalogueNode): string {
  const control = CONTROLS[type];
  if (control) return control;
  return `Part<'${(runtime ?? `runtime.${type}`).replace('runtime.', '')}'>`;
}

function layoutClass(name: string, layout: CatalogueLayout): string {
  const members = layout.nodes.filter((node) => node.var);
  const lines = members.map((node) => `declare ${node.var}: ${memberType(node)};`);
  return `export class ${layout.class} extends ${BASES[layout.base]}('zel/${name}') {${lines.join('\n')}}`;
}

/** The classes of a namespace, in the order in which they are defined. */
export async function namespaceFile(namespace: string): Promise<string> {
  const layouts = Object.entries(catalogue).filter(([, layout]) => layout.namespace === namespace);
  const body = layouts.map(([name, layout]) => layoutClass(name, layout)).join('\n\n');
  const used = (name: string): boolean => new RegExp(`: ${name};`).test(body);
  const imports = Object.values(CONTROLS)
    .filter(used)
    .map((name) => `import type { ${name} } from '../platform/controls/${name}';`);
  const bases = Object.values(BASES).filter((name) => body.includes(`${name}(`));
  const source = [
    '// Made by tools/makeLayouts.ts from layouts/catalogue.json: change that, not this file.',
    '',
    ...imports,
    `import { ${bases.join(', ')} } from './layoutClass';`,
    body.includes('Part<') ? "import type { Part } from './Parts';" : '',
    '',
    body,
    '',
    '/** In the order of registration. */',
    `export const ${namespace.split('.').at(-1)}Layouts = { ${layouts.map(([, one]) => one.class).join(', ')} };`,
  ].join('\n');
  const options = await resolveConfig(`${ROOT}package.json`);
  return format(source, { ...options, parser: 'typescript' });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const [namespace, file] of Object.entries(FILES))
    writeFileSync(ROOT + file, await namespaceFile(namespace));
}
