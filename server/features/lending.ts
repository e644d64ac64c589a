/*
 * Handles applications from other players to borrow a player's creatures. Open applications lie in
 * the shared world, while lease counts and the wish to agree to all are in the owner's notes. The
 * owner lists his creatures, looks at who applies for one, and agrees or refuses singly or all at
 * once; agreeing goes through `agree`, refusing through `dropApplications`. Both kinds of
 * agreement build their reply with `replyOf`.
 */
import { Verdict } from '#modules/creatur/breeding/messages.ts'
import { isOnTeam } from '#modules/creatur/rules.ts'
import { agree, applicationsTo, dropApplications, lendingRewards, REWARDS_PER_DAY } from '#server/creatures/lending.ts'
import { creaturesOf, faceOf, ownCreature } from '#server/creatures/owners.ts'
import { defineFeature, ensure, flag, type Reward, sumItems, whole } from '#server/kit.ts'

const UNSEEN_APPLICATIONS_BADGE = 29

export default defineFeature({
  notes: { lending: { agreesToAll: false, leases: {}, nextBotTime: 0 } },
  world: { applications: { lastId: 0, open: [] } },
  messages: {
    /** Those with new applications come first, then the best. */
    13450(player) {
      const { uId, info, notes, record } = player
      const unseen = applicationsTo(player).filter(({ isSeen }) => !isSeen)
      const creaturList = creaturesOf(record)
        .map(creature => ({
          ...creature,
          uId,
          leaseNum: notes.lending.leases[creature.id] ?? 0,
          redPoint: unseen.some(({ creaturId }) => creaturId === creature.id),
          upStage: Number(isOnTeam(info.teamMap, creature.id)),
        }))
        .sort((one, other) => Number(other.redPoint) - Number(one.redPoint) || other.quality - one.quality)
      const extraRewardNum = lendingRewards.left(player, REWARDS_PER_DAY)
      return { creaturList, aotoAgree: notes.lending.agreesToAll, extraRewardNum }
    },

    13451(player, ask, turn) {
      const { id: wanted } = ownCreature(player, ask.creaturId)
      const creaturApplyList = applicationsTo(player).flatMap(({ id, applicant, creaturId }) => {
        // Applications for other creatures, and those whose applicant can't be found, are left out
        // of the list.
        const role = creaturId === wanted && turn.role(applicant)
        return role ? { id, ...faceOf(role) } : []
      })
      return { creaturApplyList }
    },

    13453(player, { applyId, state }) {
      const application = applicationsTo(player).find(({ id }) => id === whole(applyId))
      ensure(application, '该申请已失效')
      if (whole(state, Verdict.AGREE, Verdict.REFUSE) === Verdict.AGREE) return replyOf([agree(player, application)])
      dropApplications(player, ({ id }) => id === application.id)
      return {}
    },

    13465(player, { state }) {
      if (!flag(state)) {
        dropApplications(player, ({ owner }) => owner === player.uId)
        return {}
      }
      // An agreement may end other applications, so each is looked up anew.
      const rewards: (Reward | undefined)[] = []
      // The head of the list is read again after each agreement. The loop ends only because
      // `agree` takes the application it handled off the list, which any change there must keep
      // up.
      for (let [next] = applicationsTo(player); next; [next] = applicationsTo(player)) rewards.push(agree(player, next))
      return { dealState: rewards.length > 0, ...replyOf(rewards) }
    },

    13463({ notes }, { state }) {
      notes.lending.agreesToAll = flag(state)
    },

    13473(player, ask) {
      // Looked up among the player's own creatures first, so that he can mark only applications
      // for what is his.
      const { id } = ownCreature(player, ask.creaturId)
      for (const application of player.editWorld('applications').open)
        application.isSeen ||= application.creaturId === id
    },
  },

  afterRequest(player) {
    // Runs after requests, so that applications for a creature the owner no longer has don't stay
    // open.
    dropApplications(player, ({ owner, creaturId }) => owner === player.uId && !player.info.creaturMap?.[creaturId])
  },

  badges: player => ({ [UNSEEN_APPLICATIONS_BADGE]: applicationsTo(player).some(({ isSeen }) => !isSeen) }),
})

function replyOf(rewards: readonly (Reward | undefined)[]) {
  // An agreement may bring no reward, which leaves undefined in the list.
  const paid = rewards.filter(reward => reward !== undefined)
  const items = paid.flatMap(({ rewardMap }) => Object.entries(rewardMap))
  // Equal items from several agreements are summed into one map, while `shareResult` is that of
  // the first reward. Without any reward the reply adds nothing, though `dealState` in 13465 is
  // still true.
  return paid[0] ? { rewardItemMap: sumItems(items), shareResult: paid[0].shareResult } : {}
}
