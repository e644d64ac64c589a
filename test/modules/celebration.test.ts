import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { CELEBRATIONSIGNIN: SIGN_IN, GETITEMTIP, ITEMTIP } = UIEnums

const glowing = () =>
  client
    .window(SIGN_IN)
    .need('slots')
    .children.flatMap(slot => (slot.need('eff').active ? slot.name : []))

test('one tap claims every day of the sign-in that has come; any other day tells of its reward', async () => {
  await game.login({ checkpoint: 107, day: 3 }, { main: true })
  await game.open(SIGN_IN)
  expect(glowing()).toEqual(['item1', 'item2', 'item3', 'item4'])
  await game.tap(`${SIGN_IN}:slots/item4`)
  expect(game.server.asked(13002)).toEqual([])
  expect(UIMgr.isShow(ITEMTIP)).toBe(true)
  UIMgr.hide(ITEMTIP)
  await game.pass(1)
  await game.tap(`${SIGN_IN}:slots/item2`)
  expect(game.player.info.signInList).toEqual([1, 2, 3])
  expect(UIMgr.isShow(GETITEMTIP)).toBe(true)
  expect(glowing()).toEqual(['item4'])
  game.expectInSync()
})

test('the sign-in ends for good while it is open, and leaves a way out', async () => {
  await game.login({ checkpoint: 107, day: 15 }, { main: true })
  await game.open(SIGN_IN)
  await game.skipTo(game.now + DAY_MS)
  await game.tap(`${SIGN_IN}:slots/item1`)
  expect(game.player.info.signInList).toEqual([])
  expect(SceneModel.checkEightSigin()).toBe(false)
  await game.tap(`${SIGN_IN}:btn_yxzl_guanbi`)
  expect(UIMgr.isShow(SIGN_IN)).toBe(false)
})
