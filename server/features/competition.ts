/*
 * Runs a weekly contest in which a player's teams meet three drawn rivals, either robots or other
 * players' defences. refresh puts the rivals into the kept reply 13670, and later requests name
 * them only by their location there. A sweep goes straight to conclude; a fought series goes from
 * 13674, which remembers the rival, to 13675, which checks the results and then calls conclude.
 * The week's score, wins and claimed chests share one note that newWeek replaces, while the tasks
 * are renewed daily and the total lasts.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { addDays } from '#model/scene/days.ts'
import type { CompetitionMainInfo, CompetitionRival } from '#modules/competition/messages.ts'
import { FREE_SERIES_PER_DAY, maySweep, TEAMS, WINS_NEEDED } from '#modules/competition/rules.ts'
import { buyCard, dealCards, mailForgottenCard, turnCard } from '#server/contests/cards.ts'
import { recordSeries, shownDefence } from '#server/contests/series.ts'
import {
  competitionRanking,
  FIRST_SCORE,
  robotScore,
  settleWeek,
  stakeOf,
  standings,
} from '#server/contests/standings.ts'
import { Attempts, hasTeams, rivalProfile, seriesDefence, teamPower } from '#server/contests/teams.ts'
import {
  beginFight,
  between,
  claimTask,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  entries,
  Goal,
  grant,
  isClaimable,
  isUnlocked,
  newTasks,
  owned,
  type Player,
  pick,
  powerOf,
  progress,
  Ret,
  rivalTeam,
  sendMail,
  whole,
} from '#server/kit.ts'
import { weekStart } from '../clock.ts'

declare module '#server/types.ts' {
  interface Replies {
    /** Windows ask for it one over the other, and each time other rivals are drawn: so all of them get the change. */
    13670: CompetitionMainInfo
  }
  interface Notes {
    competition: {
      /** Series and sweeps ever. */
      total: number
      tasks: ById<TaskRecord>
    }
  }
  interface Fights {
    /**
     * Remembered from the start of a series to its end, so that drawing other rivals meanwhile
     * does not change whom the result counts against.
     */
    competition: { rival: number }
  }
}

const Badge = { FREE_SERIES: 55, CHEST: 56, TASK: 57 } as const
/** The kind of condition in `FunctionUnlockDB` that counts series. */
const SERIES_FOUGHT = 17
/** Of the made-up opponents next to the player's power so many are a match for him; each third of them gives a rival. */
const MATCHES = 9
const SERIES_HEROES = 3 * TEAMS
const { pvpMultiAtk: ATTACK, pvpMultiDef: DEFENCE } = TeamEnumMulti

const attempts = new Attempts(
  'competition.attempts',
  () => FREE_SERIES_PER_DAY,
  () => ItemEnums.QUNXIANLING,
)

const ownTasks = () => DBMgr.taskType[TaskKind.COMPETITION] ?? []
const chests = () => Object.values(DBMgr.data.ArenaMultiCaseDB)

/**
 * Robots go by negative ids, so the id of a real player yields undefined here, and callers use
 * that to tell the two apart.
 */
const robotRow = (id: number): Row<'ArenaMultiRobotDB'> | undefined =>
  id < 0 ? DBMgr.data.ArenaMultiRobotDB[getRobotBaseID(id)] : undefined
const robotPower = (robot: Row<'ArenaMultiRobotDB'>) => robot.fightingCapacity.reduce((sum, power) => sum + power, 0)

/** What the player's three teams are worth, or would be with his strongest heroes. */
function attackPower({ record, info }: Player): number {
  if (hasTeams(record, ATTACK)) return ATTACK.reduce((sum, type) => sum + teamPower(record, type), 0)
  // Each hero is weighed alone, so the sum is an estimate. With fewer heroes than places the slice
  // simply takes them all.
  const powers = Object.keys(info.heroMap).map(id => powerOf(record, [Number(id)]))
  const strongest = powers.sort((one, other) => other - one).slice(0, SERIES_HEROES)
  return strongest.reduce((sum, power) => sum + power, 0)
}

