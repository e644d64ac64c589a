/*
 * Lets a player station creatures in the slots of a camp and send them to gather ore at the points
 * of his own home or of others. A creature goes from free to stationed to gathering: 13703
 * stations it, 13706 puts it to work, and recall or the settling before a request ends the work.
 * The camp's slots hold creature ids, while running work is kept with the deposits in the shared
 * homes, so the two are matched by creature id. Rewards wait in the camp's harvest until 13708
 * pays them out.
 */
import { Feature } from '#enums/Feature.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { campThresholds, POINTS, refreshPrice } from '#modules/creatur/gathering/rules.ts'
import { aptitudeSum, isOnTeam, WorkState } from '#modules/creatur/rules.ts'
import {
  beginGathering,
  finishGatherings,
  gatheringsOf,
  oreMapOf,
  stationedOf,
  stopGathering,
} from '#server/creatures/homes.ts'
import { botsAround, creaturesOf, faceOf, nameOf, ownCreature } from '#server/creatures/owners.ts'
import { newDeposit, openHome, ownerOf, visitHome } from '#server/creatures/visits.ts'
import {
  Counter,
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  isBot,
  type Player,
  pay,
  pickSome,
  progress,
  Ret,
  totalOf,
  whole,
} from '#server/kit.ts'

const Badge = { HARVEST: 62, SLOT_EMPTY: 63, CREATURE_IDLE: 126 } as const
const GATHERINGS_PER_DAY = 40
const gatherings = new Counter('gathering.begun', 'day')
const NEARBY = { homes: 5, realHomes: 3, cooldownMs: 30 * SECOND_MS }
const GROWN_GATHERINGS = 6

export default defineFeature({
  notes: { camp: { slots: {}, harvest: {}, log: [], nearby: [], nextSearchTime: 0 } },
  world: { homes: {} },
  messages: {
    13708(player) {
      // The grant has to come before the harvest is emptied, or it would pay out an empty map.
      const { rewardMap, shareResult } = grant(player, player.notes.camp.harvest)
      player.notes.camp.harvest = {}
      return { itemMap: rewardMap, shareResult }
    },

    13700(player, { uId }) {
      const owner = ownerOf(player, whole(uId))
      const oreMap = oreMapOf(player, visitHome(player, owner))
      return {
        oreMap,
        userName: nameOf(owner),
        freeNum: idleCreatures(player).length,
        totalNum: stationedOf(player.record).length,
        extraNum: gatherings.left(player, GATHERINGS_PER_DAY),
      }
    },

    /** Every point that nobody gathers gets a new ore. */
    13701(player) {
      ensureUnlocked(player, Feature.CREATURES)
      // Payment comes before the ores change, so a refusal leaves the home as it was.
      pay(player, [refreshPrice()])
      const home = openHome(player, player.record)
      // A point without any deposit counts as idle too and is filled again. A point with a
      // gathering keeps its ore, because the work is stored in that deposit and would be lost with
      // it.
      for (const point of POINTS) if (!home.ores[point]?.gathering) home.ores[point] = newDeposit(player.record)
      return { oreMap: oreMapOf(player, home) }
    },

    13710(player, ask) {
      const { deposit } = depositAt(player, ask.uId, ask.point)
      // The client names the ore it has shown. If the point got another one in the meantime, the
      // reply would describe something the player didn't ask about.
      ensure(deposit.oreId === whole(ask.oreId), '这里的资源已经变了', Ret.OUT_OF_REACH)
      const { gathering } = deposit
      return {
        creaturList: stationedOf(player.record).map(creature => ({ ...creature, uId: player.uId })),
        creatur: gathering && { ...gathering.creature, uId: gathering.uId },
        collectName: gathering?.userName,
        collectuId: gathering?.uId,
      }
    },

    13706(player, ask) {
      const { home, deposit } = depositAt(player, ask.collectUId, ask.collectPoint)
      const creature = ownCreature(player, ask.creaturId)
      // This state excludes free creatures as well as those already gathering, so one creature
      // can't work at two points.
      ensure(creature.workState === WorkState.STATIONED, '只有驻扎且空闲的灵兽才能采集')
      const rival = deposit.gathering
      if (rival) {
        ensure(rival.uId !== player.uId, '你的灵兽已在这里采集', Ret.OUT_OF_REACH)
        // One side of the contest must be the home's owner: he may oust a visitor and a visitor
        // may oust him, but two visitors can't rob each other.
        ensure([player.uId, rival.uId].includes(home.owner), '其他访客正在采集，不能抢夺', Ret.OUT_OF_REACH)
        // Equal aptitude is enough: 500 ousts 500, while 499 is refused.
        ensure(aptitudeSum(creature) >= aptitudeSum(rival.creature), '资质低于对方的灵兽，无法抢夺', Ret.OUT_OF_REACH)
      }
      // Counted after the checks above, so a request they refuse costs none of the day's
      // gatherings.
      gatherings.use(player, GATHERINGS_PER_DAY)
      beginGathering(player, home, deposit, { role: player.record, creature })
    },

    13704(player) {
      // This search leaves nextSearchTime alone, so getting the first list starts no cooldown.
      if (!player.notes.camp.nearby.length) searchHomes(player)
      return { ...nearbyHomes(player), dayCollectNum: GATHERINGS_PER_DAY, collectNum: gatherings.used(player) }
    },

    13705(player) {
      const { camp } = player.notes
      // The window counts whole seconds, rounded down.
      ensure(player.now > camp.nextSearchTime - SECOND_MS, '刷新冷却中，请稍后再试')
      camp.nextSearchTime = player.now + NEARBY.cooldownMs
      searchHomes(player)
      return nearbyHomes(player)
    },

    13702(player) {
      const working = gatheringsOf(player)
      const robbedResultList = Object.entries(player.notes.camp.slots).map(([slot, id]) => {
        // A creature that isn't working has no match. The empty object then leaves its finish
        // time, ore and owner undefined instead of failing.
        const { finishTime, oreId, owner } = working.find(({ creature }) => creature.id === id) ?? {}
        return { point: Number(slot), creatur: ownCreature(player, id), finishTime, oreId, oreUserId: owner }
      })
      return { robbedResultList, totalCollectNum: totalOf(player, Goal.CREATURE_GATHER) }
    },

    13703(player, ask) {
      const { info, notes } = player
      const slot = whole(ask.point)
      const creature = ownCreature(player, ask.creaturId)
      // Slots count from 0: with three open, 2 is the highest that passes.
      ensure(slot < openSlots(player), '该位置尚未解锁')
      // A creature in another slot is no longer free, so none can fill two slots at once.
      ensure(creature.workState === WorkState.FREE, '该灵兽已经驻扎')
      ensure(!isOnTeam(info.teamMap, creature.id), '出战中的灵兽不能驻扎')
      // An empty slot looks up id 0, and where no creature has that id nothing is replaced.
      const replaced = info.creaturMap?.[notes.camp.slots[slot] ?? 0]
      ensure(replaced?.workState !== WorkState.GATHERING, '采集中的灵兽不能替换')
      if (replaced) replaced.workState = WorkState.FREE
      creature.workState = WorkState.STATIONED
      notes.camp.slots[slot] = creature.id
    },

    13709: (player, { creaturId }) => recall(player, ownCreature(player, creaturId).id),

    13711: ({ notes }) => ({ campCollectRecordList: notes.camp.log }),
  },

  beforeRequest(player) {
    for (const { owner, finishTime } of gatheringsOf(player)) {
      // The world is opened for editing only when work is due. A home that no longer exists gives
      // undefined and is skipped.
      const home = finishTime <= player.now && player.editWorld('homes')[owner]
      if (home) finishGatherings(player, home)
    }
  },

  /** A creature that was given up for a star leaves its work and its slot. */
  afterRequest(player) {
    const { slots } = player.notes.camp
    for (const [slot, id] of Object.entries(slots)) {
      if (player.info.creaturMap?.[id]) continue
      // The creature is already gone here, but recall still finds its work, since the gathering
      // carries its own record of the creature.
      recall(player, id)
      delete slots[slot]
    }
  },

  badges(player) {
    const { info, notes, record } = player
    const hasSpare = creaturesOf(record).some(({ id, workState }) => !workState && !isOnTeam(info.teamMap, id))
    return {
      [Badge.HARVEST]: Object.keys(notes.camp.harvest).length > 0,
      [Badge.SLOT_EMPTY]: hasSpare && stationedOf(record).length < openSlots(player),
      [Badge.CREATURE_IDLE]: idleCreatures(player).length > 0 && gatherings.left(player, GATHERINGS_PER_DAY) > 0,
    }
  },

  grow: player => progress(player, Goal.CREATURE_GATHER, GROWN_GATHERINGS),
})

