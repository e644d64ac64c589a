import { platform } from '#engine'
import type { ById } from '#model/LoginSnapshot.ts'
import type { ArenaResult } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { storedRecord } from '#utils/storedRecord.ts'
import type { ArenaInfo } from './messages.ts'

declare module '#types' {
  interface Events {
    /** The player's rank is another than at his last visit. */
    ARENARANKCHANGE: [change: RankChange]
  }
}

export interface RankChange {
  oldCurrRank: number
  currRank: number
  oldMaxHighRank: number
  maxHighRank: number
  /** For a rank that he never held before. */
  reward?: ById<number>
}

type Ranks = Pick<ArenaInfo, 'currRank' | 'maxHighRank'>

const key = () => `${UserModel.instance.uId}arena`

/** The ranks that the device remembers of the last visit. What can't be read counts as no visit. */
function readSnapshot(): Ranks | undefined {
  const { currRank, maxHighRank } = storedRecord(key())
  return typeof currRank === 'number' && typeof maxHighRank === 'number' ? { currRank, maxHighRank } : undefined
}

function writeSnapshot({ currRank, maxHighRank }: Ranks): void {
  platform.storage.set(key(), JSON.stringify({ currRank, maxHighRank: maxHighRank || currRank }))
}

/**
 * Compares the player's rank with that of his last visit, and answers what he is to be told. `result` is a challenge or
 * sweep since then, and `beatenRank` the rank that his opponent held.
 */
export function compareRanks(info: Ranks, result: ArenaResult | undefined, beatenRank: number): RankChange | undefined {
  const last = readSnapshot()
  if (!last) {
    writeSnapshot(info)
    return undefined
  }
  const ranks = { oldCurrRank: last.currRank, oldMaxHighRank: last.maxHighRank, maxHighRank: info.maxHighRank }
  if (result) {
    // Somebody else may have taken the opponent's rank during the fight: then the player has not risen.
    const hasRisen = result.win && beatenRank < last.currRank && info.currRank < last.currRank
    if (!hasRisen) return undefined
    writeSnapshot(info)
    const reward = result.mhrRewardMap ?? {}
    return { ...ranks, currRank: beatenRank, ...(Object.keys(reward).length && { reward }) }
  }
  if (last.currRank === info.currRank) return undefined
  writeSnapshot(info)
  return { ...ranks, currRank: info.currRank }
}
