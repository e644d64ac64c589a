import { TreasureKind, TreasureSkillType } from '#enums/TreasureKind.ts'
import type { Row } from '#model/db.ts'
import type { ById, GubaoRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import { AttMgr } from '../AttMgr.ts'
import { DBMgr } from '../DBMgr.ts'
import { treasurePairs } from '../db/treasures.ts'
import { type AttrMap, addPairs } from './sums.ts'

const { FOR_ALL, LIMITED } = TreasureSkillType
/** What limited skills go by. */
const limits: Readonly<Record<number, 'occupation' | 'racialType'>> = { 1: 'occupation', 2: 'racialType' }

/** The map that the cached attributes were summed from. */
let cachedFor: ById<GubaoRecord> | undefined
/** When the first of the treasures in that sum runs out. */
let cachedUntil = 0

/** What treasures give to every hero. Only the player's own are cached, and only they can have run out. */
export function gubaoBaseAtts(treasures: ById<GubaoRecord>): AttrMap {
  const user = UserModel.instance
  if (!user.logindata || treasures !== user.gubaoMap) return sumTreasures(Object.values(treasures))
  if (!AttMgr.gubaoBaseAttMap || AttMgr.gubaoAttrDirty || cachedFor !== treasures || user.servertime >= cachedUntil) {
    const held = Object.values(treasures).filter(({ id }) => user.isHadGubao(id))
    AttMgr.gubaoBaseAttMap = sumTreasures(held)
    cachedUntil = Math.min(...held.map(({ expireTime }) => expireTime || Number.POSITIVE_INFINITY))
    AttMgr.gubaoAttrDirty = false
    cachedFor = treasures
  }
  return AttMgr.gubaoBaseAttMap
}

function sumTreasures(treasures: readonly GubaoRecord[]): AttrMap {
  return addPairs({}, treasures.flatMap(treasurePairs))
}

/** What the skills of ancient treasures give to this hero. One with a condition counts as often as that was met. */
export function gubaoSkillAtts(hero: Num, treasures: ById<GubaoRecord> = {}, met: ById<{ effectNum: number }> = {}) {
  const sums: AttrMap = {}
  for (const { id, starLv } of Object.values(treasures)) {
    const treasure = DBMgr.data.GubaoDB[id]
    const skill =
      treasure?.type === TreasureKind.ANCIENT ? DBMgr.data.GubaoSkillDB[treasure.skill + starLv - 1] : undefined
    if (!skill || !appliesTo(hero, skill)) continue
    const count = met[skill.id]
    const times = skill.conditionType ? (count?.effectNum ?? 0) : count ? 0 : 1
    if (times > 0) addPairs(sums, skill.attributeParameter, value => int(value) * times)
  }
  AttMgr.gubaoSkillAttrMap ??= {}
  AttMgr.gubaoSkillAttrMap[hero] = sums
  return sums
}

function appliesTo(hero: Num, { skillType, skillParameter: [kind, value] }: Row<'GubaoSkillDB'>): boolean {
  const column = skillType === LIMITED ? limits[int(kind)] : undefined
  return skillType === FOR_ALL || (column !== undefined && DBMgr.data.RoleDB[hero]?.[column] === int(value))
}

/** The shares by which the stars of the player's active treasures raise their common level. */
export function getActiveGuBaoStarAttr(): AttrMap {
  const { ActiveGubaoStarUpDB } = DBMgr.data
  const sums = addPairs({}, Object.values(ActiveGubaoStarUpDB)[0]?.Attribute, () => 0)
  for (const { star } of Object.values(UserModel.instance.activeGubaoMap)) {
    addPairs(sums, ActiveGubaoStarUpDB[star]?.Attribute)
  }
  return sums
}

export function getActiveGuBaoAttr(): AttrMap {
  const raises = getActiveGuBaoStarAttr()
  const level = DBMgr.data.ActiveGubaoLvUpDB[UserModel.instance.activeGubaoLv]?.Attribute ?? []
  return Object.fromEntries(level.map(([key, value]) => [key, raiseByStars(key, int(value), raises)]))
}

/** A value of the active treasures' level with its share of their stars. Whole numbers keep 1005 from becoming 1004. */
export function raiseByStars(key: string, value: number, raises: AttrMap): number {
  return Math.floor((value * (WHOLE + (raises[`${key}Per`] ?? 0))) / WHOLE)
}

/** What the reached steps of treasure suites give. */
export function getGuBaoSuiteAttr(suites: ById<{ star: number }>): AttrMap {
  const sums: AttrMap = {}
  for (const [id, { star }] of Object.entries(suites)) {
    const row = DBMgr.data.GubaoSuiteDB[id]
    row?.suiteLevel.forEach((needed, step) => {
      if (needed <= star) addPairs(sums, row[`suiteAttribute${step + 1}`]?.slice(0, 1))
    })
  }
  return sums
}
