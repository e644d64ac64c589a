import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** The level that all active treasures share, and what reaching it costs. */
export interface ActiveGubaoLvUpRow {
  id: number
  Attribute: Attr[]
  consumeItemsID: Pair[]
  /** 1: this level is a breakthrough. */
  orderUp: number
}

export const links: Links<ActiveGubaoLvUpRow> = { consumeItemsID: 'pairs' }

const TOP_LEVEL = 40
const BREAK_EVERY = 5
const [SPIRIT, CORE, COIN] = [231, 232, 3]

/** A breakthrough gives as much as three levels. */
function level(id: number): ActiveGubaoLvUpRow {
  const breaks = Math.floor(id / BREAK_EVERY)
  const isBreak = id % BREAK_EVERY === 0
  const steps = id + 2 * breaks
  return {
    id, Attribute: [['hp', `${50 * steps}`], ['atk', `${5 * steps}`]], orderUp: isBreak ? 1 : 0,
    consumeItemsID: [isBreak ? [CORE, `${2 * breaks}`] : [SPIRIT, `${5 * id}`], [COIN, `${800 * id}`]],
  }
}

export const rows: Rows<ActiveGubaoLvUpRow> = Object.fromEntries(Array.from({ length: TOP_LEVEL }, (_, n) => [n + 1, level(n + 1)]))
