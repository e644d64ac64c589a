/*
 * Lets all players besiege the same strongholds one after another, while attempts and claimed
 * rewards are kept per player. The siege lives in `player.world`; `copySiege` mirrors it into the
 * player's 13501 record, from which the state reply, boxes and badges are served. A fight takes
 * two requests: 13502 checks and opens it, 13503 closes it, uses up the attempt and strikes.
 * Copying and rank mails run before and after requests, so that a player learns both what others
 * did and what his own request changed.
 */
import { Feature } from '#enums/Feature.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { WorldStrongholdData } from '#modules/WorldMap/messages.ts'
import { attackPrice, canClaimBox, levelsOf, type StrongholdLevel } from '#modules/WorldMap/rules.ts'
import {
  amount,
  beginFight,
  claimOnce,
  count,
  dayStart,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  isUnlocked,
  mailRankReward,
  type Player,
  pay,
  progress,
  Ret,
  ranking,
  row,
  teamHeroes,
  tellWorld,
  whole,
} from '#server/kit.ts'
import { hitPoints, isUnderSiege, newSiege, raidStrongholds, strike, takeStrongholds } from '#server/worldMap/siege.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Replies {
    13501: Required<WorldStrongholdData>
  }
  interface Notes {
    /** Up to which stronghold the rewards for the ranks were mailed. */
    rankedStrongholds: number
  }
  interface Fights {
    stronghold: { levelId: number }
  }
}

const ATTACKS_A_DAY = 6
const GROWN = { stronghold: 4, courses: [1, 2] }
const Badge = { BOX: 39, ATTACK: 68, COURSE: 112 } as const

const record = ({ replies }: Player) => replies[13501]
/**
 * `current` is the stronghold now under siege, so with `current` 4 those from 1 to 3 are taken.
 */
const isTaken = ({ world }: Player, stronghold: number) => stronghold < world.strongholds.current

/** The player's copy of what all have done. */
function copySiege(player: Player): void {
  const { strongholds } = player.world
  const { current: maxShId, firstInfoMap } = strongholds
  // The map of first takers is copied, so that the player's record does not share an object with
  // the world.
  Object.assign(record(player), { maxShId, idToHpMap: hitPoints(strongholds), firstInfoMap: { ...firstInfoMap } })
  player.info.maxShId = maxShId
}

const damageAt = (player: Player, stronghold: number) => player.world.strongholds.damage[stronghold] ?? {}

/** Whoever took part in taking a stronghold gets a mail for his rank. */
function mailRanks(player: Player): void {
  const { notes, world, uId } = player
  // With `current` 4 and 1 stronghold already mailed, the loop handles 2 and 3 and stops. The one
  // under siege is left out because its damage can still change.
  while (notes.rankedStrongholds < world.strongholds.current - 1) {
    // Moved on before the damage is looked at, so strongholds the player had no part in are also
    // done with and no mail goes out twice.
    const id = ++notes.rankedStrongholds
    const damage = damageAt(player, id)
    const own = damage[uId]
    if (!own) continue
    // Equal damage shares a rank: with 500, 300, 300 and 100 the ranks are 1, 2, 2 and 4.
    const rank = 1 + Object.values(damage).filter(one => one > own).length
    const bands = Object.values(DBMgr.data.strongholdRankingDB).filter(({ strongholdId }) => strongholdId === id)
    mailRankReward(player, rank, { name: `据点${DBMgr.data.strongholdDB[id]?.name}`, bands })
  }
}

/**
 * Answers the heroes of the world map team, or refuses if the team is empty or a single hero has
 * used up his fights for today. It is asked both when a fight begins and when it ends, as the team
 * is read anew each time.
 */
function attackers(player: Player): number[] {
  const heroes = teamHeroes(player.record, TeamEnums.PVE_WORLDMAP)
  const fought = record(player).heroChallengeMap ?? {}
  const isRested = (hero: number) => (fought[hero] ?? 0) < DBMgr.strongholdHeroFerquency
  ensure(heroes.length > 0 && heroes.every(isRested), '有英雄今日已无法出战')
  return heroes
}

const standsAny = ({ world }: Player) => levelsOf(world.strongholds.current).length > 0

/**
 * Builds a test for one level from the player's copy, so `copySiege` has to run first for the hit
 * points to be current. Levels of strongholds beyond the current one are sorted out before
 * `canClaimBox` is asked.
 */
const boxesOf = (player: Player) => {
  const { idToHpMap, rewardIdList } = record(player)
  return (level: StrongholdLevel) =>
    level.strongholdId <= player.world.strongholds.current && canClaimBox(level, idToHpMap, rewardIdList ?? [])
}

