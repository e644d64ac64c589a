/*
 * Covers what a player does for his guild and gets back: studying skills, claiming task, milestone
 * and level rewards, and ranking members by points. Handlers take the guild from ownGuild, check
 * the request, then change state and build the reply. Task records and claimed levels are kept in
 * the player's notes, while points belong to the member entries of the guild, so a single claim
 * can touch both. newDay and newWeek renew the records, and the badges use the same claimable
 * tests as the claims.
 */
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { GUILD_POINTS } from '#modules/Daily/kinds.ts'
import type { GuildTasks } from '#modules/Daily/messages.ts'
import { currentOfGroups, type Task, tasksOfKind } from '#modules/Daily/standing.ts'
import type { Devotion } from '#modules/guild/messages.ts'
import { contribute, type Guild, guildOf, type Member, memberOf, memberRoles, ownGuild } from '#server/guilds/guilds.ts'
import { isOpen, nextSkill, study } from '#server/guilds/skills.ts'
import {
  canPay,
  claimOnce,
  claimTask,
  defineFeature,
  ensure,
  grant,
  isClaimable,
  newTasks,
  optional,
  type Player,
  pay,
  profileOf,
  progress,
  row,
  sumItems,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    guildWork: {
      /** The day's tasks and the week's milestones. */
      tasks: ById<TaskRecord>
      /** Levels of guilds whose reward the player has claimed. */
      levels: number[]
    }
  }
}

const Goal = { WEEK_POINTS: 402, STUDY: 403 } as const
const Badge = { SKILL: 36, TASKS: 130, MILESTONES: 131 } as const

/** What the members do for their guild, and what they get for it. */
export default defineFeature({
  notes: { guildWork: { tasks: {}, levels: [] } },
  messages: {
    12542(player, ask) {
      const guild = ownGuild(player)
      const skill = row('GuildSkillDB', ask.id)
      ensure(isOpen(guild, skill), '此技艺尚不能研习')
      // Paid only after the skill is known to be open, and before study and progress, so a payment
      // that throws leaves both undone.
      pay(player, skill.consume)
      study(player, guild, skill, player.uId)
      progress(player, Goal.STUDY)
    },

    14221: tasksOf,

    14222(player, ask) {
      const guild = ownGuild(player)
      const { tasks } = player.notes.guildWork
      const one = optional(ask.taskId, id => row('TaskDB', id))
      // A task named by its id has to be a milestone; without an id, everything dueTasks finds is
      // claimed together.
      ensure(!one || one.typeTask === TaskKind.GUILD_MILESTONE, '请求有误')
      const due = one ? [one] : dueTasks(player)
      ensure(due.length, '没有可领取的奖励')
      for (const task of due) claimTask(task, tasks[task.id])
      // Guild points are split from the summed rewards because they go through contribute, not
      // grant. Tasks giving 20 and 30 points and 5 of an item leave points at 50 and rewards with
      // just the 5.
      const { [GUILD_POINTS]: points = 0, ...rewards } = sumItems(due.flatMap(({ rewardItemsId }) => rewardItemsId))
      if (points) contribute(player, guild, player.uId, points)
      const { rewardMap, shareResult } = grant(player, rewards)
      // the points are no item of the player's, but he is told of them
      return {
        ...tasksOf(player),
        itemNumMap: { ...(points && { [GUILD_POINTS]: points }), ...rewardMap },
        shareResult,
      }
    },

    14219(player) {
      ownGuild(player)
      return { rewardList: player.notes.guildWork.levels }
    },

    14220(player, ask) {
      const { lv } = ownGuild(player)
      const { levels } = player.notes.guildWork
      const level = row('GuildLvDB', ask.lv)
      // Row ids are compared with the guild's level: at level 3 the rows 1, 2 and 3 pass, in
      // whatever order they are claimed.
      ensure(lv >= level.id, '仙盟等级不足')
      claimOnce(levels, level.id)
      const { rewardMap, shareResult } = grant(player, level.gradeReward)
      return { rewardList: levels, rewardMap, shareResult }
    },

    14223: player => ({ userDevoteMap: devotionsOf(player, ({ yesterday }) => yesterday) }),
    // Where nobody has points this answers an empty map, while 14223 answers null.
    14224: player => ({ userDevoteMap: devotionsOf(player, ({ week }) => week) ?? {} }),
  },

  tasks: player => [{ records: player.notes.guildWork.tasks, rows: DBMgr.data.TaskDB }],
  exhausted: {
    // A player without a guild does not count as exhausted, only one whose guild has no next
    // skill.
    [Goal.STUDY](player) {
      const guild = guildOf(player, player.uId)
      return !!guild && !nextSkill(guild)
    },
  },
  measures: { [Goal.WEEK_POINTS]: player => guildOf(player, player.uId)?.members[player.uId]?.week ?? 0 },

  // Object.assign replaces just the ids that newTasks returns, so a new week leaves the daily
  // records standing and a new day leaves the milestones.
  newWeek: ({ notes }) => Object.assign(notes.guildWork.tasks, newTasks(tasksOfKind(TaskKind.GUILD_MILESTONE))),
  newDay: ({ notes }) => Object.assign(notes.guildWork.tasks, newTasks(tasksOfKind(TaskKind.GUILD))),

  badges(player) {
    const guild = guildOf(player, player.uId)
    const { tasks } = player.notes.guildWork
    // isOpen needs a guild, so a player without one gets an empty list and thus no skill badge.
    const skills = guild ? Object.values(DBMgr.data.GuildSkillDB).filter(skill => isOpen(guild, skill)) : []
    const milestones = tasksOfKind(TaskKind.GUILD_MILESTONE)
    return {
      [Badge.SKILL]: skills.some(({ consume }) => canPay(player, consume)),
      [Badge.TASKS]: !!guild && dueTasks(player).length > 0,
      [Badge.MILESTONES]: !!guild && milestones.some(task => isClaimable(task, tasks[task.id])),
    }
  },
})

