/*
 * Follows two kinds of task through the main screen: the stages of the task window, whose tasks
 * are claimed singly before the stage itself pays out, and the guided bar, which claims a finished
 * task or leads to where an unfinished one is done. Direct requests check that the server refuses
 * what is too early or already claimed.
 */
import { expect, test } from 'vitest'
import { TaskKind } from '#enums/TaskKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Goal, type Player, progress } from '#server/kit.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { enterStrip, isOpen } from './hangup/strip.ts'
import { main } from './mainui/screen.ts'

const TASKS = UIEnums.MAINTASK
const bar = () => main('MainTaskLayer')

async function claim(path: string): Promise<void> {
  await game.tap(`${TASKS}:${path}`)
  UIMgr.hide(UIEnums.GETITEMTIP)
}

test("a stage's tasks count what was done before, are claimed one by one, and then bring its hero", async () => {
  await enterStrip({ checkpoint: 105, heroLevel: 3 }, player => progress(player, Goal.IDLE_CLAIM))
  expect(main('bottom/right/main/red').active).toBe(true)
  await game.tap(main('bottom/right/main'))
  // The four tasks can be claimed by now, yet the stage's own reward is refused until they have
  // been.
  await expect(game.ask(12202, { id: 1 })).rejects.toThrow('尚未完成')
  const rows = client.window(TASKS).need('info/scrollview/view/content').children
  for (const [index, row] of rows.entries()) {
    await game.tap(row.need('get'))
    UIMgr.hide(UIEnums.GETITEMTIP)
    expect(client.read(main('bottom/right/main/pro'))).toBe(`${index + 1}/4`)
  }
  await expect(game.ask(12203, { id: 1011 })).rejects.toThrow('已领取')
  await claim('info/get')
  expect(UserModel.instance.info.heroMap[1017]).toBeDefined()
  expect([client.read(`${TASKS}:info/chapter`), main('bottom/right/main/red').active]).toEqual(['阶段2', false])
  await expect(game.ask(12202, { id: 1 })).rejects.toThrow('已领取')
  game.expectInSync()

  await game.tap(`${TASKS}:info/btn_zhuxianrenwu_yulan`)
  const stages = client.window(TASKS).need('reward/scrollview', UIScrollView).dataList
  // The finished stage 1 goes to the end of the preview, behind those still ahead.
  expect(stages).toMatchObject([2, 3, 4, 5, 6, 7, 1].map(id => ({ id })))
})

test('after the last stage the window is empty', async () => {
  const finish = ({ notes }: Player) => {
    // An id equal to the number of stages leaves none to show.
    notes.mainTasks.mainThreadId = DBMgr.taskThreadList.length
  }
  await enterStrip({}, finish)
  const window = await game.open(TASKS)
  expect([window.need('empty').active, window.need('info').active]).toEqual([true, false])
  expect(client.read(main('bottom/right/main/pro'))).toBe('')
})

test('the guided bar claims a task that is done, and leads to the next one', async () => {
  await enterStrip({ checkpoint: 101 })
  expect(client.read(bar())).toContain('（1/1）')
  client.tap(bar())
  await game.settle()
  expect(client.read(main('top'))).toContain('X20')
  expect(client.read(bar())).toContain('英雄达到2级')
  // tgId now names an unfinished task, so the server refuses the claim, and the tap that claimed
  // before opens the hero list instead.
  await expect(game.ask(11902, { id: UserModel.instance.tgId })).rejects.toThrow('尚未完成')
  await game.tap(bar())
  expect(isOpen(UIEnums.HEROLIST)).toBe(true)
  game.expectInSync()
})

test.each([
  ['3名英雄达到5级', '（3/3）'],
  ['通关主线1-5', '（5/5）'],
])('the progress of "%s" stops at its goal', async (name, shown) => {
  const guided = DBMgr.taskType[TaskKind.GUIDED]!
  // These are the tasks before the named one; marking them as claimed below makes the named one
  // current.
  const done = guided.slice(
    0,
    guided.findIndex(task => task.name === name),
  )
  // Checkpoint 110 and hero level 8 go beyond both goals, so the first figure has to stop at the
  // second.
  await enterStrip({ checkpoint: 110, heroes: [1001, 1002], heroLevel: 8 }, ({ info }) => {
    for (const { id } of done) info.tgMap[id] = { taskId: id, progress: 1, state: true }
  })
  expect(client.read(bar())).toBe(name + shown)
})

test('progress made in a fight does not bring the bar over it', async () => {
  await enterStrip()
  await fight.start()
  await fight.untilContact()
  await fight.decide('win')
  await fight.untilResult()
  // The bar must stay hidden while the result of the fight is shown.
  expect(bar().active).toBe(false)
})
