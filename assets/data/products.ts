import type { PricingRow } from '#db/PricingDB.ts'
import type { PackageRow } from '#db/packageDB.ts'
import type { RechargeRow } from '#db/RechargeDB.ts'
import type { Pair } from '#model/db.ts'

// Builders for what is sold. Packs and pricings that name their `yuan` get a row of `RechargeDB` under their own id.

export function product(id: number, name: string, price: number, type: number, parameter = id): RechargeRow {
  return { id, productName: name, productDesc: name, price, priceParameter: `goods.${id}`, type, parameter }
}

/** A gift pack: for money with `yuan`, for items with `nonPay`, else free. Unless it says otherwise it sells once. */
export function pack(id: number, name: string, commodity: Pair[], columns: Partial<PackageRow> = {}): PackageRow {
  const priceType = columns.yuan || columns.pay ? 2 : columns.nonPay ? 1 : 3
  return {
    id,
    type: 0,
    getActivityId: 0,
    name,
    label: '',
    icon: '',
    commodity,
    priceType,
    pay: columns.yuan ? id : 0,
    nonPay: [],
    quotaType: 4,
    number: 1,
    sort: id,
    unlockId: 0,
    rechargeLimit: 0,
    typeDisplay: [],
    parameterDisplay: [],
    ...columns,
  }
}

/** What it costs to unlock an activity, a pass or a fund. */
export function pricing(id: number, name: string, yuan: number, extraRewards: Pair[] = []): PricingRow {
  return { id, name, rechargeId: id, yuan, extraRewards }
}
