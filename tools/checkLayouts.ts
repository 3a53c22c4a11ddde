import { layoutPath, missingLayouts, clientLayouts } from '../layouts';
import { differences } from '../layouts/kit/compare';

/**
 * Where layouts do not keep what screens rely on: `npx tsx tools/checkLayouts.ts [names]`. Without names all
 * are looked at, and those that nobody has written are listed.
 */
const names = process.argv.slice(2);
const layouts = clientLayouts();
const faults = Object.entries(layouts).flatMap(([path, layout]) => {
  const name = path.replace(/^zel\/|\.json$/g, '');
  return names.length === 0 || names.includes(name) ? differences(name, layout) : [];
});
for (const fault of faults) console.log(fault);
if (names.length === 0) console.log(`not written yet: ${missingLayouts().join(' ')}`);
for (const name of names) if (!layouts[layoutPath(name)]) console.log(`${name} is not written`);
