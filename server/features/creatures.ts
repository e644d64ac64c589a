/*
 * Hatches, feeds, stars up and releases a player's creatures, and picks the best ones for the
 * mountain. Feeding raises a single level per player, kept in `creaturFeedMap` under the player's
 * `uId`, while stars are counted per kind in `creaturStarMap`. The feeding request and its badge
 * both ask `nextFeeding` for the step, so they agree on item and price. Starring up and releasing
 * both give creatures up through `remove`, which insists that one stays.
 */
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { RedDotKeys } from '#managers/RedDotKeys.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { CreaturModel } from '#modules/creatur/CreaturModel.ts'
import { aptitudeSum, feedCost, releaseDropOf, starRow, WorkState } from '#modules/creatur/rules.ts'
import { allKinds, giveCreature, hatchEgg } from '#server/creatures/birth.ts'
import { creaturesOf, ownCreature } from '#server/creatures/owners.ts'
import {
  canPay,
  countOf,
  defineFeature,
  ensure,
  Goal,
  grant,
  ids,
  owned,
  type Player,
  pay,
  progress,
  rollDrop,
  row,
  seeded,
} from '#server/kit.ts'

/** So many fit onto the mountain. */
const MAX_WANDERING = 10
const GROWN_LEVEL = 8
/** The kinds take turns; a grown player has two purple ones of the first kind, to give up for its star. */
const GROWN_QUALITIES = [4, 5, 6, 3, 4, 5, 4, 3, 2, 2, 1, 3]

export default defineFeature({
  messages: {
    13471(player, { dropId }) {
      const egg = row('itemsDB', dropId)
      ensure(egg.type === ItemTypeEnums.EGG, '该道具不能孵化')
      return { creatur: hatchEgg(player, egg) }
    },

    13469({ record }) {
      const best = creaturesOf(record).toSorted((one, other) => aptitudeSum(other) - aptitudeSum(one))
      return { creaturList: best.slice(0, MAX_WANDERING).map(({ creaturNo }) => ({ creaturNo })) }
    },

    13460(player) {
      const step = nextFeeding(player)
      ensure(step, '现在不能提升灵兽等级')
      const { feed, isBreak, item, count, need } = step
      pay(player, [[item, count]])
      feed.exp += count
      // A break step raises the level whatever the experience is. Surplus experience is lost: with
      // 95 of 100 and 10 more fed, the next level starts at 0, not at 5.
      if (isBreak || feed.exp >= need) Object.assign(feed, { lv: feed.lv + 1, exp: 0 })
      progress(player, Goal.CREATURE_FEED)
    },

    13458(player, ask) {
      const { info, record, uId } = player
      const kind = row('CreaturroleDB', ask.creaturNo)
      const stars = owned(info.creaturStarMap, kind.id, '尚未拥有该灵兽')
      const step = starRow(kind.group, stars.star)
      ensure(step && stars.star < CreaturModel.getCreaturMaxStarLevel(kind.group), '已达最高星级')
      // The level compared is the player's shared feeding level, which counts as 1 while there is
      // no entry.
      ensure((info.creaturFeedMap[uId]?.lv ?? 1) >= step.limit, '灵兽等级不足')
      const isOfKind = ({ creaturGroup }: CreaturRecord) => creaturGroup === kind.group
      // `remove` leaves `creaturStarMap` alone, so a star entry does not prove that a creature of
      // the group is still there.
      ensure(creaturesOf(record).some(isOfKind), '尚未拥有该灵兽')
      const given = ids(ask.costIdList, step.starItem).map(id => ownCreature(player, id))
      const fits = (creature: CreaturRecord) => isOfKind(creature) && creature.quality === CreaturModel.starUpQuality
      ensure(given.every(fits), '该灵兽不能作为升星材料')
      // Creatures given up replace items: where a step asks for 3 and 1 creature is given, 2 times
      // `starItemNum` of the kind's item is paid.
      pay(player, [[kind.starItem, (step.starItem - given.length) * CreaturModel.starItemNum]])
      remove(player, given)
      stars.star++
    },

    13461(player, { creaturIdList }) {
      const released = ids(creaturIdList).map(id => ownCreature(player, id))
      ensure(released.length, '请选择要放生的灵兽')
      const isFree = ({ workState }: CreaturRecord) => workState === WorkState.FREE
      ensure(released.every(isFree), '驻扎在仙圃的灵兽不能放生')
      remove(player, released)
      // `released` still holds the records after `remove` has taken them out of the map, so their
      // drops can be rolled here.
      const gains = released.flatMap(creature => rollDrop(releaseDropOf(creature)))
      const { rewardMap, shareResult } = grant(player, gains)
      return { rewardItemMap: rewardMap, shareResult }
    },
  },

  badges(player) {
    const step = nextFeeding(player)
    return { [RedDotKeys.CREATURLVUP]: !!step && canPay(player, [[step.item, step.count]]) }
  },

  grow(player) {
    if (creaturesOf(player.record).length) return
    const kinds = allKinds()
    const random = seeded(1)
    for (const [index, quality] of GROWN_QUALITIES.entries()) {
      // The index wraps around: with six kinds, entries 0 and 6, both of quality 4, go to the
      // first kind. Without kinds the lookup gives undefined and nothing is handed out.
      const kind = kinds[index % kinds.length]
      if (kind) giveCreature(player, kind, quality, random)
    }
    player.info.creaturFeedMap[player.uId] = { lv: GROWN_LEVEL, exp: 0 }
  },
})

/** Nothing without a creature, and at the highest level. */
function nextFeeding(player: Player) {
  // This is the stored record itself, not a copy: the feeding request writes level and experience
  // through it.
  const feed = player.info.creaturFeedMap[player.uId]
  if (!feed || feed.lv >= CreaturModel.maxCreaturLv || !creaturesOf(player.record).length) return undefined
  return { feed, ...feedCost(feed, item => countOf(player, item)) }
}

/** Teams, the camp and the breeding house let go of them at the end of the request. */
function remove({ info, record }: Player, creatures: readonly CreaturRecord[]): void {
  for (const { id } of creatures) delete info.creaturMap?.[id]
  ensure(creaturesOf(record).length, '至少要留下一只灵兽')
}
