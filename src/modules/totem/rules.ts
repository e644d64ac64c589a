import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'

declare module '#types' {
  interface Messages {
    /** Lights a hole of a hero's totem. */
    10209: {
      ask: { heroId: number; totemsUpId: number }
      answer: { heroTotemsUp: { totemsUpId: number }; itemNumMap: ById<number> }
    }
  }
}

export type TotemRow = Row<'TotemsDB'>
export type Hole = Row<'TotemsUpDB'>
/** A hero's records by their holes: a hole is lit when it has one. */
export type LitHoles = Readonly<ById<{ totemsUpId: number }>>

/** The key of an effect that is no attribute. */
export const SPECIAL_EFFECT = 'totems'
const BIG = 1

export const isBig = (hole: Hole): boolean => hole.type === BIG
export const holesOf = ({ ID }: TotemRow): readonly Hole[] => DBMgr.totems[ID] ?? []
export const litOf = (totem: TotemRow, lit: LitHoles): Hole[] => holesOf(totem).filter(({ ID }) => lit[ID])

/** The holes that are still to be lit before this one. */
export function missingFor({ conditionID }: Hole, lit: LitHoles): number[] {
  return conditionID.filter(id => id !== 0 && !lit[id])
}

/** The index of the hole that a line leads to from this one: the next big one. The first hole never is a target. */
export function linkTarget(holes: readonly Hole[], from: Hole): number | undefined {
  const index = holes.findIndex(hole => isBig(hole) && hole.ID > from.ID)
  return index > 0 ? index : undefined
}

export interface Effect {
  key: string
  sum: number
  /** The words of the last hole that has it. */
  words: string
}

/** What the lit holes give: attributes are summed, and of each totem the last special effect counts. */
export function sumEffects(totems: readonly TotemRow[], lit: LitHoles): Effect[] {
  const effects = new Map<string, Effect>()
  for (const totem of totems) {
    for (const { upgradeEffect, upgradeEffectDescribe: words } of litOf(totem, lit).sort((a, b) => a.ID - b.ID)) {
      const [key = '', value] = upgradeEffect[0] ?? []
      const line = key === SPECIAL_EFFECT ? `${key}${totem.ID}` : key
      effects.set(line, { key, words, sum: (effects.get(line)?.sum ?? 0) + int(value) })
    }
  }
  return [...effects.values()]
}
