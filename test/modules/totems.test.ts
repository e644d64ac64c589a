/*
 * Raises totems through their windows and checks that the texts, the heroes' attributes and the
 * requests sent agree. Both tests log in the same player, whose stock of items is large enough
 * that only the rules can stop an upgrade.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const HOUYI = 1001
const player = { checkpoint: 610, team: [HOUYI, 1002, 1003], items: { 214: 999, 215: 999, 7: 99, 101: 999 } }

test("a race's totem gives its heroes what it shows, until it is too far ahead", async () => {
  await game.login(player)
  const race = DBMgr.data.RoleDB[HOUYI]!.racialType
  // Taken before any upgrade, because the checks below compare the gain and not absolute values.
  const [health, power] = [AttMgr.myHerePanelAtt(HOUYI, 'hp'), AttMgr.totalFight]
  const window = await game.open(UIEnums.RACETOTEM)
  const [tab, button] = [window.need(`tabs/item${race}`), window.need('panel/consume/btnup')]
  expect(tab.need('red').active).toBe(true)
  await game.tap(tab)
  expect([tab.need('red').active, button.need('red').active]).toEqual([false, true])
  // Four taps give three requests: with the other races at zero, a fourth level would break the
  // allowed lead of 3, so the client stops it with a message.
  for (let taps = 0; taps < 4; taps++) await game.tap(button)
  await game.pass(0.2)
  expect(game.server.asked(14210)).toHaveLength(3)
  expect(client.sees('各族图腾等级相差不能超过3级')).toBe(true)
  // Three levels at 80 each make 240, and the bracket shows what the next level adds.
  expect(client.texts(window.need('panel/atts1')).slice(0, 2)).toEqual(['生命', '240 (+80)'])
  expect(client.texts(window.need('panel/atts2'))[1]).toBe('0%(5级提升)')
  expect(AttMgr.myHerePanelAtt(HOUYI, 'hp') - health).toBe(240)
  expect(AttMgr.totalFight).toBeGreaterThan(power)
  game.expectInSync()
})

test("a hero's holes light in their order, and the overview sums them up", async () => {
  await game.login(player)
  const open = () => game.open(UIEnums.TOTEM, 'TOTEM', DBMgr.data.RoleDB[HOUYI])
  const window = await open()
  const detail = window.need('rightkuang/xianshi1')
  const choose = (hole: number) => game.tap(window.need(`tuteng/tutengxianshi1/img/hole${hole}`))
  await game.tap(window.need('tuteng/tutengxianshi3/bg2'))
  for (const hole of [0, 1, 2, 3]) {
    // Hole 3 is tried while hole 2 is still dark. The tip names the missing one and the button
    // stays hidden.
    if (hole === 2) {
      await choose(3)
      expect([client.read(detail.need('tip')), detail.need('btn_tt_jihuo').active]).toEqual(['需要先点亮：房', false])
    }
    await choose(hole)
    await game.tap(detail.need('btn_tt_jihuo'))
    expect(detail.need('btn_tt_jihuo').active).toBe(false)
    await game.pass(1)
  }
  // Lighting four holes used 60 of 999 and 5 of 99.
  expect(client.texts(window.need('ziyuan'))).toEqual(['939', '94'])
  // After the reload the sums can only come from what was stored.
  await game.reload()
  const summary = (await open()).need('rightkuang/xianshi3')
  expect([1, 2, 3].map(row => client.read(summary.need(`att${row}`)))).toEqual([
    '攻击  +60',
    '三消技能的伤害提高4%',
    '',
  ])
})
