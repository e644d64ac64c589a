/*
 * Runs fights against a beast that changes with each term and grows harder as the player succeeds.
 * A reported fight is capped at the beast's health, kept as a record and then scored; scoring
 * passes it to the rankings, may raise the difficulty and yields the milestone rewards. Daily
 * rewards and the badge are worked out from the best damage and the attempts in the same note. A
 * new day resets only part of that note, a new term the rest except attempts and records.
 */
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import { Feature } from '#enums/Feature.ts'
import { daoyunTeams } from '#enums/TeamEnums.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { RealmFight } from '#modules/Daoyun/messages.ts'
import * as rules from '#modules/Daoyun/rules.ts'
import type { FightData } from '#scene/modes/summary.ts'
import { readFightData } from '#server/bosses/fightData.ts'
import { realmRanking, realmStanding, recordResult, settleRealmRanking } from '#server/bosses/realmRanks.ts'
import { bothTeams } from '#server/bosses/standings.ts'
import {
  amount,
  currentRun,
  defineFeature,
  ensure,
  Goal,
  grant,
  isActivityRunning,
  isUnlocked,
  optional,
  type Player,
  progress,
  serverDay,
  toSeconds,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Notes {
    realm: {
      copyId: number
      hard: number
      /** The best damage at this difficulty. */
      maxDamage: number
      /** Attempts used today. */
      fights: number
      /** The last daily reward that was claimed today. */
      achieve: number
      /** Counted from the server's first. */
      term: number
      /**
       * The newest comes first, and they outlast the term.
       */
      records: RealmFight[]
    }
  }
}

const BADGE = 127
const RECORDS_KEPT = 20
/** How a grown player has fared at the difficulties from the first on, in shares of the beast's health. */
const GROWN_RESULTS = [1, 1, 0.4]

const isTerm = (activity: Row<'activityDB'>) => activity.unlockId === Feature.SECRET_REALM
const terms = () => Object.values(DBMgr.data.activityDB).filter(isTerm)

function ensureOpen(player: Player): void {
  ensure(
    terms().some(term => isActivityRunning(player, term)),
    '活动未开放',
  )
}

/** The next copy of the rotation opens, and all begin at its first difficulty. */
function beginTerm(player: Player, { continuedTime }: Row<'activityDB'>): void {
  const { notes } = player
  const days = (continuedTime * SECOND_MS) / DAY_MS
  // For a term of 7 days, server days 1 to 7 give term 1 and day 8 gives term 2.
  const term = Math.floor((serverDay(player) - 1) / days) + 1
  // A run that begins within the same term must not wipe the player's progress.
  if (notes.realm.term === term) return
  // The old copy is settled before the note is overwritten, since its id is lost afterwards. An id
  // of 0 means that there was no term before.
  if (notes.realm.copyId) settleRealmRanking(player, notes.realm.copyId, currentRun(player, days).begin)
  const rotation = rules.getRankList()
  // With three copies in the rotation, terms 1, 2, 3 and 4 open entries 0, 1, 2 and 0.
  const copyId = int(rotation[(term - 1) % rotation.length])
  // A copy comes round again, and without this its best result from the earlier term would still
  // be shown.
  delete notes.realmBests[copyId]
  notes.realm = { ...notes.realm, copyId, term, hard: 1, maxDamage: 0, achieve: 0 }
}

function bossOf({ notes: { realm } }: Player): rules.RealmBoss {
  const boss = rules.getBossInfo(rules.realmRowOf(realm.copyId, realm.hard)?.id)
  ensure(boss, '异兽已离去')
  return boss
}

/** Takes the damage of a fight into the player's standing. Answers the rewards of the milestones that it reached first. */
function score(player: Player, damage: number, teams: ShownTeam[]): Pair[] {
  const { realm } = player.notes
  const { rewardDb, hp } = bossOf(player)
  const { targetDamagePer, hardReward } = rewardDb
  // The old best is converted before it is updated below, because the milestones are found by
  // comparing the two shares.
  const [before, now] = [realm.maxDamage, damage].map(one => rules.damageShare(one, hp, realm.hard)) as [number, number]
  // This has to come before the difficulty is raised, or the result would be booked for the next
  // one.
  recordResult(player, realm.copyId, { hard: realm.hard, damage }, teams)
  realm.maxDamage = Math.max(realm.maxDamage, damage)
  // Reaching the last milestone leads to the next difficulty, where the best damage starts from 0.
  // The endless difficulty is never left this way.
  if (realm.hard < rules.ENDLESS && now >= targetDamagePer.at(-1)!) {
    realm.hard++
    realm.maxDamage = 0
  }
  // Rewards and targets match by position. With targets 20, 50 and 100, going from a share of 30
  // to 60 pays only the second, since the first was passed earlier.
  return hardReward.filter((_, step) => before < targetDamagePer[step]! && targetDamagePer[step]! <= now)
}

type Fought = readonly [first: FightData, second: FightData]

/**
 * Call this before scoring, which may raise the difficulty that the record has to show.
 */
function keepRecord(player: Player, damage: number, teams: readonly ShownTeam[], [first, second]: Fought): void {
  const { realm } = player.notes
  const { copyId, hard } = realm
  const fight: RealmFight = [
    { ...teams[0]!, fightData: first, copyId, hard, damage, recordTime: toSeconds(player.now) },
    { ...teams[1]!, fightData: second },
  ]
  realm.records = [fight, ...realm.records].slice(0, RECORDS_KEPT)
}

