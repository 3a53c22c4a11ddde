import { id_c_open } from '../../src/defs/tables/rowIds';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { LINKS } from '../../src/view/links/linkTable';
import { openDiolog, openGuild, openView } from '../../src/view/links/openScreen';
import type { Errands } from './Errand';
import { MINUTE, type Opening, SECOND } from './Traveller';

const openings = new Map<number, Opening>(Object.entries(id_c_open).map(([key, id]) => [id, key as Opening]));

const openers = [openView, openDiolog, openGuild];

/** Without a chapter the guild's dungeon has nothing to show. */
const PAGES = LINKS.filter(
  ([page, , opener]) => openers.includes(opener) && page !== to.GuildCopyDetail,
).flatMap(([page, tabs, , { openId } = {}]) =>
  tabs.map((tab) => ({ link: [page, tab], opening: openings.get(openId!) })),
);

/** A look at every page as soon as it opens, and at the city, for nothing but their pictures. */
export function lookAround(): Errands {
  let left = PAGES;
  return {
    strolling: {
      opening: 'mainCity',
      every: 60,
      async run(me) {
        await me.go(to.MainCity);
        await me.wait(MINUTE);
        await me.tap('Fight');
      },
    },
    looking: {
      every: 5,
      async run(me) {
        const open = left.filter(({ opening }) => !opening || me.may(opening));
        left = left.filter((page) => !open.includes(page));
        for (const { link } of open) {
          await me.visit.ask('link', link);
          await me.wait(SECOND);
          await me.visit.ask('closeAll');
        }
      },
    },
  };
}
