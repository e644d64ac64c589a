/*
 * Checks the hints of the formation editor: the guided change of leader, the advice on the
 * captain, and the hand that points an idle player to the fight button. Each case logs in a player
 * of a certain progress, opens the editor with certain options, and looks for the hint or its
 * absence. What was already shown or silenced depends on the game's day, so the cases skip time
 * and reopen the window to see what comes back.
 */
import { expect, test } from 'vitest'
import { Button, type Node, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { EmbattleOptions } from '#modules/embattle/EmbattleOptions.ts'
import { middle } from '#src/dev/nodes.ts'
import { stages } from '#src/dev/stages.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { editor, FIRST_TEAM, Hero } from './editor.ts'

const LINK = 'CaptainTip/ATTACHED_NODE_TREE/ATTACHED_NODE:root/ATTACHED_NODE:bone/content/lab_1'
/**
 * Low enough for the advice to appear; the case with level 21 below lies beyond its range.
 */
const level = 10

/** The overlay lies over everything, and decides what a tap there reaches. */
async function tapOver(node: Node) {
  const { x, y } = middle(node)
  stage.touches.press(1, x, y)
  stage.touches.lift(1, x, y)
  await game.pass(0.5)
}

async function reopen() {
  UIMgr.hide(UIEnums.NEWEMBATTLE)
  await editor.open({ type: 1 })
}

test('the first time, a hand walks the player through the change of leader; other taps do nothing', async () => {
  await game.login({ level })
  await editor.open({ type: 1 })
  // The fight button stays disabled for as long as the hand leads the player.
  const canFight = () => editor.node('right/btn_battle').need('', Button).interactable
  expect(canFight()).toBe(false)
  // Outside the lesson a tap on a filled slot takes its hero off. The team compared below is still
  // complete, so this tap was swallowed.
  await tapOver(editor.slot(1).need('role_img'))
  for (const target of [LINK, 'right/btn_setcaptain']) await tapOver(editor.node(target))
  expect(client.seesLang(2105)).toBe(false)
  // The leader's button has opened the choice, so the tap on slot 3 names NVJIAO as leader instead
  // of removing that hero.
  await tapOver(editor.slot(3).need('role_img'))
  expect([editor.team.teamHeroIdList, editor.team.leaderHeroId]).toEqual([FIRST_TEAM, Hero.NVJIAO])
  expect([editor.node('guide').active, editor.node('CaptainTip').active, canFight()]).toEqual([false, false, true])

  await game.skipTo(game.now + DAY_MS)
  await reopen()
  // The hand comes once only: a day later the written advice returns without it.
  expect([client.seesLang(2105), editor.node('guide').active]).toEqual([true, false])
})

test('the general advice is silenced for the rest of the day', async () => {
  await game.login({ level, team: [Hero.KUAFU, Hero.JINGWEI, Hero.CHANGE] })
  await editor.open({ type: 1 })
  // Following the link silences the advice until the day changes, not for good: reopening shows
  // nothing today and the text again tomorrow.
  await editor.tap(LINK)
  await reopen()
  expect(client.seesLang(2104)).toBe(false)
  await game.skipTo(game.now + DAY_MS)
  await reopen()
  expect(client.seesLang(2104)).toBe(true)
})

// The base player would get advice, and each row changes one thing that rules it out.
test.each<[string, PlayerSetup, EmbattleOptions]>([
  ['above the levels', { level: 21 }, {}],
  ['for a short team', { level, team: [Hero.KUAFU, Hero.NVJIAO] }, {}],
  ['where leaders are hidden', { level }, { checkpoints: 102 }],
  ['where a lent hero has to lead', { level, team: [Hero.NVJIAO, Hero.KUAFU] }, { sphero: [`${Hero.HOUYI}`, '10'] }],
  ['in a lesson, which gives its own orders', { level }, { guide: stages.guide() }],
])('there is no advice %s', async (_, player, options) => {
  await game.login(player)
  await editor.open({ type: 1, ...options })
  expect(editor.node('CaptainTip').active).toBe(false)
})

test.each<[string, boolean, number, EmbattleOptions]>([
  ['a beginner', true, 0, {}],
  ['a beginner in a lesson', false, 0, { guide: stages.guide() }],
  ['a player after the first chapter', false, 110, {}],
])('%s who is idle gets a hand on the fight button: %s', async (_, shown, checkpoint, options) => {
  await game.login({ checkpoint })
  await editor.open({ type: 1, ...options })
  // The hand is not there from the start. It appears only after the wait of ten seconds below, and
  // only in the first row.
  expect(editor.node('right').find('SktBase')).toBeUndefined()
  await game.skipTo(game.now + 10_000)
  expect(!!editor.node('right').find('SktBase')).toBe(shown)
})
