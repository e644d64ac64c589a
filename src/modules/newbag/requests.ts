import { Http } from '#koru/net/Http.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { Num } from '#types'
import type { Item } from './items.ts'

export interface Drops {
  dropItemMap: ById<number>
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    /** Uses so many of an item. */
    10301: { ask: { itemId: number; itemNum: number }; answer: Drops }
    /** Opens chests to choose from: the picks by position from 1 on, or by hero card. */
    10307: { ask: { itemId: Num; positionMap: ById<number> }; answer: Drops }
    10309: { ask: { itemId: Num; heroMap: ById<number> }; answer: Drops }
    /** Puts pieces together so many times. */
    10308: { ask: { itemId: number; synNum: number }; answer: Drops }
  }
  interface Events {
    /** The bag's contents have changed behind its back. */
    UPDATENEWBAG: []
  }
}

export function useItem({ id }: Item, count: number, done: () => void): void {
  Http.send(10301, { itemId: id, itemNum: count }, showingDrops(done))
}

export function composeItem({ id }: Item, times: number, done: () => void): void {
  Http.send(10308, { itemId: id, synNum: times }, showingDrops(done))
}

/** The reward shows even if the window that asked is gone. */
export function showingDrops(done: () => void): (reply: Drops) => void {
  return ({ dropItemMap, shareResult }) => {
    TipMgr.modifyRewardDataTip(dropItemMap, shareResult)
    RedMgr.updateRed(RedMgr.BAG)
    done()
  }
}
