import { iface } from './iface';

type Table = typeof iface;
export type Route = Exclude<keyof Table, `${string}_args`>;
export type ArgName<R extends Route> = `${R}_args` extends keyof Table ? keyof Table[`${R}_args`] : never;
export type WireArgs = Record<string, unknown>;

/** Routes without arguments for which the server expects an empty record instead of null. */
const EMPTY_RECORD: ReadonlySet<Route> = new Set([
  'a_achieve_cybLevelUp',
  'a_copy_getCopyLootRecordList',
  'a_task_achieveTaskAwardAll',
]);

/**
 * The arguments of a call under the keys that travel on the wire; what is not given is left out.
 */
export function routeArgs<R extends Route>(
  route: R,
  values: { readonly [A in ArgName<R>]?: unknown } = {},
): WireArgs | null {
  const keys = (iface as Readonly<Record<string, unknown>>)[`${route}_args`];
  if (!keys) return EMPTY_RECORD.has(route) ? {} : null;
  const args: WireArgs = {};
  for (const [name, key] of Object.entries(keys as Record<string, string>)) {
    const value = (values as WireArgs)[name];
    if (value !== undefined) args[key] = value;
  }
  return args;
}
