import { platform } from '#engine'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { Global } from '#src/Global.ts'
import { num } from '#utils/num.ts'

// What the last fight against the boss of the secret realm brought, kept on this device.

export interface RealmResult {
  /** 0 for none. */
  rank: number
  damage: number
  percent: number
}

/** The rank holds for a copy; the other figures for one of its difficulties. */
const rankKey = () => `${Global.openId}daoyunRank${DaoyunModel.info?.currCopyId ?? 0}`
const resultKey = () => `${rankKey()}${DaoyunModel.info?.hard ?? 0}`

export function lastRealmResult(): RealmResult {
  const [rank = 0, damage = 0, percent = 0] = readList(platform.storage.get(resultKey()))
  return { rank: num(platform.storage.get(rankKey()) || rank), damage, percent }
}

export function storeRealmResult({ rank, damage, percent }: RealmResult): void {
  platform.storage.set(resultKey(), JSON.stringify([rank, damage, percent]))
  platform.storage.set(rankKey(), String(rank))
}

function readList(text: string | null | undefined): number[] {
  try {
    const list: unknown = JSON.parse(text || '[]')
    return Array.isArray(list) ? list.map(value => num(value)) : []
  } catch {
    return []
  }
}
