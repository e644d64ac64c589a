/*
 * Fills the treasure cells from the game table, since the prefab has no controller of its own to
 * do it.
 */
import type { Node } from '#engine'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { showItem } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'
import { fillRows } from '#utils/fillRows.ts'

/**
 * A table without supreme treasures gives an empty list, not an error.
 */
const fill = (root: Node) => fillRows(root.need('cells'), DBMgr.gubaoTypeMap[TreasureKind.SUPREME] ?? [], showItem)

export default [
  { name: 'grown', player: { grown: true }, after: fill },
  { name: 'new', after: fill },
] satisfies Sample[]
