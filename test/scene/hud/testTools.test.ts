/*
 * Works the tools of a fight in test mode by taps and typed text, and compares the result with the
 * fight's own lists, the global speed and the texts on screen. The setup starts one hero with a
 * treasure and no monsters, so that what a tool adds can be counted from there.
 */
import { beforeEach, expect, test } from 'vitest'
import { EditBox } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { WAVE } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '../fight.ts'

const tool = (path: string) => fight.game.need(`topui/testui/${path}`)
const inspector = (path: string) => client.window(UIEnums.TESTINFOS).need(path)

beforeEach(async () => {
  await game.login({ heroes: [1001] }, { main: true })
  SceneModel.testgubao = 1
  await fight.start({ heroes: [1001], treasure: 1, scene: { testModel: true } })
  await game.pass(1)
})

test("the panel cycles the speed, bounds the treasure's stars, and brings in waves and robots", async () => {
  // Array.from runs its callback in order, so the list holds the rate after each tap. From 1 it
  // climbs to 5, drops to 0.5 and comes round to 1.
  const speeds = Array.from({ length: 6 }, () => {
    client.tap(tool('btn3'))
    return Global.rate
  })
  expect(speeds).toEqual([2, 3, 4, 5, 0.5, 1])
  const skill = fight.game._skill1Id
  // The first button lowers the stars and finds them at the minimum, so just the second has an
  // effect: 2 stars, and the skill id one higher.
  for (const button of ['btn5', 'btn6']) client.tap(tool(button))
  expect([client.read(tool('gubao/lab')), fight.game._skill1Id]).toEqual(['古宝2星', skill + 1])

  await game.tap(tool('btn4'))
  client.type(`${UIEnums.CHOOSEPASS}:list/item/box`, `${WAVE}`)
  await game.tap(`${UIEnums.CHOOSEPASS}:list/item/add`)
  const monsters = fight.enemies.length
  // The same message brings three robots with 2 as its first argument and a wave with 0; an id
  // without a wave ends in a notice.
  MsgMgr.emit('CHOOSEPASS', 2, '1', '')
  expect([monsters > 0, fight.enemies.length - monsters]).toEqual([true, 3])
  MsgMgr.emit('CHOOSEPASS', 0, '404', '')
  await game.pass(0.5)
  expect(client.sees('找不到对应的波次！')).toBe(true)
})

test('the inspector edits and restores attributes, rebuilds a hero, and adds and removes a monster', async () => {
  await game.tap(tool('panel/blackBg'))
  const { vo } = fight.heroes[0]!
  const { hp } = vo
  const box = inspector('attributes/view/content/row/cell/box')
  // The second text is no number and must leave the 5000 of the first in place. Current health
  // follows the new maximum.
  for (const text of ['5000', 'much']) {
    box.need('', EditBox).text = text
    box.emit('editend', box.need('', EditBox))
  }
  expect([Global.pause, vo.hp, vo.curHp]).toEqual([true, 5000, 5000])
  client.tap(inspector('btn_restore'))
  expect(vo.hp).toBe(hp)

  client.tap(inspector('heroStar/btn'))
  client.tap(inspector('heroStar/list').children.at(-1)!)
  // The hero is read from the list again, because a new star rebuilds him; the count of 1 shows
  // that the old one is gone.
  expect([fight.heroes.length, fight.heroes[0]?.vo.star, client.read(inspector('heroStar/btn'))]).toEqual([
    1,
    12,
    '12星',
  ])

  // Read afresh at each call, since adding or removing a fighter changes the row of tabs.
  const tabs = () => inspector('tabs/view/content').children
  client.tap(tabs()[1]!)
  client.type(inspector('rolePanel/role'), '2001')
  client.type(inspector('rolePanel/level'), '10')
  client.tap(inspector('rolePanel/add'))
  // The tab at index 1 was the one for adding; now the new monster has that place.
  client.tap(tabs()[1]!)
  expect([tabs().length, fight.enemies[0]?.vo.lv]).toEqual([3, 10])
  await game.tap(inspector('btn_remove'))
  await game.tap(`${UIEnums.ALERT}:ok`)
  expect([tabs().length, fight.enemies]).toEqual([2, []])
})
