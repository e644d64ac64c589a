/*
 * Keeps the exploration of the world map: teams that gather income while they are out, and events
 * that players answer, play or send somebody to. Nearly all requests go through current, which
 * unlocks teams and settles the exploration up to now before a handler reads or changes it. The
 * handlers then write straight into the player's notes. A mission has two steps, sending and
 * collecting, and its reward is fixed at the first and kept under the event's id until the second.
 */
import { Feature } from '#enums/Feature.ts'
import { RewardBonus } from '#enums/RewardBonus.ts'
import { HOUR } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { candidates, isHeroWanted, rewardOf, secondsLeft } from '#modules/WorldMap/dispatchRules.ts'
import { EventType } from '#modules/WorldMap/eventKinds.ts'
import { heroBonus, heroesOf, highestTeam, isExploring } from '#modules/WorldMap/exploreRules.ts'
import type { ExploreTeamRecord, WorldEventRecord, WorldExploreData } from '#modules/WorldMap/messages.ts'
import {
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isUnlocked,
  owned,
  type Player,
  row,
  sumItems,
  toSeconds,
  whole,
} from '#server/kit.ts'
import { raiseReward } from '#server/treasures.ts'
import { settleExploration } from '#server/worldMap/exploration.ts'

declare module '#server/types.ts' {
  interface Notes {
    exploration: WorldExploreData
    /** When the next event appears, in seconds. */
    nextWorldEvent: number
    /** By event: what comes back from a mission, settled when it began. */
    missionRewards: ById<[item: number, count: number]>
  }
}

const Badge = { TEAM: 37, EVENTS_FULL: 38, MISSION: 40, INCOME: 108 } as const
/**
 * The most entries of a game's reward list that one event can pay out, whatever number the client
 * sends.
 */
const MAX_FINDS = 5
const GROWN_EXPLORING_SECONDS = 2 * HOUR
/** Of its limit: how much income has to wait before a badge tells of it. */
const INCOME_BADGE_SHARE = 0.5

/**
 * A hero id of 0 marks a free place, which is what the team badge looks for.
 */
const emptyTeam = (id: number): ExploreTeamRecord => ({
  id,
  heroId1: 0,
  heroId2: 0,
  heroId3: 0,
  dispatch: false,
  addition: 0,
})

/** A team comes with the stronghold that its row names. */
function unlockTeams({ notes, info }: Player): void {
  // With maxShId at 4, three count as taken, and teams whose parameter is at most 3 are unlocked.
  // Without a maxShId the number is 0.
  const taken = (info.maxShId ?? 1) - 1
  for (const { id, parameter } of Object.values(DBMgr.data.WorldTeamDB)) {
    // Only missing teams are added; those that exist keep their heroes.
    if (parameter <= taken) notes.exploration.exploreTeamMap[id] ??= emptyTeam(id)
  }
}

/** The exploration as it stands now. */
function current(player: Player): WorldExploreData {
  ensureUnlocked(player, Feature.WORLD_MAP)
  unlockTeams(player)
  settleExploration(player)
  // This is the stored object and no copy, so the handlers can change it in place.
  return player.notes.exploration
}

/**
 * Settles first, then refuses an event that is gone or is not of one of the types given. That
 * keeps a handler from paying out an event meant for another one.
 */
function eventOf(player: Player, id: unknown, ...types: number[]) {
  const event = owned(current(player).exploreEventMap, id, '事件已经结束')
  const base = row('WorldOverallEventsDB', event.eventId)
  ensure(types.includes(base.type), '事件类型不符')
  return { event, base }
}

/**
 * Clears the stored reward along with the event, so none is left behind under an id that no longer
 * exists.
 */
function endEvent({ notes }: Player, { id }: WorldEventRecord): void {
  delete notes.exploration.exploreEventMap[id]
  delete notes.missionRewards[id]
}

