/*
 * Runs two funds that unlock rewards by progress, one by the player's level and one by the highest
 * storey he reached. Both go through the same functions and differ in the Fund object passed in.
 * Each fund is split into stages, and a stage's rows carry a free and a paid reward. An order is
 * placed first; its delivery later marks the stage as active in the player's notes, where claims
 * are recorded too.
 */
import { Stage } from '#common/claims.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Rows } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import {
  FUND_PERIOD,
  type FundStageRecord,
  freeRewardStage,
  isStageOpen,
  paidRewardStage,
} from '#modules/growthFund/rules.ts'
import {
  defineFeature,
  ensure,
  grant,
  openActivity,
  type Player,
  placeActivityOrder,
  runningActivity,
  whole,
} from '#server/kit.ts'
import '#modules/growthFund/messages.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** By the fund's template and the stage. */
    growthFunds: ById<ById<FundStageRecord>>
  }
  interface Sales {
    fundStage: { template: number; stage: number }
  }
}

/**
 * What sets one fund apart from the other: the activity template, the rows by stage and the number
 * that these rows are measured against. Since stages is a function, the tables are read at each
 * call and not while the module loads.
 */
interface Fund {
  template: number
  stages(): Rows<FundRow[]>
  progress(player: Player): number
}

const gradeFund: Fund = {
  template: 8,
  stages: () => DBMgr.activityFundStageMap(FUND_PERIOD),
  progress: ({ info }) => info.baseInfo.userLv,
}
const guixuFund: Fund = {
  template: 20,
  stages: () => DBMgr.activityGuiXuFundStageMap(FUND_PERIOD),
  progress: ({ info }) => info.maxStorey,
}
const funds = [gradeFund, guixuFund]

/**
 * Object keys are strings. Without the conversion the comparisons with === against numeric stage
 * ids would find nothing.
 */
const stagesOf = (fund: Fund) =>
  Object.entries(fund.stages()).map(([stage, rows]): [number, FundRow[]] => [Number(stage), rows])

/**
 * Returns the stored record itself, so what callers change in it is kept. Missing levels are
 * created on the way, which means that even a mere look writes an untouched record into the notes.
 */
function recordOf({ notes }: Player, { template }: Fund, stageId: number): FundStageRecord {
  notes.growthFunds[template] ??= {}
  const records = notes.growthFunds[template]
  records[stageId] ??= { stageId, activeState: 0, commonInfoMap: {}, vipInfoMap: {} }
  return records[stageId]
}

/** Rows of an open stage whose free or paid reward waits. */
function dueIn(player: Player, fund: Fund, [stage, rows]: [number, FundRow[]]) {
  const record = recordOf(player, fund, stage)
  const progress = fund.progress(player)
  return {
    free: rows.filter(row => freeRewardStage(row, record, progress) === Stage.CLAIMABLE),
    paid: rows.filter(row => paidRewardStage(row, record, progress) === Stage.CLAIMABLE),
  }
}

/**
 * A stage is on sale when it exists, is open at the player's progress and hasn't been bought. An
 * unknown stage ends at the first condition, so no record is created for it.
 */
function isStageOnSale(player: Player, fund: Fund, stage: number): boolean {
  const rows = stagesOf(fund).find(([id]) => id === stage)?.[1]
  return rows !== undefined && isStageOpen(rows, fund.progress(player)) && !recordOf(player, fund, stage).activeState
}

function showFund(player: Player, fund: Fund, activityId: unknown) {
  openActivity(player, activityId, fund.template)
  const records = stagesOf(fund).map(([stage]) => [stage, recordOf(player, fund, stage)])
  return { activityFundMap: Object.fromEntries(records) as ById<FundStageRecord> }
}

function claimStage(player: Player, fund: Fund, ask: { activityId?: unknown; stageId?: unknown }) {
  openActivity(player, ask.activityId, fund.template)
  const stageId = whole(ask.stageId)
  const stage = stagesOf(fund).find(([id]) => id === stageId)
  ensure(stage, '阶段不存在')
  const { free, paid } = dueIn(player, fund, stage)
  ensure(free.length + paid.length > 0, '暂无可领取的奖励')
  const record = recordOf(player, fund, stageId)
  // Free and paid claims are kept in separate maps, so a row whose free reward was taken early can
  // still give its paid one after the purchase.
  for (const { id } of free) record.commonInfoMap[id] = true
  for (const { id } of paid) record.vipInfoMap[id] = true
  return grant(player, [...free.flatMap(row => row.freeReward), ...paid.flatMap(row => row.paidReward)])
}

function orderStage(player: Player, fund: Fund, ask: { activityId?: unknown; stageId?: unknown }) {
  const activity = openActivity(player, ask.activityId, fund.template)
  // Nothing is booked yet. These details come back to the fundStage goods below, which use them to
  // check the sale and to deliver.
  const details = { template: fund.template, stage: whole(ask.stageId) }
  return placeActivityOrder(player, activity, { kind: 'fundStage', details })
}

/**
 * A template that neither fund has yields gradeFund, so callers needn't deal with undefined.
 */
const fundOf = (template: number) => funds.find(fund => fund.template === template) ?? gradeFund

export default defineFeature({
  notes: { growthFunds: {} },
  messages: {
    13615: (player, { activityId }) => showFund(player, gradeFund, activityId),
    13616: (player, ask) => claimStage(player, gradeFund, ask),
    13617: (player, ask) => orderStage(player, gradeFund, ask),
    14086: (player, { activityId }) => showFund(player, guixuFund, activityId),
    14087: (player, ask) => claimStage(player, guixuFund, ask),
    14088: (player, ask) => orderStage(player, guixuFund, ask),
  },
  goods: {
    fundStage: {
      isOnSale: (player, { template, stage }) => isStageOnSale(player, fundOf(template), stage),
      deliver(player, { template, stage }) {
        // Delivery only flips the state. The paid rewards are collected through claimStage, hence
        // the empty result.
        recordOf(player, fundOf(template), stage).activeState = 1
        return {}
      },
    },
  },

  /** A fund counts as bought, and other offers come before it, while it has no stage to sell. */
  afterRequest(player) {
    for (const fund of funds) {
      const activity = runningActivity(player, fund.template)
      if (!activity) continue
      // Progress can open a further stage after the earlier ones were bought, and the entry is
      // then removed again. In the other case ??= sets 1 but keeps a count that is already there.
      if (stagesOf(fund).some(([stage]) => isStageOnSale(player, fund, stage)))
        delete player.info.rechargeMap[activity.id]
      else player.info.rechargeMap[activity.id] ??= 1
    }
  },

  badges(player) {
    const flags = funds.flatMap(fund => {
      const activity = runningActivity(player, fund.template)
      const isDue = stagesOf(fund).some(stage => Object.values(dueIn(player, fund, stage)).flat().length > 0)
      // Without a running activity there is no id to use as the key, so the fund adds no entry at
      // all.
      return activity ? [[activity.id, isDue] as const] : []
    })
    return Object.fromEntries(flags)
  },
})
