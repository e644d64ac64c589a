/*
 * Draws a soul piece into any holder with the expected child nodes, so that the picker's cells and
 * the window's page share one way of drawing. Their affix lines use different node names, which
 * the caller passes in. The numbers shown are table values scaled by the roll stored with the
 * piece or the affix.
 */
import { Label, type Node } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Attr } from '#model/db.ts'
import type { SoulItemRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { showPictures } from '#modules/hero/heroLooks.ts'
import { int } from '#utils/num.ts'
import { AFFIX_POSITIONS, pieceRowOf } from './vesselRules.ts'

/** Names of the nodes in a line for an affix. */
export type AffixNodes = readonly [kind: string, attribute: string, grade: string, value: string]
/**
 * showAffix takes these by place, so the order must stay kind, attribute, grade, value.
 */
export const PAGE_AFFIX: AffixNodes = ['att1', 'att2', 'att3', 'att4']
export const CELL_AFFIX: AffixNodes = ['yb_tip_fangyu', 'lb_txt33', 'pinji04', 'lb_txt38']

export const nameOf = (attribute: string | undefined): string => AttMgr.attName[attribute ?? ''] ?? ''

/** `roll` is the share of the table's value, in ten-thousandths. */
function rolledText([attribute, value]: Attr, roll: number): string {
  // A table value of 250 with a roll of 8500 gives 212.5 and is cut to 212 before it is formatted.
  return `+${AttMgr.formatValue(attribute, Math.floor((int(value) * roll) / 10_000))}`
}

/** Draws a piece with its affixes, and answers whether it has any. */
export function showPiece(holder: Node, piece: SoulItemRecord, nodes: AffixNodes): boolean {
  // A piece without a row is still drawn, with quality 1 and no main attribute.
  const { name = '', quality = 1, attritube: [main] = [] } = pieceRowOf(piece) ?? {}
  showPictures(holder, { pinzhi: `ui/public#ybpinzhi${quality}`, att2: `ui/public#pinji0${quality}` })
  holder.need('name', Label).text = name
  holder.need('att1', Label).text = nameOf(main?.[0])
  holder.need('att3', Label).text = main ? rolledText(main, piece.rRange) : ''
  const affixes = UserModel.instance.itemEquipAffixMap[piece.id]
  // Goes through all positions before looking for a hit, because showAffix also hides the lines
  // without an affix.
  const shown = AFFIX_POSITIONS.map(position => showAffix(holder.need(`item${position}`), affixes?.[position], nodes))
  return shown.includes(true)
}

function showAffix(line: Node, affix: { affixId: number; rRange: number } | undefined, nodes: AffixNodes): boolean {
  const [kind, attribute, grade, value] = nodes
  const row = affix && DBMgr.row('SoulAffixDB', affix.affixId)
  const pair = row?.refitAttribute[0]
  // Set before the return below, or a line would keep the affix of the piece drawn before.
  line.active = pair !== undefined
  if (!affix || !row || !pair) return false
  showPictures(line, { [kind]: `ui/minghun1#citiao${row.type}`, [grade]: `ui/public#pinji0${row.quality}` })
  line.need(attribute, Label).text = nameOf(pair[0])
  line.need(value, Label).text = rolledText(pair, affix.rRange)
  return true
}
