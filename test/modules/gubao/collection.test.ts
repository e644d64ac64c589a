/*
 * Follows treasures from their activation through stars, suites and conditional skills to their
 * expiry. Most tests log in with chosen treasures and items, act in the window, and then compare
 * three views: what the window shows, what AttMgr computes on the client and what the server has
 * noted. Where an attribute changes, the client works it out itself, so several tests end by
 * checking that it agrees with the server or with a fresh login.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, MINUTE, MINUTE_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GubaoModel } from '#modules/gubao/GubaoModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { CARD, COLLECTING, cellOf, FRAGMENT, listed, loginWith, press } from './treasures.ts'

const { GUBAO, GUBAOTIP, GETGUBAOTIP, GUBAOSUITE, GUBAODEBRISTIP } = UIEnums

test('what can be activated comes first, and then gives what its popup says', async () => {
  await loginWith({ 101: 1, 103: 1, 201: 1 }, { [FRAGMENT + 104]: 23 })
  await game.open(GUBAO)
  expect(listed()).toEqual([104, 103, 101])
  // Taken before the activation, as both values are compared with the state after it.
  const before = { hp: AttMgr.gubaoBaseAtts(UserModel.instance.gubaoMap).hp!, power: AttMgr.totalFight }

  await press(cellOf(104), 1.5)
  const promised = Number(client.read(`${GETGUBAOTIP}:atts/att2`))
  await press(`${GETGUBAOTIP}:dk_common_menhei80`)
  expect(listed()).toEqual([103, 101, 104])
  // Of the 23 fragments 20 were used up, and the 3 that remain count towards the next step, which
  // takes 10.
  expect(client.read(cellOf(104).need('fragment/proLbl'))).toBe('3/10')
  expect(AttMgr.gubaoBaseAtts(UserModel.instance.gubaoMap).hp).toBe(before.hp + promised)
  const power = AttMgr.totalFight
  expect(power).toBeGreaterThan(before.power)
  game.expectInSync()
  await game.reload()
  // After a reload the power is built up from the server's data alone, so an equal number shows
  // that the step-by-step update missed nothing.
  expect(AttMgr.totalFight).toBe(power)
})

test('two treasures that are activated with quick taps are both celebrated', async () => {
  await loginWith({}, { [FRAGMENT + 101]: 100, [FRAGMENT + 102]: 100 })
  await game.open(GUBAO)
  const [first, second] = [cellOf(101), cellOf(102)]
  // Neither tap is awaited, so the second activation is under way before the first popup can open.
  // The popups must queue up, not replace each other.
  client.tap(first)
  client.tap(second)
  await game.pass(1.5)
  const names = []
  for (const _ of 'ab') {
    names.push(client.read(`${GETGUBAOTIP}:name/lab`))
    await press(`${GETGUBAOTIP}:dk_common_menhei80`, 1.5)
  }
  expect(names).toEqual([101, 102].map(id => DBMgr.data.GubaoDB[id]?.name))
})

test('until cultivation opens, nothing can star up and the refine button says so', async () => {
  // Fragments and items are plentiful here, so that a lack of them cannot be the reason why
  // nothing is offered.
  await loginWith({ 101: 1 }, { 20: 999, [FRAGMENT + 101]: 99 }, COLLECTING)
  await game.open(GUBAO)
  await press(cellOf(101))
  await game.tap(`${GUBAOTIP}:info/btns1/btn_lianhua`)
  expect(client.sees('古宝炼化尚未开启')).toBe(true)
  UIMgr.hide(GUBAOTIP)
  await press(`${GUBAO}:gubao/tag/btn3`)
  expect(client.sees('暂无符合条件的古宝')).toBe(true)
})

test('a treasure for a limited time counts its days, sends its gift, and then runs out', async () => {
  await loginWith({}, { [CARD + 303]: 1 })
  await game.open(GUBAO)
  expect(client.read(cellOf(303).need('timer/layout/lab_day'))).toBe('3')
  const gifts = () => Object.values(game.player.notes.mails).filter(mail => mail.mailTitle.includes('蟠桃')).length
  await game.skipTo(game.now + DAY_MS)
  // The gift is looked for after a new login on the next day. The same check at the end makes sure
  // that later logins do not send it again.
  await game.reload()
  expect(gifts()).toBe(1)

  const health = () => AttMgr.gubaoBaseAtts(UserModel.instance.gubaoMap).hp
  expect(health()).toBe(104)
  // One day has passed already, so this leads to the fourth day of three. The attribute goes
  // without a reload, and it is missing altogether, not 0.
  await game.skipTo(game.now + 3 * DAY_MS)
  expect(health()).toBeUndefined()
  await game.reload()
  await game.open(GUBAO)
  expect([cellOf(303).need('dk_gubao_yiguoqi').active, cellOf(303).need('timer').active]).toEqual([true, false])
  expect(gifts()).toBe(1)
})

test('a skill with a condition counts what the player has done, also in the tip of its fragment', async () => {
  // The treasure is written into the player's data before the login, so no activation takes place.
  // The count of 3 comes from what the player has done, and must read the same in both tips.
  await game.login({ level: 17 }, { edit: ({ info }) => (info.gubaoMap[109] = { id: 109, lv: 0, starLv: 2 }) })
  await game.open(GUBAOTIP, 'GUBAOTIP', { id: 109, lv: 0, starLv: 2, isShowBth: false, isCompendium: false })
  expect(client.texts(client.node(`${GUBAOTIP}:info/skill`)).slice(1)).toEqual(['生效次数：3/10', '累计加成：生命+69'])
  const { gubaoMap, gubaoSkillMap } = UserModel.instance
  expect(AttMgr.gubaoSkillAtts(1001, gubaoMap, gubaoSkillMap)).toEqual({ hp: 69 })

  await game.open(GUBAODEBRISTIP, 'GUBAODEBRISTIP', { itemId: FRAGMENT + 109, gubaoId: 109, lv: 0, starLv: 1 })
  expect(['numLbl', 'skill/pro'].map(path => client.read(`${GUBAODEBRISTIP}:info/${path}`))).toEqual([
    '碎片：0/10',
    '生效次数：3/10',
  ])
})

test('a suite is activated up to the threshold of its weakest member, even if the window closes first', async () => {
  // The member with the least stars decides: 102 has 4, which reaches two thresholds. Two lines
  // turn green and the third stays grey, though 101 and 103 have more.
  await loginWith({ 101: 8, 102: 4, 103: 6 })
  const suite = () => client.node(`${GUBAOSUITE}:scrollView/view/content`).children[0]!
  await game.open(GUBAOSUITE)
  const power = AttMgr.totalFight
  client.tap(suite().need('btnActive'))
  // Closes the window while the request is still out. Its effect on the power must not depend on
  // the window being there to take the reply.
  UIMgr.hide(GUBAOSUITE)
  await game.pass(1)
  expect(AttMgr.totalFight).toBeGreaterThan(power)

  await game.open(GUBAOSUITE)
  expect([1, 2, 3].map(line => suite().need(`attrGroup/attrLbl${line}`).color)).toEqual([
    '#a9ff6a',
    '#a9ff6a',
    '#c4c4c4',
  ])
  expect(suite().need('btnActive').active).toBe(false)
  await expect(game.ask(11606, { suiteId: 1 })).rejects.toThrow('尚未满足激活条件')
  game.expectInSync()
})

test('beyond the last level and star, score and attributes are those of the last ones', async () => {
  await game.login()
  // 99 is cut down to ten steps of level and seven of stars: hp is 72 + 110 + 203 = 385, magicDef
  // 5 + 10 + 14 = 29. The score is doubled after adding up, 2 × 723 = 1446.
  expect(GubaoModel.getGubaoAttributeMap(101, 99, 99)).toEqual({ hp: 72 + 10 * 11 + 7 * 29, magicDef: 5 + 10 + 7 * 2 })
  expect(GubaoModel.getGubaoScore(101, 99, 99)).toBe(2 * (135 + 10 * 21 + 7 * 54))
})

test('a treasure that was lent for a time is marked as expired as soon as that ends', async () => {
  const lent = Object.values(DBMgr.data.GubaoDB).find(({ time }) => time > 0)!.id
  await loginWith({ [lent]: 1 })
  // Puts the end one minute ahead on the server's clock. The window stays open over that moment,
  // so the mark has to appear without reopening it.
  await game.edit(({ info, now }) => Object.assign(info.gubaoMap[lent]!, { expireTime: now + MINUTE_MS }))
  await game.open(GUBAO)
  const mark = () => cellOf(lent).need('dk_gubao_yiguoqi').active
  expect(mark()).toBe(false)
  await game.pass(MINUTE)
  expect(mark()).toBe(true)
})