/** One weaker, one equal and one stronger. Where another player has stored his defence, he takes the middle. */
function drawRivals(player: Player): number[] {
  const robots = Object.values(DBMgr.data.ArenaMultiRobotDB).sort((one, other) => robotPower(one) - robotPower(other))
  const power = attackPower(player)
  const place = robots.filter(robot => robotPower(robot) < power).length
  // The window of 9 begins 4 below the player's place and is pushed inwards at both ends. Among
  // 100 robots, place 50 gives 46 to 54, place 2 gives 0 to 8, and place 99 gives 91 to 99.
  const first = Math.min(robots.length - MATCHES, Math.max(0, place - Math.floor(MATCHES / 2)))
  const third = MATCHES / TEAMS
  const [weaker = 0, equal = 0, stronger = 0] = [0, 1, 2].map(part => {
    // With three parts of 3, a window that begins at 46 yields one robot from 46 to 48, one from
    // 49 to 51 and one from 52 to 54. As the robots are sorted by power, the parts cannot overlap
    // in strength.
    const robot = robots[first + third * part + between(0, third - 1)]
    return -(robot?.id ?? 0)
  })
  const players = player.turn.everybody.filter(
    role => role.sId === player.sId && role.uId !== player.uId && hasTeams(role, DEFENCE),
  )
  return [weaker, players.length ? pick(players).uId : equal, stronger]
}

/** Draws other rivals, and brings everything else up to date. */
function refresh(player: Player): CompetitionMainInfo {
  const all = standings(player)
  const rivals = drawRivals(player).map((id, index): CompetitionRival => {
    // A rival missing from the standings is shown right behind the last place with the starting
    // score: rank 41 in a list of 40.
    const { rank, score } = all.find(({ uId }) => uId === id) ?? { rank: all.length + 1, score: FIRST_SCORE }
    const place = { rivalId: id, uId: id, location: index + 1, rank, tianDaoId: 0 }
    // For an id without a role describeRival adds nothing, and the client gets only the id, place
    // and score.
    return { ...place, ...describeRival(player, id), rivalScore: score }
  })
  const rivalMap = Object.fromEntries(rivals.map(rival => [rival.location, rival]))
  // The kept reply is changed in place because offeredRival reads it later. With a new object
  // instead, the next request would still meet the rivals drawn before.
  return Object.assign(player.replies[13670], standing(player), { rivalMap })
}

function describeRival(player: Player, id: number): Partial<CompetitionRival> {
  const role = player.turn.role(id)
  if (!role) return {}
  const { userHeadsFrame, userHeadsFrameExt, ...profile } = rivalProfile(role)
  return {
    ...profile,
    rivalHeadsFrame: userHeadsFrame,
    rivalHeadsFrameExt: userHeadsFrameExt,
    fightingValue: seriesDefence(role),
  }
}

/**
 * The rival's id is looked up in the last draw, so a request cannot name somebody who was not
 * offered.
 */
const offeredRival = ({ replies }: Player, location: unknown): number =>
  owned(replies[13670].rivalMap, location, '请刷新对手').rivalId

function standing(player: Player) {
  // Only the player's own rank and score are wanted here, hence the range from 0 to 0.
  const { userRank, userScore } = competitionRanking(player, 0, 0)
  const { begin, wins, claimed } = player.notes.competitionWeek
  return {
    endTime: addDays(begin, 7),
    freeChallengeNum: attempts.freeLeft(player),
    currRank: userRank,
    score: userScore,
    defFightValue: seriesDefence(player.record),
    buffCode: weeksBonus(begin),
    totalNum: player.notes.competition.total,
    seasonWinNum: wins,
    seasonWinAwardIdList: [...claimed],
  }
}

/** Each week of the calendar has its bonus, the same for everybody. */
function weeksBonus(begin: number): number {
  const bonuses = Object.values(DBMgr.data.ArenaMultiBuffDB)
  // The division gives the number of the week, and rounding makes it whole on whatever weekday
  // weeks begin. The remainder walks through the rows in turn: with 4 bonuses, week 2801 takes
  // index 1 and week 2804 index 0. An empty table gives 0.
  return bonuses[Math.round(begin / (7 * DAY_MS)) % bonuses.length]?.id ?? 0
}

