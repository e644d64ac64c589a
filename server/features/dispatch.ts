/*
 * Keeps a board of missions on which heroes are sent out for a set time and then bring back
 * rewards. A task goes from open (`startTime` 0) to running to finished, and leaves the board when
 * its reward is collected. Apart from the start time, no state is stored: whether a task is
 * finished is worked out from the clock. A refresh and a new day both refill the board through
 * `dealTasks`.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { busyHeroes, conditionsOf, type DispatchTaskRecord, isFinished, isMet } from '#modules/Paiqian/rules.ts'
import {
  canPay,
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  ids,
  owned,
  type Player,
  pay,
  pickSome,
  progress,
  row,
  toSeconds,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

/** Tasks on the board, the running ones included. */
const BOARD_SIZE = 6

const board = ({ info }: Player) => info.tDInfoResult
const taskOf = (player: Player, id: unknown) => owned(board(player).taskDispatchMap, id, '任务不存在')
const missionOf = ({ configId }: DispatchTaskRecord) => row('TaskDispatchDB', configId)
const goldPrice = (setting: 'TASK_DISPATCH_REFRESH_COMDITIOM' | 'TASK_DISPATCH_ACCELERAATE_CONSUME') => ({
  [ItemEnums.GOLD]: int(DBMgr.setting(setting)),
})

export default defineFeature({
  info: { tDInfoResult: { taskDispatchMap: {}, freeRefreshNum: 0 } },
  messages: {
    10803: board,

    10804(player, { idList }) {
      const tasks = ids(idList).map(id => taskOf(player, id))
      // All or nothing: one unfinished task in the list refuses the whole request, as does an
      // empty list.
      ensure(tasks.length && tasks.every(task => isFinished(task, toSeconds(player.now))), '任务尚未完成')
      for (const { id } of tasks) delete board(player).taskDispatchMap[id]
      const { itemNumMap } = grant(
        player,
        tasks.flatMap(task => missionOf(task).rewardClearId),
      )
      return { itemNumMap, heroList: tasks.flatMap(({ heroIdList }) => heroIdList.map(roleId => ({ roleId }))) }
    },

    10805(player, ask) {
      ensureUnlocked(player, Feature.DISPATCH)
      const task = taskOf(player, ask.id)
      const mission = missionOf(task)
      const heroIds = ids(ask.heroIdList, mission.quantity)
      const heroes = heroIds.map(id => owned(player.info.heroMap, id))
      const conditions = conditionsOf(mission)
      ensure(!task.startTime, '任务已经开始')
      ensure(!busyHeroes(board(player)).some(id => heroIds.includes(id)), '英雄正在派遣中')
      // The number of conditions is also the smallest crew: a mission with 3 conditions refuses 2
      // heroes, even if these two meet them all.
      ensure(heroes.length >= conditions.length, '派遣的英雄人数不足')
      ensure(
        conditions.every(condition => isMet(condition, heroes)),
        '还有条件没有满足',
      )
      // A start time other than 0 marks the task as started, which keeps it on the board through
      // refreshes.
      Object.assign(task, { startTime: toSeconds(player.now), heroIdList: heroIds })
      progress(player, Goal.DISPATCH)
      return { ...pay(player, [mission.consume]), taskDispatch: task }
    },

    10806(player) {
      ensureUnlocked(player, Feature.DISPATCH)
      const isFree = board(player).freeRefreshNum < int(DBMgr.setting('TASK_DISPATCH_REFRESH_FREQUENCY'))
      const ticket = { [ItemEnums.PAIQIANFU]: 1 }
      // Once the free refreshes are used up, a ticket is taken if there is one, and gold
      // otherwise.
      const price = canPay(player, ticket) ? ticket : goldPrice('TASK_DISPATCH_REFRESH_COMDITIOM')
      const paid = pay(player, isFree ? {} : price)
      // This counts refreshes used. With a setting of 2, the counts 0 and 1 are free and 2 must be
      // paid for.
      if (isFree) board(player).freeRefreshNum++
      dealTasks(player)
      return { ...paid, ...board(player) }
    },

    10808(player, { id }) {
      const task = taskOf(player, id)
      const now = toSeconds(player.now)
      ensure(task.startTime && !isFinished(task, now), '任务不在进行中')
      // Speeding up moves the start back by the full duration: at second 10000, a mission of 3600
      // seconds is given the start 6400. The reward is still collected with 10804.
      task.startTime = now - missionOf(task).time
      return pay(player, goldPrice('TASK_DISPATCH_ACCELERAATE_CONSUME'))
    },
  },

  newDay(player) {
    board(player).freeRefreshNum = 0
    dealTasks(player)
  },

  /** One task is finished and one is half way. */
  grow(player) {
    const heroes = Object.values(player.info.heroMap)
    for (const [index, task] of Object.values(board(player).taskDispatchMap).slice(0, 2).entries()) {
      // Index 0 goes back by the whole duration and index 1 by half of it, rounded up to whole
      // seconds. The slice below gives the two tasks different heroes, or an empty list when there
      // are too few.
      task.startTime = toSeconds(player.now) - Math.ceil(missionOf(task).time / (index + 1))
      task.heroIdList = heroes.slice(index, index + 1).map(({ roleId }) => roleId)
    }
  },
})

/** Started tasks stay; the other places get new ones, no mission twice. */
function dealTasks(player: Player): void {
  // Finished tasks whose reward is still waiting count as started too, so they keep their places.
  // With 2 started tasks, 4 new ones are dealt.
  const started = Object.values(board(player).taskDispatchMap).filter(({ startTime }) => startTime)
  const missions = Object.values(DBMgr.data.TaskDispatchDB).filter(({ id }) =>
    started.every(task => task.configId !== id),
  )
  const dealt = pickSome(missions, BOARD_SIZE - started.length, ({ weight }) => weight).map(({ id: configId }) => ({
    id: player.nextId(),
    configId,
    startTime: 0,
    heroIdList: [],
  }))
  // Rebuilding the map drops the tasks that were never started.
  board(player).taskDispatchMap = Object.fromEntries([...started, ...dealt].map(task => [task.id, task]))
}
