// The body that the info popups of a treasure and of its fragment share; see `<InfoCard>`.
import { Label, type Node, RichText } from '#engine'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { treasurePairs } from '#managers/db/treasures.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { showOptional } from './parts.ts'
import { skillAt } from './skills.ts'

/** From the card's upper edge to its skill block. */
export const HEAD_HEIGHT = 280

/** Fills attributes and skill, and answers the height down to the end of the skill. */
export function showInfoBody(card: Node, treasure: Row<'GubaoDB'>, lv: number, starLv: number): number {
  fillRows(card.need('atts'), treasurePairs({ id: treasure.id, lv, starLv }), (line, [key, value]) => {
    line.need('', Label).text = AttMgr.formatAtt(key, value)
  })
  card.need('t2/title', Label).text = SceneModel.gubaoSkillType(treasure.type) ?? ''
  const { description, progress, bonus } = skillAt(treasure, starLv)
  const skill = card.need('skill')
  skill.need('des', RichText).text = description
  showOptional(skill.need('pro'), progress)
  showOptional(skill.need('att'), bonus)
  card.need('te').active = treasure.type === TreasureKind.SPECIAL
  return HEAD_HEIGHT + skill.height
}

/** The card hangs from its upper edge. */
export function centerCard(card: Node, height: number): void {
  card.height = height
  card.y = height / 2
}
