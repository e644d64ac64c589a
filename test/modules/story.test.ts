/*
 * Plays the story windows and checks which part is saved, which comes next and what waits for
 * them. Most tests put the player on the strip with a chosen group still to be told, let the story
 * start by itself or by a fight, and tap through it with listen. The saved group on the server and
 * the next step in PlotMgr are then compared, as a story counts as told when both have moved on.
 */
import { expect, test } from 'vitest'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { HuiJuanModel } from '#modules/huiJuan/HuiJuanModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { claimBoxes, enterStrip, strip } from './hangup/strip.ts'

const { PLOT, SUBPLOT, HUIJUANZANDOR, CHECKPOINTINFO, NEWRESULT } = UIEnums
const FIGHT_BUTTON = 'Canvas/MainUI/bottom/btnfight'

/**
 * Steps are saved by group, so a step is turned into its group before it is compared with what is
 * saved.
 */
const groupOf = (step: number) => DBMgr.data.DramaplotDB[step]!.Plot
/**
 * The button may be in the map while inactive, so its name is not enough. Without a story to show
 * this is undefined.
 */
const storyButton = () => strip().map.children.find(({ name, active }) => name === 'btnEvent' && active)
const savedGroup = () => game.player.info.baseInfo.guidePlotNum

/** On the strip, with the story waiting at this step, and strong enough to crush a checkpoint. */
function enterBefore(step: number, checkpoint: number): Promise<void> {
  // The saved group is the last one told. One less than the group of this step makes it the next
  // to come.
  return enterStrip({ checkpoint, level: 45, heroLevel: 50, guides: 'side' }, player => {
    player.info.baseInfo.guidePlotNum = groupOf(step) - 1
    claimBoxes(player)
  })
}

/** Taps through whatever a story window tells, and takes the last answer of each choice. */
async function listen(window: UIEnums = PLOT): Promise<void> {
  // Without this check a story that does not start would pass unseen, as the loop below would
  // simply not run.
  expect(UIMgr.isShow(window), 'a story plays').toBe(true)
  // The limit of 60 taps ends the loop if a story hangs. The check after it then fails, as the
  // window is still open.
  for (let taps = 0; taps < 60 && UIMgr.isShow(window); taps++) {
    const answer = client
      .window(window)
      .find('talk/choice/choice')
      ?.children.findLast(node => node.activeInTree)
    await game.tap(answer ?? `${window}:bg`)
  }
  // Guides are paused during a story, and a pause that stays behind would hold up the game.
  expect([UIMgr.isShow(window), GuideMgr.pause]).toEqual([false, false])
}

test('a crushed chapter is closed, and the next one opened, each once', async () => {
  await enterBefore(2501, 209)
  await game.tap(FIGHT_BUTTON)
  await game.tap(`${CHECKPOINTINFO}:btn2`)
  await listen()
  expect(savedGroup()).toBe(groupOf(2501))
  await game.edit(claimBoxes)
  // After loading again the closed chapter must not be told once more, which the flag shows after
  // a second.
  await game.reload()
  await game.pass(1)
  expect(PlotMgr.ploting).toBe(false)
  // The button may still offer the way to the next chapter. That takes a tap of its own, before
  // the one that starts the opening.
  if (strip().fightBtnState === 'xiayizhang') await game.tap(FIGHT_BUTTON)
  await game.pass(4)
  await game.tap(FIGHT_BUTTON)
  await listen()
  // The opening comes between the tap and the checkpoint's window, so the window must be there
  // once the story has ended.
  expect([savedGroup(), UIMgr.isShow(CHECKPOINTINFO)]).toEqual([groupOf(3001), true])
})

// The saved group lies behind the checkpoint here. With 1101 still open at checkpoint 105, the
// story goes on at 1501 and does not play by itself.
test.each([
  ['a scene whose save was lost', 1101, 105, 1501],
  ['a whole chapter', 1501, 302, 3001],
])('the story goes on behind %s', async (_, step, checkpoint, next) => {
  await enterBefore(step, checkpoint)
  expect([PlotMgr.id, PlotMgr.ploting]).toEqual([next, false])
})

test('a chapter that was played without its opening is still closed', async () => {
  await enterBefore(2001, 210)
  await listen()
  // Step 2001 was waiting, yet the group of 2501 is saved: the chapter's end counts, and its
  // missed opening is not asked for again.
  expect([savedGroup(), PlotMgr.id]).toEqual([groupOf(2501), 3001])
})