const scoreOf = (player: Player, id: number): number => {
  const robot = robotRow(id)
  // A stored score of 0 means that the week has no score yet, so it must fall back to the starting
  // score too; that is why this is not a test for undefined alone.
  return robot ? robotScore(robot.id) : standings(player).find(({ uId }) => uId === id)?.score || FIRST_SCORE
}

/** The end of a series or of a sweep: scores, records, cards. Whoever defends can lose points but gains none. */
function conclude(player: Player, rival: number, win: boolean, scoreMap: ById<number>, teams: readonly number[]) {
  // Sweeps and fought series are both charged here, and nowhere else in the flow.
  attempts.take(player)
  const { competition, competitionWeek: week } = player.notes
  const [own, theirs] = [scoreOf(player, player.uId), scoreOf(player, rival)]
  // The winner's score goes first. After a defeat the rival's stake is asked for and taken as a
  // loss.
  const change = win ? stakeOf(own, theirs) : -stakeOf(theirs, own)
  const opponent = player.turn.player(rival)?.notes.competitionWeek
  // A defender keeps at least 1 point: with a score of 5 and a change of 20 he loses 4. If he has
  // no score yet this week, or is no stored player, he loses nothing.
  const reduceScore = win && opponent && opponent.score > 0 ? Math.min(change, opponent.score - 1) : 0
  if (opponent) opponent.score -= reduceScore
  // The floor of 1 keeps 0 free for "no score yet". From 10 points a loss of 25 leads to 1, and
  // the answer then reports a change of -9, not -25.
  week.score = Math.max(1, own + change)
  week.wins += Number(win)
  competition.total++
  progress(player, Goal.MULTI_ARENA_FIGHT)
  const result = {
    win,
    ownScore: week.score,
    rivalScore: theirs - reduceScore,
    addScore: week.score - own,
    reduceScore,
  }
  // The changes are recorded without a sign; which way they went follows from who won.
  recordSeries(player, rival, {
    ...{ win, scoreMap, teams },
    scores: { [player.uId]: result.ownScore, [rival]: result.rivalScore },
    changes: { [player.uId]: Math.abs(result.addScore), [rival]: reduceScore },
  })
  dealCards(player)
  return result
}

/** Who has never stored a defence is defended by the teams that he attacks with. */
function adoptDefence({ info: { teamMap } }: Player): void {
  // A single stored defence team is enough to stop here, so that a defence the player chose is not
  // mixed with his attackers.
  if (DEFENCE.some(type => teamMap[type])) return
  for (const [index, type] of ATTACK.entries()) {
    const [team, teamType] = [teamMap[type], DEFENCE[index] ?? 0]
    // The copy gets its own teamType, which has to agree with the key it is stored under.
    if (team) teamMap[teamType] = { ...team, teamType }
  }
}

function dueChests({ notes: { competitionWeek: week } }: Player) {
  // Wins are not used up: with 6 wins, each unclaimed chest that asks for 6 or fewer is due at
  // once.
  return chests().filter(({ id, victory }) => week.wins >= victory && !week.claimed.includes(id))
}

const dueTasks = ({ notes }: Player) => ownTasks().filter(task => isClaimable(task, notes.competition.tasks[task.id]))

function claim(player: Player, reward: Pair[]): Pair[] {
  // The answer follows what was granted, so an item that comes from two chests appears as one
  // pair. The keys of the map are strings and have to become numbers again.
  return Object.entries(grant(player, reward).rewardMap).map(([item, count]) => [Number(item), count])
}

