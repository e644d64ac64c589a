/*
 * Runs the daily duel in which the members of two guilds attack each other's strongholds for
 * stars. 14703 checks phase, attempts, stars and heroes before a fight begins, and 14704 takes the
 * result and hands it to recordAttack. Attempts used, hero uses, records and rankings aren't
 * stored but counted anew from the shared list of attacks. A stronghold is addressed by the id of
 * its holder, which is positive for players and negative for guards.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import type { DuelRanking, DuelRecords } from '#modules/guild/guiildDuel/messages.ts'
import { MAX_STARS, Part, Phase, ratesAt, STRONGHOLDS } from '#modules/guild/guiildDuel/rules.ts'
import { type Attack, ownSide, rankOfPlace, recordAttack, type Side, starsOf } from '#server/guilds/duel.ts'
import { duelDay, phaseOf } from '#server/guilds/duelDay.ts'
import { liveDuel } from '#server/guilds/duelLife.ts'
import { contribute, guildOf, memberIds, ownGuild } from '#server/guilds/guilds.ts'
import {
  beginFight,
  claimTask,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  grant,
  infoOf,
  isClaimable,
  isUnlocked,
  LATE_RESULT_MS,
  newTasks,
  type Player,
  portraitOf,
  profileOf,
  progress,
  Ret,
  rivalTeam,
  row,
  teamHeroes,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    guildDuelTasks: ById<TaskRecord>
  }
  interface Fights {
    /**
     * The stronghold goes by its holder's id. A plunder has 0 stars and an empty list of heroes,
     * so it uses up none of their fights.
     */
    guildDuel: { shId: number; stars: number; heroes: number[] }
  }
}

const TASK_BADGE = 143
const ACTIVITY = 20
/**
 * Paid after a lost fight, in place of the reward for the stronghold's rank.
 */
const CONSOLATION: Pair[] = [[ItemEnums.GONGHUIBI, 10]]
/** A victory counts as so many stars more for what comes to auction. */
const VICTORY_STARS = 20
const FULL_RATE = 10_000

/** The duel of the player's guild as it is now. */
function sidesOf(player: Player): { own: Readonly<Side>; rival: Readonly<Side> | undefined } {
  ensureUnlocked(player, Feature.GUILD_BUBBLE)
  ownGuild(player)
  const own = ownSide(player, player.uId)
  ensure(own, '仙盟没有参加本次对决')
  // A guild without an opponent has no entry to find here, so callers must be ready for a missing
  // rival.
  return { own, rival: player.world.guildDuel.sides[own.rival] }
}

/**
 * Goes by the player's id alone, so attacks made for a former guild still count against his
 * attempts.
 */
const attacksOf = ({ world, uId }: Player) => world.guildDuel.attacks.filter(attack => attack.uId === uId)

/**
 * Counts in how many of the player's attacks each hero took part: one that fought in two of them
 * gets 2. Lost attacks aren't filtered out, so they count as well.
 */
function heroUses(player: Player): ById<number> {
  const uses: ById<number> = {}
  for (const hero of attacksOf(player).flatMap(({ heroes }) => heroes)) uses[hero] = (uses[hero] ?? 0) + 1
  return uses
}

const takenStars = (attacks: readonly Attack[]) => attacks.reduce((sum, { stars }) => sum + stars, 0)

function strongholdsFor(player: Player, side: Readonly<Side>) {
  return side.strongholds.map(({ uId, power, stars }) => {
    // Guards have no role to look up. They keep their id and power, but get an empty name and hero
    // 0.
    const role = uId > 0 ? player.turn.role(uId) : undefined
    const { name = '', userModel = 0 } = role ? profileOf(role) : {}
    return { uId, name, heroId: userModel, fightValue: power, starNum: stars }
  })
}

/** A holder's power where so many stars are fought for. */
function powerAt(power: number, stars: number): number {
  // Rates are in ten-thousandths on top of the full value: an atk of 2500 turns a power of 8000
  // into 10000. Without a rate the power stays as it is.
  const { atk = 0 } = ratesAt(stars)
  return Math.round((power * (FULL_RATE + atk)) / FULL_RATE)
}