function dueTasks({ notes }: Player): Task[] {
  const { tasks } = notes.guildWork
  // Only the current task of each group is considered; returning [] to flatMap drops those that
  // cannot be claimed.
  return currentOfGroups(DBMgr.guildTask, tasks).flatMap(({ task }) => (isClaimable(task, tasks[task.id]) ? task : []))
}

function tasksOf(player: Player): GuildTasks {
  const guild = ownGuild(player)
  const { position, week } = memberOf(guild, player.uId)
  // Summed over the whole guild, unlike weekPoints: members with 40, 0 and 25 give 65.
  const totalPoints = Object.values(guild.members).reduce((sum, member) => sum + member.week, 0)
  return { taskGuildMap: player.notes.guildWork.tasks, weekPoints: week, totalPoints, guildMember: { position } }
}

/** By place, the most industrious first; nothing where nobody did anything. */
function devotionsOf(player: Player, pointsOf: (member: Member) => number): ById<Devotion> | null {
  const guild: Readonly<Guild> = ownGuild(player)
  const devotions = memberRoles(player, guild).map((role): Devotion => {
    const { uId, userName, userPic, userLv, userHeadsFrame, tianDaoId } = profileOf(role)
    const devotePoints = pointsOf(memberOf(guild, uId))
    return { userId: uId, userName, userPic, userLv, userHeadsFrame, tianDaoId, devotePoints }
  })
  const busy = devotions.filter(({ devotePoints }) => devotePoints > 0)
  // Equal points keep the order of memberRoles, as the sort is stable. Keys start at 1: points of
  // 30, 0 and 50 become place 1 for 50 and place 2 for 30.
  busy.sort((one, other) => other.devotePoints - one.devotePoints)
  return busy.length ? Object.fromEntries(busy.map((devotion, index) => [index + 1, devotion])) : null
}
