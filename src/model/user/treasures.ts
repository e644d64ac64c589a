import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { tellOnce } from '#managers/db/notices.ts'
import { type Growth, treasurePairs } from '#managers/db/treasures.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { write } from '#utils/patch.ts'
import type { GubaoRecord, GubaoResult } from '../LoginSnapshot.ts'
import type { UserModel } from '../UserModel.ts'

/** Takes in one treasure, or those that a reply brought. */
export function updateGubaoMap({ gubaoMap }: UserModel, value: GubaoRecord | readonly GubaoResult[] | undefined): void {
  const records = Array.isArray(value) ? value.flatMap(result => result.addGubao ?? []) : value ? [value] : []
  for (const record of records) write(gubaoMap, `${record.id}`, record)
  AttMgr.gubaoAttrDirty = true
}

/** Some treasures are held for a time only. */
export function isHadGubao({ gubaoMap, servertime }: UserModel, id: Num): boolean {
  const held = gubaoMap[id]
  if (!held) return false
  const row = DBMgr.data.GubaoDB[id]
  if (!row) tellOnce(`找不到古宝:${id}`)
  return row !== undefined && (!row.time || !held.expireTime || held.expireTime > servertime)
}

export function getSumGuBaoStar({ gubaoMap }: UserModel): number {
  return Object.values(gubaoMap).reduce((sum, { starLv }) => sum + int(starLv), 0)
}

/** The ids of the owned treasures of a type. */
export function getGubaoTypeList({ gubaoMap }: UserModel, type: number): string[] {
  return Object.keys(gubaoMap).filter(id => DBMgr.data.GubaoDB[id]?.type === type)
}

/** A treasure's attributes by name; nothing when the tables lack one of them. */
export function gubaoAtts(treasure: Growth): Record<string, number> | undefined {
  const pairs = treasurePairs(treasure)
  return pairs.length === DBMgr.data.GubaoDB[treasure.id]?.attribute.length ? Object.fromEntries(pairs) : undefined
}
