/*
 * Runs the server side of a daily expedition over a map of nodes, kept in notes.penglai. 12001
 * starts the day's run, and the player then moves on by victory (12009, then 12006), by sweep
 * (12010) or by stepping onto a peaceful node (12007). These three ways of moving end in stepOnto,
 * after the node's reward or gift has been given. Health, stamina, hired helpers and guards'
 * wounds carry over from node to node, so a request changes what the next one finds.
 */
import { Stage } from '#common/claims.ts'
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { EventKind } from '#modules/penglai/EventKind.ts'
import type { NodeAnswer, NodeEvent } from '#modules/penglai/messages.ts'
import {
  boxStage,
  canSweep,
  eventOf,
  idsOf,
  isRunFinished,
  nodeOf,
  reviveCost,
  staminaPrices,
  withId,
} from '#modules/penglai/rules.ts'
import {
  beginFight,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  entries,
  flag,
  grant,
  isUnlocked,
  type Player,
  pay,
  periodStart,
  rollDrop,
  row,
  whole,
} from '#server/kit.ts'
import {
  beginRun,
  describeRun,
  EMPTY_RUN,
  ensureUnderWay,
  heal,
  hire,
  openEvent,
  peopleAt,
  reachableEvent,
  setStamina,
  stepOnto,
} from '#server/towers/penglaiRun.ts'
import { WHOLE } from '#utils/num.ts'

declare module '#server/types.ts' {
  // Carries the node from 12009 to 12006. The result is booked for the node where the fight began,
  // and the closing request is not asked for it.
  interface Fights {
    penglai: { nodeId: number }
  }
}

const BOUGHT_STAMINA = 5
const GROWN_RUNS = 3
const Badge = { REWARD_BOX: 16 } as const

/** The guards' drop is the second parameter of a fight, after its kind. */
const lootOf = (entry: NodeEvent) => rollDrop(eventOf(entry)?.parameter[1] ?? 0)

/**
 * Turns a percentage from the tables into health on the scale where WHOLE is full: 30 gives 0.3 *
 * WHOLE, and a missing parameter gives 0.
 */
const share = (parameter: number | undefined) => ((parameter ?? 0) / 100) * WHOLE

/**
 * Shared by 12009 and 12010, so a fight and a sweep accept the same nodes: within reach and held
 * by guards.
 */
function fightAt(player: Player, nodeId: unknown): NodeEvent {
  const entry = reachableEvent(player, nodeId)
  ensure(eventOf(entry)?.type === EventKind.FIGHT, '这里没有守卫')
  return entry
}

/** What a node gives whoever steps onto it, by its kind. The others only let him pass. */
const gifts: Readonly<Partial<Record<number, (player: Player, entry: NodeEvent, ask: Choice) => Partial<NodeAnswer>>>> =
  {
    [EventKind.CHEST](player, entry) {
      // The reward map goes out as dropItemMap, the name a node's answer uses; the other gains
      // keep theirs.
      const { rewardMap: dropItemMap, ...gains } = grant(player, rollDrop(eventOf(entry)?.parameter[0] ?? 0))
      return { dropItemMap, ...gains }
    },
    // Helps the living alone. With a parameter of 30, someone at 0.8 * WHOLE ends at WHOLE and not
    // at 1.1 * WHOLE, while someone at 0 stays there, because raising the fallen is left to the
    // shrine and to 12008.
    [EventKind.SPRING]: (player, entry) =>
      heal(player, health => (health > 0 ? Math.min(WHOLE, health + share(eventOf(entry)?.parameter[0])) : 0)),
    // The reverse of the spring: whoever has health left keeps it unchanged, and whoever stands at
    // 0 rises with the given share.
    [EventKind.SHRINE]: (player, entry) => heal(player, health => health || share(eventOf(entry)?.parameter[0])),
    [EventKind.HIRE]: (player, entry, { roleId }) => ({ expeditionMercenary: hire(player, entry, whole(roleId)) }),
    [EventKind.STRENGTHEN](player, entry, { strengthenId }) {
      const { expedition } = player.notes.penglai
      const chosen = whole(strengthenId)
      // The choice has to be among those this node offers. The lists hold ids as text, hence the
      // template string around the number.
      ensure(idsOf(entry.strengthenIdList).includes(`${chosen}`), DBMgr.getLang(1592 /* 请选择一个道具 */))
      // A choice the run already has is not entered twice, and the step still succeeds.
      if (!idsOf(expedition.strengthenIdList).includes(`${chosen}`))
        expedition.strengthenIdList = withId(expedition.strengthenIdList, chosen)
      return { strengthenIdList: expedition.strengthenIdList }
    },
    // The second parameter is the node itself, so the stamina comes from the stored node and not
    // from the request. A node without the field adds 0.
    [EventKind.DEW](player, { stamina = 0 }) {
      setStamina(player, player.notes.penglai.expedition.stamina + stamina)
      return {}
    },
  }

