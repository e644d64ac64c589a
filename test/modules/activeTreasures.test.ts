/*
 * Plays through the treasure windows as a player would: waking a treasure, raising its level and
 * stars, and looking at one that is not owned. `openCollection` logs in with the items a test
 * needs and opens the list; the tests then tap nodes, read the texts back and compare the values
 * in AttMgr with what the windows promise.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { raiseByStars } from '#managers/att/treasures.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActiveGuBaoModel } from '#modules/activeGuBao/ActiveGuBaoModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { ACTIVEGUBAO, ACTIVEGUBAOGETTIP, ACTIVEGUBAOSTARIP } = UIEnums
const [HOUYI, SEAL, SEAL_CARD, SEAL_FRAGMENT] = [1001, 1, 23001, 33001]

const panel = (path: string) => client.node(`${ACTIVEGUBAO}:panel/${path}`)
const cellOf = (name: string) =>
  client.node(`${ACTIVEGUBAO}:scrollView/view/content`).children.find(cell => client.texts(cell).includes(name))!

async function openCollection(items: Record<number, number>, star?: number) {
  await game.login({ checkpoint: 610, team: [HOUYI, 1002, 1003], items })
  // The star is set before the window opens, so the window is drawn with it. Without one the
  // treasure is not added.
  if (star) await game.edit(({ info }) => Object.assign(info.activeGubaoMap, { [SEAL]: { id: SEAL, star } }))
  await game.open(ACTIVEGUBAO)
  await game.pass(0.5)
}

test('percentages are exact', () => {
  // Both functions count in ten-thousandths: 50 adds 0.5%, or 5 to 1000, and 700 becomes 7. Going
  // through 0.07 * 100 would give 7.000000000000001.
  expect(raiseByStars('hp', 1000, { hpPer: 50 })).toBe(1005)
  expect([700, 2900, 150].map(ActiveGuBaoModel.attrsToPercent)).toEqual([7, 29, 1.5])
})

test('waking one and raising the level give every hero what the window shows', async () => {
  await openCollection({ [SEAL_FRAGMENT]: 45, 231: 50, 232: 2, 3: 99_999 })
  const [health, power] = [AttMgr.myHerePanelAtt(HOUYI, 'hp'), AttMgr.totalFight]
  await game.tap(cellOf('番天印'))
  await game.pass(1.5)
  await game.tap(`${ACTIVEGUBAOGETTIP}:dk_common_menhei80`)
  await game.pass(0.2)
  // Waking has taken 40 of the 45 fragments; the cell now counts the 5 left towards the 10 for the
  // next star.
  expect(client.texts(cellOf('番天印'))).toContain('5/10')
  expect(client.texts(panel('addGroup'))).toEqual(['生命加成 5%', '攻击加成 5%'])
  for (let level = 1; level <= 4; level++) await game.tap(panel('btnUpgrade'))
  expect(client.texts(panel('attrGroup'))[0]).toBe('生命+210 （+157）')
  await game.tap(panel('btnBreak'))
  await game.pass(0.2)
  // The gain is 210 + 157, the two figures shown before the break.
  expect(AttMgr.myHerePanelAtt(HOUYI, 'hp') - health).toBe(367)
  expect(AttMgr.totalFight).toBeGreaterThan(power)
  expect(panel('btnUpgrade/red').active).toBe(false)
  game.expectInSync()
})

test('the last star takes its fragments and completes the treasure', async () => {
  await openCollection({ [SEAL_FRAGMENT]: 67 }, 11)
  await game.tap(cellOf('番天印'))
  await game.pass(0.5)
  const right = client.node(`${ACTIVEGUBAOSTARIP}:right`)
  // A function, so that each use reads the list as it stands at that moment, before and after the
  // star.
  const lastLine = () => right.need('scrollView/view/content').children.at(-1)!
  expect(client.texts(right.need('attrContent')).slice(0, 3)).toEqual(['生命加成', '30%', '32.5%'])
  expect([client.read(lastLine()), lastLine().color]).toEqual([
    '12星：对全体敌人造成全队攻击力212%的真实伤害',
    '#bfb9a7',
  ])
  await game.tap(right.need('upStarGroup/btnLianhua'))
  await game.pass(4)
  expect(['full', 'upStarGroup', 'wayGroup'].filter(name => right.need(name).active)).toEqual(['full'])
  expect(lastLine().color).toBe('#71684e')
  // The last star has taken 60 of the 67 fragments.
  expect(client.texts(cellOf('番天印'))).toContain('7')
  expect(client.read(panel('starLbl'))).toBe('12星')
  game.expectInSync()
})

test('one that the player lacks is shown at its best, with the ways to it', async () => {
  await openCollection({})
  await game.tap(cellOf('东皇钟'))
  await game.pass(0.5)
  const window = client.window(ACTIVEGUBAOSTARIP)
  expect(window.need('left/btnLeft').active).toBe(false)
  await game.tap(window.need('left/btnRight'))
  // There is one value per attribute instead of the two shown for an owned treasure, because no
  // star follows the best one.
  expect(client.texts(window.need('right/attrContent')).slice(0, 3)).toEqual(['生命加成', '32.5%', '攻击加成'])
  await game.tap(window.need('right/wayGroup/btnWay'))
  expect(client.texts(client.window(UIEnums.ITEMWAY))).toContain('轩辕剑')
})

test('a star that arrives after its windows have closed still counts', async () => {
  await openCollection({ [SEAL_CARD]: 1, [SEAL_FRAGMENT]: 10, 231: 5, 3: 800 })
  await game.tap(panel('btnUpgrade'))
  await game.tap(cellOf('番天印'))
  await game.pass(1)
  const power = AttMgr.totalFight
  // This tap and the next are not awaited, so the tip is closed before the answer about the star
  // is handled.
  client.tap(`${ACTIVEGUBAOSTARIP}:right/upStarGroup/btnLianhua`)
  client.tap(`${ACTIVEGUBAOSTARIP}:pulic_btn_close`)
  await game.pass(1)
  expect(client.read(panel('starLbl'))).toBe('2星')
  expect(AttMgr.totalFight).toBeGreaterThanOrEqual(power + 1)
  expect(DBMgr.data.SkillDB[DBMgr.data.ActiveGubaoDB[SEAL]!.skill + 1]?.skillDes).toContain('92%')
})
