/*
 * Turns things the player can spare into others: parts into equipment, spare fragments and
 * artifacts into a yield item, and ornaments into a new one by chance. The handlers check first,
 * then `pay`, then `grant`, and what comes out is worked out from the tables and not from the
 * request. The two conversions share `convert` and differ in what they accept as spare. Each
 * melted ornament also earns a milestone item, which 11806 trades for a certain reward.
 */
import { isDeepStrictEqual } from 'node:util'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import {
  gainsOf,
  heroesWithAllStars,
  milestone,
  ORNAMENTS_AT_ONCE,
  ornamentItem,
  ornamentQuality,
  planOneKey,
  type Surplus,
  spareOrnaments,
  synthesisTerms,
  unitYield,
  yieldItem,
} from '#modules/EquipCompose/rules.ts'
import { BagPage, type Item } from '#modules/newbag/items.ts'
import {
  chance,
  count,
  countOf,
  defineFeature,
  ensure,
  ensureUnlocked,
  entries,
  Goal,
  grant,
  ids,
  type Player,
  pay,
  progress,
  row,
  whole,
} from '#server/kit.ts'

/** What a failed synthesis gives back for each ornament. */
const CONSOLATION = { [ItemEnums.SHENCUI]: 5 }

export default defineFeature({
  messages: {
    10506(player, ask) {
      const { id } = row('itemsDB', ask.itemId)
      const times = count(ask.num)
      const parts = DBMgr.itemEquip(id)?.composeItemsID ?? []
      // An item without a recipe gets an empty list and fails here, as does one with a single
      // part.
      ensure(parts.length > 1, '该装备不能合成')
      pay(player, parts, times)
      progress(player, Goal.EQUIPMENT_FORGED, times)
      return grant(player, [[id, times]])
    },

    // The request names only the gains, so the plan is made again here, and must come out the same.
    10507(player, { type, itemMap }) {
      const changes = planOneKey(DBMgr.equipCompose[whole(type)] ?? [], item => countOf(player, item))
      const gains = gainsOf(changes)
      // The comparison covers the order of the gains as well as their items and counts. If the bag
      // has changed since the client made its plan, nothing is paid.
      ensure(gains.length && isDeepStrictEqual(gains, entries(itemMap, count)), '材料已变化，请重试')
      // Negative changes are what the plan uses up: a change of -9 is paid as 9. Positive ones are
      // left out here.
      pay(
        player,
        [...changes].flatMap(([item, change]) => (change < 0 ? [[item, -change]] : [])),
      )
      progress(
        player,
        Goal.EQUIPMENT_FORGED,
        gains.reduce((sum, [, pieces]) => sum + pieces, 0),
      )
      return grant(player, gains)
    },

    13750(player, { heroMap }) {
      // Fragments are spare only when their hero has all stars.
      const spare = heroesWithAllStars(player.info).map(({ debrisItemsID }) => debrisItemsID)
      return convert(player, 'fragments', heroMap, ({ id }) => spare.includes(id))
    },

    13751(player, { weaponMap }) {
      ensureUnlocked(player, Feature.ARTIFACT_WORKSHOP)
      return convert(player, 'artifacts', weaponMap, ({ bagType }) => bagType === BagPage.ARTIFACTS)
    },

    11802(player, { idList }) {
      const chosen = ids(idList, ORNAMENTS_AT_ONCE.max)
      const melted = spareOrnaments(player.info).filter(({ id }) => chosen.includes(id))
      const [first] = melted
      // Equal lengths prove that each chosen id is a spare ornament of the player: of five chosen
      // with one not spare, only four are found. `first` also rules out an empty choice.
      ensure(first && melted.length === chosen.length && melted.length >= ORNAMENTS_AT_ONCE.min, '请放入可合成的饰品')
      const quality = ornamentQuality(first.configId)
      ensure(
        melted.every(({ configId }) => ornamentQuality(configId) === quality),
        '饰品的品质不同',
      )
      const terms = synthesisTerms(quality, melted.length)
      pay(player, { [ItemEnums.COIN]: terms.coins })
      // Ornaments are single records with ids and not counted items, so they are removed from
      // their map directly.
      for (const id of chosen) delete player.info.ornamentsMap[id]
      // Granted before the roll, so a failure brings the milestone closer, too.
      grant(player, { [milestone().item]: melted.length })
      if (!chance(terms.chance)) {
        // The consolation is multiplied by the ornaments melted: four of them give back 20.
        const { itemNumMap, rewardMap } = grant(player, CONSOLATION, melted.length)
        return { succeed: false, itemNumMap, returnItemMap: rewardMap }
      }
      // The first ornament alone decides which one is made. The others only have to share its
      // quality.
      const { itemNumMap, shareResult } = grant(player, {
        [ornamentItem(row('ornamentsDB', first.configId).synthesisResult)]: 1,
      })
      return { succeed: true, itemNumMap, ornaments: shareResult.addOrnamentsList?.[0] }
    },

    11806(player) {
      const { item, threshold, reward } = milestone()
      pay(player, { [item]: threshold })
      const { itemNumMap, shareResult } = grant(player, { [reward]: 1 })
      return { itemNumMap, addOrnamentsList: shareResult.addOrnamentsList ?? [] }
    },
  },
})

function convert(player: Player, surplus: Surplus, counts: unknown, isSpare: (item: Item) => boolean) {
  const spent = entries(counts, value => whole(value, 1))
  const items = spent.map(([id, times]) => ({ item: row('itemsDB', id), times }))
  // The length is checked as well because `every` is true for an empty list. An item that yields
  // nothing is refused, so it cannot be spent for no return.
  ensure(items.length && items.every(({ item }) => isSpare(item) && unitYield(surplus, item) > 0), '该道具不能转换')
  pay(player, spent)
  // Three items that yield 10 each and two that yield 40 each make 110, granted as one sum.
  const total = items.reduce((sum, { item, times }) => sum + times * unitYield(surplus, item), 0)
  const { rewardMap, shareResult } = grant(player, { [yieldItem(surplus)]: total })
  return { itemNumMap: rewardMap, shareResult }
}
