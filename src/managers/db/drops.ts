/*
 * Rolls drop tables: `drop` finds the row, lets `drawn` choose entries by the row's type, and
 * makes one ItemData for each entry chosen. An entry is read as item, count and weight, in that
 * order. An unknown id or a row without entries gives an empty array.
 */
import { log } from '#engine'
import { ItemData } from '#scene/vos/ItemData.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

type Entry = Num[]

/** Each entry by its own chance, in ten-thousandths. */
const CHANCES = 6
const ALL = 5

/** One roll of a drop table. */
export function drop(id: Num): ItemData[] {
  const row = DBMgr.data.dropDB[id]
  if (!row?.itemid.length) return []
  return drawn(row.itemid, row.droptype, id).map(([item = 0, count]) => {
    const data = new ItemData(item)
    data.num = int(count)
    return data
  })
}

function drawn(entries: Entry[], type: number, id: Num): Entry[] {
  if (type === CHANCES) return entries.filter(entry => 10_000 * Math.random() < weight(entry))
  if (type === ALL) return entries
  const [first] = entries
  if (first && first.length < 3) {
    log.error(`找不到权重 ${id}`)
    return []
  }
  const draws = type + 1
  if (entries.length < draws) {
    log.warn(`配置的道具数量不足 ${id}`)
    return entries
  }
  // `draw` splices each pick out of its pool, so it works on a copy and the config row stays
  // whole.
  return draw([...entries], draws)
}

/** Distinct entries by weight. Fewer come where too few have any weight. */
function draw(pool: Entry[], draws: number): Entry[] {
  const given: Entry[] = []
  while (given.length < draws) {
    const total = pool.reduce((sum, entry) => sum + weight(entry), 0)
    // With weights 10 and 30, a roll of 12 passes the first entry and takes the second.
    const drawn = total * Math.random()
    let sum = 0
    const at = pool.findIndex(entry => {
      sum += weight(entry)
      return sum > drawn
    })
    if (at < 0) break
    given.push(...pool.splice(at, 1))
  }
  return given
}

function weight(entry: Entry): number {
  return int(entry[2])
}