export default defineFeature({
  world: { strongholds: newSiege },
  notes: { rankedStrongholds: 0 },
  replies: {
    13501: {
      maxShId: 1,
      holdtotalNum: 0,
      idToHpMap: {},
      holdIdList: [],
      heroChallengeMap: {},
      firstInfoMap: {},
      residueNum: ATTACKS_A_DAY,
      residueBuyNum: 0,
      rewardIdList: [],
      recordList: [],
    },
  },

  messages: {
    13501: record,

    // The attack is counted with its result, so that a fight that is broken off costs nothing.
    13502(player, ask) {
      ensureUnlocked(player, Feature.STRONGHOLDS)
      const level = row('strongholdLevelDB', ask.id)
      ensure(isUnderSiege(player, level), '据点的战况已有变化', Ret.STRONGHOLD_CHANGED)
      ensure(record(player).residueNum > 0, DBMgr.getLang(1119 /* 今日挑战次数已用完 */))
      attackers(player)
      beginFight(player, 'stronghold', { levelId: level.id })
      return {}
    },

    13503(player, ask) {
      // The level comes from the fight that was opened, not from the request, so a result counts
      // for the level that was checked at the start.
      const level = row('strongholdLevelDB', endFight(player, 'stronghold').levelId)
      const state = record(player)
      // Checked again because opening a fight does not use up the attempt; without this
      // `residueNum` could fall below 0.
      ensure(state.residueNum > 0, DBMgr.getLang(1119 /* 今日挑战次数已用完 */), Ret.BAD_FIGHT)
      state.heroChallengeMap ??= {}
      // `attackers` runs once, before the first count is raised, so the heroes are judged by their
      // fights before this one.
      for (const hero of attackers(player)) state.heroChallengeMap[hero] = (state.heroChallengeMap[hero] ?? 0) + 1
      state.residueNum--
      state.holdtotalNum++
      // Only whole points of damage are passed on: 12.9 becomes 12.
      strike(player, player.record, level, Math.floor(amount(ask.damage)))
      if (isTaken(player, level.strongholdId)) tellWorld(player, ChatNews.STRONGHOLD, { shId: level.strongholdId })
      grant(player, level.challengeReward)
      progress(player, Goal.STRONGHOLD_FIGHT)
    },

    13504(player, ask) {
      const damage = damageAt(player, row('strongholdDB', ask.shId).id)
      // The request counts places from 0 and `ranking` from 1, so 0 to 9 becomes 1 to 10. Players
      // without damage here enter with 0.
      return ranking(player, role => damage[role.uId] ?? 0, whole(ask.start) + 1, whole(ask.end) + 1)
    },

    13505: ({ world }, ask) => ({ shLogInfoList: world.strongholds.logs[row('strongholdDB', ask.shId).id] ?? [] }),

    13506(player, ask) {
      const level = row('strongholdLevelDB', ask.cpId)
      const { rewardIdList } = record(player)
      claimOnce(rewardIdList ?? [], level.id)
      ensure(isTaken(player, level.strongholdId) || !record(player).idToHpMap[level.id], '此处尚未攻破')
      const { rewardMap, shareResult } = grant(player, level.clearanceReward)
      return { awardMap: rewardMap, shareResult }
    },

    13507(player, ask) {
      ensureUnlocked(player, Feature.STRONGHOLDS)
      const [state, times] = [record(player), count(ask.num)]
      // The purchase moves attempts from one counter to the other. With 3 left to buy and none to
      // use, buying 2 leaves 1 to buy and 2 to use; this check keeps the first counter from going
      // negative.
      ensure(times <= state.residueBuyNum, DBMgr.getLang(1493 /* 超过了可购买的次数 */))
      pay(player, [attackPrice()], times)
      state.residueBuyNum -= times
      state.residueNum += times
    },

    13508(player, ask) {
      const { id, reward } = row('strongholdDB', ask.holdId)
      ensure(isTaken(player, id), '据点尚未攻下')
      claimOnce(record(player).holdIdList ?? [], id)
      const { rewardMap, shareResult } = grant(player, reward)
      return { awardMap: rewardMap, shareResult }
    },
  },

  exhausted: {
    // With no level left to attack, the goal can make no more progress for a player who has the
    // feature.
    [Goal.STRONGHOLD_FIGHT]: player => isUnlocked(player, Feature.STRONGHOLDS) && !standsAny(player),
  },

  /** Attempts and the heroes' strength are counted by the day. */
  fightRuns: { stronghold: ({ now }) => dayStart(now) },

  newDay(player) {
    const residueBuyNum = int(DBMgr.setting('STRONGHOLD_PAY_FERQUENCY'))
    // Both counters are replaced, not added to, so unused attempts and purchases do not carry over
    // to the next day.
    Object.assign(record(player), { heroChallengeMap: {}, residueNum: ATTACKS_A_DAY, residueBuyNum })
  },

  enter: copySiege,
  beforeRequest(player) {
    if (!isUnlocked(player, Feature.WORLD_MAP)) return
    // The raid has to come before the copy, or the player would see the siege as it stood before
    // it. The mails come last, as the raid may have finished a stronghold.
    raidStrongholds(player)
    copySiege(player)
    mailRanks(player)
  },
  afterRequest(player) {
    if (!isUnlocked(player, Feature.WORLD_MAP)) return
    // Repeated because the request itself may have struck a level or taken the stronghold.
    copySiege(player)
    mailRanks(player)
  },

  badges(player) {
    if (!isUnlocked(player, Feature.STRONGHOLDS))
      return { [Badge.BOX]: false, [Badge.ATTACK]: false, [Badge.COURSE]: false }
    const { residueNum, holdIdList } = record(player)
    return {
      [Badge.BOX]: Object.values(DBMgr.data.strongholdLevelDB).some(boxesOf(player)),
      [Badge.ATTACK]: residueNum > 0 && standsAny(player),
      [Badge.COURSE]: Object.values(DBMgr.data.strongholdDB).some(
        ({ id }) => isTaken(player, id) && !holdIdList?.includes(id),
      ),
    }
  },

  grow(player) {
    takeStrongholds(player, GROWN.stronghold)
    // Marks the strongholds taken just above as already mailed, so that `mailRanks` finds nothing
    // to send for them.
    player.notes.rankedStrongholds = player.world.strongholds.current - 1
    // Spread into a new array, so that the player's list is not the array of the constant.
    record(player).holdIdList = [...GROWN.courses]
    copySiege(player)
  },
})
