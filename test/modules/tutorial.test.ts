/*
 * Plays the tutorial through once before the tests and keeps a copy of the player each time
 * something that the server stores has changed. The tests then log in from one of these copies,
 * sometimes with another saved group number, and play on to see where the tutorial resumes, what
 * it spends and how it is skipped. One loop drives the play: it follows the tutorial's lead, and
 * makes a move of its own when nothing has led the player for a while. The copies are shared by
 * the tests, so each login works on a fresh clone.
 */
import { beforeAll, expect, test } from 'vitest'
import { mayLinesRun } from '#common/runningLines.ts'
import { rows as guideRows } from '#db/GuideDB.ts'
import { stage } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { FORCED_CHAIN, GuideAction } from '#managers/guide/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { infoOf, type PlayerRecord } from '#server/Player.ts'
import { isTutorialOver } from '#src/dev/follow.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'
import { followLead, followTutorial } from '#test/tutorial.ts'

const STEPS = Object.values(guideRows).filter(({ type }) => type === FORCED_CHAIN)
const LAST_GROUP = Math.max(...STEPS.map(({ group }) => group))
const OVERLAY = 'Canvas/MainUI/guide'
const FIGHT_BUTTON = 'Canvas/MainUI/bottom/btnfight'
const SUMMON_GROUP = 2
const GROWTH_GROUP = 4
const MISSES_BEFORE_SKIP = 8
const MAX_BEATS = 800
/** Longer than any animation that comes between two steps. */
const PATIENCE_BEATS = 16
const TIMEOUT_MS = 120_000

/**
 * Gives 0 for a group that has no steps. The tests rely on this after the last group, where the
 * current step is expected to be 0 as well.
 */
const firstStepOf = (group: number) => STEPS.find(step => step.group === group)?.id ?? 0
const savedGroup = () => game.player.info.baseInfo.guideNum

/** Whom he fights with, and who leads them. */
const team = (record = game.player.record) => {
  const { teamHeroIdList, leaderHeroId } = infoOf(record).teamMap[1] ?? {}
  return [teamHeroIdList, leaderHeroId]
}

interface Save {
  record: PlayerRecord
  now: number
  /** The step at which the server first had the player so. */
  step: number
  /** The last checkpoint that he had won. */
  won: number
}

/** A reload knows only what the server has kept, so steps between which that doesn't change share one save. */
const saves = new Map<string, Save>()

function noteSave(): void {
  const { record, info } = game.player
  const { baseInfo, callTotalNum, mainLineInfoResult, teamMap, heroMap, tgId } = info
  const levels = Object.values(heroMap).map(({ lv }) => lv)
  const { name, guideNum, guidePlotNum } = baseInfo
  // The key holds the stored values that the tutorial changes. Two steps with equal keys would
  // reload alike, so only the first of them is kept, with its step number.
  const key = JSON.stringify([name, guideNum, guidePlotNum, callTotalNum, mainLineInfoResult, teamMap, levels, tgId])
  const won = mainLineInfoResult.maxCheckpointId
  // The record is cloned because play goes on changing the live one.
  if (!saves.has(key)) saves.set(key, { record: structuredClone(record), now: game.now, step: GuideMgr.guideid, won })
}

const reloadFrom = ({ record, now }: Save, guideNum?: number) =>
  game.login(
    { guides: 'all' },
    {
      main: true,
      at: now,
      edit(player) {
        // Cloned again, so that playing on from a save leaves it intact for later tests.
        Object.assign(player.record, structuredClone(record))
        // Comes after the copy, which would otherwise bring back the saved number. The test is
        // against undefined because 0 is a real value here: it stands for a player with no group
        // saved.
        if (guideNum !== undefined) player.info.baseInfo.guideNum = guideNum
      },
    },
  )

/**
 * A map keeps the order of insertion, so this is the earliest save with a won checkpoint. It
 * exists only once the run before the tests has filled the map.
 */
const savedAfterFirstWin = () => [...saves.values()].find(({ won }) => won > 0)!
const reloadAfterFirstWin = (guideNum: number) => reloadFrom(savedAfterFirstWin(), guideNum)

