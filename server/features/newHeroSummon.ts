/*
 * Runs the hero draws of an activity: a request pays, rolls one or ten times against the current
 * pool and hands over heroes and artifacts. One record in the notes holds the current pool, the
 * countdown to the featured hero and the count of draws. Those draws are spent on exchanges, each
 * of which gives a fixed prize and moves on to the next pool. Handlers fetch the record through
 * `recordOf`, which first makes sure that its pool belongs to the running activity.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { CallGodRecord } from '#modules/NewHeroActy/messages.ts'
import type { DrawnArtifact } from '#modules/summon/messages.ts'
import { type Price, toPrice } from '#modules/summon/rules.ts'
import { isArtifact } from '#modules/weaponSummon/rules.ts'
import { giveDrawn, tellLegends } from '#server/heroPools.ts'
import {
  defineFeature,
  ensure,
  fields,
  flag,
  Goal,
  grant,
  isUnlocked,
  openActivity,
  type Player,
  pay,
  pick,
  progress,
  row,
  runningActivity,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    newHeroSummon: CallGodRecord
  }
}

type Activity = Row<'activityDB'>

const TEMPLATE = 33

/** The pools of an activity, in the order in which its exchanges lead through them. */
const poolsOf = ({ id }: Activity) => DBMgr.callTypes[id] ?? []

/** The player's record. An activity with other pools than the last one begins its counts anew. */
function recordOf(player: Player, activity: Activity): CallGodRecord {
  const record = player.notes.newHeroSummon
  const pools = poolsOf(activity)
  const [first] = pools
  // Any pool of the activity counts as a match, so a player who has moved on to a later pool keeps
  // it. Without pools the record stays as it is. The player's three switches outlast the change.
  if (first && !pools.some(({ id }) => id === record.cardPoolId)) {
    Object.assign(record, { cardPoolId: first.id, nextNeedNum: first.guarantee ?? 0, getMinimumRewardNum: 0 })
  }
  return record
}

export default defineFeature({
  notes: {
    newHeroSummon: {
      cardPoolId: 0,
      nextNeedNum: 0,
      getMinimumRewardNum: 0,
      blue: false,
      purple: false,
      callRed: true,
    },
  },
  messages: {
    15101(player) {
      const activity = runningActivity(player, TEMPLATE)
      return { activityCallGodList: activity ? [recordOf(player, activity)] : [] }
    },

    15102: (player, { pAId }) => draw(player, openActivity(player, pAId, TEMPLATE), 1),
    15103: (player, { pAId }) => draw(player, openActivity(player, pAId, TEMPLATE), 10),

    15104(player, { pAId }) {
      const activity = openActivity(player, pAId, TEMPLATE)
      const record = recordOf(player, activity)
      const pools = poolsOf(activity)
      const pool = row('CallDB', record.cardPoolId)
      record.getMinimumRewardNum -= activity.param[1] ?? 0
      ensure(record.getMinimumRewardNum >= 0, '求仙次数不足')
      grant(player, [toPrice(prizesOf(pool.minimumGuarantee1 ?? 0)[0])])
      // The last pool has no successor and stays current. `indexOf` compares objects, so `row` has
      // to give the same object that `poolsOf` lists; otherwise its -1 would lead back to the
      // first pool.
      record.cardPoolId = (pools[pools.indexOf(pool) + 1] ?? pool).id
      return { activityCallGodList: [record] }
    },

    15105(player, ask) {
      const record = recordOf(player, openActivity(player, ask.pAId, TEMPLATE))
      // The three switches are picked out by name and turned into booleans, so other fields of the
      // request can't overwrite the pool or the counts.
      const { blue, purple, callRed } = fields(ask.selfSetting)
      Object.assign(record, { blue: flag(blue), purple: flag(purple), callRed: flag(callRed) })
      return { activityCallGodList: [record] }
    },
  },

  /** One exchange is due. */
  grow(player) {
    if (!isUnlocked(player, Feature.NEW_HERO_SUMMON)) return
    const activity = runningActivity(player, TEMPLATE)
    // `recordOf` may set the count to 0 when it changes the pool, so it has to run before the
    // value is assigned.
    if (activity) recordOf(player, activity).getMinimumRewardNum = activity.param[1] ?? 0
  },
})

const prizesOf = (drop: number) => row('dropDB', drop).itemid

function draw(player: Player, activity: Activity, times: 1 | 10) {
  const record = recordOf(player, activity)
  // Read once before the loop: all ten rolls use the same pool, and ten cost `consumeTen` once,
  // not ten times `consumeOne`.
  const { consumeOne, consumeTen } = row('CallDB', record.cardPoolId)
  pay(player, [firstPrice(times === 1 ? consumeOne : consumeTen)])
  const addWeaponResultList: DrawnArtifact[] = []
  // Artifacts are reported in a list of their own, and `showIdx` keeps their place among the
  // draws: an artifact on the third roll gets 2.
  for (let showIdx = 0; showIdx < times; showIdx++) {
    const [item, count] = rollOne(record)
    if (isArtifact(item)) {
      const { rewardMap } = grant(player, [[item, count]])
      addWeaponResultList.push({ addWeapon: true, additemNumMap: rewardMap, showIdx })
    } else giveDrawn(player, { card: item, hero: DBMgr.heroItemIdToRoleId(item), weight: 0 }, { ...record })
  }
  record.getMinimumRewardNum += times
  progress(player, Goal.SUMMON, times)
  tellLegends(player)
  // `player.shareResult` is read last, after the loop and `tellLegends` have had their chance to
  // add to it.
  return { activityCallGod: record, shareResult: { ...player.shareResult, addWeaponResultList } }
}

const firstPrice = (prices: Row<'CallDB'>['consumeOne']): Price => {
  const [first] = prices
  return toPrice(Array.isArray(first) ? first : [])
}

/** By the odds that the pool's window shows, until the featured hero is due. He starts the count anew. */
function rollOne(record: CallGodRecord): Price {
  const { role, guarantee = 0 } = row('CallDB', record.cardPoolId)
  // The featured hero is the first prize of the pool's first drop group.
  const featured = toPrice(prizesOf(role[0]?.[0] ?? 0)[0])
  const isDue = record.nextNeedNum <= 1
  const [drop = 0] = pick(role, ([, weight]) => int(weight))
  const drawn = isDue ? featured : toPrice(pick(prizesOf(drop), ([, , weight]) => int(weight)))
  // With a guarantee of 50 the countdown starts at 50, and 49 rolls without the hero bring it to
  // 1, so the 50th gives him. Drawing him earlier by luck also sets it back to 50.
  record.nextNeedNum = drawn[0] === featured[0] ? guarantee : record.nextNeedNum - 1
  return drawn
}
