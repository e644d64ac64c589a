/*
 * Plays made-up scenes through PlotMgr on the real screens, to cover triggers and step types one
 * by one. The helper begin logs in, puts the scene into one of the two story tables, clears the
 * progress and starts PlotMgr; the tests then raise triggers, wait or tap, and look at the story
 * window and at GuideMgr.pause. Both tables are shared through DBMgr.data and are restored after
 * each test.
 */
import { afterEach, expect, test } from 'vitest'
import { card, type Scene, type Step, storyRows } from '#assets/data/story/script.ts'
import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { activityKey, PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger as Trigger, PlotType as Type } from '#managers/plot/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { editor } from '#test/modules/embattle/editor.ts'
import { fight } from '#test/scene/fight.ts'
import { followLead } from '#test/tutorial.ts'
import type { Num } from '#types'

// The kinds of triggers and steps that the game's own story has no use for, on the real screens.

const { DramaplotDB, DramaplotHDDB } = DBMgr.data
const { PLOT } = UIEnums

/** Logs in on the main screen with this scene as the whole of a line. */
async function begin(steps: Step[], when: Scene['when'] = [Trigger.AT_ONCE], id = 1): Promise<void> {
  await game.login({ checkpoint: 102 }, { main: true })
  const rows = storyRows([{ id, name: '', when, steps }])
  // Id 1 stands for the main story. Any other id fills the activity table and empties the main
  // one, so that no main scene gets in the way.
  Object.assign(DBMgr.data, id === 1 ? { DramaplotDB: rows } : { DramaplotDB: {}, DramaplotHDDB: rows })
  UserModel.instance.info.baseInfo.guidePlotNum = 0
  // The two lines keep their progress in different places, the player's record and the device's
  // storage. Both are cleared before init reads them, or a scene seen in an earlier test could
  // count as done.
  platform.storage.set(activityKey(), '0')
  PlotMgr.init()
  await game.settle()
}

afterEach(() => Object.assign(DBMgr.data, { DramaplotDB, DramaplotHDDB }))

test.each<[string, Scene['when'], right: Num[], wrong?: Num[]]>([
  ['start of a fight', [Trigger.BEFORE_FIGHT, 103], [103], [104]],
  ['end of a walk', [Trigger.WALK_ENDED], []],
  ['tutorial group', [Trigger.GUIDE_GROUP_ENDED, 2], [2], [1]],
  ['lesson', [Trigger.LESSON_WON, 1001], [1001], [1002]],
  ['stage of the world boss', [Trigger.WORLD_BOSS, 'Boss', 2], ['Boss', 2], ['Boss', 1]],
  ['dungeon', [Trigger.DUNGEON_FORMATION, 4], [4], [5]],
])('a scene waits for its %s', async (_, when, right, wrong) => {
  await begin([card('话')], when)
  // The wrong value goes first, while the scene is still waiting. Once the right one has started
  // it, a refusal would prove nothing.
  if (wrong) expect(PlotMgr.check(when[0], wrong[0], wrong[1])).toBe(false)
  expect(PlotMgr.check(when[0], right[0], right[1])).toBe(true)
})

test('a scene waits for a window to load, and the next one for the main screen to be clear', async () => {
  // A time of its own makes the second card a scene that waits for its own trigger instead of
  // following the first at once.
  const onMainScreen = { ...card('二'), time: Trigger.MAIN_SCREEN }
  await begin([card('一'), onMainScreen], [Trigger.WINDOW_LOADS, 'Herolist'])
  UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', 1)
  await game.pass(0.5)
  expect(client.read(`${PLOT}:black`)).toBe('一')
  await game.pass(3)
  // Going back closes the roster and leaves the main screen clear, which is what the second card
  // waits for.
  await game.tap(`${UIEnums.HEROLIST}:title/btn_common_back`)
  expect(client.read(`${PLOT}:black`)).toBe('二')
})

test('a scene at the first attack holds the fight, which then goes on', async () => {
  await begin([card('话')], [Trigger.ATTACK, 103, 1])
  await fight.start()
  await fight.until(() => UIMgr.isShow(PLOT), 20)
  // Every enemy still has full health, so the scene stops the fight before the first blow counts.
  expect([GuideMgr.pause, fight.enemies.every(({ vo }) => vo.curHp === vo.hp)]).toEqual([true, true])
  // Nothing is tapped here: the card ends by itself, and the damage that follows shows that the
  // fight was released.
  await fight.until(() => fight.enemies.some(({ vo }) => vo.curHp < vo.hp), 10)
})

