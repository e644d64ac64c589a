/*
 * Checks the recommended line-ups from three sides: the pure width of the progress bar, the window
 * as a player taps through it, and the data tables. The window tests log in first, since the
 * heroes owned there decide which boxes and buttons work, and then compare the client with what
 * the test server was asked and answered.
 */
import { expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { barWidth } from '#modules/recommendTeam/track.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { newRole } from '#test/server/play.ts'

const [HOUYI, XINGTIAN] = [1001, 1002]
const HOUYI_SKILL = 42

test.each([
  [0, 0],
  [2, 114],
  [4, 228],
  [6, 339.5],
  [28, 1342],
  [30, 1342],
])('with a progress of %i the bar is %d wide', (progress, width) => {
  // The bar grows evenly between two boxes, but the stretches differ in length: 2 of 4 gives half
  // of 228, while 6, halfway from 4 to 8, adds 111.5 to it. Past the last box it stays at 1342.
  expect(barWidth([4, 8, 12, 17, 22, 28], progress)).toBe(width)
})

test('a box that was reached pays once; any other tells about its item', async () => {
  await game.login({ checkpoint: 110, heroes: [HOUYI], items: { [ItemEnums.GOLD]: 0 } })
  const window = await game.open(UIEnums.RECOMMENDTEAM, 'RECOMMENDTEAM', { isCanSetTeam: false })
  const box = (number: number) => window.need(`reward/track/box${number}/ItemView`)
  expect(client.read(window.need('reward/sumLbl'))).toBe('4/28')
  expect(client.sees('一键上阵')).toBe(false)
  expect(RedMgr.isRed(RedMgr.RECOMMENDTEAM)).toBe(true)
  // At 4/28 the second box is out of reach, so its tap opens an item tip, which is hidden before
  // the next tap. The exact list of requests below shows that this tap asked the server for
  // nothing.
  await game.tap(box(2))
  UIMgr.hide(UIEnums.ITEMTIP)
  await game.tap(box(1))
  expect(game.server.asked(14071)).toEqual([{ configId: 1 }])
  expect(game.player.info.itemNumMap[ItemEnums.GOLD]).toBe(100)
  expect(box(1)).toMatchObject({ geted: true, canGetEffect: false })
  expect(RedMgr.isRed(RedMgr.RECOMMENDTEAM)).toBe(false)
  await expect(game.ask(14071, { configId: 1 })).rejects.toThrow('已领取')
  await expect(game.ask(14071, { configId: 2 })).rejects.toThrow('收集度不足')
  game.expectInSync()
})

test('a line-up hands its owned heroes to the editor in slot order, with the skills that were learnt', async () => {
  await game.login({ checkpoint: 110, heroes: [HOUYI, XINGTIAN] })
  await game.ask(11201, { id: HOUYI_SKILL })
  const editor = vi.fn()
  MsgMgr.on('RECOMMENDTEAMSETONEKEY', editor)
  const window = await game.open(UIEnums.RECOMMENDTEAM, 'RECOMMENDTEAM', { isCanSetTeam: true })
  const [, partlyOwned, notOwned] = client.cells(window.need('scrollView'))
  expect(['btnOneKey', 'btnGray'].map(name => notOwned?.need(name).active)).toEqual([false, true])
  // The heroes were given at login in the other order, so the expected list can only come from the
  // slots. Only one skill was learnt, hence one entry in skillList and 0 for the hero without it.
  await game.tap(partlyOwned!.need('btnOneKey'))
  await game.tap(`${UIEnums.RECOMMENDTEAMTIP}:pulic_btn_yellow`)
  expect(editor.mock.calls).toMatchObject([[{ heroList: [XINGTIAN, HOUYI], skillList: [HOUYI_SKILL] }]])
  expect([HOUYI, XINGTIAN].map(id => game.player.info.heroMap[id]?.spSkillId)).toEqual([HOUYI_SKILL, 0])
  expect([UIEnums.RECOMMENDTEAM, UIEnums.RECOMMENDTEAMTIP].some(id => UIMgr.isShow(id))).toBe(false)
})

test('every recommended skill fits its hero', () => {
  const lineUps = Object.values(DBMgr.data.RecommendTeamDB)
  const role = newRole({ heroes: Object.values(DBMgr.atlasHeros) })
  // Line-ups share skills, so the set has each one learnt once. All must be learnt before the loop
  // below, which puts on one line-up after another and compares hero and skill place by place.
  for (const id of new Set(lineUps.flatMap(({ skill }) => skill))) role.ask(11201, { id })
  for (const { id, hero, skill } of lineUps) {
    role.ask(14072, { recommendId: id })
    expect(hero.map(one => role.info.heroMap[one]?.spSkillId)).toEqual(skill)
  }
})
