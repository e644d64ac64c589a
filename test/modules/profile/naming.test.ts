/*
 * Follows a player's name from the prologue's scroll and the rename window to the server. The
 * windows trim and shorten what is typed and hold back a rename that is blank or can't be paid
 * for, while the server checks length, characters and uniqueness on its own. The price and the
 * count of renames are read from the player's record on the server.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { namingCue } from '#modules/rename/cue.ts'
import { pcmp1 } from '#scene/game/prologue.ts'
import type { Player } from '#server/kit.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { RENAME, CHANGENAME } = UIEnums
const atPlot = (guidePlotNum: number) => (player: Player) => Object.assign(player.info.baseInfo, { guidePlotNum })

test.each(['before', 'after'])('the prologue asks for a name when its window loads %s the scroll opens', async when => {
  await game.login(atPlot(0))
  SceneModel.preface = { hero: [], scene: '', sound: '', monsters: [] }
  // The cue is module state that outlives a test, so it is taken back before the window is shown.
  namingCue.isGiven = false
  UIMgr.show(RENAME)
  if (when === 'before') {
    await game.pass(1)
    expect(client.sees('天道所选之人')).toBe(false)
  }
  // This gives the cue. In the "before" case the window has been waiting for it; in the "after"
  // case it comes while the window is still loading, and must not be missed.
  pcmp1()
  await game.pass(1)
  const suggested = client.read(`${RENAME}:rename/editbox`)
  expect(suggested).toMatch(/^\p{Script=Han}{3,4}$/u)

  client.type(`${RENAME}:rename/editbox`, ' 沧海客 ')
  await game.tap(`${RENAME}:rename/btn`)
  expect(UIMgr.isShow(RENAME), 'the scroll rolls up first').toBe(true)
  await game.pass(2)
  expect([UIMgr.isShow(RENAME), SceneModel.preface]).toEqual([false, undefined])
  // The name is stored without its spaces, and the count stays 0, so naming in the prologue does
  // not use up the free rename.
  expect(game.player.info).toMatchObject({ baseInfo: { name: '沧海客' }, changeNameNum: 0 })
})

test('one rename is free, the next is paid, and without the money nothing is sent', async () => {
  await game.login({ items: { [ItemEnums.GOLD]: 250 } }, { main: true, edit: atPlot(999) })
  const rename = async (name: string, button: string) => {
    const window = await game.open(CHANGENAME)
    client.type(window.need('editbox'), name)
    await game.tap(window.need(button))
  }
  await rename('   ', 'btnFree')
  expect(client.sees('名字不能为空')).toBe(true)
  // Markup, a replacement pattern and a placeholder in one name: the main screen must show it
  // letter by letter.
  await rename('<b>$&{1}', 'btnFree')
  expect(client.read('Canvas/MainUI/topui/head/TouXian/userName')).toBe('<b>$&{1}')
  await rename('沧海客', 'btnConfirm')
  await rename('山海客', 'btnConfirm')
  // Two of the four attempts reach the server. The free one costs nothing and the paid one takes
  // 200 of the 250 gold; the 50 left don't pay for another.
  expect(game.server.asked(11402)).toHaveLength(2)
  expect(game.player.info).toMatchObject({ changeNameNum: 2, itemNumMap: { [ItemEnums.GOLD]: 50 } })
  game.expectInSync()
})

test.each([
  [RENAME, 'rename/editbox'],
  [CHANGENAME, 'editbox'],
])('%s takes no more than the server does: six characters or twelve letters', async (window, path) => {
  await game.login(atPlot(999))
  const box = (await game.open(window)).need(path)
  // A Chinese character counts as two and a Latin letter as one, up to twelve. In the last text
  // 六字Latin以 makes 4 + 5 + 2 = 11, so one more character would make 13 and is cut.
  const taken = ['七个字的长名字', 'a name of many letters', '六字Latin以外'].map(text => {
    client.type(box, text)
    return client.read(box)
  })
  expect(taken).toEqual(['七个字的长名', 'a name of ma', '六字Latin以'])
})

test('the server refuses names that are too short, too long, unseen or taken', async () => {
  await game.login()
  await game.ask(11402, { name: '沧海客' })
  // The name has to belong to someone else for the last refusal, so a second player does the
  // asking.
  await game.switchTo('other')
  // The zero-width space makes the third name look just like the taken one, yet it is refused for
  // its characters.
  const refusals = { 云: '长度', 七个字的长名字: '长度', '沧海\u200b客': '字符', 沧海客: '有人使用' }
  for (const [name, reason] of Object.entries(refusals)) await expect(game.ask(11402, { name })).rejects.toThrow(reason)
})
