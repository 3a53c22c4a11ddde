import { crawl } from '../crawl';
import { everywhere } from '../everywhere';

/** It stays as long as an answer may take, and nobody answers here. */
const INDICATOR = /waiting indicator/;

/** Taps every control while the services do not answer. What could be asked before can be asked afterwards. */
export default everywhere((stop, ways) =>
  stop.allow(INDICATOR).step('silence', async (visit) => {
    const wrong = await crawl(visit, 'unanswered', ways(visit));
    const others = wrong.filter((fault) => !INDICATOR.test(fault));
    if (others.length > 0) throw new Error(others.join('\n'));
  }),
);
