import { Label, type Node, Sprite } from '#engine'
import type { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { PointAttribute } from '#managers/att/weights.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showImage } from '#utils/showImage.ts'
import { showTalentRow } from './CreaturTalentItem.ts'
import { ATTRIBUTES, aptitudeSum, aptitudes, kindOf } from './rules.ts'

// Draws creatures into the pieces of pieces.tsx.

const MALE = 0

export const art = (frame: string | undefined): string => `ui/Creatur#${frame}`

export const sexIcon = ({ sex }: CreaturRecord): string => art(sex === MALE ? 'dk_lingshou_xiong' : 'icon_lingshou_ci')

export const elementIcon = ({ specificId }: CreaturRecord): string => `ui/public#${SceneModel.characterImg[specificId]}`

export function showSigns(holder: Node, creature: CreaturRecord): void {
  holder.need('sexImg', Sprite).src = sexIcon(creature)
  const element = holder.find('elementImg', Sprite)
  if (element) element.src = elementIcon(creature)
}

/** Frame, picture and signs of a card. */
export function showPortrait(card: Node, creature: CreaturRecord): void {
  card.need('qualityImg', Sprite).src = `ui/public2#${SceneModel.creaturQualityFrame[creature.quality]}`
  showImage(card.need('creaturImg', Sprite), `icon/${kindOf(creature)?.card}`)
  showSigns(card, creature)
}

/** Fills a `<Card>`; the number at its foot is the total aptitude, unless another is given. */
export function showCard(card: Node, creature: CreaturRecord, value = aptitudeSum(creature)): void {
  showPortrait(card, creature)
  card.need('valueLbl', Label).text = value
}

/** Fills a `<CreatureRow>`. */
export function showCreatureRow(
  row: Node,
  creature: CreaturRecord,
  { name = kindOf(creature)?.name ?? '', power = AttMgr.creaturFight(creature), showsTips = true } = {},
): void {
  showCard(row.need('card'), creature)
  row.need('nameLbl', Label).text = name
  row.need('fightLbl', Label).text = power
  showTalentRow(row.need('talentGroup'), creature, showsTips)
  row.need('noTalentLbl').active = !row.need('talentGroup').active
}

/** Walks the rows of an `<AttributeRows>`. */
export function eachAttribute(rows: Node, draw: (row: Node, attribute: PointAttribute) => void): void {
  for (const attribute of ATTRIBUTES) draw(rows.need(attribute), attribute)
}

/** An attribute of one of the player's creatures, at its kind's star. */
export function attributeOf(creature: CreaturRecord, attribute: PointAttribute): number {
  const star = UserModel.instance.getCreaturStarLv(creature.creaturNo)
  return AttMgr.GetCreaturAttByStarLv(attribute, creature.creaturGroup, creature[aptitudes[attribute]], star)
}

export function showAttributes(rows: Node, creature: CreaturRecord): void {
  eachAttribute(rows, (row, attribute) => {
    row.need('value', Label).text = attributeOf(creature, attribute)
  })
}

/** Fills an `<AptitudeBars>`. */
export function showAptitudes(rows: Node, creature: CreaturRecord): void {
  eachAttribute(rows, (row, attribute) => {
    const value = creature[aptitudes[attribute]]
    row.need('value', Label).text = value
    fillBar(row.need('gauge'), AttMgr.CreaturBaseAptitude(attribute, value) / 100)
  })
}

/** Fills a `<Gauge>` to a share of its width. */
export function fillBar(gauge: Node, share: number): void {
  const bar = gauge.need('bar')
  bar.width = gauge.width * Math.min(Math.max(share, 0), 1)
  bar.active = bar.width > 0
}

/** Shows the records, or the window's note that there are none. */
export function showList(list: UIScrollView, note: Node, records: readonly unknown[] | null | undefined): void {
  list.setDataList(records ?? [])
  note.active = !records?.length
}
