import { Label, type Node, RichText, Sprite } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { attributeName } from './artifact.ts'
import { type Affix, affixAttribute } from './rules.ts'

// How a recast line is shown: "quality" is the tablet that bears its "name", and "att" says what it gives.

export interface Roll {
  refitId: number
  value: number
}

/** `type` of an affix whose amount is a plain number. */
const FLAT = 1
const TOP_QUALITY = 6
const AMOUNT_COLOR = '#159300'

export function amountText(affix: Affix, roll: number): string {
  const [, amount] = affixAttribute(affix, roll)
  return affix.type === FLAT ? `${amount}` : `${amount / 100}%`
}

/** Draws tablet and name, and the text with the amount as `amount` writes it. */
function showAffix(line: Node, { refitId, value }: Roll, amount: (affix: Affix) => string): Affix | undefined {
  const affix = DBMgr.row('WeaponRefitDB', refitId)
  if (!affix) return undefined
  const [key] = affixAttribute(affix, value)
  line.need('quality', Sprite).src = `ui/yibao#${SceneModel.citiaoquality[affix.quality]}`
  line.need('name', Label).text = affix.name
  SceneModel.citiaoNameColor(line.need('name', Label), affix.quality)
  line.need('att', RichText).text = `${attributeName(key)}${DBMgr.getLang(1239 /* 提升 */)}${amount(affix)}`
  return affix
}

const inGreen = (amount: string) => `<color=${AMOUNT_COLOR}>${amount}</color>`

/** On the artifact's page the attribute decides whether the amount is a percentage. */
export function showPageLine(line: Node, roll: Roll): void {
  showAffix(line, roll, affix => inGreen(AttMgr.formatValue(...affixAttribute(affix, roll.value))))
}

export function showRecastLine(line: Node, roll: Roll): void {
  showAffix(line, roll, affix => ` ${inGreen(amountText(affix, roll.value))}`)
}

/** On a dark ground, where the name is paler and the text has the colour of the quality. */
export function showLineOnInk(line: Node, roll: Roll, hasPaleName = true): void {
  const affix = showAffix(line, roll, one => amountText(one, roll.value))
  if (!affix) return
  if (hasPaleName) line.need('name').color = SceneModel.citiaocolor4[affix.quality] ?? '#ffffff'
  line.need('att').color = SceneModel.citiaocolor3[affix.quality] ?? '#ffffff'
  const perfect = line.find('perfect')
  if (perfect) perfect.active = affix.quality === TOP_QUALITY
}
