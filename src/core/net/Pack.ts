import type { WireArgs } from '../../defs/protocol/routeArgs';
import { get, restore } from '../base/pool';

/** An outgoing message. Its members travel in the order in which they stand here. */
export class Pack {
  cmd: string | null = null;
  iface: string | null | undefined = null;
  args: WireArgs | null = null;

  static get(cmd: string, args: WireArgs | null, iface?: string): Pack {
    const pack = get('NetPack', Pack);
    pack.cmd = cmd;
    pack.iface = iface;
    pack.args = args;
    return pack;
  }

  static restore(pack: Pack): void {
    pack.clear();
    restore('NetPack', pack);
  }

  clear(): void {
    this.cmd = null;
    this.iface = null;
    this.args = null;
  }

  doPack(): string {
    return JSON.stringify(this);
  }

  /** The parsed text, or nothing when it is no JSON. */
  static doUnPack(text: string): unknown {
    try {
      return JSON.parse(text);
    } catch {
      return undefined;
    }
  }
}
