/*
 * Follows the guiding finger on the main screen and the banners for finished tasks. Guidance is
 * started by asking for the way of a task, after which the finger's position is compared with the
 * control it should lead to. Steps can also be resolved alone, with a handler that receives the
 * node found. Banners are read one after another while time passes, and a reload shows what is
 * remembered between sessions.
 */
import { expect, test, vi } from 'vitest'
import { Label, type Node, platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { resolveStep } from '#modules/taskguide/resolveStep.ts'
import { StepKind } from '#modules/taskguide/StepKind.ts'
import { middle } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { main } from '#test/modules/mainui/screen.ts'

const [RAISE_HEROES, CHAPTER_BOXES, DAILY_TASK, ACHIEVEMENT] = [6, 16, 2003, 4010]
const QUICK_BATTLE_TASK = 2006
const slot = (n: number) => client.node(`${UIEnums.HEROLIST}:herolist/hero${n}`)
/**
 * Gives undefined when no banner is up, which the last test uses to tell silence from a repeated
 * banner.
 */
const banner = () => main('').find('TaskFinishTip')?.need('name', Label).text

function expectFingerOn(node: Node) {
  // Both points are in world coordinates, since finger and control have different parents. A
  // precision of 0 accepts a difference below half a unit.
  const [finger, control] = [main('taskFinger').toWorld(0, 0), middle(node)]
  expect(main('taskFinger').active).toBe(true)
  expect([finger.x, finger.y]).toEqual([expect.closeTo(control.x, 0), expect.closeTo(control.y, 0)])
}

async function followWay() {
  await game.login({ checkpoint: 110 }, { main: true })
  UserModel.instance.itemWay(RAISE_HEROES)
  await game.pass(1)
}

test('the finger leads from window to window, and goes when its last control is pressed', async () => {
  await followWay()
  expectFingerOn(slot(1))
  await game.tap(slot(1))
  await game.pass(1)
  const raise = client.node(`${UIEnums.HERO}:rightpanel/infos/btnup`)
  expectFingerOn(raise)
  await game.tap(raise)
  // Checked without letting time pass: the press itself has to remove the finger.
  expect(main('taskFinger').active).toBe(false)
})

test('a touch anywhere else ends the guidance', async () => {
  await followWay()
  await game.tap(slot(2))
  await game.pass(1)
  expect(main('taskFinger').active).toBe(false)
})

// The last column is the number of the slot the step must find. The player is prepared so that the
// rules point to different slots: stronghold 3 is current, and only the second hero is given the
// 999 pieces for a star.
test.each<[name: string, kind: number, path: string, slot: number]>([
  ['the first of the lowest heroes', StepKind.LOWEST_MAIN_HERO, 'herolist/hero{}', 1],
  ['the last of the highest heroes', StepKind.HIGHEST_MAIN_HERO, 'herolist/hero{}', 3],
  ['the hero who can gain a star', StepKind.HERO_TO_STAR_UP, 'herolist/hero{}', 2],
  ['the next stronghold', StepKind.NEXT_STRONGHOLD, 'herolist/hero{}', 3],
  ['a child by its number', StepKind.PATH_WITH_CHILDREN, '{INDEX}/hero2', 2],
])('a step can name %s', async (_name, kind, path, place) => {
  await game.login(
    player => {
      const { info } = player
      player.editWorld('strongholds').current = 3
      info.itemNumMap[DBMgr.data.RoleDB[info.mainHeroList![1]!]!.debrisItemsID] = 999
    },
    { main: true },
  )
  UserModel.instance.itemWay(RAISE_HEROES)
  await game.pass(1)
  const getTargetHandler = vi.fn()
  // The word INDEX becomes the position of the slots' parent, but its braces stay, since they mark
  // a child chosen by number. The empty braces in the other rows are left for the rule to fill.
  const step = ['HeroList', kind, `HeroList/${path.replace('INDEX', `${slot(1).parent?.index}`)}`]
  resolveStep(step, { getTargetHandler })
  expect(getTargetHandler.mock.calls[0]?.[0]?.name).toBe(`hero${place}`)
})

test('the way to the boxes leads out of a full-screen window to the first one, and ends with its claim', async () => {
  await game.login({ checkpoint: 107 }, { main: true })
  // This window covers the main screen, so the guidance has to leave it before the finger can
  // reach a box.
  await game.open(UIEnums.SUMMON)
  await game.pass(1)
  UserModel.instance.itemWay(CHAPTER_BOXES)
  await game.pass(1)
  const box = main('hangup/scroll/mask/bg/box2')
  expectFingerOn(box)
  await game.tap(box)
  expect([main('taskFinger').active, UserModel.instance.boxAwardIdList]).toEqual([false, [103]])
})

test('a daily task gets no second banner from a reply that repeats its patch', async () => {
  await game.login({ checkpoint: 110 }, { main: true })
  const named: unknown[] = []
  // Listens only after the login, so tasks announced earlier are not counted. The repeated 10111
  // brings the same finished task again, and its id must still turn up once.
  MsgMgr.on('TASKFINISHTIP', ids => named.push(...ids))
  for (const id of [10111, 10113, 10111] as const) await game.ask(id)
  expect(named.filter(id => id === `${QUICK_BATTLE_TASK}`)).toHaveLength(1)
})

test('banners follow each other; an achievement gets only one, also after a reload or with a damaged record', async () => {
  await game.login({}, { main: true })
  // Leaves a record cut off in the middle of its JSON. Reading it must not stop the banners, and
  // the first round has to replace it with a usable one.
  platform.storage.set(`${UserModel.instance.uId}task_displayed_map`, '{"achie')
  const seen = []
  for (const _login of [1, 2]) {
    await game.reload()
    // Holds one achievement twice, an id with no task behind it, and a daily task. In the first
    // round the achievement and the daily task follow each other. In the second the achievement is
    // remembered, so the daily task comes at once and then nothing.
    MsgMgr.emit('TASKFINISHTIP', [ACHIEVEMENT, 999_999, ACHIEVEMENT, DAILY_TASK])
    await game.pass(0.5)
    seen.push(banner())
    await game.pass(2)
    seen.push(banner())
    await game.pass(2)
  }
  expect(seen).toEqual(['通关主线1-5', '挑战主线关卡3次', '挑战主线关卡3次', undefined])
})
