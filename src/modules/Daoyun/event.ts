import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import { getRankList } from './rules.ts'

// The event that brings the beasts, one for each term, and its shop.

/** The templates of the secret realm's activities, which belong to no hub. */
const TEMPLATES = [41, 46, 47]
const NO_GROUP = 0
const SHOP = 106

const OPEN = { color: '#4bde53', color2: '#000000' }
const WAITING = { color: '#e7e3d5', color2: '#26334f' }

/** The secret realm's event that is open now. */
export function getActivity(): Pick<Row<'activityDB'>, 'id' | 'label'> | undefined {
  const open = SceneModel.activityOPenList(NO_GROUP, true).find(({ activityId }) => TEMPLATES.includes(activityId))
  if (open) {
    DaoyunModel.activityId = open.id
    DaoyunModel.stageId = DBMgr.data.activityDB[open.id]?.stage ?? 1
  }
  return open
}

/** When a copy has its term, with the colours of the text and of its outline. */
export function getOpenHours(copyId: Num): { str: string; color: string; color2: string } {
  const rotation = getRankList()
  const placeOf = (id: Num | undefined) => rotation.findIndex(one => sameId(one, id))
  const steps = (placeOf(copyId) - placeOf(DaoyunModel.info?.currCopyId) + rotation.length) % rotation.length
  if (steps === 0) return { str: '当前开放中...', ...OPEN }
  const term = (DBMgr.data.activityDB[DaoyunModel.activityId]?.continuedTime ?? 0) * SECOND_MS
  const wait = DaoyunModel.activityEndTime - UserModel.instance.servertime + (steps - 1) * term
  return { str: `开放时间:${Tool.formatDate(Math.max(0, wait))}`, ...WAITING }
}

let shopOf: { activityId: number; rows: Row<'activityShopDB'>[] } | undefined

/** What the open event sells, in the order of its shop. */
export function getShopDB(): readonly Row<'activityShopDB'>[] {
  const { activityId } = DaoyunModel
  if (shopOf?.activityId !== activityId) {
    const rows = Object.values(DBMgr.data.activityShopDB)
      .filter(({ shopId, getActivityId }) => shopId === SHOP && getActivityId === activityId)
      .sort((one, other) => one.sort - other.sort)
    shopOf = { activityId, rows }
  }
  return shopOf.rows
}

/** The first offer of the event's shop that is called out and not sold out. */
export function getShopBubbleData(): Row<'activityShopDB'> | undefined {
  const bought = DaoyunModel.shopData?.activityShopBuyMap ?? UserModel.instance.activityShopBuyMap
  return getShopDB().find(({ id, bubble, limitQuantity }) => bubble > 0 && (bought[id]?.buyNum ?? 0) < limitQuantity)
}
