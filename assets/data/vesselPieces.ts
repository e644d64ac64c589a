/*
 * Builds the pieces by crossing four vessels with six kinds, and turns a piece into its bag item.
 */
import type { ItemsRow } from '#db/itemsDB.ts'
import type { SoulRow } from '#db/SoulDB.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import type { Attr } from '#model/db.ts'

/**
 * The position decides `type`, counted from 1, so reordering these changes the ids.
 */
const VESSELS = ['天魂', '地魂', '生魂', '元魂']
const KINDS: [name: string, quality: number, main: Attr][] = [
  ['破阵', 4, ['atk', 90]],
  ['磐石', 2, ['physicsDef', 30]],
  ['御灵', 3, ['magicDef', 40]],
  ['会心', 4, ['crit', 500]],
  ['回春', 1, ['recoveryEffect', 400]],
  ['长青', 3, ['hp', 700]],
]
const FIRST_ITEM = 28_000

/** Every kind of piece for each of the four vessels. */
export const vesselPieces: SoulRow[] = VESSELS.flatMap((vessel, index) =>
  KINDS.map(([name, quality, main], kind) => {
    const type = index + 1
    // The last digit is the kind, so at most ten kinds fit. Ids run from 10 to 45.
    return { id: 10 * type + kind, name: `${name}${vessel}玉`, star: quality, quality, type, attritube: [main] }
  }),
)

/**
 * The item keeps the piece id in `param`; piece 23 becomes item 28_023.
 */
export function vesselPieceItem({ id, name, quality }: SoulRow): ItemsRow {
  const texts = { name, type2text: '魂玉', desc: '可融入满级的命魂。', icon: 'Item_hunyu', effectPlay: '' }
  return {
    ...texts,
    id: FIRST_ITEM + id,
    type: ItemTypeEnums.VESSEL_PIECE,
    quality,
    bagType: 0,
    param: [id],
    quickUse: 0,
    ItemGetWay: [],
  }
}
