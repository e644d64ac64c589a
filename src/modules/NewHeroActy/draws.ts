import type { Node } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { showPrice } from '#modules/summon/looks.ts'
import type { DrawResult } from '#modules/summon/messages.ts'
import { type Price, toPrice } from '#modules/summon/rules.ts'
import type { Answer } from '#types'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

// What the event's summon and the window of its results have in common.

/** The pool that the player draws from now; none before the server has told his state. */
export function currentPool(): Row<'CallDB'> | undefined {
  return DBMgr.data.CallDB[NewHeroActyModel.summonRspdData.cardPoolId ?? 0]
}

function drawPrice(pool: Row<'CallDB'>, isTen: boolean): Price {
  const [first] = isTen ? pool.consumeTen : pool.consumeOne
  return toPrice(Array.isArray(first) ? first : [])
}

/** On the buttons of one draw and of ten. */
export function showDrawPrices(one: Node, ten: Node): void {
  const pool = currentPool()
  if (!pool) return
  showPrice(one.need('cost/iconImg'), one.need('cost/valueLbl'), drawPrice(pool, false))
  showPrice(ten.need('cost/iconImg'), ten.need('cost/valueLbl'), drawPrice(pool, true))
}

/** Whether the player can pay a draw; if not, he is shown where to get what he lacks. */
export function canDraw(isTen: boolean): boolean {
  const pool = currentPool()
  return pool !== undefined && TipMgr.checkItem(...drawPrice(pool, isTen))
}

/** The artifacts take their places among the heroes. */
function mergeResults({ addHeroRetList, addWeaponResultList }: Answer<15102>['shareResult']): DrawResult[] {
  const results: DrawResult[] = [...(addHeroRetList ?? [])]
  for (const artifact of addWeaponResultList ?? []) results.splice(artifact.showIdx, 0, artifact)
  return results
}

/** The new state is kept, whatever has become of the window that asked. */
export function sendDraw(
  isTen: boolean,
  drawn: (results: DrawResult[]) => void,
  { retries = 0, refused }: { retries?: number; refused?: () => void } = {},
): void {
  const keep = ({ activityCallGod, shareResult }: Answer<15102>) => {
    NewHeroActyModel.summonRspdData = activityCallGod
    drawn(mergeResults(shareResult))
  }
  Http.send(isTen ? 15103 : 15102, { pAId: NewHeroActyModel.getSummonActyId() }, keep, retries, refused)
}