test('a story goes on when all windows are closed, and lets the game go on at its end', async () => {
  await enterBefore(2001, 210)
  await game.tap(`${PLOT}:bg`)
  // This takes the story's window away in the middle. It must be back after a second, or listen
  // fails at its first check.
  UIMgr.closeAllOpen()
  await game.pass(1)
  await listen()
  expect([savedGroup(), PlotMgr.ploting]).toEqual([groupOf(2501), false])
})

test('the last fight ends the story, before its result', async () => {
  await enterBefore(6501, 609)
  await fight.start()
  await fight.untilContact()
  fight.fell('enemies')
  // Enemies are felled again at each look, in case more of them come. The void makes that branch
  // count as not yet done.
  await fight.until(() => UIMgr.isShow(PLOT) || void fight.fell('enemies'))
  expect(UIMgr.isShow(NEWRESULT)).toBe(false)
  await listen()
  await fight.untilResult()
  expect(savedGroup()).toBe(groupOf(6501))
})

test('every side story can be reached on its map and pays once; until then it holds the player in its chapter', async () => {
  // Stories without a reward are left out, since the checks below are about a reward that is
  // waiting.
  const stories = Object.values(DBMgr.data.BranchLineDB).filter(({ feederRewards }) => feederRewards)
  for (const { ID, parameters } of stories) {
    // Starts over for each story, at the checkpoint its row names, so that none depends on the one
    // before.
    await enterStrip({ checkpoint: Number(parameters), guides: 'side' }, claimBoxes)
    expect(PlotMgr.hasUngetSubReward()).toBe(true)
    await game.tap(storyButton()!)
    await listen(SUBPLOT)
    expect(PlotMgr.hasUngetSubReward()).toBe(false)
    // The reward came with the story, so asking for it by hand must be refused.
    await expect(game.ask(10106, { id: ID })).rejects.toThrow('refused')
  }
})

test('a side story shows on the map as soon as its checkpoint is won', async () => {
  await enterStrip({ checkpoint: 204, level: 45, heroLevel: 50, guides: 'side' }, claimBoxes)
  expect(storyButton()).toBeUndefined()
  await game.tap(FIGHT_BUTTON)
  await game.tap(`${CHECKPOINTINFO}:btn2`)
  // No reload lies between the victory and this look, so the map has to bring up the button by
  // itself.
  expect(storyButton()).toBeDefined()
})

// Plays a great many scenes in one go, hence the longer time limit at the end.
test('the picture scrolls replay every scene, and the story stays where it is', async () => {
  await game.login({ checkpoint: 610 }, { main: true })
  const { id } = PlotMgr
  const page = await game.open(HUIJUANZANDOR)
  // Read anew after each tab, as the entries belong to the chosen tab.
  const shown = (list: string) => page.need(`${list}/view/content`).children.filter(({ active }) => active)
  // the last tab is a placeholder
  for (const tab of shown('tabs').slice(0, -1)) {
    await game.tap(tab)
    for (const entry of shown('entries')) {
      await game.tap(entry.need('btnPlay'))
      await listen()
    }
  }
  // A replay must neither move the next step nor send the request 10402.
  expect([PlotMgr.id, game.server.asked(10402)]).toEqual([id, []])
  expect(HuiJuanModel.isShowRed(GameEnum.huiJuanEnum.zandorStory)).toBe(false)
}, 30_000)

test('each stage of the world boss begins with its story, once', async () => {
  const { ACTIVITYWORLDBOSS } = UIEnums
  // The window is closed and the game loaded again, so that the story's having been seen must come
  // from what was saved.
  const returnTo = async (day: number) => {
    UIMgr.hide(ACTIVITYWORLDBOSS)
    await game.edit({ day })
    await game.reload()
    await game.open(ACTIVITYWORLDBOSS)
  }
  await game.login({ checkpoint: 503, level: 38, day: 1, guides: 'side' }, { main: true })
  await game.open(ACTIVITYWORLDBOSS)
  await listen()
  // Stories come on days 1 and 4. Days 2 and 5 lie within a stage already begun, so nothing plays
  // there.
  await returnTo(2)
  expect(UIMgr.isShow(PLOT)).toBe(false)
  await returnTo(4)
  await listen()
  await returnTo(5)
  expect(UIMgr.isShow(PLOT)).toBe(false)
})
