import type { ActivityRow } from '#db/activityDB.ts'
import type { ActivityShopRow } from '#db/activityShopDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import type { Pair } from '#model/db.ts'
import type { Num } from '#types'

/** A row of `activityDB`. Its template is its id's thousands. It repeats every so many `days`, or never ends. */
export function activity(
  id: number,
  name: Num,
  { days = 0, ...columns }: Partial<ActivityRow> & { days?: number } = {},
): ActivityRow {
  return {
    id,
    name,
    activityId: Math.floor(id / 1000),
    activityType: 1,
    parameter1: 0,
    param: [],
    label: '',
    unlockId: 0,
    parentAId: 0,
    nextActivity: 0,
    continuedTime: (days * DAY_MS) / SECOND_MS,
    circulate: days ? Circulate.REPEAT : Circulate.ONCE,
    redTipId: 0,
    sort: id,
    stage: 1,
    pricingId: 0,
    ...columns,
  }
}

/** A row of `activityShopDB`. Without a price it is free. */
export function activityGoods(
  id: number,
  getActivityId: number,
  commodity: Pair,
  price: Pair | undefined,
  columns: Partial<ActivityShopRow> = {},
): ActivityShopRow {
  return {
    id,
    getActivityId,
    commodity: [commodity],
    price: price ? [price] : [],
    shopId: 0,
    limitType: 0,
    limitQuantity: 0,
    sort: id,
    discount: 0,
    type: 1,
    limitLevel: 0,
    grade: 0,
    bubble: 0,
    ...columns,
  }
}
