import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, SoulRecord } from '#model/LoginSnapshot.ts'
import { MAX_SUB_ATTRIBUTES, SUB_ATTRIBUTES } from '#modules/HeroSoul/kinds.ts'
import { isSubAttributeLevel, qualityOf, slotOf } from '#modules/HeroSoul/rules.ts'
import { between, pick, pickSome } from './chance.ts'
import type { Player } from './Player.ts'
import { owned, row } from './read.ts'
import { ensure } from './refusal.ts'

// How a soul is made, grows and is worn. What that costs is in features/souls.ts.

/** By quality, the fewest and the most sub attributes that a soul is born with. */
const BORN_WITH: Readonly<ById<readonly [number, number]>> = {
  1: [0, 1],
  2: [0, 2],
  3: [1, 3],
  4: [2, 4],
  5: [2, 4],
  6: [3, 4],
}

const subAttributes = Object.keys(SUB_ATTRIBUTES)

export const unenhanced = (keys: readonly string[]): ById<number> => Object.fromEntries(keys.map(key => [key, 0]))

export function addSoul(player: Player, itemId: number, bornWith?: number): SoulRecord {
  const [fewest, most] = BORN_WITH[qualityOf({ itemId })] ?? [0, 0]
  const subAttrList = pickSome(subAttributes, bornWith ?? between(fewest, most))
  const [attr] = pick(row('SoulmainAttributelibraryDB', slotOf({ itemId })).weight, ([, weight]) => weight)
  const soul: SoulRecord = {
    id: player.nextId(),
    itemId,
    attr,
    lv: 0,
    upFailNum: 0,
    subAttrList,
    subAttrMap: unenhanced(subAttrList),
    initAttrNum: subAttrList.length,
    resetSubAttrList: [],
    resetSubAttrMap: {},
    useHeroId: 0,
    lock: false,
    addTime: player.now,
  }
  player.info.soulMap[soul.id] = soul
  return soul
}

/** Refuses a request whose new souls don't fit. Only for what the player can do later: a prize may overfill the bag. */
export function ensureSoulsFit({ info, shareResult }: Player): void {
  const fit = Object.keys(info.soulMap).length <= DBMgr.soulBagMax
  ensure(fit || !shareResult.addSoulResultList, '神魂背包放不下了，请先分解一些神魂')
}

function enhanceOneOf(counts: ById<number>): void {
  const key = pick(Object.keys(counts))
  counts[key] = (counts[key] ?? 0) + 1
}

export function raiseSoul(soul: SoulRecord): void {
  soul.lv++
  soul.upFailNum = 0
  if (!isSubAttributeLevel(soul.lv)) return
  if (soul.subAttrList.length < MAX_SUB_ATTRIBUTES) addSubAttribute(soul)
  else enhanceOneOf(soul.subAttrMap)
}

function addSubAttribute(soul: SoulRecord): void {
  const gained = pick(subAttributes.filter(key => !soul.subAttrList.includes(key)))
  soul.subAttrList.push(gained)
  soul.subAttrMap[gained] = 0
}

/** Rolls four new sub attributes, and deals the soul's enhancements among them. */
export function rollRefine(soul: SoulRecord): void {
  soul.resetSubAttrList = pickSome(subAttributes, MAX_SUB_ATTRIBUTES)
  soul.resetSubAttrMap = unenhanced(soul.resetSubAttrList)
  const enhancements = Object.values(soul.subAttrMap).reduce((sum, count) => sum + count, 0)
  for (let dealt = 0; dealt < enhancements; dealt++) enhanceOneOf(soul.resetSubAttrMap)
}

const slotRecord = ({ info }: Player, hero: number, slot: number) => owned(owned(info.heroSoulMap, hero), slot)

export function takeOffSoul(player: Player, hero: number, slot: number): void {
  const record = slotRecord(player, hero, slot)
  const soul = player.info.soulMap[record.itemId]
  if (soul) soul.useHeroId = 0
  record.itemId = 0
}

/** The soul leaves its last wearer, and the one that was in its slot comes free. */
export function wearSoul(player: Player, hero: number, soul: SoulRecord): void {
  const slot = slotOf(soul)
  if (soul.useHeroId) takeOffSoul(player, soul.useHeroId, slot)
  takeOffSoul(player, hero, slot)
  slotRecord(player, hero, slot).itemId = soul.id
  soul.useHeroId = hero
}
