/*
 * Checks that a daily or guild task is credited in full when the player has used up what it asks
 * for. Each case names a task and a way to exhaust it; the task is looked up by name, and its
 * progress is read before and after.
 */
import { expect, test } from 'vitest'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { editGuild, ownGuild } from '#server/guilds/guilds.ts'
import type { Player } from '#server/kit.ts'
import { prepare } from '#server/prepare.ts'
import { takeStrongholds } from '#server/worldMap/siege.ts'
import { joinGuild } from '#test/guild.ts'
import { useTables } from '#test/tables.ts'
import { newRole } from './play.ts'

useTables()

const LAST_TOLLGATE = 520

/**
 * Marks each skill of the table as studied. It edits the player's own guild, so the role must have
 * joined one first.
 */
function studyAll(player: Player): void {
  const { skills } = editGuild(player, ownGuild(player))
  for (const id of Object.keys(DBMgr.data.GuildSkillDB)) skills[id] = { activate: 1, schedule: 1 }
}

test.each<[task: string, finish: (player: Player) => unknown]>([
  ['挑战主线关卡3次', player => prepare(player, { checkpoint: DBMgr.checkpointIds.at(-1) })],
  ['英雄升级3次', player => prepare(player, { heroLevel: 60 })],
  ['挑战或扫荡归墟1次', player => prepare(player, { storey: DBMgr.guixuChapterIds.at(-1) })],
  ['昆仑登仙3层', ({ notes }) => Object.assign(notes.kunlun, { tollgateId: LAST_TOLLGATE })],
  ['攻打据点2次', player => takeStrongholds(player, Number.POSITIVE_INFINITY)],
  ['研习仙盟技艺1次', studyAll],
  ['挑战世界首领1次', player => prepare(player, { day: 7 })],
])('"%s" counts as done once nothing of it is left to do', (name, finish) => {
  const tasks = [TaskKind.DAILY, TaskKind.GUILD].flatMap(kind => DBMgr.taskType[kind] ?? [])
  const task = tasks.find(one => one.name === name)!
  const role = newRole({ grown: true })
  role.change(joinGuild)
  const progress = () => {
    const { replies, notes } = role.record
    // Daily and guild tasks are kept in different places, so both maps are merged before the
    // lookup by id.
    return { ...replies[10809].taskDailyMap, ...notes.guildWork.tasks }[task.id]?.progress
  }
  // Progress must start at 0, or the check after finishing would prove nothing.
  expect(progress()).toBe(0)
  role.change(finish)
  expect(progress()).toBe(Number(task.parameter[0]))
})
