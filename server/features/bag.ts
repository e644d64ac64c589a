/*
 * Turns items of the bag into what they hold: chests, hourglasses, hero pieces, chests with a
 * choice, and eggs. Apart from eggs, each handler works out the gains first and hands them to
 * exchange, which takes the used items, grants the gains and shapes the reply.
 */
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { MINUTE } from '#koru/utils/time.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Item, piecesPerResult } from '#modules/newbag/items.ts'
import { hatchEgg } from '#server/creatures/birth.ts'
import { poolOf } from '#server/heroPools.ts'
import {
  count,
  defineFeature,
  ensure,
  entries,
  grant,
  type Items,
  legendsAmong,
  type Player,
  pay,
  rollDrop,
  row,
  sumItems,
  tellWorld,
} from '#server/kit.ts'
import { ensureSoulsFit } from '#server/souls.ts'

export default defineFeature({
  messages: {
    10301(player, ask) {
      const item = row('itemsDB', ask.itemId)
      const times = count(ask.itemNum)
      if (item.type === ItemTypeEnums.EGG) {
        // Eggs bypass exchange: each is hatched on its own, so no items are listed as dropped.
        for (let hatched = 0; hatched < times; hatched++) hatchEgg(player, item)
        return { dropItemMap: {}, shareResult: player.shareResult }
      }
      // contentsOf runs before exchange is entered, so an item that can't be opened is refused
      // before anything is paid.
      const gains = exchange(player, item, times, contentsOf(player, item, times))
      const itemIdList = legendsAmong(Object.keys(gains.dropItemMap))
      if (itemIdList.length) tellWorld(player, ChatNews.CHEST, { itemIdList })
      return gains
    },

    10308(player, ask) {
      const item = itemOfType(ask.itemId, ItemTypeEnums.PIECES)
      const times = count(ask.synNum)
      // Making 3 results at 50 pieces each uses up 150 pieces.
      return exchange(player, item, times * piecesPerResult(item), [[item.param[1] ?? 0, times]])
    },

    10307(player, { itemId, positionMap }) {
      const chest = itemOfType(itemId, ItemTypeEnums.CHOICE_CHEST)
      // Positions count from 1, the list from 0.
      return openChoiceChests(player, chest, positionMap, position => chest.param2?.[position - 1])
    },

    10309(player, { itemId, heroMap }) {
      const chest = itemOfType(itemId, ItemTypeEnums.HERO_CHEST)
      const cards = poolOf(player, chest.param[0] ?? 0).map(({ card }) => card)
      // The card is the client's word, so it must be in the chest's pool.
      return openChoiceChests(player, chest, heroMap, card => (cards.includes(card) ? [card, 1] : undefined))
    },
  },
})

function itemOfType(id: unknown, type: number): Item {
  const item = row('itemsDB', id)
  ensure(item.type === type, '该道具不能这样使用')
  return item
}

function contentsOf({ info }: Player, { type, param: [drop = 0, seconds = 0] }: Item, times: number): Items {
  if (type === ItemTypeEnums.CHEST) return rollDrop(drop, times)
  ensure(type === ItemTypeEnums.HOURGLASS, '该道具不能直接使用')
  const checkpoint = DBMgr.data.ThreadCheckpointsDB[info.mainLineInfoResult.maxCheckpointId]
  ensure(checkpoint, '通关第一关后才能使用')
  // The reward is per minute: 2 hourglasses of 1800 seconds give it 60 times.
  return sumItems(checkpoint.timeReward, (times * seconds) / MINUTE)
}

function openChoiceChests(
  player: Player,
  chest: Item,
  picks: unknown,
  choiceOf: (key: number) => readonly (number | string)[] | undefined,
) {
  const picked = entries(picks, count)
  const gains = picked.flatMap(([key, times]) => {
    const choice = choiceOf(key)
    ensure(choice, '没有这个选项')
    return Object.entries(sumItems([choice], times))
  })
  // Without this, an empty choice would go through as an exchange of 0 chests.
  ensure(picked.length, '请先选择奖励')
  return exchange(
    player,
    chest,
    picked.reduce((sum, [, times]) => sum + times, 0),
    gains,
  )
}

function exchange(player: Player, { id }: Item, used: number, gains: Items) {
  pay(player, [[id, used]])
  const { rewardMap, shareResult } = grant(player, gains)
  // Comes last, as it looks at the player with the gains already his.
  ensureSoulsFit(player)
  return { dropItemMap: rewardMap, shareResult }
}
