/*
 * Turns recharge points into a chain of treasures that are made one after another. The row after
 * the last one made gives both the cost and the reward, so the request and the badge rest on the
 * same lookup.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { canPay, defineFeature, ensure, ensureUnlocked, grant, isUnlocked, type Player, pay } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The last treasure that was made from recharge points. */
    accumulateRechargeId: number
  }
}

const BADGE = 65

/**
 * Steps are reached by id plus one, so the ids must run without gaps. A new player at 0 gets row
 * 1, and a missing row ends the chain.
 */
const nextStep = ({ notes }: Player) => DBMgr.data.accumulateRechargeDB[notes.accumulateRechargeId + 1]

function isClaimable(player: Player): boolean {
  const step = nextStep(player)
  return step !== undefined && isUnlocked(player, Feature.RECHARGE_REWARDS) && canPay(player, step.consume)
}

export default defineFeature({
  notes: { accumulateRechargeId: 0 },
  messages: {
    13901: ({ notes: { accumulateRechargeId } }) => ({ accumulateRechargeId }),

    13902(player) {
      ensureUnlocked(player, Feature.RECHARGE_REWARDS)
      const step = nextStep(player)
      ensure(step, '仙宝已全部炼成')
      pay(player, step.consume)
      const { shareResult } = grant(player, step.reward)
      player.notes.accumulateRechargeId = step.id
      return { accumulateRechargeId: step.id, shareResult }
    },
  },
  badges: player => ({ [BADGE]: isClaimable(player) }),
})
