/** The command that asks a model for a value. Its parameters are the model, the value's name and an argument. */
export const GET_INFO = 'cmd_get_entity_info';

/** A posted command, as screens ask with it for what they show. */
export interface Asked {
  readonly id: string;
  readonly params: unknown;
  readonly target: object | undefined;
}

type Page = object;

/** The latest question of each kind that each page or dialog has asked. */
const latest = new WeakMap<Page, Map<string, Asked>>();

let asking: { readonly page: Page; readonly questions: Asked[] } | undefined;

export const questions = {
  /** The page or dialog in front, to which taps belong. */
  front: (): Page | undefined => undefined,
};

/** Questions of one kind differ only in what they are about. */
function kindOf({ id, params }: Asked): string {
  if (id === GET_INFO && Array.isArray(params)) return `${id} ${params[0]} ${params[1]}`;
  const keys = (params as { keys?: unknown } | undefined)?.keys;
  return Array.isArray(keys) ? `${id} ${keys.join()}` : id;
}

export function note(question: Asked): void {
  asking?.questions.push(question);
  const page = asking?.page ?? questions.front();
  if (!page) return;
  let kinds = latest.get(page);
  if (!kinds) latest.set(page, (kinds = new Map()));
  kinds.set(kindOf(question), question);
}

/** Gives what `work` asks for a page. */
export function questionsOf(page: Page, work: () => void): readonly Asked[] {
  const before = asking;
  const found: Asked[] = [];
  asking = { page, questions: found };
  try {
    work();
  } finally {
    asking = before;
  }
  return found;
}

/** The same questions, but about what the player has chosen since. Those of a kind are about several things at once. */
export function upToDate(page: Page, asked: readonly Asked[]): readonly Asked[] {
  const kinds = asked.map(kindOf);
  return asked.map((question, i) => {
    const isOnly = kinds.indexOf(kinds[i]) === kinds.lastIndexOf(kinds[i]);
    return (isOnly && latest.get(page)?.get(kinds[i])) || question;
  });
}
