/*
 * Checks the pills of the hero window: eating them singly or by one key, the limits of each stage,
 * the reset and its fee, and which heroes can take them at all. Most tests drive the client and
 * compare its nodes with the counts on the server; the last one asks a server role directly,
 * without any window.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnServer } from '#test/holdings.ts'
import { newRole } from '#test/server/play.ts'

const [HOUYI, XINGTIAN, KUAFU] = [1001, 1002, 1004]
/** Two of the stage of three stars, with a limit of five, and one each of the stages of six and nine. */
const [POWER, BODY, MIDDLE, HIGH] = [27011, 27012, 27021, 27031]

const sheet = (path: string) => client.node(`${UIEnums.HEROPILL}:rightpanel/infos/${path}`)
const stageAt = (index: number) => sheet('scrollView/view/content').children[index]!
const pillAt = (stage: number, index: number) => stageAt(stage).need('content_pill').children[index]!

async function openPills(items: PlayerSetup['items']) {
  // Six stars open the first two stages for HOUYI and leave the one of nine stars locked.
  await game.login({ team: [HOUYI, KUAFU, 1003], stars: { [HOUYI]: 6 }, checkpoint: 110, items })
  return game.open(UIEnums.HEROPILL)
}

test('pills are eaten one by one and by one key, up to the limits of the stages that were reached', async () => {
  // One POWER is eaten by hand and four by the one key, which reaches the limit of five and leaves
  // 7 - 5 = 2. BODY and MIDDLE are used up, and the 9 of HIGH stay because their stage is locked.
  const window = await openPills({ [POWER]: 7, [BODY]: 5, [MIDDLE]: 3, [HIGH]: 9 })
  const power = AttMgr.totalFight
  expect(window.need('rightpanel/btns/btn6/red').active).toBe(true)
  await game.tap(pillAt(0, 0).need('pulic_btn_yellow'))
  expect(client.read(pillAt(0, 0).need('labLay/lab_pro'))).toBe('(1/5)')
  await game.tap(sheet('pulic_btn_yellow'))
  await game.pass(1)
  expect([POWER, BODY, MIDDLE, HIGH].map(heldOnServer)).toEqual([2, 0, 0, 9])
  expect([0, 1].map(stage => stageAt(stage).need('title/lab_2').active)).toEqual([true, false])
  const controls = ['dk_common_bqk', 'pulic_btn_yellow', 'pulic_btn_zi']
  expect([0, 1, 2].map(stage => controls.filter(name => pillAt(stage, 0).need(name).active))).toEqual([
    ['dk_common_bqk'],
    ['pulic_btn_zi'],
    [],
  ])
  expect(window.need('rightpanel/btns/btn6/red').active).toBe(false)
  expect(AttMgr.totalFight).toBeGreaterThan(power)

  // Nothing can be eaten any more, so the number of requests has to stay at one.
  await game.tap(sheet('pulic_btn_yellow'))
  expect(game.server.asked(13922)).toHaveLength(1)
  await game.tap(stageAt(0).need('title'))
  await game.tap(stageAt(2).need('title'))
  expect(client.sees('英雄达到九星后解锁')).toBe(true)
  await game.tap(sheet('btn_lingdan_jiacheng'))
  expect(client.texts(client.window(UIEnums.HEROPIllATTTIP).need('info/content'))).toEqual(['攻击+88', '生命+400'])
  game.expectInSync()
})

test('a stage of which all pills have just been eaten stays open, and the list where it is', async () => {
  await openPills({ [POWER]: 5, [BODY]: 5, [MIDDLE]: 3 })
  await game.tap(sheet('pulic_btn_yellow'))
  client.drag(sheet('scrollView'), 0, 300)
  // The list must have come to rest, or its position would change between the two looks without
  // any redraw.
  await game.pass(2)
  const look = () => [stageAt(0).need('content_pill').active, sheet('scrollView/view/content').y]
  const before = look()
  MsgMgr.emit('AWAKE')
  await game.pass(1)
  expect([before[0], look()]).toEqual([true, before])
})

