import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

type Icons = Record<string, { body: string } | undefined>;

/** Read when the first icon is drawn: the set is large, and most starts need none. */
let icons: Icons | undefined;

function iconSet(): Icons {
  if (!icons) {
    const file = createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json');
    ({ icons } = JSON.parse(readFileSync(file, 'utf8')) as { icons: Icons });
  }
  return icons;
}

/** The outline of one icon of the set, 512 units wide. */
export function iconPath(name: string): string {
  const icon = iconSet()[name];
  if (!icon) throw new Error(`No icon called ${name}`);
  return [...icon.body.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]).join(' ');
}
