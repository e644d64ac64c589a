/*
 * Leads a player through numbered monuments, each with its own group of tasks, and sells blessing
 * levels once the last monument is unlocked. The notes hold the tasks of just one monument, the
 * one after `maxEpicExploitId`. `nextTasks` builds them on demand, and viewing, unlocking and
 * claiming all go through it, so raising the number is enough to bring in the next set.
 */
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GmCommand } from '#model/gm.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { blessingCost, hasNextBlessing } from '#modules/Fengbei/monuments.ts'
import {
  claimTask,
  defineFeature,
  ensure,
  grant,
  measureTasks,
  newTasks,
  type Player,
  pay,
  row,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The tasks of the monument that was the next one when they were last asked for. */
    monument: { id: number; tasks: ById<TaskRecord> }
  }
}

/** `typeTask` of their rows, whose group is the monument. */
const GROWN_MONUMENTS = 2

export default defineFeature({
  notes: { monument: { id: 0, tasks: {} } },
  // Read from the notes at each call, because `nextTasks` replaces the whole `tasks` object and a
  // list kept from before would point at the former monument.
  tasks: ({ notes }) => [{ records: notes.monument.tasks, rows: DBMgr.data.TaskDB, lifetime: true }],
  messages: {
    11101: player => ({ ...standing(player), taskEpicExploitMap: nextTasks(player) }),

    11102(player) {
      ensure(!allUnlocked(player), '丰碑已全部解锁')
      ensure(
        Object.values(nextTasks(player)).every(task => task.state),
        '请先领取全部试炼奖励',
      )
      // Nothing else is reset here: the tasks in the notes stay those of the monument just
      // unlocked until `nextTasks` sees that the id differs.
      player.info.maxEpicExploitId++
      return { ...standing(player), itemNumMap: null }
    },

    11103(player) {
      const { info } = player
      ensure(allUnlocked(player), '解锁全部丰碑后才能加持')
      ensure(hasNextBlessing(info.epicExploitLv), '加持已达到最高等级')
      // The price belongs to the level before the increment: going from level 3 to 4 costs
      // `blessingCost(3)`.
      const paid = pay(player, blessingCost(info.epicExploitLv))
      info.epicExploitLv++
      return { epicExploitLv: info.epicExploitLv, ...paid }
    },

    11104(player, ask) {
      const task = row('TaskDB', ask.id)
      // The lookup covers the next monument alone, so the id of another monument's task finds no
      // record here.
      const taskEpicExploit = claimTask(task, nextTasks(player)[task.id])
      return { ...grant(player, task.rewardItemsId), taskEpicExploit }
    },
  },
  grow({ info }) {
    info.maxEpicExploitId = GROWN_MONUMENTS
  },
  commands: {
    [GmCommand.MONUMENTS]({ info }, [count]) {
      info.maxEpicExploitId = whole(count, 0, DBMgr.epicexploitMax)
    },
  },
})

const allUnlocked = ({ info }: Player) => info.maxEpicExploitId >= DBMgr.epicexploitMax
const standing = ({ info: { maxEpicExploitId, epicExploitLv } }: Player) => ({ maxEpicExploitId, epicExploitLv })

function nextTasks(player: Player): ById<TaskRecord> {
  const id = player.info.maxEpicExploitId + 1
  // With `maxEpicExploitId` 2 the wanted id is 3. The notes start at id 0, which no monument has,
  // so the first call builds the tasks.
  if (player.notes.monument.id !== id) {
    // Past the last monument there may be no group, which gives an empty set. The notes are
    // replaced before measuring because the feature's `tasks` finds its records there.
    player.notes.monument = { id, tasks: newTasks(DBMgr.taskTypeGroup[TaskKind.MONUMENT]?.[id] ?? []) }
    measureTasks(player)
  }
  return player.notes.monument.tasks
}