/** Name and portrait of who holds a stronghold. The client knows the guards' names; they look like their first heroes. */
function faceOf(player: Player, uId: number): { name: string; pic: number } {
  const role = uId > 0 ? player.turn.role(uId) : undefined
  if (role) {
    const { name, userPic: pic } = infoOf(role).baseInfo
    return { name, pic }
  }
  const { GuildBattleRobotDB, GuildBattleRobotHeroDB } = DBMgr.data
  // Guards are listed under their id without the sign, so -12 reads row 12. A missing row, an
  // empty rank list or an unknown hero ends in 0, and the reply still has a number for the
  // picture.
  const [leader = 0] = GuildBattleRobotDB[-uId]?.ranks ?? []
  return { name: '', pic: portraitOf(GuildBattleRobotHeroDB[leader]?.roleId ?? 0) ?? 0 }
}

function recordsFor(player: Player, concerns: (attack: Attack) => boolean): DuelRecords {
  const own = ownGuild(player).id
  // The copy made by toReversed matters: reversing in place would turn the shared list of the
  // world around.
  const attacks = player.world.guildDuel.attacks.filter(concerns).toReversed()
  // Attackers and holders are merged, each id once, so that the client can resolve both ends of a
  // record from one map.
  const people = [...new Set(attacks.flatMap(({ uId, shId }) => [uId, shId]))]
  return {
    recordList: attacks.map(({ time, stars, isWon, uId, shId }) => ({
      recordTime: time,
      starNum: stars,
      win: isWon,
      uId,
      shId,
      uGId: own,
    })),
    userInfoMap: Object.fromEntries(
      people.map(uId => [uId, { uId, ...faceOf(player, uId), gId: guildOf(player, uId)?.id ?? 0 }]),
    ),
  }
}

/** The members of a guild by what they have taken in the duel. */
function rankingOf(player: Player, guildId: number): DuelRanking {
  const { guildDuel, guilds } = player.world
  const guild = guilds.all[guildId]
  // Starts from the present members, so the attacks of someone who has left don't appear. An
  // unknown guild gives an empty ranking.
  const ranked = (guild ? memberIds(guild) : [])
    .map(uId => {
      const attacks = guildDuel.attacks.filter(attack => attack.uId === uId)
      const points = attacks.reduce((sum, attack) => sum + attack.points, 0)
      // Stars decide first and points break ties: 5 stars with 10 points stand above 4 stars with
      // 50. Members without points are dropped before sorting.
      return { uId, stars: takenStars(attacks), points }
    })
    .filter(({ points }) => points > 0)
    .sort((one, other) => other.stars - one.stars || other.points - one.points)
  // A player without points isn't in the list, nor is one from the other guild. His rank and
  // values are then 0.
  const own = ranked.find(({ uId }) => uId === player.uId)
  return {
    rankList: ranked.flatMap(({ uId, stars, points }) => {
      const role = player.turn.role(uId)
      return role ? { ...profileOf(role), value1: stars, value2: points } : []
    }),
    userRank: own ? ranked.indexOf(own) + 1 : 0,
    userValue1: own?.stars ?? 0,
    userValue2: own?.points ?? 0,
  }
}

/** Lots that the guild's stars bring to its auction once the fights are over. */
export function spoilsOf(player: Player) {
  const side = ownSide(player, player.uId)
  if (!side) return []
  const rival = player.world.guildDuel.sides[side.rival]
  // What was taken is read from what the rival has lost. Supposing ten strongholds of 3 stars with
  // 12 stars left, 18 were taken. A guild without a rival is credited with the stars of a victory
  // instead.
  const taken = rival ? MAX_STARS * STRONGHOLDS - starsOf(rival) : VICTORY_STARS
  // Winning means having more stars left than the rival, so a tie brings no bonus.
  const bonus = rival && starsOf(side) > starsOf(rival) ? VICTORY_STARS : 0
  // Lots add up: 18 stars taken and 20 for the victory bring each lot that asks for 38 or fewer.
  return Object.values(DBMgr.data.GuildBattleAuctionRewardDB).filter(({ stars }) => stars <= taken + bonus)
}

/**
 * Goes by the guild noted in the attack, unlike the ranking, so stars stay with the guild when a
 * member leaves. A player without a guild matches no attack and gets 0.
 */
function guildStars(player: Player): number {
  const guild = guildOf(player, player.uId)?.id
  return takenStars(player.world.guildDuel.attacks.filter(attack => attack.guild === guild))
}

