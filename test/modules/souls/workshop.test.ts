/*
 * Plays the windows where souls are transmuted, cast and paid for by converted shards, and
 * compares what they foretell with what the server then holds. Each test logs in with its own
 * souls or shards, opens a window and taps its way to a request. Several tap a button twice on
 * purpose, to show that one request or one result comes of it.
 */
import { expect, test } from 'vitest'
import { soulItemId } from '#assets/data/souls.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnServer } from '#test/holdings.ts'
import { EPIC_SHARD, HOUYI, LEGENDARY_SHARD, PENDING, SPAR } from './fixture.ts'
import { cellsOf, isOpen, press, pressQuickly, saved, withSouls } from './play.ts'

const { SOULTRANSMUTATION: TRANSMUTE, SOULCAST, SOULCASTTRANSFORM: CONVERT, SOULTIP, CONFIRMTIP, GETITEMTIP } = UIEnums
const candidates = () => cellsOf(`${TRANSMUTE}:leftpanel/scrollView`)
const cast = (path: string) => client.node(`${SOULCAST}:rightpanel/infos/${path}`)
/**
 * Read from the player on the server, so it tells what was really saved and not what a list shows.
 */
const owned = () => Object.values(game.player.info.soulMap)

async function open(window: UIEnums) {
  await game.open(window)
  await game.pass(0.5)
}

test('exactly the chosen souls are transmuted, once, for what was foretold', async () => {
  const ids = await withSouls([
    { quality: 4, lv: 2 },
    { quality: 2 },
    { set: { lock: true } },
    { slot: 2 },
    { wearer: HOUYI },
    { set: PENDING },
  ])
  await open(TRANSMUTE)
  // The worn soul and the one with a pending refine are left out. Locked souls stay in the list,
  // which is why the soul locked below is still counted at the end.
  expect(candidates()).toHaveLength(4)
  await press(`${TRANSMUTE}:leftpanel/btn_all`)
  // untick the fourth soul, choose it again, and lock it from its popup
  for (const _ of [1, 2]) await press(candidates()[1]!)
  await press(`${SOULTIP}:info/quality/suo`)
  expect(saved(ids[3]).lock).toBe(true)
  expect(client.texts(client.node(`${TRANSMUTE}:rightpanel/yield/items`))).toEqual(['116', '10'])

  // The reply is held back so that the second tap falls while the first request is open. It must
  // not lead to a second request.
  const release = game.server.hold(10513)
  for (const _ of [1, 2]) await press(`${TRANSMUTE}:rightpanel/btn_fenjie`)
  release()
  await game.pass(0.5)
  // Neither the soul that was locked at the start nor the one locked after it had been chosen may
  // be sent.
  expect(game.server.asked(10513)).toEqual([{ idList: ids.slice(0, 2) }])
  expect([heldOnServer(SPAR), heldOnServer(EPIC_SHARD), isOpen(GETITEMTIP)]).toEqual([10_116, 10, true])
  // The two numbers differ because the count covers all owned souls, 6 - 2 = 4, while the list
  // shows the two locked ones.
  expect([candidates().length, client.read(`${TRANSMUTE}:leftpanel/count`)]).toEqual([2, '4/300'])
  game.expectInSync()
})

test('a legendary soul is transmuted only after a question, even where a filter hides it', async () => {
  await withSouls([{}])
  await open(TRANSMUTE)
  await press(candidates()[0]!)
  await press(`${TRANSMUTE}:leftpanel/btn_filter`)
  expect(isOpen(SOULTIP)).toBe(false)
  await press(`${UIEnums.SOULFILTER}:info/counts/options/1`)
  expect(client.sees('暂时还没有神魂哦')).toBe(true)
  UIMgr.hide(UIEnums.SOULFILTER)
  // The soul stays chosen although the filter has emptied the list, so the button still works on
  // it. It must be there until the question is answered.
  await press(`${TRANSMUTE}:rightpanel/btn_fenjie`)
  expect(owned()).toHaveLength(1)
  await press(`${CONFIRMTIP}:pulic_btn_yellow`)
  expect(owned()).toHaveLength(0)
})

test('a cast makes the chosen souls once, and the count follows what is left', async () => {
  // A cast takes 20 shards, so 110 are enough for 5. Four casts take 80 and leave 30, which pays
  // for one more.
  await withSouls([], { [EPIC_SHARD]: 110 })
  await game.edit(({ replies }) => void Object.assign(replies[12307].copyMap[1]!, { maxHarder: 1 }))
  await open(SOULCAST)
  await press(cast('rows/item/suites/kuang3'))
  // No kind of soul is chosen yet, so the button brings a message and nothing is cast.
  await press(cast('btn_zhuhun'))
  expect(client.seesLang(1998)).toBe(true)
  await press(`${SOULCAST}:forge/soulType6`)
  // 7 is cut down to the 5 that can be paid for, and text without a number falls back to 1. The
  // last entry stays as the count for the cast.
  for (const [typed, count] of [
    ['007', '5'],
    ['abc', '1'],
    ['4', '4'],
  ] as const) {
    client.type(cast('num'), typed)
    expect(client.read(cast('num'))).toBe(count)
  }
  // The second tap comes as soon as the replies are in, without the pause of press. Four souls,
  // not more, must come of both taps.
  for (const _ of [1, 2]) await pressQuickly(cast('btn_zhuhun'))
  await game.pass(0.5)
  expect(owned().map(({ itemId }) => itemId)).toEqual(Array(4).fill(soulItemId(2, 4, 6)))
  expect([client.read(cast('num')), heldOnServer(EPIC_SHARD), isOpen(GETITEMTIP)]).toEqual(['1', 30, true])
  game.expectInSync()
})

test('a locked recipe can be looked at, but names its gate in place of a slot', async () => {
  await withSouls([])
  await open(SOULCAST)
  await press(cast('lan3'))
  await press(cast('rows').children[3]!.need('suites/kuang1'))
  await press(`${SOULCAST}:forge/soulType1`)
  expect(client.read(`${SOULCAST}:forge/about/name`)).toBe('镇海')
  // Counted over all texts on the screen, so the gate must be named in exactly two places.
  expect(client.texts().filter(text => text === '通关穷奇之窟难度6后解锁')).toHaveLength(2)
})

test('a conversion feeds the cast that opened it', async () => {
  await withSouls([], { [EPIC_SHARD]: 122 })
  await open(SOULCAST)
  await press(cast('lan2'))
  await press(`${SOULCAST}:rightpanel/btn_shenhun_zhuanhua`)
  // The first confirm comes before an amount is set and sends nothing. After max there are 122 / 3
  // = 40 to gain, for 120 shards, and 2 are left over.
  for (const button of ['btnConfirm', 'max', 'btnConfirm']) await press(`${CONVERT}:fill/${button}`)
  expect(game.server.asked(10519)).toEqual([{ quality: 5, num: 40 }])
  expect([heldOnServer(EPIC_SHARD), heldOnServer(LEGENDARY_SHARD), client.seesLang(1992, '史诗残魂', '3')]).toEqual([
    2,
    40,
    true,
  ])
  // Both windows lie over the cast, which stays open below and must know the new shards without
  // being opened again.
  for (const window of [GETITEMTIP, CONVERT]) UIMgr.hide(window)
  await press(cast('max'))
  expect(client.texts(cast('btn_zhuhun'))).toEqual(['铸魂', '40'])
})
