import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

/** The templates of the secret realm's activities, which belong to no hub. */
const TEMPLATES = [41, 46, 47]
const NO_GROUP = 0

/** The secret realm's event that is open now. */
export function getActivity(): Pick<Row<'activityDB'>, 'id' | 'label'> | undefined {
  return SceneModel.activityOPenList(NO_GROUP, true).find(({ activityId }) => TEMPLATES.includes(activityId))
}

/** The first offer of the event's shop that is called out and not sold out. */
export function getShopBubbleData(): Row<'activityShopDB'> | undefined {
  const event = getActivity()?.id
  const bought = UserModel.instance.activityShopBuyMap
  return Object.values(DBMgr.data.activityShopDB).find(
    ({ id, getActivityId, bubble, limitQuantity }) =>
      getActivityId === event && bubble > 0 && (bought[id]?.buyNum ?? 0) < limitQuantity,
  )
}