/**
 * Counts the thresholds that the player's total of gatherings has reached. With thresholds of 0,
 * 10 and 30 and a total of 12, two slots are open.
 */
function openSlots(player: Player): number {
  return campThresholds().filter(needed => totalOf(player, Goal.CREATURE_GATHER) >= needed).length
}

function idleCreatures({ record }: Player) {
  return stationedOf(record).filter(({ workState }) => workState === WorkState.STATIONED)
}

function depositAt(player: Player, owner: unknown, point: unknown) {
  const home = openHome(player, ownerOf(player, whole(owner)))
  const deposit = home.ores[whole(point)]
  ensure(deposit, '这里的资源已被采走', Ret.OUT_OF_REACH)
  return { home, deposit }
}

/**
 * Stops the work of one creature and leaves its slot alone. Without work, home or deposit it does
 * nothing, so callers needn't check first whether the creature is busy.
 */
function recall(player: Player, id: number): void {
  const work = gatheringsOf(player).find(({ creature }) => creature.id === id)
  const home = work && player.editWorld('homes')[work.owner]
  const deposit = work && home?.ores[work.point]
  if (home && deposit) stopGathering(player, home, deposit)
}

/** Real players who have been to their homes come first. */
function searchHomes(player: Player): void {
  const owners = Object.values(player.world.homes).map(({ owner }) => owner)
  const neighbours = owners.filter(uId => !isBot(uId) && uId !== player.uId)
  const real = pickSome(neighbours, NEARBY.realHomes)
  // Bots fill what real players leave open: two real homes are joined by up to three bots, none by
  // up to five.
  const madeUp = pickSome(botsAround(player), NEARBY.homes - real.length).map(({ uId }) => uId)
  player.notes.camp.nearby = [...real, ...madeUp]
}

/** With the homes in which the player's creatures work. */
function nearbyHomes(player: Player) {
  const { nearby, nextSearchTime } = player.notes.camp
  // The set keeps a home from showing twice when it was found by the search and also has the
  // player's creature at work. Homes with work come first, as a set keeps the order of insertion.
  const owners = new Set([...gatheringsOf(player).map(({ owner }) => owner), ...nearby])
  owners.delete(player.uId)
  const campUserOreResultList = [...owners].map(uId => {
    const owner = ownerOf(player, uId)
    return { ...faceOf(owner), oreMap: oreMapOf(player, visitHome(player, owner)) }
  })
  // Once the cooldown is over the difference turns negative, and the client gets 0 instead.
  return { campUserOreResultList, refreshTime: Math.max(0, nextSearchTime - player.now) }
}