/** One duel a day between two guilds. A fight counts once its result is in. */
export default defineFeature({
  notes: { guildDuelTasks: {} },
  world: { guildDuel: { matchTime: 0, livedUntil: 0, isSettled: false, sides: {}, attacks: [] } },
  messages: {
    14710(player) {
      const guild = guildOf(player, player.uId)
      const { showTime, battleTime, endTime, ...day } = duelDay(player.now)
      // No side means that the guild is absent from the duel, and a side whose rival is 0 has a
      // bye.
      const side = ownSide(player, player.uId)
      const isOn = guild && isUnlocked(player, Feature.GUILD_BUBBLE)
      return {
        status: isOn ? phaseOf(player.now, { showTime, battleTime, endTime, ...day }) : Phase.NONE,
        gStatus: side ? (side.rival ? Part.MATCHED : Part.BYE) : Part.ABSENT,
        activeNum: side?.activeNum ?? (guild ? memberIds(guild).length : 0),
        showTime,
        battleTime,
        endTime,
      }
    },

    14701(player) {
      const { own, rival } = sidesOf(player)
      // Without an opponent the reply leaves out the rival's fields altogether, instead of sending
      // them empty.
      const rivalGuild = player.world.guilds.all[own.rival]
      return {
        selfSHList: strongholdsFor(player, own),
        selfStarNum: starsOf(own),
        ...(rival && {
          rivalSHList: strongholdsFor(player, rival),
          rivalStarNum: starsOf(rival),
          rivalGuildName: rivalGuild?.name ?? '',
          rivalGuildFlag: rivalGuild?.flag ?? 0,
        }),
        heroChallengeMap: heroUses(player),
        challengeNum: attacksOf(player).length,
      }
    },

    14702(player, ask) {
      const { own, rival } = sidesOf(player)
      // The low bound is needed for guards, whose ids are negative.
      const id = whole(ask.rivalId, Number.MIN_SAFE_INTEGER)
      const line = (flag(ask.isRival) ? rival : own)?.strongholds ?? []
      const index = line.findIndex(({ uId }) => uId === id)
      // An unknown id has index -1, which reads undefined here. The next check refuses it before
      // the index is used as a place.
      const stronghold = line[index]
      ensure(stronghold, '没有这座据点')
      const role = id > 0 ? player.turn.role(id) : undefined
      const team = role && rivalTeam(role, TeamEnums.GUILDDUELDEF)
      // A player's defence counts as it stands now. The power stored with the stronghold is used
      // for guards and for players without such a team.
      const power = team?.fightValue ?? stronghold.power
      return {
        guildBattleTeamInfo: team ? { ...team, team: { ...team.team, creatur: team.creatur } } : null,
        rivalId: id,
        rank: rankOfPlace(index),
        ...faceOf(player, id),
        defWinNum: stronghold.defended,
        fightStart1: powerAt(power, 1),
        fightStart2: powerAt(power, 2),
        fightStart3: powerAt(power, 3),
        challengeNum: attacksOf(player).length,
        rStarNum: stronghold.stars,
      }
    },

    14703(player, ask) {
      const { rival } = sidesOf(player)
      const day = duelDay(player.now)
      ensure(phaseOf(player.now, day) === Phase.FIGHTING, '现在不是激战时间', Ret.BAD_FIGHT)
      // Attempts are counted from recorded attacks, so a fight without a result hasn't used one
      // yet.
      ensure(attacksOf(player).length < DBMgr.guildBattleChallengeTime, '没有挑战次数', Ret.BAD_FIGHT)
      const shId = whole(ask.rivalId, Number.MIN_SAFE_INTEGER)
      // With no rival, or no such holder, this is undefined and refused below. A stronghold with 0
      // stars is still a valid target for a plunder.
      const left = rival?.strongholds.find(({ uId }) => uId === shId)?.stars
      ensure(left !== undefined, '没有这座据点', Ret.BAD_FIGHT)
      const isPlunder = flag(ask.extort)
      const stars = isPlunder ? 0 : whole(ask.starNum, 1, MAX_STARS)
      // Other members may have taken stars since the client last looked. With 1 star left an
      // attack for 2 is refused, and a plunder has to wait until none are left.
      ensure(isPlunder ? left === 0 : stars <= left, '据点星数已有变化', Ret.BAD_FIGHT)
      const heroes = isPlunder ? [] : teamHeroes(player.record, TeamEnums.GUILDDUEL)
      const uses = heroUses(player)
      // One hero at the limit is enough to refuse the whole team. A plunder brings no heroes and
      // always passes.
      ensure(
        heroes.every(hero => (uses[hero] ?? 0) < DBMgr.guildBattleUseHeroTime),
        '有英雄已在本场对决中出战',
        Ret.BAD_FIGHT,
      )
      beginFight(player, 'guildDuel', { shId, stars, heroes })
      return { itemNumMap: player.itemNumMap }
    },

    14704(player, ask) {
      // Target, stars and heroes are those checked at the start. Of the result message only the
      // victory is read.
      const { shId, stars, heroes } = endFight(player, 'guildDuel')
      const isWon = flag(ask.isWin)
      const guild = ownGuild(player)
      // A fight begun shortly before the end may report a little later, within LATE_RESULT_MS.
      ensure(player.now <= duelDay(player.now).endTime + LATE_RESULT_MS, '对决已经结束', Ret.FIGHT_OVER)
      const duel = player.editWorld('guildDuel')
      const line = player.world.guildDuel.sides[duel.sides[guild.id]?.rival ?? 0]?.strongholds ?? []
      // The place in the rival's line decides which row of rewards applies.
      const place = line.findIndex(({ uId }) => uId === shId)
      recordAttack(duel, { time: player.now, uId: player.uId, guild: guild.id, shId, isWon, heroes }, stars)
      contribute(player, guild, player.uId, ACTIVITY)
      progress(player, Goal.GUILD_DUEL_FIGHT)
      const { threeStarReward, searchReward } = row('GuildBattleRewardDB', rankOfPlace(place))
      // A victory for stars pays threeStarReward even if only 1 star was fought for. The 0 stars
      // of a plunder lead to searchReward.
      return { rewardMap: grant(player, isWon ? (stars ? threeStarReward : searchReward) : CONSOLATION).rewardMap }
    },

    14705(player, ask) {
      const id = whole(ask.shId, Number.MIN_SAFE_INTEGER)
      return recordsFor(player, ({ shId }) => shId === id)
    },
    14706: player => recordsFor(player, ({ uId, shId }) => uId === player.uId || shId === player.uId),
    14707(player) {
      const { id } = ownGuild(player)
      const rival = ownSide(player, player.uId)?.rival
      // Covers the attacks of both sides. Without a rival, just those of the own guild match.
      return recordsFor(player, ({ guild }) => guild === id || guild === rival)
    },

    14708: player => rankingOf(player, ownGuild(player).id),
    14709(player) {
      // The result isn't needed; the call makes sure that the player is in a guild.
      ownGuild(player)
      const { rankList } = rankingOf(player, ownSide(player, player.uId)?.rival ?? 0)
      return { rankList }
    },

    14711: ({ notes }) => ({ taskGuildBattleMap: notes.guildDuelTasks }),
    14712(player, { id }) {
      const task = row('TaskDB', id)
      // The claim is checked and noted before the grant, so a task that can't be claimed pays
      // nothing.
      claimTask(task, player.notes.guildDuelTasks[task.id])
      return { itemNumMap: grant(player, task.rewardItemsId).rewardMap }
    },

    14713: player => ({ rewardMapList: spoilsOf(player).flatMap(({ reward }) => reward) }),
  },

  tasks: ({ notes }) => [{ records: notes.guildDuelTasks, rows: DBMgr.data.TaskDB }],
  measures: {
    // Both goals are measured from the attacks themselves, so recording an attack is enough to
    // move them.
    [Goal.DUEL_STARS]: player => takenStars(attacksOf(player)),
    [Goal.GUILD_DUEL_STARS]: guildStars,
  },

  fightRuns: { guildDuel: player => `${duelDay(player.now).matchTime} ${guildOf(player, player.uId)?.id}` },
  beforeRequest: liveDuel,

  /** The duel begins with the game day. */
  newDay({ notes }) {
    // The records are replaced as a whole, so tasks left unclaimed the day before are gone.
    notes.guildDuelTasks = newTasks(tasksOfKind(TaskKind.GUILD_DUEL))
  },

  badges: ({ notes }) => ({
    [TASK_BADGE]: tasksOfKind(TaskKind.GUILD_DUEL).some(task => isClaimable(task, notes.guildDuelTasks[task.id])),
  }),
})
