/*
 * Tells in one line of markup who won an item, where and from which boss, with the item's name as
 * a link to its details. The row formats the time and leaves the wording to story, which gathers
 * colours, names and phrases, offers them to a platform hook, and builds the usual sentence if the
 * hook gives no answer.
 */
import { getServerTime, newDate, type Time } from '../../../core/base/serverClock';
import { callHook } from '../../../core/bridge/platform';
import { Scene } from '../../../core/screen/Scene';
import { copyTypeKey } from '../../../defs/enums/fights';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import type { Row } from '../../../defs/tables/access';
import { t_item_color, t_item_id, t_item_itemLvl, t_item_magicLvl } from '../../../defs/tables/columns';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import type { LootRecord } from '../../../model/boss/lootRecords';
import { itemColour, itemName } from '../../../rules/text/cellText';
import { link, span } from '../../../rules/text/spans';
import { toFormat } from '../../../rules/time/formatDate';
import { BossDropItemUI } from '../../../ui/zel';
import { nameOf } from '../bossTexts';

const COLOUR = { player: '#009900', place: '#664466', boss: '#ca0000' };
/**
 * Keyed by the item's colour column; a colour without an entry gets no prefix.
 */
const PREFIXES: Readonly<Record<number, readonly [word: number, colour: string] | undefined>> = {
  8: [Lang.supremePiece, '#bd00ce'],
  9: [Lang.eternalPiece, '#ca0000'],
};
const HEAP = 950;
const STYLE = 31;
const WIDTH = 500;

/**
 * A magic level takes precedence over the item level. An item with neither ends in " Lv.0", and
 * the item whose id is HEAP gets an extra word in front.
 */
function fullName(item: Row<'t_item'>): string {
  const { [t_item_magicLvl]: magicLvl, [t_item_itemLvl]: level = 0 } = item;
  const heap = item[t_item_id] === HEAP ? getLang(Lang.heap) : '';
  return heap + itemName(item) + (magicLvl ? getLang(Lang.pieceMagicLevel, magicLvl) : ` Lv.${level}`);
}

function story(record: LootRecord, item: Row<'t_item'>): string {
  const { userName, copyName, copyType, bossId, t_monster_row: monster } = record;
  // A missing colour is looked up as 0, which has no entry, so both word and prefix stay empty.
  const [word, prefixColour = ''] = PREFIXES[item[t_item_color] ?? 0] ?? [];
  const prefix = word ? `${getLang(word)}·` : '';
  const [colour, name, boss] = [itemColour(item), fullName(item), monster ? nameOf(monster) : ''];
  const words = [Lang.lootInAbyss, Lang.lootAt, Lang.lootBeat, Lang.lootWon].map((id) => getLang(id));
  // The hook gets the finished parts in a fixed order, with the four phrases last. Its result is
  // an object, so an empty value in it still replaces the sentence.
  const own = callHook(
    'fixed_ShowContent',
    record,
    prefixColour,
    prefix,
    colour,
    name,
    boss,
    copyTypeKey.abyss,
    ...words,
  );
  if (own) return own.value;
  const [inAbyss, at, beat, won] = words;
  // The short abyss phrase needs a record without a boss id; abyss loot that names a boss is told
  // with place and boss like other loot.
  const deed =
    !bossId && copyType === copyTypeKey.abyss
      ? inAbyss
      : at + span(copyName ?? '', COLOUR.place) + beat + span(boss, COLOUR.boss) + won;
  return (
    span(String(userName), COLOUR.player) +
    deed +
    span(prefix, prefixColour) +
    link(name, String(record.itemId), colour)
  );
}

/** Who has won something rare, and where. */
export class BossDropItem extends BossDropItemUI {
  declare dataSource: LootRecord;

  override onAwake(): void {
    Object.assign(this.m_txt_Content.style, getStyle(STYLE), { width: WIDTH });
    // Registered once on waking. The record is read when the link is tapped, so the listener stays
    // right after the row gets other data.
    this.m_txt_Content.on('link', this, () =>
      Scene.loadDialog(screens.ItemDetail.url, false, { itemId: this.dataSource.itemId }),
    );
  }

  dataChanged(): void {
    const { lootTime, t_item_row: item } = this.dataSource;
    this.m_txt_Time.text = toFormat(getServerTime(newDate(lootTime as Time)), 'YYYY/MM/DD HH24:MI:SS');
    // A record without an item row clears the text, which would otherwise remain from the row's
    // previous record.
    this.m_txt_Content.innerHTML = item ? story(this.dataSource, item) : '';
  }
}
