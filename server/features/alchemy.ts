/*
 * Lets guild members learn recipes and refine them into items, with a chance of success that
 * depends on the herbs used. Learning uses up the recipe's item and marks it as known; refining
 * needs that mark. A refining joins the recipe's own herbs with those the player adds, pays for
 * all tries, and then rolls each try by itself.
 */
import { Feature } from '#enums/Feature.ts'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import {
  type Herbs,
  herbsOf,
  MAX_REFININGS,
  needsOf,
  SLOTS,
  stateOf,
  successRate,
  sumElements,
} from '#modules/alchemy/rules.ts'
import { ownGuild } from '#server/guilds/guilds.ts'
import {
  count,
  countOf,
  defineFeature,
  ensure,
  ensureUnlocked,
  entries,
  grant,
  type Player,
  pay,
  row,
} from '#server/kit.ts'

const KNOWN = 1
const { canUnlock } = GameEnum.AlchemyListStateEnum
/** The recipes that a grown player knows. */
const GROWN_RECIPES = [1, 3, 4]

export default defineFeature({
  messages: {
    13550(player, { prescriptId }) {
      const recipe = row('CompoundDB', prescriptId)
      ensureAtWork(player)
      ensure(stateIn(player, recipe.id) === canUnlock, '无法研习此丹方')
      pay(player, [[recipe.parameter, 1]])
      player.info.panaceaPrescriptMap[recipe.id] = { state: KNOWN }
    },

    13551(player, { prescriptId, num, paramMap }) {
      const recipe = row('CompoundDB', prescriptId)
      const times = count(num, MAX_REFININGS)
      const own = herbsOf(recipe)
      // The recipe's own herbs take their slots first, and the player's may fill only what is
      // left.
      const added: Herbs[] = entries(paramMap, count, SLOTS - own.length)
      ensureAtWork(player)
      ensure(player.info.panaceaPrescriptMap[recipe.id]?.state === KNOWN, '尚未学会此丹方')
      for (const [herb] of added) {
        const isHerb = row('itemsDB', herb).type === ItemTypeEnums.HERB
        // A herb that the recipe already contains is refused as an addition, as is anything that
        // is not a herb.
        ensure(isHerb && !own.some(([one]) => one === herb), '药材有误')
      }
      const herbs = [...own, ...added]
      // All tries are paid for before any is rolled, so failed ones use up their herbs too.
      pay(player, [...herbs, ...recipe.consume], times)
      const rate = successRate(needsOf(recipe), sumElements(herbs))
      // The rate is out of 1,000: at 250 a try succeeds when the draw is below 250, about one time
      // in four.
      const successNum = Array.from({ length: times }, () => Math.random() * 1000 < rate).filter(Boolean).length
      // Without a success nothing is granted and the map stays empty.
      return { successNum, rewardItemMap: successNum ? grant(player, recipe.itemsId, successNum).rewardMap : {} }
    },
  },

  grow({ info }) {
    for (const recipe of GROWN_RECIPES) info.panaceaPrescriptMap[recipe] = { state: KNOWN }
  },
})

/** Only members of a guild have a furnace. */
function ensureAtWork(player: Player): void {
  ensureUnlocked(player, Feature.ALCHEMY)
  ownGuild(player)
}

function stateIn(player: Player, recipe: number): number {
  return stateOf(row('CompoundDB', recipe), player.info.panaceaPrescriptMap, item => countOf(player, item))
}
