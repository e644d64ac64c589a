/*
 * Handles the bosses of a guild: opening them from the guild's pool, fighting them, sweeping them
 * with an earlier best, and the rankings with their reward. A fight takes two messages: 12525
 * checks that the boss is open and an attempt is left, and 12526 brings the damage. Fights and
 * sweeps meet in countFight, which uses the attempt, keeps the player's best and updates the
 * guild's board. Boards exist for today and yesterday, and the rank reward depends on the latter.
 */
import { Feature } from '#enums/Feature.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { addDays } from '#model/scene/days.ts'
import { RankDay } from '#modules/guild/guildBoss/messages.ts'
import { GuildCopyType, reachedTiers } from '#modules/guild/guildBoss/rules.ts'
import { Office } from '#modules/guild/rules.ts'
import { shownTeam } from '#server/bosses/standings.ts'
import {
  type BoardDay,
  type Boss,
  bossPoints,
  editBoard,
  fightersOf,
  fightOf,
  isOpen,
  rankedGuilds,
  rankOfGuild,
  turnBoards,
} from '#server/guilds/bosses.ts'
import {
  contribute,
  type Guild,
  guildOf,
  leaderOf,
  ownGuild,
  ownGuildAs,
  spendPool,
  writeLog,
} from '#server/guilds/guilds.ts'
import {
  amount,
  beginFight,
  Counter,
  dayStart,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  fields,
  Goal,
  grant,
  infoOf,
  isUnlocked,
  levelOf,
  type Player,
  powerOf,
  profileOf,
  progress,
  Ret,
  row,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The best damage ever, by boss: a sweep repeats it. */
    guildBossBest: ById<number>
    /** The game day on which the reward for the guild's rank of the day before was paid. */
    guildBossPaid: number
  }
  interface Fights {
    guildBoss: { copyId: number }
  }
}

const Badge = { FIGHT: 33, RANK_REWARD: 121 } as const
const OPENED_LOG = 10
const ATTEMPTS = 2
const TOP_FIGHTERS = 5
/** What an attempt does for the guild. */
const ACTIVITY = 10
const GROWN_SHARE = 0.4
const attempts = new Counter('guildBoss.attempts', 'day')

/**
 * The counter is split by boss, so attempts at one leave those at the others untouched.
 */
const attemptsLeft = (player: Player, boss: Boss) => attempts.of(boss.id).left(player, ATTEMPTS)
/**
 * The price is the count in the first pair of openConsume, or 0 without one. It is what opening
 * takes from the pool, and also the activity that a guild must have for a sweep.
 */
const priceOf = ({ openConsume }: Boss) => Number(openConsume[0]?.[1] ?? 0)

/**
 * Gathers the checks that the boss handlers share. The guild comes back read-only; changes to it
 * go through functions such as contribute and spendPool.
 */
function bossAndGuild(player: Player, copyId: unknown): [Boss, Readonly<Guild>] {
  ensureUnlocked(player, Feature.GUILD)
  return [row('GuildCopyDB', copyId), ownGuild(player)]
}

/** Keeps a fight for the guild's board and for later sweeps, and counts it. */
function countFight(player: Player, guild: Readonly<Guild>, boss: Boss, damage: number): void {
  // The sweep has no check of its own for attempts left, so the limit must be given here.
  attempts.of(boss.id).use(player, ATTEMPTS)
  const { notes, uId, record } = player
  notes.guildBossBest[boss.id] = Math.max(notes.guildBossBest[boss.id] ?? 0, damage)
  const { fights } = editBoard(player, guild)
  fights[boss.id] ??= {}
  const ofBoss = fights[boss.id]
  // Only higher damage replaces the entry, so the power and team on the board belong to the
  // player's best fight there. An equal result keeps the earlier entry, and a first fight with 0
  // damage leaves none.
  if (ofBoss && damage > (ofBoss[uId]?.damage ?? 0)) {
    ofBoss[uId] = { damage, power: powerOf(record), team: shownTeam(record, TeamEnums.GUILDBOSS) }
  }
  // Activity and goal are earned by the attempt, whatever its damage.
  contribute(player, guild, uId, ACTIVITY)
  progress(player, Goal.GUILD_BOSS_FIGHT)
}