test('a swipe passes the heroes whom the strip greys out', async () => {
  await game.login({
    team: [HOUYI, KUAFU, 1003],
    heroes: [XINGTIAN, 1005],
    stars: { [HOUYI]: 6, 1005: 6 },
    checkpoint: 110,
  })
  const window = await game.open(UIEnums.HEROPILL)
  const seen = []
  // Only HOUYI and 1005 are given six stars, so the swipes move between these two: the first
  // passes over the heroes between them, and the second wraps around the end.
  for (const way of [-80, -80, 80]) {
    client.drag(window.need('lefthero/heroContent'), way, 0)
    await game.pass(0.5)
    seen.push(SceneModel.panelheroid)
  }
  expect(seen).toEqual([1005, HOUYI, 1005])
})

test('after a refusal eating rests for three seconds', async () => {
  await openPills({ [POWER]: 5 })
  const eat = () => game.tap(pillAt(0, 0).need('pulic_btn_yellow'))
  game.server.refuse(13921)
  await eat()
  await game.pass(1)
  // The refusal was for a single pill, yet the one key has to rest as well. One second and then
  // two more make up the three.
  await game.tap(sheet('pulic_btn_yellow'))
  expect(game.server.asked(13922)).toHaveLength(0)
  await game.pass(2)
  await eat()
  expect(heldOnServer(POWER)).toBe(4)
})

test('a reset needs eaten pills and its fee, and gives all pills back', async () => {
  // The gold is one short of the fee of 100. Of the 6 pills five are eaten, and the reset puts
  // them back with the one that was left.
  const window = await openPills({ [POWER]: 6, [ItemEnums.GOLD]: 99 })
  await game.tap(window.need('FuncBtns/btnReset'))
  expect(client.sees(DBMgr.getLang(2319))).toBe(true)
  await game.tap(sheet('pulic_btn_yellow'))
  await game.tap(window.need('FuncBtns/btnReset'))
  await game.tap(`${UIEnums.HEROPILLRESETTIP}:pulic_btn_yellow`)
  expect([game.server.asked(13923).length, UIMgr.isShow(UIEnums.ITEMWAY)]).toEqual([0, true])
  UIMgr.hide(UIEnums.ITEMWAY)
  await game.edit({ items: { [ItemEnums.GOLD]: 100 } })
  await game.tap(`${UIEnums.HEROPILLRESETTIP}:pulic_btn_yellow`)
  expect(heldOnServer(POWER)).toBe(6)
  expect(client.read(pillAt(0, 0).need('labLay/lab_pro'))).toBe('(0/5)')
  expect(client.read(window.need('huobi/lb_3'))).toBe('0')
  game.expectInSync()
})

// Each row leaves only one reason to refuse. KUAFU has six stars, so his colour decides, and HIGH
// is in the bag, so its stage does. Naming stage 3 for a pill of stage 9 does not help either, as
// the refusal is the same.
test.each([
  ['a purple hero', KUAFU, POWER, 3, '无法服用'],
  ['a hero below five stars', XINGTIAN, POWER, 3, '五星'],
  ['a stage above his stars', HOUYI, HIGH, 9, '还不能'],
  ['a pill of another stage', HOUYI, HIGH, 3, '还不能'],
  ['a pill that is not in the bag', HOUYI, BODY, 3, '不足'],
])('the server feeds no pill for %s', (_case, heroId, pelletId, starlv, refusal) => {
  const role = newRole({
    heroes: [HOUYI, XINGTIAN],
    stars: { [HOUYI]: 6, [KUAFU]: 6 },
    items: { [POWER]: 1, [HIGH]: 1 },
  })
  expect(() => role.ask(13921, { heroId, pelletId, starlv })).toThrow(refusal)
})
