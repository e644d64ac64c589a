/*
 * Follows a formation from the hub to its last stage, and then tries the same entry with a player
 * for whom it is locked. The steps of the first test build on one another: activation comes before
 * raising, and raising needs the stars given in between. Request 14052 is also sent directly, to
 * show that the server refuses by its own rules and not only through the buttons.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const details = (path: string) => `${UIEnums.FORMATIONDETAILS}:${path}`

test('from the hub to a formation: it is activated, raised as its heroes gain stars, and ends at its last stage', async () => {
  await game.login({ level: 30, checkpoint: DBMgr.checkpointIds.at(-2) }, { main: true })
  const hub = await game.open(UIEnums.ENHANCEMAIN)
  const entry = hub.need('scrollView/view/content/item1')
  const power = AttMgr.totalFight
  expect(entry.need('red').active).toBe(true)
  await game.tap(entry)
  await game.tap(client.node(`${UIEnums.FORMATION}:scrollView/view/content`).children[0]!)
  await game.tap(details('right/btnActive'))
  expect(AttMgr.totalFight).toBeGreaterThan(power)
  expect([client.read(details('right/attLbl1')), client.read(details('right/btnGray'))]).toEqual(['1% (+1%)', '升阶'])
  expect(RedMgr.isRed(RedMgr.HEROFORMATION)).toBe(false)
  // The heroes lack the stars for the second stage, so the badge is off and the server answers
  // that the conditions are not met.
  await expect(game.ask(14052, { formationId: 1 })).rejects.toThrow('尚未满足')

  await game.edit({ stars: { 1003: 8, 1004: 8, 1007: 8 } })
  await game.tap(details('left/btnLeft'))
  expect(client.read(details('right/nameLbl'))).toBe('五兵阵')
  // Going left and then right leads back to the first formation, which the buttons below must act
  // on.
  await game.tap(details('left/btnRight'))
  // Activation gave stage 1, so three taps lead to stage 4.
  for (let stage = 2; stage <= 4; stage++) await game.tap(details('right/btnUpStage'))
  expect(client.texts(client.node(details('right'))).slice(-2)).toEqual([
    '全部阵位英雄达到8星',
    '当前阵法已达到最高品阶',
  ])
  // The heroes have stars enough by now, but there is no fifth stage to reach.
  await expect(game.ask(14052, { formationId: 1 })).rejects.toThrow('尚未满足')
  await game.tap(details('title/btn_common_back'))
  expect(client.sees('三才阵·四阶')).toBe(true)
  game.expectInSync()
})

test('a locked entry of the hub says when it opens, and opens nothing', async () => {
  await game.login({}, { main: true })
  const gate = UIMgr.checkFunction
  // The check is taken away only while the hub opens, so that a beginner gets in at all. It is
  // back before the tap, so the entry itself meets the usual rules.
  UIMgr.checkFunction = undefined
  const entry = (await game.open(UIEnums.ENHANCEMAIN)).need('scrollView/view/content/item1')
  UIMgr.checkFunction = gate
  await game.tap(entry)
  expect([client.read(entry.need('lock')), UIMgr.isShow(UIEnums.FORMATION)]).toEqual([
    expect.stringContaining('开启'),
    false,
  ])
  await expect(game.ask(14052, { formationId: 1 })).rejects.toThrow('refused')
})
