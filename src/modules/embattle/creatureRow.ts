/*
 * Fills a picker's row in place: the row must already have the child nodes for portrait, name,
 * fight value and aptitude sum, and a creature of unknown kind gets an empty name.
 */
import { Label, type Node } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { showPortrait } from '#modules/creatur/cards.ts'
import { aptitudeSum, kindOf } from '#modules/creatur/rules.ts'

/** Draws what both creature pickers tell of a creature. */
export function showCreature(row: Node, creature: CreaturRecord): void {
  showPortrait(row, creature)
  row.need('nameLbl', Label).text = kindOf(creature)?.name ?? ''
  row.need('fightLbl', Label).text = AttMgr.creaturFight(creature)
  row.need('zzLbl', Label).text = aptitudeSum(creature)
}
