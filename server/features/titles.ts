/*
 * Leads the player through a chain of titles, each earned by finishing its tasks. Task records are
 * filled in on entering and then changed by claims; a rise checks them, grants the title's reward
 * and moves `tianDaoId` on by one. Tasks of the world boss get an exemption while no boss activity
 * is playable, so the chain doesn't stall.
 */
import { Feature } from '#enums/Feature.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { WORLD_BOSS_GOALS, WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import {
  claimTask,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isClaimable,
  isPlayable,
  isUnlocked,
  newTasks,
  type Player,
  row,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    titleTasks: ById<TaskRecord>
  }
}

const Badge = { TASK: 98, RISE: 99 } as const

/**
 * Titles are looked up by consecutive ids. Beyond the last one this is undefined, which makes
 * `mayRise` false.
 */
const nextTitle = ({ info }: Player) => DBMgr.data.TiandaoTaskDB[info.tianDaoId + 1]
const mayRise = (player: Player) => nextTitle(player)?.task.every(id => holdsNobodyBack(player, id)) ?? false

/** It is claimed, or can't be done while the world boss is away. */
function holdsNobodyBack(player: Player, taskId: number): boolean {
  const [task, record] = [DBMgr.data.TaskDB[taskId], player.notes.titleTasks[taskId]]
  if (record?.state) return true
  const isBossThere = DBMgr.activityTemplateMap[WORLD_BOSS_TEMPLATE]?.some(activity => isPlayable(player, activity))
  // A boss task that is already claimable still holds the player back, even with the boss away: he
  // has to claim it first.
  return !!task && WORLD_BOSS_GOALS.includes(task.type) && !isBossThere && !isClaimable(task, record)
}

export default defineFeature({
  notes: { titleTasks: {} },
  messages: {
    // The titles are new to a player until he has claimed one of their tasks.
    12204: ({ notes: { titleTasks } }) => ({
      open: Number(Object.values(titleTasks).some(record => record?.state)),
      taskTianDaoMap: titleTasks,
    }),

    12205(player, { id }) {
      const title = row('TiandaoTaskDB', id)
      ensureUnlocked(player, Feature.TITLES)
      // Only the very next title is accepted: with `tianDaoId` 3 the id must be 4, so none can be
      // skipped or taken twice.
      ensure(title.id === nextTitle(player)?.id && mayRise(player), '传承任务尚未完成')
      player.info.tianDaoId = title.id
      return { shareResult: grant(player, title.reward).shareResult }
    },

    12206(player, ask) {
      const task = row('TaskDB', ask.id)
      ensureUnlocked(player, Feature.TITLES)
      // One of the world boss may have waited for him while its title was earned.
      const titles = Object.values(DBMgr.data.TiandaoTaskDB).filter(({ id }) => id <= player.info.tianDaoId + 1)
      // The task must belong to a title up to the next one. With `tianDaoId` 3, tasks of titles 1
      // to 4 pass and those of title 5 are refused.
      ensure(
        titles.some(title => title.task.includes(task.id)),
        '没有这项传承任务',
      )
      claimTask(task, player.notes.titleTasks[task.id])
      grant(player, task.rewardItemsId)
      return {}
    },
  },

  tasks: ({ notes }) => [{ records: notes.titleTasks, rows: DBMgr.data.TaskDB, lifetime: true }],

  enter({ notes }) {
    // Stored records are spread last and win over the fresh ones, so progress survives while tasks
    // without a record gain one.
    notes.titleTasks = { ...newTasks(tasksOfKind(TaskKind.TITLE)), ...notes.titleTasks }
  },

  badges(player) {
    const isOpen = isUnlocked(player, Feature.TITLES)
    const isDue = (id: number) => isClaimable(DBMgr.data.TaskDB[id], player.notes.titleTasks[id])
    // Both badges look at the next title alone, so they go dark once there is none.
    return { [Badge.TASK]: isOpen && !!nextTitle(player)?.task.some(isDue), [Badge.RISE]: isOpen && mayRise(player) }
  },
})
