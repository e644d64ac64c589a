/*
 * Takes one recipe from its book to the pills through the alchemy windows, then sends the server
 * requests that it must refuse. The first long test is a chain in which each step needs the one
 * before: the book is studied, the recipe becomes refinable, and an added herb raises the rate
 * that the mocked random numbers are measured against. Holdings are read on the server and texts
 * in the client, so both sides are checked.
 */
import { expect, test, vi } from 'vitest'
import { EditBox } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { successRate } from '#modules/alchemy/rules.ts'
import type { Player } from '#server/Player.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { joinGuild, leaveGuild } from '#test/guild.ts'
import { heldOnServer } from '#test/holdings.ts'
import { openFeatures } from '#test/tables.ts'

const { ALCHEMYSELECT, ALCHEMYLIST, ALCHEMYROOM, MATERIALADDTIP, RefineCountSelectTip, GETITEMTIP } = UIEnums
const [PILL, BOOK, ZHUGUO, JINXIANCAO, GENGJINLAN] = [27011, 55611, 25001, 55601, 55605]
const room = (path: string) => `${ALCHEMYROOM}:${path}`

// A needed element that is empty halves the rate: one gives 500, and five give 1/32, or 31 in a
// thousand. Twice the need in equal parts costs nothing, as the last row shows.
test.each([
  [[100, 100, 100, 100, 100], [100, 100, 100, 100, 0], 500],
  [[100, 100, 100, 100, 100], [0, 0, 0, 0, 0], 31],
  [[10, 0, 0, 0, 0], [3, 0, 0, 0, 0], 416],
  [[22, 22, 0, 0, 0], [13, 13, 9, 0, 0], 490],
  [[1, 1, 1, 0, 0], [2, 2, 2, 0, 0], 1000],
])('needs of %j with %j in place succeed %i times in a thousand', (needs, sums, rate) => {
  expect(successRate(needs, sums)).toBe(rate)
})