/** Yesterday's reward is due to those who fought then. */
function dueRankReward(player: Player, guild: Readonly<Guild>) {
  // Undefined stands for nothing to pay. That is so when today's payment was made, when the player
  // earned no points yesterday, or when the guild's rank has no reward.
  if (player.notes.guildBossPaid === dayStart(player.now)) return undefined
  const hasFought = bossPoints(player, guild, 'yesterday', player.uId) > 0
  return hasFought ? DBMgr.getGuildRankReward(rankOfGuild(player, guild, 'yesterday'))?.reward : undefined
}

/**
 * Pays the reward at most once a day. The day is marked only when something was due, and an empty
 * object lets the caller spread the result either way.
 */
function payRankReward(player: Player, guild: Readonly<Guild>) {
  const reward = dueRankReward(player, guild)
  if (!reward) return {}
  player.notes.guildBossPaid = dayStart(player.now)
  const { rewardMap, shareResult } = grant(player, reward)
  return { rewardMap, shareResult }
}

function leaderProfile(player: Player, guild: Readonly<Guild>) {
  const leader = player.turn.role(leaderOf(guild))
  if (!leader) return {}
  const { uId, name, userPic, lv, userHeadsFrame, userHeadsFrameExt, tianDaoId, userTitle, userModel } =
    profileOf(leader)
  // The profile's uId and name are left out here and returned as leaderId and leaderName, so that
  // spreading the result can't pass them off as fields of the guild.
  const looks = { userPic, lv, userHeadsFrame, userHeadsFrameExt, tianDaoId, userTitle: Number(userTitle), userModel }
  return { leaderId: uId, leaderName: name, ...looks }
}

