import { writtenLayouts, layoutPath, missingLayouts } from '../layouts';
import { differences } from '../layouts/kit/compare';
import { brokenContracts } from '../layouts/kit/contracts';
import { headlessViews, looksOf } from '../layouts/kit/headless';

/**
 * Where layouts do not keep what screens rely on, and what is wrong with their looks:
 * `npx tsx tools/checkLayouts.ts [names]`. Without names all are looked at, and those that the catalogue
 * misses are listed.
 */
const names = process.argv.slice(2);
const layouts = writtenLayouts();
const views = headlessViews();
for (const [path, layout] of Object.entries(layouts)) {
  const name = path.replace(/^zel\/|\.json$/g, '');
  if (names.length > 0 && !names.includes(name)) continue;
  const faults = [...differences(name, layout), ...brokenContracts(name, layout), ...looksOf(views, name)];
  for (const fault of faults) console.log(fault);
}
if (names.length === 0) console.log(`not written yet: ${missingLayouts().join(' ')}`);
for (const name of names) if (!layouts[layoutPath(name)]) console.log(`${name} is not written`);
