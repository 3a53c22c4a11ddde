import type { Label } from '../../platform/controls/Label';
import { ReqNetRes } from '../../defs/consts/scale';
import { getRemoteItemById } from '../../defs/tables/access';
import { isPlainObject } from '../../core/base/values';

/** Shows texts that the language file does not carry. Each is fetched once for the life of the label. */
export class LongText {
  private readonly known = new Map<number, string>();
  private wanted = 0;

  constructor(private readonly label: Label) {}

  show(langId = 0): void {
    this.wanted = langId;
    const text = this.known.get(langId);
    if (text !== undefined) this.label.text = text;
    else getRemoteItemById(ReqNetRes.lang, langId, (row) => this.arrived(langId, row), this.label);
  }

  private arrived(langId: number, row: unknown): void {
    const text = isPlainObject(row) ? row[langId] : undefined;
    if (typeof text !== 'string') return;
    this.known.set(langId, text);
    // The player may have gone on to another text meanwhile.
    if (langId === this.wanted) this.label.text = text;
  }
}