test('a recipe is learnt from its book, and refined with a herb that the player adds', async () => {
  const items = { [BOOK]: 1, [ZHUGUO]: 9, [JINXIANCAO]: 5, [GENGJINLAN]: 3, [ItemEnums.COIN]: 10_000 }
  openFeatures(Feature.ALCHEMY)
  // The server refuses 13550 outside a guild, so the player has to join one before studying.
  const edit = (player: Player) => {
    joinGuild(player)
    player.info.panaceaPrescriptMap = { 3: { state: 1 } }
  }
  await game.login({ grown: true, items }, { edit })
  await game.open(ALCHEMYSELECT)
  await game.tap(`${ALCHEMYSELECT}:btnSelect`)
  const names = client.cells(`${ALCHEMYLIST}:infos/scrollView`).map(cell => client.read(cell.need('name')))
  // books in the bag come first, the newest recipe before the older ones
  expect(names.slice(0, 5)).toEqual(['仙品体丹', '仙品力丹', '灵品体丹', '灵品力丹', '凡品体丹'])
  // Leaves BOOK as the only book of those listed, so that the button below studies its recipe.
  await game.edit({ items: Object.fromEntries([55612, 55614, 55615, 55616, 55617].map(book => [book, 0])) })
  MsgMgr.emit('SHOPALCHEMYBUY')
  await game.tap(`${ALCHEMYLIST}:infos/btnStudy`)
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  expect(client.read(`${ALCHEMYLIST}:infos/name`)).toBe('凡品力丹')
  expect([heldOnServer(BOOK), client.seesLang(1642, '凡品力丹')]).toEqual([0, true])
  await game.tap(`${ALCHEMYLIST}:infos/btnAlchemy`)
  expect(client.read(room('sucessLbl'))).toBe('49%')

  await game.tap(room('materialNode/slot3/imgAdd'))
  const herbs = client.node(room('bottomNode/dibu/itemsNode')).children.filter(({ active }) => active)
  // metal: 雪莲, 寒潭叶 and 庚金兰, for 金线草 lies in its place already
  expect(herbs).toHaveLength(3)
  await game.tap(herbs[2]!.need('mask'))
  expect(client.read(`${MATERIALADDTIP}:elementNode/element0/count/hasLbl`)).toBe('8')
  await game.tap(`${MATERIALADDTIP}:btnConfirm`)
  // 1 x 1 x 1 x 9/11 x 4/5
  expect(client.read(room('sucessLbl'))).toBe('65.4%')

  await game.tap(room('btnRefine'))
  const box = client.window(RefineCountSelectTip).need('count', EditBox)
  box.text = '99'
  // Setting the text alone does not end the typing, so the event is sent by hand. 99 then falls to
  // 3, because three GENGJINLAN are held and each round uses one.
  box.node.emit('editend', box)
  expect([box.text, client.read(`${RefineCountSelectTip}:consume/valueLbl`)]).toEqual(['3', '6000'])
  // Against a rate of 0.654 the rolls 0.65 and 0.1 succeed and 0.66 fails. The two successes give
  // four pills, while all three rounds use up herbs and coins.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0.65).mockReturnValueOnce(0.66).mockReturnValueOnce(0.1)
  const pills = heldOnServer(PILL)
  await game.tap(`${RefineCountSelectTip}:btnConfirm`)
  expect([PILL, ZHUGUO, JINXIANCAO, GENGJINLAN, ItemEnums.COIN].map(heldOnServer)).toEqual([pills + 4, 3, 2, 0, 4000])
  expect([client.read(`${GETITEMTIP}:labs/layout/count1`), client.read(`${GETITEMTIP}:labs/layout/count2`)]).toEqual([
    '2',
    '/3',
  ])
  UIMgr.hide(GETITEMTIP)
  // the added herb is used up and has left its place
  expect([client.node(room('materialNode/slot3/item')).active, client.read(room('sucessLbl'))]).toEqual([false, '49%'])

  // 0.9 misses the 49% that the recipe has without the added herb. The failed round leaves one
  // ZHUGUO where two are needed, so the button turns grey.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0.9)
  await game.tap(room('btnRefine'))
  await game.tap(`${RefineCountSelectTip}:btnConfirm`)
  expect([client.node(room('fail')).active, client.node(room('btnGray')).active]).toEqual([true, true])
  await game.tap(room('fail/dk_common_menhei80'))
  await game.tap(room('title/btn_common_back'))
  expect(UIMgr.openWindows).toEqual([])
  game.expectInSync()
})

test('the server refuses what is not learnt, not held or no herb, and takes nothing', async () => {
  openFeatures(Feature.ALCHEMY)
  await game.login({ grown: true, items: { 55615: 0 } }, { edit: leaveGuild })
  await expect(game.ask(13550, { prescriptId: 2 })).rejects.toThrow('仙盟')
  await game.edit(joinGuild)
  const refine = (prescriptId: number, paramMap = {}, num = 1) => game.ask(13551, { prescriptId, num, paramMap })
  // A copy, taken after the set-up, to compare with once all the refusals are over.
  const before = { ...game.player.info.itemNumMap }
  await expect(refine(2)).rejects.toThrow('尚未学会')
  await expect(refine(1, { [ZHUGUO]: 1 })).rejects.toThrow('药材')
  await expect(refine(1, { [ItemEnums.GOLD]: 1 })).rejects.toThrow('药材')
  await expect(refine(1, {}, 100)).rejects.toThrow()
  // A count of 99 gets as far as the check of what is held.
  await expect(refine(1, { [GENGJINLAN]: 3 }, 99)).rejects.toThrow('不足')
  await expect(game.ask(13550, { prescriptId: 1 })).rejects.toThrow('研习')
  await expect(game.ask(13550, { prescriptId: 5 })).rejects.toThrow('研习')
  expect(game.player.info.itemNumMap).toEqual(before)
})
