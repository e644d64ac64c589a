import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'

const SLOTS = 6

type Soul = SoulRecord & { addTime?: number }

const sortKeys: Record<string, (soul: Soul, quality: number, slot: number, suite: number) => number> = {
  quality: ({ initAttrNum, lv }, quality, slot, suite) =>
    1_000_000 * quality + 100_000 * (SLOTS - slot) + 1000 * suite + 100 * initAttrNum + lv,
  lv: ({ initAttrNum, lv }, quality, slot, suite) =>
    100_000 * lv + 10_000 * quality + 1000 * (SLOTS - slot) + 10 * suite + initAttrNum,
  time: ({ addTime = 0 }) => addTime,
}

export class SoulModel {
  /** Sorts soul ids in place, the highest first. */
  static sort(ids: number[], key: string, reverse = false): void {
    const rank = (id: number) => {
      const soul = UserModel.instance.soulMap[id]
      const { quality = 0, param: [slot = 0, suite = 0] = [] } = DBMgr.data.itemsDB[soul?.itemId ?? 0] ?? {}
      return (soul && sortKeys[key]?.(soul, quality, slot, suite)) ?? 0
    }
    const ranks = new Map(ids.map(id => [id, rank(id)]))
    ids.sort((a, b) => ranks.get(b)! - ranks.get(a)!)
    if (reverse) ids.reverse()
  }
}
