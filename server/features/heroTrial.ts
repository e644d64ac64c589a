/*
 * Lets the player fight a boss that may change from day to day and keeps the best damage. 15202
 * begins a fight and stores which activity, stage and day it belongs to; 15203 ends it and works
 * from that stored state, then updates the list of fights, the best damage and the ranking.
 * beforeRequest hands the current stage to beginTrialDay, so that messages find the notes set for
 * today. Rewards and the badge compare targets reached with targets claimed.
 */
import type { Row } from '#model/db.ts'
import { readFightData } from '#server/bosses/fightData.ts'
import { shownTeam } from '#server/bosses/standings.ts'
import {
  beginTrialDay,
  reachedTargets,
  recordBest,
  stageToday,
  takeDueRewards,
  trialRanking,
} from '#server/bosses/trial.ts'
import {
  activityRun,
  amount,
  beginFight,
  defineFeature,
  endFight,
  ensure,
  grant,
  openActivity,
  type Player,
  Ret,
  row,
  runningActivity,
  toSeconds,
  whole,
} from '#server/kit.ts'

/**
 * The day is kept so that 15203 can tell a fight that was begun on an earlier one.
 */
declare module '#server/types.ts' {
  interface Fights {
    heroTrial: { activityId: number; stage: number; day: number }
  }
}

const TEMPLATE = 34
const RECORDS_KEPT = 20
/** Of the targets, a grown player has reached and claimed so many. */
const GROWN = { reached: 3, claimed: 1 }

const trialOf = (player: Player, id: unknown) => openActivity(player, id, TEMPLATE)
const running = (player: Player): Row<'activityDB'> | undefined => runningActivity(player, TEMPLATE)

/** The boss of the day in the new-hero event. Attempts cost nothing, and only the best damage counts. */
export default defineFeature({
  notes: { heroTrial: { day: 0, stage: 0, harm: 0, claimed: 0, fights: [] } },
  messages: {
    15201(player) {
      const { harm, claimed } = player.notes.heroTrial
      return { activityTrialList: running(player) ? [{ harm, maxReceivedMark: claimed }] : [] }
    },

    15202(player, { pAId, pCopyId }) {
      const activity = trialOf(player, pAId)
      const stage = stageToday(player, activity)
      // The client may still show the previous boss, so it must name the stage it means.
      ensure(stage && stage.id === whole(pCopyId), '今日的首领已经更换', Ret.OUT_OF_REACH)
      beginFight(player, 'heroTrial', {
        activityId: activity.id,
        stage: stage.id,
        day: player.notes.heroTrial.day,
      })
      return { itemNumMap: player.itemNumMap }
    },

    15203(player, ask) {
      const [harm, data] = [amount(ask.pHarm), readFightData(ask.fightData)]
      // activityId comes from the begun fight, not from the request, so the result can't be sent
      // to another activity.
      const { activityId, stage, day } = endFight(player, 'heroTrial')
      const [activity, { heroTrial }] = [row('activityDB', activityId), player.notes]
      const team = shownTeam(player.record, activity.id)
      const fight = { ...team, copyId: stage, recordTime: toSeconds(player.now), damage: harm, fightData: data }
      // Newest first; with 20 kept, the 21st pushes out the oldest.
      heroTrial.fights = [fight, ...heroTrial.fights].slice(0, RECORDS_KEPT)
      // One that was begun yesterday still ranks, but its boss pays no more.
      if (day === heroTrial.day) heroTrial.harm = Math.max(heroTrial.harm, harm)
      recordBest(player, activity, harm, team)
      // After a fight of the same day this equals the stored best. For one begun the day before,
      // 800 against a stored 500 answers 800 while 500 stays stored.
      return { activityTrial: { harm: Math.max(heroTrial.harm, harm) }, rewardMap: null }
    },

    15204: (player, { pAId }) => trialRanking(player, trialOf(player, pAId)),

    15205(player, { pAId }) {
      trialOf(player, pAId)
      const due = takeDueRewards(player)
      ensure(due.length > 0, '暂无可领取的奖励')
      return { ...grant(player, due), maxReceivedMark: player.notes.heroTrial.claimed }
    },

    15206(player, { pAId }) {
      trialOf(player, pAId)
      return { recordList: player.notes.heroTrial.fights }
    },
  },

  fightRuns: {
    heroTrial(player) {
      const activity = running(player)
      return activity ? activityRun(player, activity).begin : 0
    },
  },

  newRun(player, { activityId }) {
    if (activityId === TEMPLATE) player.notes.heroTrial.fights = []
  },

  beforeRequest(player) {
    const activity = running(player)
    // With no activity running, or no stage today, the id is 0.
    beginTrialDay(player, (activity && stageToday(player, activity)?.id) ?? 0)
  },

  badges(player) {
    const activity = running(player)
    // Both sides are numbers of targets: 3 reached and 1 claimed light the badge.
    return activity ? { [activity.id]: reachedTargets(player) > player.notes.heroTrial.claimed } : {}
  },

  grow(player) {
    const activity = running(player)
    const stage = activity && stageToday(player, activity)
    if (!stage) return
    const harm = stage.target[GROWN.reached - 1] ?? 0
    beginTrialDay(player, stage.id)
    // Set after beginTrialDay, so that whatever it does to the notes can't undo these values.
    Object.assign(player.notes.heroTrial, { harm, claimed: GROWN.claimed })
    recordBest(player, activity, harm, shownTeam(player.record, activity.id))
  },
})