test.each<[string, Step, panel: string | undefined, endsBy: 'tap' | 'itself']>([
  ['animation', { Types: Type.ANIMATION, Background: 'story_light' }, 'img', 'tap'],
  ['timed animation', { Types: Type.ANIMATION, Background: 'story_light', Name: '1000' }, 'img', 'itself'],
  ['black card', { Types: Type.BLACK_CARD, playTime: 1000 }, 'black', 'itself'],
  ['white card', { Types: Type.WHITE_CARD, playTime: 1000 }, 'black', 'itself'],
  ['background', { Types: Type.BACKGROUND, Background: 'nanshan', playTime: 1000 }, 'bg/bg', 'itself'],
  ['staged summon', { Types: Type.STAGED_SUMMON }, 'chouka', 'tap'],
  ['silence', { Types: Type.MUSIC_OFF }, undefined, 'itself'],
  ['panel', { Types: Type.MAIN_PANEL }, 'main', 'tap'],
  ['bubble', { Types: Type.BUBBLE, Content: ['话'] }, 'bubble', 'tap'],
  ['bubble with answers', { Types: Type.BUBBLE_WITH_CHOICE, Content: ['话', '是', '否'] }, 'bubble1', 'tap'],
])('a step that is a %s shows, ends and lets the game go on', async (_, step, panel, endsBy) => {
  await begin([step])
  // the game has no animation of its own to show here
  if (step.Types === Type.ANIMATION) game.takeWarnings()
  if (panel) expect(client.node(`${PLOT}:${panel}`).activeInTree).toBe(true)
  await game.pass(2)
  // After the 2 that have passed, a step that ends by itself must be over, its playTime being 1000
  // at most, while one that needs a tap is still running.
  expect(PlotMgr.ploting).toBe(endsBy === 'tap')
  await followLead()
  await game.pass(4)
  // Whichever way the step ended, the window is gone, the pause is lifted and the progress was
  // sent to the server exactly once, with the number of the scene.
  expect([UIMgr.isShow(PLOT), GuideMgr.pause, game.server.asked(10402)]).toEqual([false, false, [{ num: 1 }]])
})

test('steps scroll the city, open a window and start the next fight', async () => {
  await begin([
    { Types: Type.SCROLL_CITY, Name: 'right' },
    { Types: Type.OPEN_WINDOW, Name: UIEnums.FIGHTGUIDE },
    { Types: Type.MAIN_LINE_FIGHT, time: Trigger.WINDOW_CLOSED, parameters: ['FightGuide'] },
  ])
  // The third step waits for this window to close, so the way back is what sets off the next
  // fight.
  await game.tap(`${UIEnums.FIGHTGUIDE}:biaoti/btn_common_back`)
  await game.pass(1)
  expect(client.node('Canvas/MainUI/bottom/btnfight').active).toBe(false)
  await editor.fight()
  await fight.until(() => SceneModel.running, 10)
  // The player logged in with checkpoint 102, so the next fight of the main line is 103.
  expect(SceneModel.checkpoint).toBe(103)
})

test('a player without a name is asked for one, and the game goes on', async () => {
  // The scene waits for a trigger, not AT_ONCE, so that the name can be emptied after the login
  // and before the step looks at it.
  await begin([{ Types: Type.RENAME }], [Trigger.WALK_ENDED])
  UserModel.instance.userName = ''
  PlotMgr.check(Trigger.WALK_ENDED)
  await game.pass(0.5)
  expect(GuideMgr.pause).toBe(true)
  // Follows one lead after another until there is none left; the loop needs no body.
  while (await followLead());
  expect([UserModel.instance.userName !== '', GuideMgr.pause, PlotMgr.ploting]).toEqual([true, false, false])
})

test('the activity line is kept on the device, not on the server', async () => {
  await begin([card('话')], [Trigger.AT_ONCE], 10_001)
  await game.pass(2)
  // Storage holds text, hence '1' and not 1. The empty list shows that no progress request went to
  // the server.
  expect([platform.storage.get(activityKey()), game.server.asked(10402)]).toEqual(['1', []])
  PlotMgr.init()
  // Starting again reads the stored number, finds the one scene done and has no next id.
  expect(PlotMgr.id1).toBeUndefined()
})
