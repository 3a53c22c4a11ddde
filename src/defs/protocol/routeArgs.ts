import { iface } from './iface';

type Table = typeof iface;
export type Route = Exclude<keyof Table, `${string}_args`>;
export type ArgName<R extends Route> = `${R}_args` extends keyof Table ? keyof Table[`${R}_args`] : never;
export type WireArgs = Record<string, unknown>;

/**
 * The arguments of a call under the keys that travel on the wire; what is not given is left out. For some routes without
 * arguments the server expects an empty record instead of null: give them one.
 */
export function routeArgs<R extends Route>(
  route: R,
  values?: { readonly [A in ArgName<R>]?: unknown },
): WireArgs | null {
  const keys = (iface as Readonly<Record<string, unknown>>)[`${route}_args`];
  if (!keys) return values ? {} : null;
  const args: WireArgs = {};
  for (const [name, key] of Object.entries(keys as Record<string, string>)) {
    const value = (values as WireArgs | undefined)?.[name];
    if (value !== undefined) args[key] = value;
  }
  return args;
}