/** The bosses of a guild: only the damage counts, and an attempt only once its result is in. */
export default defineFeature({
  notes: { guildBossBest: {}, guildBossPaid: 0 },
  world: { guildBoss: { day: 0, today: {}, yesterday: {} } },
  messages: {
    12522(player, { copyId }) {
      const [boss, guild] = bossAndGuild(player, copyId)
      // Serves the top list as well as the player's own place and damage. Whoever hasn't fought
      // isn't found, and the -1 of findIndex plus 1 gives place 0.
      const fighters = fightersOf(player, guild, boss)
      // An open boss is reported with the milliseconds left until the next game day, a closed one
      // with 0.
      const untilMorning = addDays(dayStart(player.now), 1) - player.now
      const byBoss = (count: (one: Boss) => number) =>
        Object.fromEntries(DBMgr.guildBossDataArr.map(one => [one.id, count(one)]))
      return {
        copyInfoMap: byBoss(one => (isOpen(player, guild, one) ? untilMorning : 0)),
        extraMap: byBoss(one => attemptsLeft(player, one)),
        topCopyUserList: fighters.slice(0, TOP_FIGHTERS).map(({ uId, damage }) => {
          // A fighter whose role can't be found keeps his line with an empty name, so the places
          // below don't shift.
          const role = player.turn.role(uId)
          return { name: role ? infoOf(role).baseInfo.name : '', harm: damage }
        }),
        harmSort: fighters.findIndex(({ uId }) => uId === player.uId) + 1,
        harm: fighters.find(({ uId }) => uId === player.uId)?.damage ?? 0,
        localMaxDamage: player.notes.guildBossBest[boss.id] ?? 0,
        guildRankNum: rankOfGuild(player, guild),
        guildPoints: bossPoints(player, guild),
        userpoints: bossPoints(player, guild, 'today', player.uId),
      }
    },

    12523(player, { copyId }) {
      const [boss] = bossAndGuild(player, copyId)
      const guild = ownGuildAs(player, Office.VICE_LEADER)
      // Bosses of the type ALWAYS need no opening, and one that is open already mustn't be charged
      // to the pool a second time.
      ensure(boss.type !== GuildCopyType.ALWAYS && !isOpen(player, guild, boss), '首领已经开启')
      spendPool(player, priceOf(boss))
      editBoard(player, guild).opened[boss.id] = true
      writeLog(player, guild, OPENED_LOG, player.uId)
    },

    12525(player, { copyId }) {
      const [boss, guild] = bossAndGuild(player, copyId)
      ensure(isOpen(player, guild, boss), '首领尚未开启', Ret.BAD_FIGHT)
      ensure(attemptsLeft(player, boss) > 0, '次数不足', Ret.BAD_FIGHT)
      beginFight(player, 'guildBoss', { copyId: boss.id })
      return { itemNumMap: player.itemNumMap }
    },

    12526(player, ask) {
      // The boss comes from what was stored when the fight began, not from the result message, so
      // a result can't be booked on another boss.
      const { copyId } = endFight(player, 'guildBoss')
      const damage = amount(fields(ask.copyEndInfo).damage)
      const [boss, guild] = bossAndGuild(player, copyId)
      countFight(player, guild, boss, damage)
      // the fight drops a tier's reward once its damage is exceeded
      const passed = reachedTiers(DBMgr.guildcopyrewards[boss.id] ?? [], damage - 1)
      const rewardItemMap = grant(
        player,
        passed.flatMap(({ reward }) => reward),
      ).rewardMap
      return { win: true, rewardItemMap, ...levelOf(player) }
    },

    12529(player, { copyId }) {
      const [boss, guild] = bossAndGuild(player, copyId)
      const damage = player.notes.guildBossBest[boss.id] ?? 0
      ensure(damage > 0, '请先亲自挑战一次')
      // The activity is only compared with the price here. A sweep doesn't spend it, unlike
      // opening the boss.
      ensure(guild.contribute >= priceOf(boss), '仙盟活跃度不足')
      countFight(player, guild, boss, damage)
      // The full damage goes in, while a fight passes one less. A tier at 1000 thus counts for a
      // sweep with exactly 1000, but a fight needs 1001.
      const tiers = reachedTiers(DBMgr.guildcopyrewards[boss.id] ?? [], damage)
      const { rewardMap, shareResult } = grant(
        player,
        tiers.flatMap(({ reward }) => reward),
      )
      return { rewardItemMap: rewardMap, shareResult }
    },

    12528(player, ask) {
      const guild = ownGuild(player)
      const on: BoardDay = whole(ask.istoday, 0, 1) === RankDay.TODAY ? 'today' : 'yesterday'
      const ranked = rankedGuilds(player, on)
      // The list describes the ranked guilds, the fields after it the player's own. Asking for the
      // ranking also pays the reward for yesterday's rank, whichever day was asked for.
      return {
        guildBossInfoList: ranked.map(({ guild: one, points }) => ({
          ...leaderProfile(player, one),
          guildName: one.name,
          guildFlag: one.flag,
          bossPoints: points,
        })),
        rankNum: rankOfGuild(player, guild, on),
        guildPoints: bossPoints(player, guild, on),
        guildName: guild.name,
        guildFlag: guild.flag,
        ...leaderProfile(player, guild),
        ...payRankReward(player, guild),
      }
    },

    12524(player, { copyId }) {
      const [boss, guild] = bossAndGuild(player, copyId)
      return {
        recordFightValueList: fightersOf(player, guild, boss).flatMap(({ uId, damage }) => {
          const role = player.turn.role(uId)
          if (!role) return []
          // Power and team are those kept with the fight, but the creature's aptitude is read from
          // the role as it is now. A creature that has gone since then shows as null.
          const { power, team } = fightOf(player, guild, boss, uId)
          const creature = infoOf(role).creaturMap?.[team.team.creaturId]
          const teamCreatur = creature ? { aptitudeId: creature.aptitudeId } : null
          return { ...profileOf(role), ...team, teamCreatur, fightValue: power, damage }
        }),
      }
    },
  },

  fightRuns: { guildBoss: player => `${dayStart(player.now)} ${guildOf(player, player.uId)?.id}` },
  beforeRequest: turnBoards,

  badges(player): Record<number, boolean> {
    const guild = isUnlocked(player, Feature.GUILD) ? guildOf(player, player.uId) : undefined
    if (!guild) return {}
    const canFight = (boss: Boss) => isOpen(player, guild, boss) && attemptsLeft(player, boss) > 0
    return {
      [Badge.FIGHT]: DBMgr.guildBossDataArr.some(canFight),
      [Badge.RANK_REWARD]: dueRankReward(player, guild) !== undefined,
    }
  },

  grow({ notes }) {
    for (const { id } of DBMgr.guildBossDataArr) {
      // The last tier sets the measure: a condition of 1,000,000 gives a best of 400,000. Without
      // tiers the best is 0, which the sweep treats as never having fought.
      const last = DBMgr.guildcopyrewards[id]?.at(-1)?.condition ?? 0
      notes.guildBossBest[id] = Math.floor(last * GROWN_SHARE)
    }
  },
})
