import type { SktBase } from '#common/SktBase.ts'
import type { Attribute } from '#db/AttritubeDB.ts'
import { Label, type Node, type Point, Sprite } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { playEffect } from '#modules/hero/effects.ts'
import { fillRows } from '#utils/fillRows.ts'
import { SLOT_NAMES, SuiteType } from './kinds.ts'
import { isSoulLvFull, slotOf, soulItem } from './rules.ts'

// How souls and suites are drawn into the pieces of pieces.tsx.

/** Slot -> how far up its picture stands in a list. */
const SLOT_SHIFTS: Readonly<ById<number>> = { 5: -10, 6: 10 }

/** Of the level in a cell. */
const LEVEL_Y = { usual: 48, belowMark: 10 }

/** A frame of the souls' atlas, or none. */
export const soulFrame = (name: string | undefined): string => (name ? `ui/HeroSoul#${name}` : '')

/** Draws a `<SoulIcon>`. The petal of its frame tells the slot. */
export function showSoulIcon(icon: Node, soul: SoulRecord): void {
  const item = soulItem(soul)
  icon.need('', Sprite).src = `icon/${item.icon}`
  icon.need('kuang', Sprite).src = `ui/public2#${SceneModel.souleQualityKuang[item.quality]}`
  icon.need('kuang').angle = SceneModel.soulAngle[slotOf(soul)] ?? 0
}

/** Draws a `<SoulCell>`. */
export function refreshSoul(cell: Node, id: number, shift = false): void {
  const soul = UserModel.instance.soulMap[id]
  // a list shows transmuted souls for one more frame
  if (!soul) return
  const dots = cell.need('attrContent')
  showSoulIcon(cell.need('icon'), soul)
  cell.need('lb_lv', Label).text = `+${soul.lv}`
  cell.need('lb_lv').active = soul.lv > 0
  cell.need('lb_lv').y = slotOf(soul) === SceneModel.cornerSoulSlot ? LEVEL_Y.belowMark : LEVEL_Y.usual
  dots.active = soul.initAttrNum > 0
  for (const [k, dot] of dots.need('attNum').children.entries()) dot.active = k < soul.initAttrNum
  const [lock, part] = [cell.find('suo'), cell.find('part', Label)]
  if (lock) lock.active = soul.lock
  if (part) part.text = SLOT_NAMES[slotOf(soul) - 1]?.[0] ?? ''
  if (shift) for (const node of [cell.need('icon'), dots]) node.y = SLOT_SHIFTS[slotOf(soul)] ?? 0
}

/** Level 0 and the last level have no plus. */
export const levelText = (soul: SoulRecord): string =>
  soul.lv > 0 && !isSoulLvFull(soul) ? `+${soul.lv}` : `${soul.lv}`

export function mainValueText({ itemId, attr, lv }: SoulRecord, level = lv): string {
  return AttMgr.formatValue(attr, AttMgr.soulMainAttrValue(itemId, attr, level))
}

export function subValueText({ itemId, subAttrMap }: SoulRecord, key: string, counts = subAttrMap): string {
  return AttMgr.formatValue(key, AttMgr.souSubAttrValue(itemId, key, counts[key] ?? 0))
}

/** What a hero's souls add to one of his attributes. */
export function soulShareText(hero: number, key: Attribute): string {
  const user = UserModel.instance
  const { starLv = 0, lv, realmLv } = user.heroMap[hero] ?? {}
  const share = AttMgr.soulePanelAtt(key, hero, starLv, lv, realmLv, user.soulMap, user.getHeroSoul(hero))
  return AttMgr.formatValue(key, share)
}

/** The badge of a sub attribute that was enhanced so many times. */
export function countBadge(count = 0, prefix = 'dk_shenhun_csbq'): string {
  return soulFrame(count > 0 ? `${prefix}${count}` : undefined)
}

export function showMainAttribute(row: Node, soul: SoulRecord): void {
  row.need('name', Label).text = DBMgr.getLang(soul.attr)
  row.need('value', Label).text = mainValueText(soul)
}

export function showSubAttribute(row: Node, soul: SoulRecord, key: string, counts = soul.subAttrMap): void {
  row.need('name', Label).text = DBMgr.getLang(key)
  row.need('value', Label).text = subValueText(soul, key, counts)
  row.need('badge', Sprite).src = countBadge(counts[key])
}

/** Fills a column of `<AttributeRow>`s with a soul's sub attributes, or with another set for it. */
export function showSubAttributes(
  rows: Node,
  soul: SoulRecord,
  keys = soul.subAttrList,
  counts = soul.subAttrMap,
): void {
  fillRows(rows, keys, (row, key) => showSubAttribute(row, soul, key, counts))
}

/** What a complete suite of a quality gives; nothing where its skill is missing. */
export function suiteEffectText(id: number, quality: number): string {
  const suite = DBMgr.data.SoulSuiteDB[id]
  if (suite?.type !== SuiteType.ATTRIBUTE) {
    return DBMgr.data.SkillDB[SceneModel.soulSuite2SkillId(id, quality)]?.skillDes ?? ''
  }
  const bonus = AttMgr.heroSoulSuite1QualityAttr(id, quality)
  return bonus ? DBMgr.formatContent(suite.desc, [AttMgr.formatValue(...bonus)]) : ''
}

/** Draws a `<SuiteBadge>`. */
export function showSuiteBadge(badge: Node, id: number, frame: string): void {
  badge.need('', Sprite).src = frame
  badge.need('icon', Sprite).src = `icon/${DBMgr.row('SoulSuiteDB', id)?.icon}`
}

export const roundFrame = (quality: number): string => `ui/public2#${SceneModel.itemIconQuality2[quality]}`

export function writeColored(label: Label, words: string, color: string | undefined): void {
  label.text = words
  if (color) label.node.color = color
}

/** A gleam that runs over a row whose value has changed. */
export const flash = (holder: Node, at?: Point): SktBase =>
  playEffect('effect/qianghua_shuaxin', holder, at, 'animation')
