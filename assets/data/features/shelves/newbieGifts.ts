/*
 * Describes each newcomers' gift once and splits it in two: a row for the shelf and a product for
 * the payment. `gift` makes both under one id, and the last two lists take them apart for their
 * tables.
 */
import type { NewBagRow } from '#db/newBagDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ProductType } from '#enums/ProductType.ts'
import type { Pair } from '#model/db.ts'
import * as Get from '../../mainLine/loot.ts'
import { product } from '../../products.ts'

interface Gift extends Partial<NewBagRow> {
  yuan: number
  /** What it would cost elsewhere. */
  worth: number
}

/** A row of `newBagDB`, and the product of the same id that is paid for it. */
function gift(id: number, name: string, commodity: Pair[], { yuan, worth, ...columns }: Gift) {
  // `yuan` and `worth` are taken out beforehand, so they don't end up as columns. The remaining
  // columns are spread last and replace the defaults, as `limitQuantity: 2` replaces 1.
  const row: NewBagRow = {
    id,
    type: 1,
    name,
    label: '超值',
    commodity,
    limitQuantity: 1,
    price1: id,
    price2: worth,
    rechargeLimit: 0,
    unlockId: 0,
    sort: id,
    ...columns,
  }
  // The product's id is the row's `price1`; the yuan go only to the product, and the row shows
  // `worth` as `price2`.
  return { row, product: product(id, name, yuan, ProductType.NEWBIE_GIFT) }
}

const gifts = [
  gift(58_321, '求仙起步', [Get.summons(10), Get.hourglasses(2), Get.coins(50_000)], { yuan: 12, worth: 98 }),
  gift(58_322, '修行有成', [Get.essence(80), Get.fragmentChests(20), Get.coins(100_000)], {
    yuan: 30,
    worth: 168,
    limitQuantity: 2,
  }),
  gift(58_323, '灵兽相伴', [Get.fineEggs(2), Get.spiritFruit(100), Get.springWater(20)], {
    yuan: 30,
    worth: 168,
    unlockId: Feature.CREATURES,
  }),
  gift(58_324, '群仙来聚', [Get.invitations(1), Get.summons(30), Get.jade(980)], {
    yuan: 98,
    worth: 648,
    rechargeLimit: 30,
  }),
]

export const newbieGifts = gifts.map(({ row }) => row)
export const newbieProducts = gifts.map(one => one.product)
