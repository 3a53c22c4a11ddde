/*
 * Draws a random line for a boss from those kept under his display id. The table groups ids that
 * share their lines; it is spread once, on load, into a map by single id, and each call picks a
 * text id there and lets getLang turn it into words.
 */
import { random } from '../../platform/clock/random';
import { getLang } from '../../defs/util/lang';

/** What bosses shout, by how they look. Those who are not here take the first line. */
const TAUNTS = [
  ['0', '1254 1255 1256 1257 1258 1259'],
  ['408 547', '1260 1254'],
  ['434 507 564 530', '1261 1262 1263 1264 1265 1266'],
  ['508', '1267 1268 1269'],
  ['553', '1270 1268 1269'],
  ['555', '1271 1268 1269'],
  ['546', '1272 1268 1269'],
  ['579', '1272 1273 1269'],
  ['437', '1258 1274 1257 1275 1276'],
  ['552', '1271 1274 1257 1275'],
  ['510', '1277 1274 1257 1275 1278'],
  ['533', '1279 1274 1257 1275 1280'],
  ['577', '1281 1282 1283'],
  ['576', '1284 1282 1285'],
  ['430 536 549 431 551', '1256 1286 1259'],
  ['410 548', '1287 1288 1255'],
  ['505 601', '1289 1290 1291'],
  ['582', '1292 1293 1294'],
  ['432', '1295 1296 1297'],
  ['569', '1298 1299 1300'],
  ['572', '1301 1302 1303'],
  ['527', '1304 1259 1305'],
  ['506', '1306 1307 1308'],
  ['528', '1309 1310 1311 1312'],
  ['605', '1270 1313 1314'],
  ['445', '1315 1316 1317'],
] as const;

/**
 * The row '408 547' becomes two entries, 408 and 547, each with the texts 1260 and 1254.
 */
const byLook = new Map(
  TAUNTS.flatMap(([looks, texts]) => looks.split(' ').map((look) => [Number(look), texts.split(' ')])),
);

/** Something that a boss of this look would say. */
export function getBossWord(displayId: number): string {
  // The row '0' must stay in the table, since unknown ids fall back on it.
  const texts = byLook.get(displayId) ?? byLook.get(0)!;
  return getLang(Number(random.pick(texts)));
}
