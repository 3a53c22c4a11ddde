import { killServer } from './killServer';

/** `npm run kills -- [times]`: whenever the server dies, all that was answered is saved, and every sum is right. */
const times = Number(process.argv[2] ?? 50);
let kill = 0;
let faulty = 0;
for await (const { answers, faults } of killServer(times)) {
  console.log(`${++kill}. ${answers} answered changes, ${faults.length} faults`);
  for (const fault of faults) console.log(`   ${fault}`);
  if (faults.length > 0) faulty++;
}
console.log(`${faulty} of ${times} kills did harm`);
process.exitCode = faulty > 0 ? 1 : 0;
