/*
 * Keeps a reward card with a free and a paid track, whose days open as the player logs in. The
 * card stores the number of login days and, for each track, the ID of the last claimed row;
 * `dueRewards` compares these with the table, and claims, badges and the closing mail all use its
 * answer. Buying the card just sets `recharge`, which opens the paid track from its beginning. A
 * new run settles the old card and then resets it.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { WeekCardRecord } from '#modules/NewHeroActy/messages.ts'
import {
  type ActivityRun,
  defineFeature,
  ensure,
  Goal,
  grant,
  isUnderWay,
  mailUnclaimed,
  openActivity,
  type Player,
  placeActivityOrder,
  runningActivity,
  thisRun,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Of the current run. */
    newHeroWeekCard: WeekCardRecord
  }
  interface Sales {
    newHeroWeekCard: ActivityRun
  }
}

const TEMPLATE = 36
/**
 * Copied wherever it is used, because cards are changed in place and a shared object would carry
 * one player's progress to others.
 */
const NEW_CARD: WeekCardRecord = { maxDay: 0, freeGetId: 0, payGetId: 0, recharge: false }

const cardOf = ({ notes }: Player) => notes.newHeroWeekCard

/** All activities of the template share their rows. */
function reachedDays(player: Player): Row<'newHeroActivityWeekDB'>[] {
  // The key is 3600, made from the template and not from an activity's id.
  return (DBMgr.newHeroActyWeekMap[100 * TEMPLATE] ?? []).filter(({ day }) => day <= cardOf(player).maxDay)
}

function dueRewards(player: Player) {
  // The tracks advance apart. If the free rewards of days 1 to 3 are claimed and the card is
  // bought afterwards, `payGetId` is still 0, so the paid rewards of all three days are due at
  // once.
  const { freeGetId, payGetId, recharge } = cardOf(player)
  const days = reachedDays(player)
  return [
    ...days.filter(({ ID }) => ID > freeGetId).flatMap(({ free }) => free),
    ...days.filter(({ ID }) => recharge && ID > payGetId).flatMap(({ pay }) => pay),
  ]
}

export default defineFeature({
  notes: { newHeroWeekCard: { ...NEW_CARD } },
  messages: {
    15301: player => ({ activityNewHeroWeekCardList: runningActivity(player, TEMPLATE) ? [cardOf(player)] : [] }),

    15302(player, { pAId }) {
      openActivity(player, pAId, TEMPLATE)
      const card = cardOf(player)
      // Has to be worked out before the marks below move, or nothing would be left to grant.
      const due = dueRewards(player)
      ensure(due.length > 0, '暂无可领取的奖励')
      // The last reached row becomes the mark, which relies on rows sorted by day with rising IDs.
      card.freeGetId = reachedDays(player).at(-1)?.ID ?? 0
      if (card.recharge) card.payGetId = card.freeGetId
      return { activityNewHeroWeekCard: card, ...grant(player, due) }
    },

    15303(player, { pAId }) {
      const activity = openActivity(player, pAId, TEMPLATE)
      return placeActivityOrder(player, activity, { kind: 'newHeroWeekCard', details: thisRun(player, activity) })
    },
  },
  goods: {
    newHeroWeekCard: {
      isOnSale: (player, run) => isUnderWay(player, run) && !cardOf(player).recharge,
      deliver(player) {
        cardOf(player).recharge = true
        return {}
      },
    },
  },

  /** What was earned and not claimed comes by mail. */
  newRun(player, { activityId, name }) {
    if (activityId !== TEMPLATE) return
    // The mail comes before the reset because `dueRewards` reads the card. Players who didn't buy
    // it get none, not even for unclaimed free days.
    if (cardOf(player).recharge) mailUnclaimed(player, name, dueRewards(player))
    Object.assign(cardOf(player), NEW_CARD)
  },

  onProgress(player, { goal }) {
    // Login days are counted, not calendar days, so a day without a login opens no row.
    if (goal === Goal.LOGIN_DAY) cardOf(player).maxDay++
  },

  badges(player) {
    const activity = runningActivity(player, TEMPLATE)
    return activity ? { [activity.id]: dueRewards(player).length > 0 } : {}
  },
})