/** What a team would have done that dealt this damage in equal shares. */
function evenShares({ heroMap }: ShownTeam, damage: number): FightData {
  const heroes = Object.values(heroMap)
  // Rounding may lose or add a little: 1000 among three heroes gives 333 each. A team without
  // heroes gets an empty list, so the division by zero never shows.
  const share = Math.round(damage / heroes.length)
  return { dataList: heroes.map(({ roleId }) => ({ roleType: 1, roleId, damage: share, bear: share, cure: 0 })) }
}

function dueRewards(player: Player): Row<'DaoYunDayRankRewardDB'>[] {
  const { realm } = player.notes
  // The best damage lasts beyond the day, so this line is what demands a fight today. It also
  // keeps the badge from asking for a beast before the first term has set one.
  if (!realm.fights) return []
  const percent = rules.getPercent(realm.maxDamage, bossOf(player).hp, realm.hard)
  return Object.values(DBMgr.data.DaoYunDayRankRewardDB).filter(
    reward => reward.id > realm.achieve && rules.isDayRewardReached(reward, realm.hard, percent),
  )
}

export default defineFeature({
  notes: { realm: { copyId: 0, term: 0, hard: 1, maxDamage: 0, fights: 0, achieve: 0, records: [] }, realmBests: {} },
  messages: {
    14301(player) {
      ensureOpen(player)
      const { copyId, hard, maxDamage, fights, achieve } = player.notes.realm
      return {
        currCopyId: copyId,
        hard,
        maxDamage,
        rankMaxDamage: player.notes.realmBests[copyId]?.damage ?? 0,
        ...realmStanding(player, copyId),
        fightNum: fights,
        fightNumToday: fights,
        achieve,
      }
    },

    // The protocol does not tell when a fight begins, so one that is broken off takes no attempt.
    14302(player, ask) {
      const { realm } = player.notes
      ensureOpen(player)
      ensure(whole(ask.copyId) === realm.copyId, '这头异兽已离去')
      ensure(realm.fights < rules.allowedFights(), '今日挑战次数已用完')
      // Damage beyond the beast's health counts as its whole health.
      const damage = Math.min(amount(ask.damage), bossOf(player).hp)
      const teams = bothTeams(player.record, daoyunTeams[realm.copyId] ?? [])
      keepRecord(player, damage, teams, [readFightData(ask.fightData), readFightData(ask.fightDataTwo)])
      realm.fights++
      progress(player, Goal.DAOYUN_FIGHT)
      const rewards = score(player, damage, teams)
      // The rank is read after scoring, so this fight is already part of it.
      return {
        rewardItemMap: rewards.length ? grant(player, rewards).rewardMap : null,
        rank: realmStanding(player, realm.copyId).rank,
      }
    },

    14303(player) {
      ensureOpen(player)
      const due = dueRewards(player)
      const last = due.at(-1)
      ensure(last, '暂无可领取的奖励')
      // Rewards are claimed together: the id of the last one marks all those up to it as claimed,
      // so that only higher ids are due later in the day.
      player.notes.realm.achieve = last.id
      const { rewardMap } = grant(
        player,
        due.flatMap(({ hardReward }) => hardReward),
      )
      return { achieve: last.id, rewardMap }
    },

    14304(player, { copyId, minRank, maxRank }) {
      const row = rules.realmRowOf(whole(copyId), 1)
      ensure(row, '没有这头异兽')
      return realmRanking(player, row.copyId, optional(minRank, whole), optional(maxRank, whole))
    },

    // The list becomes a map by position, with the newest fight under 0.
    14305: ({ notes: { realm } }) => ({ recordList: Object.fromEntries(realm.records.entries()) }),

    14306(player) {
      player.info.daoYunRank = realmStanding(player, player.notes.realm.copyId).rank
    },
  },

  // Difficulty and best damage stay, so the climb goes on through the whole term.
  newDay({ notes: { realm } }) {
    realm.fights = 0
    realm.achieve = 0
  },

  newRun(player, activity) {
    if (isTerm(activity)) beginTerm(player, activity)
  },

  badges(player) {
    const isOpen = isUnlocked(player, Feature.SECRET_REALM)
    const mayFight = player.notes.realm.fights < rules.allowedFights()
    return { [BADGE]: isOpen && (mayFight || dueRewards(player).length > 0) }
  },

  grow(player) {
    const { realm } = player.notes
    const teams = bothTeams(player.record, daoyunTeams[realm.copyId] ?? [])
    for (const types of Object.values(daoyunTeams)) {
      for (const { team } of bothTeams(player.record, types ?? [])) player.info.teamMap[team.teamType] = team
    }
    for (const share of GROWN_RESULTS) {
      // The health is looked up again on each pass, as scoring may have moved the player on to
      // another difficulty.
      const damage = Math.ceil(bossOf(player).hp * share)
      const [first, second] = teams.map(team => evenShares(team, damage / 2))
      keepRecord(player, damage, teams, [first!, second!])
      score(player, damage, teams)
    }
    // One attempt is noted whatever the number of results above, so that daily rewards can be due.
    realm.fights = 1
  },
})
