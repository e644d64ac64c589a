/*
 * Fills a pill's row in two steps. `showPill` writes what follows from the pill alone, and
 * `showPillCounts` what changes as pills are gained or eaten, so the second can be repeated
 * without the first. Both work on the view in `item`, and the counts are read from `UserModel` at
 * each call.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { type Dose, eatenOf } from './pillRules.ts'

/** By the pill's quality, from 1 on. */
const LOOKS = [
  { ground: '', color: '#464348' },
  { ground: 'dk_lingdan_tiaomu_lv', color: '#3d8a18' },
  { ground: 'dk_lingdan_tiaomu_lan', color: '#3766ac' },
  { ground: 'dk_lingdan_tiaomu_zi', color: '#7f37ac' },
  { ground: 'dk_lingdan_tiaomu_cheng', color: '#a26e0a' },
  { ground: 'dk_lingdan_tiaomu_hong', color: '#ac3737' },
] as const

/** The cell is drawn small, and its count has to stay readable. */
const COUNT = { scale: 1.3, y: -28 }

/**
 * A pill without an item row counts as quality 1, the lowest that `LOOKS` knows.
 */
export const pillQuality = ({ pill }: Dose): number => DBMgr.row('itemsDB', pill)?.quality ?? 1

/** What never changes about a pill. */
export function showPill(row: Node, dose: Dose): void {
  // Quality 3 takes index 2, the entry ending in `lan`. A quality above 6 falls back to the first
  // look.
  const { ground, color } = LOOKS[pillQuality(dose) - 1] ?? LOOKS[0]
  const effect = DBMgr.row('AttributePillEffectDB', dose.pill)
  ItemView.in(row.need('item')).id = dose.pill
  // An empty `ground` stays an empty `src` and does not become `ui/hero#` with no picture name.
  row.need('', Sprite).src = ground && `ui/hero#${ground}`
  row.need('labLay/lab_name', Label).text = DBMgr.row('itemsDB', dose.pill)?.name ?? ''
  row.need('labLay/lab_name').color = color
  row.need('lab_att', Label).text = effect ? gainText(effect.attrName, effect.attrValue) : ''
}

/** How many the player holds and the hero has eaten, and what can be done next. */
export function showPillCounts(row: Node, dose: Dose, hero: number, isReached: boolean): void {
  const user = UserModel.instance
  const held = user.getItemNum(dose.pill)
  const eaten = eatenOf(user.info, hero, dose)
  // With 3 of 5 eaten at a reached stage, `pulic_btn_yellow` shows if the player holds a pill and
  // `pulic_btn_zi` if he holds none. At 5 of 5, or before the stage is reached, neither shows. The
  // sign `dk_common_bqk` depends on the limit alone.
  const isWanted = isReached && eaten < dose.limit
  const cell = Object.assign(ItemView.in(row.need('item')), { forceShowNum: held, forceShowNumScaxle: COUNT.scale })
  cell.need('num').y = COUNT.y
  row.need('labLay/lab_pro', Label).text = `(${eaten}/${dose.limit})`
  row.need('dk_common_bqk').active = eaten >= dose.limit
  row.need('pulic_btn_yellow').active = isWanted && held > 0
  row.need('pulic_btn_zi').active = isWanted && held <= 0
}

/** "攻击+8" */
export function gainText(attribute: string, value: number): string {
  return `${AttMgr.attName[attribute]}+${AttMgr.formatValue(attribute, value)}`
}
