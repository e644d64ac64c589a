/*
 * Checks the entrance to the journeys: what a locked entry says, where an open one leads, and how
 * the Kunlun entry behaves at the end of its path and during an ascent in the background. Kunlun
 * is opened by hand in the tests that need it, before the login.
 */
import { expect, test } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { openFeatures } from '#test/tables.ts'

const { XUNXIANENTRANCE, PENGLAIXIANJING } = UIEnums
/**
 * Without a path this names the entry itself, with no slash at the end, so the same helper serves
 * for taps and for its parts.
 */
const kunlun = (path = '') => `${XUNXIANENTRANCE}:layout/${Feature.KUNLUN}${path && `/${path}`}`
const penglai = (path = '') => `${XUNXIANENTRANCE}:layout/${Feature.PENGLAI}${path && `/${path}`}`

test('a closed journey says when it opens, an open one leads to its map', async () => {
  await game.login({ checkpoint: 401, level: 30 }, { main: true })
  await game.open(XUNXIANENTRANCE)
  expect([client.read(penglai('lab')), client.node(penglai('lock')).active]).toEqual(['通关4-2后开启', true])
  await game.tap(penglai())
  expect(UIMgr.isShow(PENGLAIXIANJING)).toBe(false)
  // The entrance is closed and opened again after the edit, so the entry is built with checkpoint
  // 402, the 4-2 its text asked for.
  UIMgr.hide(XUNXIANENTRANCE)
  await game.edit({ checkpoint: 402 })
  await game.open(XUNXIANENTRANCE)
  await game.tap(penglai())
  expect(UIMgr.isShow(PENGLAIXIANJING)).toBe(true)
})

test('the box for the whole path of Kunlun is claimed once, and then the path is closed', async () => {
  openFeatures(Feature.KUNLUN)
  // The summit is the row that has no successor.
  const summit = Object.values(DBMgr.data.KunLunDengXianRewardDB).find(({ postpositionId }) => !postpositionId)!
  const atSummit = { tollgateId: summit.id, hasSummitReward: true }
  await game.login(
    { checkpoint: 402, level: 30 },
    { main: true, edit: ({ notes }) => Object.assign(notes.kunlun, atSummit) },
  )
  await game.open(XUNXIANENTRANCE)
  expect([client.read(kunlun('pass/lab')), client.node(kunlun('reward')).active]).toEqual([DBMgr.getLang(2419), false])
  await game.tap(kunlun('pass'))
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.settle()
  expect([client.read(kunlun('pass/lab')), client.node(kunlun('pass/red')).active]).toEqual([
    DBMgr.getLang(2420),
    false,
  ])
  await game.tap(kunlun('pass'))
  // The second tap on the emptied box sends nothing, so the count stays at 1.
  expect(game.server.asked(14114).length).toBe(1)
  await game.tap(kunlun())
  expect([client.sees(DBMgr.getLang(2421)), UIMgr.isShow(UIEnums.KUNLUNASIMMORTAL)]).toEqual([true, false])
})

test('an ascent that goes on in the background is brought back by its entry', async () => {
  openFeatures(Feature.KUNLUN)
  await game.login({ checkpoint: 402, level: 30 }, { main: true })
  await game.open(XUNXIANENTRANCE)
  // The flags are set on the model directly, which stands in for playing an ascent and sending it
  // to the background.
  Object.assign(KunlunModel, { istrusteeship: true, isAuto: true })
  await game.pass(1.5)
  expect(client.read(kunlun('trusteeship/lab1'))).toBe(DBMgr.getLang(2331))
  let isBrought = false
  MsgMgr.on('CLOSETRUSTEESHIP', () => {
    isBrought = true
  })
  await game.tap(kunlun())
  // The model is shared, so the flags are cleared before the check; a failing expectation then
  // cannot leave them set.
  Object.assign(KunlunModel, { istrusteeship: false, isAuto: false })
  expect([isBrought, UIMgr.isShow(XUNXIANENTRANCE)]).toEqual([true, false])
})
