/*
 * Plays through the hero atlas, where pages are raised one at a time in a popup or all at once by
 * a single button. The tests follow each raise from the tap to the labels, the red badges and the
 * fight power, and check that the server refuses requests which the window would not send.
 * Attributes are computed from SceneModel.atlas, the client's copy, which must match the map in
 * the player's notes.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import type { Num } from '#types'

const KUAFU = 1004

const atlas = (path: string) => client.node(`${UIEnums.HEROATLAS}:${path}`)
const popup = (path: string) => client.node(`${UIEnums.HEROATLASUPGRADE}:${path}`)
/**
 * Finds a page by an exact text on it and skips inactive ones. If none matches, the result is
 * undefined in spite of the exclamation mark, and the caller's next step fails.
 */
const pageOf = (name: string) =>
  atlas('scrollview/view/content').children.find(page => page.active && client.texts(page).includes(name))!

test("a hero is collected and raised up to his stars, and the race's count and badge follow", async () => {
  await game.login({ checkpoint: 110 })
  await game.open(UIEnums.HEROATLAS)
  const power = AttMgr.totalFight
  const raceOf = (hero: Num) => DBMgr.data.RoleDB[hero]?.racialType
  // The size of the race is counted from the tables, so the label is still checked correctly when
  // heroes are added.
  const kin = DBMgr.atlasHeros.filter(hero => raceOf(hero) === raceOf(KUAFU)).length
  expect(client.read(atlas('lb_1'))).toBe(`已收集：0/${kin}`)
  await game.tap(pageOf('夸父').need('btn_tujian_jihuo'))
  await game.tap(popup('btn'))
  expect(['lb_2', 'lb_3'].map(name => client.read(popup(name)))).toEqual(['2', '4'])
  expect(atlas('shuaixuan/race3/red').active).toBe(true)
  await game.tap(popup('btn'))
  expect(UIMgr.isShow(UIEnums.HEROATLASUPGRADE)).toBe(false)
  expect(client.read(atlas('lb_1'))).toBe(`已收集：1/${kin}`)
  // The first raise left the badge of race 3 on, as a second one was possible. Now his stars are
  // used up and that badge goes out, while the one of race 4 stays.
  expect([3, 4].map(race => atlas(`shuaixuan/race${race}/red`).active)).toEqual([false, true])
  expect(AttMgr.totalFight).toBeGreaterThan(power)
  // The popup has closed itself, so the request is sent by hand to show that the server also holds
  // pages to the hero's stars.
  await expect(game.ask(13102, { heroId: KUAFU })).rejects.toThrow('星级不足')

  await game.tap(pageOf('后羿'))
  await game.tap(`${UIEnums.HEROTIP}:btn_gubao_gbjc`)
  await game.tap(popup('btn'))
  expect(game.server.asked(13102)).toHaveLength(3)
  await game.tap(popup('pulic_btn_close'))
  await game.tap(atlas('btnOneKeyGray'))
  expect(client.sees('激活10位英雄的图鉴后开启')).toBe(true)
  // The limit of ten heroes is kept twice: the grey button explains it, and the server refuses the
  // bare request.
  await expect(game.ask(13103)).rejects.toThrow('10位')
})

test('one key raises every page, tells the gains, and leaves nothing to raise', async () => {
  await game.login({ grown: true })
  await game.open(UIEnums.HEROATLAS)
  const before = AttMgr.atlasAtts(SceneModel.atlas).atk ?? 0
  await game.tap(atlas('btnOneKey'))
  const now = AttMgr.atlasAtts(SceneModel.atlas).atk ?? 0
  const result = client.window(UIEnums.HEROATLASATTCHANGE)
  await game.pass(1)
  expect(client.texts(result.need('leftPanel/att1'))).toEqual(['攻击', `${before}`])
  // The new total and the gain stand in two labels that share one pair of brackets: 100 raised to
  // 130 would read as 130 with 30 in the brackets.
  expect(client.texts(result.need('rightPanel/layout1'))).toEqual([`${now}（`, ` ${now - before}）`])
  for (const { roleId, starLv } of Object.values(game.player.info.heroMap)) {
    // One press must take each page all the way up to the stars of its hero, not just one level.
    expect(SceneModel.atlas?.[roleId]?.aLv).toBe(starLv)
  }
  await game.tap(result.need('dk_common_menhei80'))
  expect([atlas('btnOneKey/red').active, RedMgr.isRed(RedMgr.HEROATLAS)]).toEqual([false, false])
  // With nothing left to raise, a second press only brings a message.
  await game.tap(atlas('btnOneKey'))
  expect(client.sees(DBMgr.getLang(2073))).toBe(true)
})

test('pages that were raised count even if the atlas closed before the reply', async () => {
  await game.login({ grown: true })
  await game.open(UIEnums.HEROATLAS)
  const power = AttMgr.totalFight
  // This tap does not wait for the reply, so the atlas is already hidden when it arrives during
  // settle.
  client.tap(atlas('btnOneKey'))
  UIMgr.hide(UIEnums.HEROATLAS)
  await game.settle()
  expect(SceneModel.atlas).toEqual(game.player.notes.atlasMap)
  expect(AttMgr.totalFight).toBeGreaterThan(power)
})

test('a finger opens the totals', async () => {
  await game.login({ grown: true })
  await game.open(UIEnums.HEROATLAS)
  await game.tap(atlas('btnAddition'))
  expect(atlas('tujianjiacheng').active).toBe(true)
})