/** A hero who changes his team leaves a gap in the other one, which then comes home. */
function takeHeroes(player: Player, heroes: readonly number[], newTeam: number): void {
  const { exploreTeamMap, heroIdToIdMap } = player.notes.exploration
  for (const team of Object.values(exploreTeamMap)) {
    if (team.id === newTeam) continue
    for (const place of ['heroId1', 'heroId2', 'heroId3'] as const) {
      if (heroes.includes(team[place])) Object.assign(team, { [place]: 0, dispatch: false, addition: 0 })
    }
  }
  // Drops the team's former heroes from the index before the new ones enter. If team 1 changes
  // from 7, 8, 9 to 8, 9, 10, hero 7 loses his entry and the other three point to 1.
  for (const [hero, team] of Object.entries(heroIdToIdMap)) if (team === newTeam) delete heroIdToIdMap[hero]
  for (const hero of heroes) heroIdToIdMap[hero] = newTeam
}

const startingExploration: WorldExploreData = {
  exploreTeamMap: {},
  heroIdToIdMap: {},
  exploreEventMap: {},
  dispatchTypeToValueMap: {},
  earningeItemMap: {},
  onHookTime: 0,
  lastCalculateTime: 0,
}

export default defineFeature({
  notes: { exploration: startingExploration, nextWorldEvent: 0, missionRewards: {} },

  messages: {
    // While the map is locked the notes go out as they are, because current would refuse the
    // request.
    13511: player => (isUnlocked(player, Feature.WORLD_MAP) ? current(player) : player.notes.exploration),

    13512(player) {
      const exploration = current(player)
      ensure(Object.keys(exploration.earningeItemMap).length > 0, '暂无可领取的奖励')
      // The bonus is applied when the income is collected; the stored amounts are without it.
      const { rewardMap: awardItemMap } = grant(
        player,
        raiseReward(player, RewardBonus.WORLDMAP_ON_HOOK, exploration.earningeItemMap),
      )
      exploration.earningeItemMap = {}
      exploration.onHookTime = 0
      // Counting starts afresh from now if a team is still out. With nobody exploring, 0 stands
      // for no running time.
      exploration.lastCalculateTime = isExploring(exploration.exploreTeamMap) ? toSeconds(player.now) : 0
      return { awardItemMap, shareResult: player.shareResult }
    },

    13513(player, ask) {
      // Getting the team through current settles the time up to now while the old members are
      // still in place.
      const team = owned(current(player).exploreTeamMap, ask.id, '队伍尚未解锁')
      const [heroId1, heroId2, heroId3] = [whole(ask.heroId1), whole(ask.heroId2), whole(ask.heroId3)]
      const heroes = [heroId1, heroId2, heroId3]
      // Each of the three must be a hero the player has, so a team can't be sent out with a gap.
      const records = heroes.map(id => owned(player.info.heroMap, id))
      ensure(new Set(heroes).size === heroes.length, '英雄不能重复')
      takeHeroes(player, heroes, team.id)
      // Stored as a whole percentage: bonuses of 0.05, 0.1 and 0.12 add up to 27.
      const addition = Math.round(100 * records.reduce((sum, hero) => sum + heroBonus(hero), 0))
      Object.assign(team, { heroId1, heroId2, heroId3, dispatch: true, addition })
      settleExploration(player)
      return {}
    },

    13516(player, { id, option }) {
      const { event, base } = eventOf(player, id, EventType.TALE, EventType.LEGEND)
      const answer = row('WorldRepeatEventsRewardDB', option)
      // The option comes from the client and must be one that this very event offers, or any row
      // of the reward table could be claimed.
      ensure(row('WorldRepeatEventsDB', base.id).option.includes(answer.id), '没有这个选项')
      grant(player, answer.reward)
      endEvent(player, event)
      return {}
    },

    13517(player, { id }) {
      const { event, base } = eventOf(player, id, EventType.MISSION)
      const { dispatchTypeToValueMap } = player.notes.exploration
      // A dValue of 0 means that nobody has been sent, and such an event must not pass as
      // finished.
      ensure(event.dValue > 0 && secondsLeft(base, event, toSeconds(player.now)) === 0, '派遣尚未归来')
      // Taken as it was settled at the start, so what has happened to the hero since makes no
      // difference. A mission without a reward still ends normally.
      const reward = player.notes.missionRewards[event.id]
      const { rewardMap: awardMap } = grant(player, reward ? [reward] : [])
      // Frees whoever was sent for the next mission of the same kind.
      delete dispatchTypeToValueMap[base.dispatch]?.[event.dValue]
      endEvent(player, event)
      return { awardMap }
    },

    13518(player, { id, boxNum }) {
      const { event, base } = eventOf(player, id, EventType.GAME)
      // The number is held between 0 and 5 and takes entries from the front: 3 pays the first
      // three, 0 pays nothing.
      grant(player, row('WorldGamesDB', base.id).reward.slice(0, whole(boxNum, 0, MAX_FINDS)))
      endEvent(player, event)
      return {}
    },

    13519(player, ask) {
      const { event, base } = eventOf(player, ask.id, EventType.MISSION)
      const value = whole(ask.value, 1)
      const { dispatchTypeToValueMap } = player.notes.exploration
      dispatchTypeToValueMap[base.dispatch] ??= {}
      // The same object as in the notes, so the entry set below is stored. It is kept by dispatch
      // kind, and a value is busy only within its own kind.
      const busy = dispatchTypeToValueMap[base.dispatch] ?? {}
      ensure(event.dValue === 0, '已经派出')
      ensure(candidates(base, player.info).includes(value), '不符合派遣条件')
      ensure(!busy[value], isHeroWanted(base) ? '英雄正在派遣中' : '正在派遣中')
      // Everything has been checked by now, so a refused request leaves neither a reward nor a
      // busy entry.
      const reward = rewardOf(base, value)
      if (reward) player.notes.missionRewards[event.id] = reward
      busy[value] = true
      Object.assign(event, { dValue: value, dStartTime: toSeconds(player.now) })
      return {}
    },
  },

  badges(player) {
    const { exploreTeamMap, exploreEventMap, earningeItemMap, onHookTime } = player.notes.exploration
    const isOpen = isUnlocked(player, Feature.WORLD_MAP)
    // Undefined when no limits are found; the badge for full events then stays off.
    const limits = highestTeam(exploreTeamMap)
    const now = toSeconds(player.now)
    const isReady = (event: WorldEventRecord) =>
      event.dValue > 0 && secondsLeft(row('WorldOverallEventsDB', event.eventId), event, now) === 0
    const hasIncome = Object.keys(sumItems(earningeItemMap)).length > 0
    // With a time limit of 10000, the income badge appears once onHookTime reaches 5000, provided
    // that there is something to collect.
    return {
      [Badge.TEAM]: isOpen && Object.values(exploreTeamMap).some(team => heroesOf(team).includes(0)),
      [Badge.EVENTS_FULL]: isOpen && !!limits && Object.keys(exploreEventMap).length >= limits.Ceiling,
      [Badge.MISSION]: isOpen && Object.values(exploreEventMap).some(isReady),
      [Badge.INCOME]: isOpen && hasIncome && onHookTime >= INCOME_BADGE_SHARE * (limits?.time ?? 0),
    }
  },

  /** Two teams have been out for some hours. */
  grow(player) {
    if (!isUnlocked(player, Feature.WORLD_MAP)) return
    unlockTeams(player)
    const heroes = Object.values(player.info.heroMap)
    const { exploration } = player.notes
    for (const [index, team] of Object.values(exploration.exploreTeamMap).slice(0, 2).entries()) {
      // The first team takes heroes 0 to 2 and the second takes 3 to 5, so no hero is in both.
      const members = heroes.slice(3 * index, 3 * index + 3)
      if (members.length < 3) return
      const [heroId1, heroId2, heroId3] = members.map(({ roleId }) => roleId)
      takeHeroes(
        player,
        members.map(({ roleId }) => roleId),
        team.id,
      )
      const addition = Math.round(100 * members.reduce((sum, hero) => sum + heroBonus(hero), 0))
      Object.assign(team, { heroId1, heroId2, heroId3, dispatch: true, addition })
    }
    const since = toSeconds(player.now) - GROWN_EXPLORING_SECONDS
    // Both times lie two hours back, so the next event is already due.
    exploration.lastCalculateTime = player.notes.nextWorldEvent = since
  },
})