interface Choice {
  readonly roleId?: unknown
  readonly strengthenId?: unknown
}

/** Health as a fight left it, of those who can have taken part. */
function readHealth(sent: unknown, keep: (id: number, health: number) => void): void {
  // Values are read with 0 and WHOLE as their bounds. Which ids count is left to keep, since
  // heroes, helpers and guards are looked up in different places.
  for (const [id, health] of entries(sent, value => whole(value, 0, WHOLE))) keep(id, health)
}

export default defineFeature({
  notes: { penglai: EMPTY_RUN },
  messages: {
    12001(player) {
      ensureUnlocked(player, Feature.PENGLAI)
      const today = periodStart(player, 'day')
      // A run belongs to the day it began. Opening the map again on that day finds the same run,
      // with its progress intact.
      if (player.notes.penglai.began !== today) beginRun(player, today)
      // Fills in heroes that have no expedition health yet, such as those won since the last
      // visit. The operator passes over 0, so a fallen hero is not revived by opening the map.
      for (const hero of Object.values(player.info.heroMap)) hero.expeditionHp ??= WHOLE
      return describeRun(player)
    },

    12002(player, { id }) {
      const { expedition } = player.notes.penglai
      const box = row('ExpeditionExploreRewardDB', id)
      ensure(boxStage(expedition, box) === Stage.CLAIMABLE, '还不能领取')
      // The box is marked in the run that boxStage reads, so a second request no longer finds it
      // claimable.
      expedition.rewardIdList = withId(expedition.rewardIdList, box.id)
      return { itemNumMap: grant(player, box.reward).itemNumMap, expedition }
    },

    12003(player) {
      const { expedition } = player.notes.penglai
      // Prices are listed by the number of purchases already made: with buyStamina at 2 the third
      // price applies. Past the end of the list there is no price, and the check below reports the
      // limit.
      const price = staminaPrices()[expedition.buyStamina]
      ensureUnderWay(player)
      ensure(expedition.mapId > 0 && !isRunFinished(expedition), DBMgr.getLang(1938 /* 今日的探索已经完成 */))
      ensure(price, DBMgr.getLang(1493 /* 超过了可购买的次数 */))
      const { itemNumMap } = pay(player, [price])
      // Counted after pay, so a payment that fails does not move the player on to the next price.
      expedition.buyStamina++
      setStamina(player, expedition.stamina + BOUGHT_STAMINA)
      return { itemNumMap, expedition }
    },

    12004: (player, { nodeId }) => ({ monsterMap: peopleAt(player, openEvent(player, nodeId)) }),

    12005(player, { id }) {
      const { expedition, nodes } = player.notes.penglai
      // The shop is the one at the node nodeOf finds for the run. The request names the goods but
      // not the node, so nothing can be bought from afar.
      const entry = nodes[nodeOf(expedition)]
      ensureUnderWay(player)
      const goods = row('ExpeditionEventShopDB', id)
      // The trailing entry adds no condition in practice, since a missing node has no goods; it
      // tells the compiler that entry exists from here on.
      ensure(idsOf(entry?.shopIdList).includes(`${goods.id}`) && entry, '这里没有这件商品')
      ensure(!idsOf(entry.buyShopIdList).includes(`${goods.id}`), '商品已售出')
      // One price and one commodity are used, the first of each list, even where a row holds more.
      pay(player, goods.price.slice(0, 1))
      entry.buyShopIdList = withId(entry.buyShopIdList, goods.id)
      const { rewardMap, itemNumMap } = grant(player, goods.commodity.slice(0, 1))
      return { dropItemMap: rewardMap, itemNumMap, updateNodeList: [entry] }
    },

    // As for every step, stamina is taken with the victory: a fight that is lost or broken off costs none.
    12009(player, { nodeId }) {
      beginFight(player, 'penglai', { nodeId: fightAt(player, nodeId).id })
      return { itemNumMap: player.itemNumMap }
    },

    12006(player, ask) {
      const { nodeId } = endFight(player, 'penglai')
      const { expedition, mercenaryMap, wounds } = player.notes.penglai
      // Looked up again after the fight, because the run may have changed since 12009 and the node
      // must still be within reach.
      const entry = reachableEvent(player, nodeId)
      const guards: ById<number> = {}
      readHealth(ask.heroIdToHpMap, (id, health) => {
        const hero = player.info.heroMap[id]
        if (hero) hero.expeditionHp = health
      })
      readHealth(ask.mIdToHpMap, (id, health) => {
        const hero = mercenaryMap[id]
        if (hero) hero.currHp = health
      })
      // Ids outside the node's lineup are dropped, so the stored wounds name guards of this node
      // and nobody else.
      readHealth(ask.monsterIdToHpMap, (id, health) => {
        if (DBMgr.data.ExpeditionLineupDB[entry.lineupId ?? 0]?.ranks.includes(id)) guards[id] = health
      })
      // Stored before the result is looked at, so the damage done in a lost fight remains for the
      // next attempt. The new record replaces the previous one as a whole.
      wounds[nodeId] = guards
      // A defeat ends here, with health and wounds already written but no loot and no step.
      if (!flag(ask.fightRes)) return { win: false, dropItemMap: null, itemNumMap: player.itemNumMap, expedition }
      const { rewardMap, itemNumMap } = grant(player, lootOf(entry))
      stepOnto(player, entry)
      return { win: true, dropItemMap: rewardMap, itemNumMap, expedition }
    },

    12007(player, ask) {
      const entry = reachableEvent(player, ask.nodeId)
      // A node without an event counts as a barrier and is refused. Guards are refused too, as
      // their nodes are passed through 12006 or 12010.
      const kind = eventOf(entry)?.type ?? EventKind.BARRIER
      ensure(kind !== EventKind.FIGHT && kind !== EventKind.BARRIER, '此路不通')
      // The gift comes before the step, so an invalid choice fails while the player is still where
      // he was. Kinds without a gift yield undefined, which adds nothing to the answer.
      const gift = gifts[kind]?.(player, entry, ask)
      const updateNodeList = stepOnto(player, entry)
      return { ...gift, expedition: player.notes.penglai.expedition, updateNodeList }
    },

    12008(player) {
      ensureUnderWay(player)
      const [item, count] = reviveCost()
      // Healing comes before payment because its result shows whether anybody was raised. An empty
      // result stops the request before pay is reached. Those with health left keep it as it is.
      const healed = heal(player, health => health || WHOLE)
      const raised = Object.keys({ ...healed.heroIdToHpMap, ...healed.mercenaryIdToHpMap })
      ensure(raised.length > 0, DBMgr.getLang(1526 /* 没有需要复活的英雄 */))
      return { ...pay(player, [[item, count]]), ...healed }
    },

    12010(player, { nodeId }) {
      const entry = fightAt(player, nodeId)
      const event = eventOf(entry)
      // A sweep takes no health and opens no fight; what it needs is enough completed runs for
      // this event, which grow supplies for a grown player.
      ensure(event && canSweep(event, player.notes.penglai.completeNum), '还不能碾压')
      const { rewardMap, itemNumMap } = grant(player, lootOf(entry))
      stepOnto(player, entry)
      return { dropItemMap: rewardMap, itemNumMap }
    },
  },

  fightRuns: { penglai: player => periodStart(player, 'day') },

  badges(player) {
    const { expedition } = player.notes.penglai
    const waits = Object.values(DBMgr.data.ExpeditionExploreRewardDB).some(
      box => boxStage(expedition, box) === Stage.CLAIMABLE,
    )
    return { [Badge.REWARD_BOX]: waits && isUnlocked(player, Feature.PENGLAI) }
  },

  grow(player) {
    player.notes.penglai.completeNum = GROWN_RUNS
  },
})