/** Where nothing leads him, a player begins the fight that the tutorial waits for, or else goes back to the strip. */
async function findOwnWay(): Promise<void> {
  const [window] = Object.values(UIMgr.allModuleInstance).filter(one => one?.isShow)
  // A fight is due before the first win, and again when the summon group is the last one saved,
  // because the tutorial goes on only after another fight.
  const mustFight = game.player.info.mainLineInfoResult.maxCheckpointId === 0 || savedGroup() === SUMMON_GROUP
  // Makes one move per call. From the main screen the way to a fight takes several calls: the
  // fight button, then the checkpoint window, then the formation window.
  if (mustFight && UIMgr.isShow(UIEnums.NEWEMBATTLE)) await game.tap(`${UIEnums.NEWEMBATTLE}:right/btn_battle`)
  else if (mustFight && UIMgr.isShow(UIEnums.CHECKPOINTINFO)) await game.tap(`${UIEnums.CHECKPOINTINFO}:btn`)
  else if (window) window.hide()
  else await game.tap(client.node(FIGHT_BUTTON).active ? FIGHT_BUTTON : 'Canvas/MainUI/bottom/right/change')
}

async function playUntil(holds: () => boolean): Promise<void> {
  for (let beat = 0, unled = 0; !holds(); beat++) {
    if (beat > MAX_BEATS) throw new Error(`Stuck at story step ${PlotMgr.id}, tutorial step ${GuideMgr.guideid}`)
    // Counts beats in a row without a lead. A followed lead, a running battle or an active guide
    // sets it back to 0, so the player acts for himself only after 16 idle beats.
    unled = (await followLead()) || SceneModel.inGame || GuideMgr.guiding ? 0 : unled + 1
    if (unled < PATIENCE_BEATS) continue
    unled = 0
    await findOwnWay()
  }
}

beforeAll(async () => {
  await game.login({ guides: 'all' }, { main: true })
  await followTutorial(() => {
    // Saves before asking whether the tutorial is over, so the final state is among the saves too.
    noteSave()
    return isTutorialOver()
  })
}, TIMEOUT_MS)

test('a new account is led from the opening story through fight, summon, formation and level-up', () => {
  // Reads the state that the run before the tests left behind, so this test has to come before
  // those that log in again.
  const { baseInfo, callTotalNum, mainLineInfoResult, heroMap, mainHeroList = [] } = game.player.info
  expect([baseInfo.guideNum, callTotalNum, mainLineInfoResult.maxCheckpointId]).toEqual([LAST_GROUP, 10, 102])
  expect(team(), 'the formation lesson changes nothing').toEqual(team(savedAfterFirstWin().record))
  expect(heroMap[mainHeroList[0]!]?.lv).toBe(2)
  game.expectInSync()
})

test(
  'a reload at any step resumes at the first group that was not saved, which spends nothing twice',
  async () => {
    for (const save of saves.values()) {
      await reloadFrom(save)
      expect(GuideMgr.guideid, `reload at step ${save.step}`).toBe(firstStepOf(savedGroup() + 1))
      await playUntil(isTutorialOver)
      const { callTotalNum, heroMap, mainHeroList = [] } = game.player.info
      // Ten summons in total show that the summon lesson was not played a second time after the
      // reload.
      expect([savedGroup(), callTotalNum], `reload at step ${save.step}`).toEqual([LAST_GROUP, 10])
      expect(heroMap[mainHeroList[0]!]?.lv).toBe(2)
      expect(team(), `reload at step ${save.step}`).toEqual(team(savedAfterFirstWin().record))
    }
  },
  TIMEOUT_MS,
)

test('the first group does not come back once its fight is won, though its save was lost', async () => {
  await reloadAfterFirstWin(0)
  expect(GuideMgr.guideid).toBe(firstStepOf(SUMMON_GROUP))
  await playUntil(isTutorialOver)
  expect(game.player.info.callTotalNum).toBe(10)
})

test('a player who skipped the summon keeps his three heroes in the team, and is led on after the next fight', async () => {
  await reloadAfterFirstWin(SUMMON_GROUP)
  await playUntil(() => GuideMgr.guideid > firstStepOf(GROWTH_GROUP))
  const { callTotalNum, teamMap } = game.player.info
  expect([savedGroup(), callTotalNum]).toEqual([GROWTH_GROUP - 1, 0])
  expect(teamMap[1]?.teamHeroIdList.split(',')).toHaveLength(3)
})

