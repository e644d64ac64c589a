import { type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { kindOf } from '../rules.ts'

export type Star = Row<'CreaturStarupDB'>

export const LARGE_STARS = 2

/** The label of each attribute's value; that of its next value has a 1 before "Lbl". */
export const VALUE_LABELS = {
  hp: 'hpLbl',
  atk: 'atkLbl',
  physicsDef: 'wfLbl',
  magicDef: 'ffLbl',
  physicsDefPen: 'wcLbl',
  magicDefPen: 'fcLbl',
} as const

export const nextValueLabel = (label: string): string => label.replace('Lbl', '1Lbl')

export const materialQuality = (): string => CreaturModel.qualityTxt[CreaturModel.starUpQuality - 1] ?? ''

/** A star raises either the active skill or the passive one. */
export const raisesActiveSkill = (from: Star, to: Star): boolean => to.activeSkills !== from.activeSkills

/** Draws the chosen materials into a `<Positions>`. */
export function showPositions(slots: Node): void {
  for (const [index, slot] of slots.children.entries()) {
    slot.active = index < CreaturModel.posCount
    const look = lookOf(CreaturModel.costIdList[index] ?? 0)
    slot.need('quality', Sprite).src = look ? `ui/public#quality0${look.quality}` : ''
    slot.need('icon', Sprite).src = look ? `icon/${look.icon}` : ''
  }
}

function lookOf(id: number): { quality: number; icon?: string } | undefined {
  const creature = UserModel.instance.creaturMap[id]
  return creature ? { quality: creature.quality, icon: kindOf(creature)?.head } : DBMgr.data.itemsDB[id]
}

/** Takes one position back; those behind it close up. */
export function dropMaterial(id: number | undefined): void {
  const index = id === undefined ? -1 : CreaturModel.costIdList.indexOf(id)
  if (index >= 0) CreaturModel.costIdList.splice(index, 1)
}