export default defineFeature({
  replies: {
    13670: {
      ...{ endTime: 0, freeChallengeNum: 0, currRank: 0, score: 0, defFightValue: 0, buffCode: 0, rivalMap: {} },
      ...{ totalNum: 0, seasonWinNum: 0, seasonWinAwardIdList: [] },
    },
  },
  notes: {
    competition: { total: 0, tasks: {} },
    competitionWeek: { begin: 0, score: 0, wins: 0, claimed: [] },
    competitionRecords: {},
    competitionCards: { isDue: false, forSale: [] },
  },
  world: { competition: { settledUntil: 0 } },
  messages: {
    13669(player, ask) {
      ensureUnlocked(player, Feature.COMPETITION)
      const rival = offeredRival(player, ask.location)
      const [robot, role] = [robotRow(rival), player.turn.role(rival)]
      // A rival who is neither a robot nor a known role counts as infinitely strong, so that he is
      // never taken for an easy one.
      const power = robot ? robotPower(robot) : role ? seriesDefence(role) : Number.POSITIVE_INFINITY
      ensure(maySweep(standing(player), power), '对手实力不俗，需要亲自挑战', Ret.OUT_OF_REACH)
      // A sweep is entered as wins of the first two teams, without a third fight. It passes the
      // defence teams where a fought series passes the attacking ones.
      conclude(player, rival, true, { [ATTACK[0]]: 1, [ATTACK[1]]: 1 }, DEFENCE)
    },

    13670(player) {
      ensureUnlocked(player, Feature.COMPETITION)
      return refresh(player)
    },

    // The open competition asks for its place here, since 13670 draws other rivals. All else may have changed too.
    13672(player, ask) {
      Object.assign(player.replies[13670], standing(player))
      return competitionRanking(player, whole(ask.minRank), whole(ask.maxRank))
    },

    13673: player => ({ rivalMap: refresh(player).rivalMap }),

    13674(player, ask) {
      ensureUnlocked(player, Feature.COMPETITION)
      const rival = offeredRival(player, ask.location)
      ensure(attempts.isLeft(player), '挑战次数不足')
      beginFight(player, 'competition', { rival })
      const role = player.turn.role(rival)
      return { multiStartChallengeResultList: role ? DEFENCE.map(type => rivalTeam(role, type)) : null }
    },

    // The series is charged here, so that looking at a rival's teams costs nothing.
    13675(player, ask) {
      const { rival } = endFight(player, 'competition')
      const fights = entries(ask.scoreMap, won => whole(won, 0, 1), TEAMS)
      const wins = fights.filter(([, won]) => won).length
      // Either side may have decided the series. If 2 wins are needed, two defeats are enough to
      // end it, but one win and one defeat are not.
      const isDecided = Math.max(wins, fights.length - wins) >= WINS_NEEDED
      ensure(isDecided && fights.every(([type]) => ATTACK.some(one => one === type)), '斗法尚未结束')
      adoptDefence(player)
      return conclude(player, rival, wins >= WINS_NEEDED, Object.fromEntries(fights), ATTACK)
    },

    13676: ({ notes }, ask) => owned(notes.competitionRecords, ask.id, '战报已过期').detail,
    13677: (player, ask) => turnCard(player, whole(ask.position)),
    13678: (player, ask) => buyCard(player, ask.id),

    13679({ info: { teamMap } }, ask) {
      const types = [whole(ask.teamType), whole(ask.replaceTeamType)] as const
      // Both places must belong to the same side, so an attacking team cannot change places with a
      // defending one.
      const isOneSide = [ATTACK, DEFENCE].some(side => types.every(type => side.some(one => one === type)))
      ensure(isOneSide && types[0] !== types[1], '队伍有误')
      const [one, other] = types.map(type => teamMap[type])
      // Each team is copied with the other's type. An empty place drops out, so a single team can
      // also be moved to a free place.
      const teamList = [one && { ...one, teamType: types[1] }, other && { ...other, teamType: types[0] }].flatMap(
        team => team ?? [],
      )
      // Both places are cleared first. Otherwise a team moved to a free place would remain under
      // its old type as well.
      for (const type of types) delete teamMap[type]
      for (const team of teamList) teamMap[team.teamType] = team
      return { teamList }
    },

    13680(player, ask) {
      const role = player.turn.role(whole(ask.rivalId))
      ensure(role, '没有这位道友')
      // Rank 0 stands for somebody without a standing, unlike in refresh, which puts him behind
      // the last.
      const rank = standings(player).find(({ uId }) => uId === role.uId)?.rank ?? 0
      const { userHeadsFrame, ...profile } = rivalProfile(role)
      return {
        ...profile,
        rivalHeadsFrame: userHeadsFrame,
        totalFightValue: seriesDefence(role),
        teamList: shownDefence(role, rank),
      }
    },

    13681({ notes }) {
      const records = Object.values(notes.competitionRecords).map(({ entry }) => entry)
      return { challengeMultiRivalRecordList: records.reverse() }
    },

    13682: ({ notes }) => ({ taskMultiDailyMap: notes.competition.tasks }),

    13685(player) {
      const due = dueChests(player)
      ensure(due.length, '没有可领取的宝箱')
      const { claimed } = player.notes.competitionWeek
      // The due chests were collected before this push; asking for them again afterwards would
      // find nothing to grant.
      claimed.push(...due.map(({ id }) => id))
      // The kept reply has its own copy, so that a later push to the claimed list does not reach
      // into it.
      player.replies[13670].seasonWinAwardIdList = [...claimed]
      return {
        reward: claim(
          player,
          due.flatMap(({ reward }) => reward),
        ),
        seasonWinAwardIdList: claimed,
      }
    },

    13686(player) {
      const due = dueTasks(player)
      ensure(due.length, '没有可领取的奖励')
      const taskMultiDailyList = due.map(task => claimTask(task, player.notes.competition.tasks[task.id]))
      return {
        reward: claim(
          player,
          due.flatMap(({ rewardItemsId }) => rewardItemsId),
        ),
        taskMultiDailyList,
      }
    },
  },

  tasks: ({ notes }) => [{ records: notes.competition.tasks, rows: DBMgr.data.TaskDB }],

  newWeek(player) {
    settleWeek(player)
    // The chests depend on the past week's wins and claims, so they must be collected before the
    // note is replaced below.
    const reward = dueChests(player).flatMap(chest => chest.reward)
    if (reward.length) {
      sendMail(player, { title: '群仙斗法胜场宝箱', text: '上周你还有胜场宝箱没有领取，特此送上。', reward })
    }
    player.notes.competitionWeek = { begin: weekStart(player.now), score: 0, wins: 0, claimed: [] }
  },

  newDay({ notes }) {
    notes.competition.tasks = newTasks(ownTasks())
  },

  fightRuns: { competition: ({ now }) => weekStart(now) },
  beforeRequest: settleWeek,
  enter: mailForgottenCard,

  conditions: { [SERIES_FOUGHT]: ({ notes }) => notes.competition.total },
  measures: { [Goal.MULTI_ARENA_RANK]: player => competitionRanking(player, 0, 0).userRank },

  badges(player) {
    const isOpen = isUnlocked(player, Feature.COMPETITION)
    return {
      [Badge.FREE_SERIES]: isOpen && attempts.freeLeft(player) > 0,
      [Badge.CHEST]: dueChests(player).length > 0,
      [Badge.TASK]: isOpen && dueTasks(player).length > 0,
    }
  },

  grow(player) {
    const { info, notes } = player
    const heroes = Object.keys(info.heroMap)
      .slice(0, 3 * TEAMS)
      .map(Number)
    for (const [index, teamType] of ATTACK.entries()) {
      // Heroes are dealt in turn: with three teams, places 0, 3 and 6 form the first and 1, 4 and
      // 7 the second. A few heroes are thus spread over the teams instead of filling only one.
      const team = heroes.filter((_, place) => place % TEAMS === index)
      const record = { teamType, teamHeroIdList: team.join(','), leaderHeroId: team[0] ?? 0, gubaoId: 0, creaturId: 0 }
      if (team.length) info.teamMap[teamType] = record
    }
    // This has to follow the loop, since it copies the attacking teams stored there.
    adoptDefence(player)
    notes.competition.total = 12
    Object.assign(notes.competitionWeek, { score: FIRST_SCORE + 120, wins: 6 })
  },
})
