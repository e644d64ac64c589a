import { ItemEnums as Item } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import type { Row } from '#model/db.ts'
import { RedDotKeys as Key, type RedDotKey } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'

/** Kinds of items that the bag itself makes something of, and one that is used by itself. */
const bagTypes: readonly number[] = [
  ItemTypeEnums.CHEST,
  ItemTypeEnums.EQUIPMENT,
  ItemTypeEnums.CHOICE_CHEST,
  ItemTypeEnums.PIECES,
  ItemTypeEnums.EGG,
]
/** Opens by itself. */
export const SILENT_ITEM = 29

/** Badges that hang on some items, by their ids or their types; the first row that fits an item holds. */
const concerns: readonly [ids: readonly number[], types: readonly number[], badges: readonly RedDotKey[]][] = [
  [[Item.COIN], [], [Key.HERO, Key.GUBAO, Key.YIBAOQH]],
  [
    [16, 17, 18, 19],
    [11, 13],
    [Key.GUBAO_SHOW, Key.ZHIBAO],
  ],
  [[Item.CHOUKA], [], [Key.SUMMON, Key.CHOUKATEN]],
  [[Item.LIMITDRAWTICKET], [], [Key.NEWHEROACTYSUMMON]],
  [[Item.SHENYU], [], [Key.HUNDUN]],
  [[Item.TIANMINGSHI, Item.QIYUNDAOGUO], [], [Key.TOTEM]],
  [[], [ItemTypeEnums.PILL], [Key.HEROPILL]],
  [[], [30, 31], [Key.ACTIVEGUBAO]],
]

/** The badges that are due when the player has more or less of an item. */
export function badgesOf({ id, type }: Row<'itemsDB'>): readonly RedDotKey[] {
  const row = concerns.find(([ids, types]) => ids.includes(id) || types.includes(type))
  if (row) return row[2]
  if (bagTypes.includes(type) && id !== SILENT_ITEM) return [Key.BAG]
  const badge = RedMgr.needItems.get(String(id))
  return badge === undefined ? [] : [badge]
}
