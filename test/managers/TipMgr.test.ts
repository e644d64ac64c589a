import { beforeEach, expect, test, vi } from 'vitest'
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()

const sent: unknown[][] = []
const dispatch = UIMgr.dispatch

beforeEach(() => {
  usePlayer({ itemNumMap: { 3: 100, 4: 50 } })
  UserModel.instance.maxCheckpointId = 101
  UIMgr.clearAll()
  MsgMgr.clearAll()
  sent.length = 0
  vi.spyOn(UIMgr, 'dispatch').mockImplementation((...message) => void sent.push(message))
})

test.each<[string, [item: string, count: string][], boolean, asked: number | undefined]>([
  ['nothing', [], true, undefined],
  [
    'what the player has',
    [
      ['3', '100'],
      ['4', '50'],
    ],
    true,
    undefined,
  ],
  [
    'too much',
    [
      ['3', '100'],
      ['4', '51'],
      ['3', '999'],
    ],
    false,
    4,
  ],
  [
    'a price that ends early',
    [
      ['3', '100'],
      ['0', '0'],
      ['4', '999999'],
    ],
    true,
    undefined,
  ],
])('a price of %s', (_, price, enough, asked) => {
  expect([TipMgr.checkItems(price, false), sent]).toEqual([enough, []])
  expect(TipMgr.checkItems(price)).toBe(enough)
  expect(sent.map(([window, , item]) => [window, Number(item)])).toEqual(asked ? [[UIEnums.ITEMWAY, asked]] : [])
})

/** An item of each type, with the window that tells about it and a part of what the window gets. */
test.each<[type: number, window: WindowId, payload: (id: number, param: number) => unknown]>([
  [2, UIEnums.ITEMTIP, id => id],
  [8, UIEnums.EQUIPTIP, id => ({ id, type: 0 })],
  [9, UIEnums.HEROTIP, (_, id) => ({ id, isShowBottom: false })],
  [10, UIEnums.GUBAOTIP, (_, id) => ({ id, lv: 0, starLv: 1, isShowBth: false, isCompendium: false })],
  [11, UIEnums.GUBAODEBRISTIP, (itemId, gubaoId) => ({ itemId, gubaoId, lv: 0, starLv: 1 })],
  [12, UIEnums.ORNAMENTPREVIEWTIP, id => id - 12_000],
  [21, UIEnums.MEADICINALMATERIALTIP, id => id],
])('an item of type %i is shown by %s', (type, window, payload) => {
  const item = Object.values(DBMgr.data.itemsDB).find(row => row.type === type)!
  TipMgr.itemTip(item.id)
  expect(sent.map(([id, , data]) => [id, data])).toEqual([[window, payload(item.id, item.param[0] ?? 0)]])
})

test('whoever and whatever is new comes one after the other, then all rewards', async () => {
  vi.mocked(UIMgr.dispatch).mockImplementation((...message) => {
    if (message[0] === UIEnums.GETITEMTIP) sent.push(message)
    else dispatch(...message)
  })
  const isNew = { addHeroRetList: [{ roleId: 1001 }], addGubaoResultList: [{ id: 101, addGubao: true }] }
  TipMgr.modifyRewardDataTip([[3, 7]], { ...isNew, addFirstItemIdList: [15001] }, undefined, 7)
  const seen: string[] = []
  for (const window of [UIEnums.NEWHEROTIP, UIEnums.GETGUBAOTIP, UIEnums.NEWWEAPONTIP]) {
    await client.loaded()
    client.step(1.1)
    expect(sent).toEqual([])
    const name = window === UIEnums.NEWHEROTIP ? 'info/lb_name' : 'name'
    const ground = window === UIEnums.GETGUBAOTIP ? 'dk_common_menhei80' : 'bg'
    seen.push(client.texts(client.node(`${window}:${name}`)).join(''))
    sendTouch(client.node(`${window}:${ground}`))
    TickerMgr.instance.doTick(0.1)
  }
  expect(seen).toEqual([DBMgr.data.RoleDB[1001]?.name, DBMgr.data.GubaoDB[101]?.name, '彤弓'])
  expect(sent[0]?.[2]).toMatchObject({ rewardList: [[3, 7]], style: 1, markupType: 7, isModify: true, newHeroList: [] })
})
