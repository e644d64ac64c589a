/*
 * Opens a bag, buys from the shop and the trader, and trades in the artifact workshop. The hero
 * shop and the workshop first gather their currency through stockUp, then spend it on another tab
 * of the same shop. shop is exported as well as listed in the table.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { buy, enterShop, held, openInBag } from '../belongings.ts'
import { stuck } from '../finger.ts'
import { goTo, tap, tapIfShown, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, main } from '../screen.ts'

const { NEWBAG, BUYITEM, SHOP, TRADER, WORKSHOPYIBAO } = UIEnums
const [COIN_BAG, TRAVEL_BAG] = [7001, 7002]

const DEAREST_FRAGMENTS = 200
/** From then on the shop has essence. */
const ESSENCE_LEVEL = 10
const ARTIFACT_PRICE = 300

/**
 * Buys until at least count are held, and does nothing when that is so already. With 150 held and
 * 200 wanted it goes on buying, and may end above 200.
 */
async function stockUp(item: number, count: number): Promise<void> {
  while (held(item) < count) {
    const before = held(item)
    await buy(item)
    // A purchase that adds nothing would make the loop endless, so it stops with an error instead.
    if (held(item) === before) throw stuck(`The shop sells no more of item ${item}`)
  }
}

/** The day's gift. */
export async function shop(): Promise<void> {
  await enterShop()
  await buy(COIN_BAG)
}

export default {
  bag: {
    needs: [],
    // The bag must be held and also usable at present, as an item can have conditions of its own.
    isDue: () => held(TRAVEL_BAG) > 0 && SceneModel.checkItemUseCondition(TRAVEL_BAG),
    sends: [10301],
    async play() {
      await openInBag(TRAVEL_BAG)
      await tapIn(NEWBAG, 'use/btnOpen')
    },
  },
  shop: { needs: [Feature.SHOP], sends: [11302], play: shop },
  'hero shop': {
    needs: [Feature.HERO_SHOP],
    isDue: () => held(ItemEnums.JINGPO) > 0 && UserModel.instance.userLv >= ESSENCE_LEVEL,
    sends: [11302],
    async play() {
      await enterShop()
      // Bought up to the dearest price first, so the first offer can be paid for whichever
      // fragments it shows.
      await stockUp(ItemEnums.JINGPO, DEAREST_FRAGMENTS)
      await tap(`${SHOP}:btns/view/content/btn7`, firstIn(`${SHOP}:scrollView`), `${BUYITEM}:btnBuy`)
    },
  },
  trader: {
    needs: [Feature.TRADER],
    sends: [11305],
    async play() {
      await goTo('city')
      await tap(main('bg/yuan/btn_shop'), `${TRADER}:slots/slot0/btn_common_red`)
    },
  },
  'artifact workshop': {
    needs: [Feature.ARTIFACT_WORKSHOP],
    sends: [13752, 13751],
    async play() {
      await enterShop()
      await stockUp(ItemEnums.SHENCUI, ARTIFACT_PRICE)
      await tap(`${SHOP}:btns/view/content/btn8`, firstIn(`${SHOP}:scrollView`))
      // The purchase dialog doesn't have to come up, so its button is pressed only where it is
      // there.
      await tapIfShown(`${BUYITEM}:btnBuy`)
      await tapIn(SHOP, 'btnFenJie')
      await tap(firstIn(`${WORKSHOPYIBAO}:scrollView`), `${WORKSHOPYIBAO}:btnConvert`)
    },
  },
} satisfies Routines