test('who has no pills left is free until he can pay, and then led to the first hero who can gain a level', async () => {
  await reloadAfterFirstWin(GROWTH_GROUP - 1)
  const [first, second] = game.player.info.mainHeroList!
  await game.edit({ items: { [ItemEnums.EXPDAN]: 0 } })
  // At level 5 the first hero has to be passed over by the lesson: in the end he is still at 5,
  // while the second has risen to 2.
  await game.edit(({ info }) => Object.assign(info.heroMap[first!]!, { lv: 5 }))
  await game.reload()
  const isFree = () => [GuideMgr.guiding, client.node(OVERLAY).active, savedGroup(), mayLinesRun()]
  await game.pass(5)
  expect(isFree(), 'on the main screen').toEqual([false, false, GROWTH_GROUP - 1, true])
  await game.open(UIEnums.HEROLIST, 'HEROLIST', 1)
  expect(isFree(), 'in the list').toEqual([false, false, GROWTH_GROUP - 1, true])

  UIMgr.hide(UIEnums.HEROLIST)
  await game.edit({ items: { [ItemEnums.EXPDAN]: 30 } })
  // Having pills again is not enough to hold the lines back. They stop when the hero list opens
  // and the overlay appears.
  expect(mayLinesRun(), 'until he comes to the lesson').toBe(true)
  await game.open(UIEnums.HEROLIST, 'HEROLIST', 1)
  expect([client.node(OVERLAY).active, mayLinesRun()]).toEqual([true, false])
  await playUntil(isTutorialOver)
  expect([first, second].map(hero => game.player.info.heroMap[hero!]?.lv)).toEqual([5, 2])
})

const skippable = STEPS.filter(({ fun }) => fun === GuideAction.FORCE || fun === GuideAction.FORCE_PAUSED)

/**
 * Presses and lifts at one point near the edge of the stage, away from the target. After eight
 * such misses the overlay can be skipped through its test node.
 */
async function missTarget(): Promise<void> {
  for (let miss = 0; miss < MISSES_BEFORE_SKIP; miss++) {
    stage.touches.press(1, stage.width / 2, stage.height - 5)
    stage.touches.lift(1, stage.width / 2, stage.height - 5)
  }
  await game.settle()
}

test.each(skippable)('skipping at step $id of $name leads on to the next group', async ({ id, group }) => {
  // Saves lie in the order of play, so the last one at or before the group's first step is the
  // closest start that still has the whole group ahead.
  await reloadFrom([...saves.values()].findLast(({ step }) => step <= firstStepOf(group))!)
  await playUntil(() => GuideMgr.guideid === id && client.node(OVERLAY).active && !UIMgr.isShow(UIEnums.PLOT))
  await missTarget()
  await game.tap(`${OVERLAY}/test`)
  expect([client.node(OVERLAY).active, GuideMgr.guiding, GuideMgr.pause]).toEqual([false, false, false])
  // For the last group the expected step is 0, as no group follows.
  expect([savedGroup(), GuideMgr.guideid]).toEqual([group, firstStepOf(group + 1)])
  await playUntil(() => isTutorialOver() || GuideMgr.guideid > firstStepOf(group + 1))
})

test('a player who never taps a card in the opening battle still comes to its scroll', async () => {
  await game.login({ guides: 'all' }, { main: true })
  await playUntil(() => SceneModel.running && !SceneModel.starting)
  await fight.until(() => fight.game._prefaceeff, 120)
  await playUntil(() => game.player.info.baseInfo.guidePlotNum === 1)
})

test('skipping the opening story stops at its battle, which offers no way around it', async () => {
  await game.login({ guides: 'all' }, { main: true })
  await playUntil(() => client.sees('跳过'))
  await game.tap(`${UIEnums.PLOT}:pass`)
  await game.pass(1.5)
  // Eight misses would bring up the way out elsewhere. Here the skip text must stay away, with the
  // formation window and the overlay still open.
  await missTarget()
  expect([UIMgr.isShow(UIEnums.NEWEMBATTLE), client.node(OVERLAY).active, client.sees('跳过')]).toEqual([
    true,
    true,
    false,
  ])
})

test('the step that one player left waiting is not shown to the next who logs in', async () => {
  // Leaves the level-up lesson pending, then logs in a player who has finished all groups. Neither
  // the overlay nor the guide may carry over.
  await reloadAfterFirstWin(GROWTH_GROUP - 1)
  await reloadAfterFirstWin(LAST_GROUP)
  expect([client.node(OVERLAY).active, GuideMgr.guiding]).toEqual([false, false])
})
