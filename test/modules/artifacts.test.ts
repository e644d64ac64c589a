/*
 * Logs in a player, walks through the artifact page and its windows by tapping nodes, and compares
 * the texts on screen with the saved record and with the attack and fight power computed from it.
 * Most tests start in work, which shapes the artifact's record first, then chooses the hero
 * through SceneModel.panelheroid, and opens the page last. The helpers above it look nodes and
 * records up anew at each call, so they can be used before and after a change. Where a test counts
 * requests, it does so by message number on the server's side.
 */
import { expect, test, vi } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import type { WeaponRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const [HOUYI, XINGTIAN, JINGWEI, NVWA] = [1001, 1002, 1003, 1014]
const [COIN, FORGE_COIN, BOW] = [3, 228, 15001]
const { YIBAO, YIBAOQIANGHUA, YIBAOTUPOTIP, YIBAOJINGCU, YIBAOJINGCUITIP, YIBAOCHONGZHU } = UIEnums

const sheet = (path: string) => client.node(`${YIBAO}:rightpanel/infos/${path}`)
const saved = () => game.player.info.weaponMap[HOUYI]
/**
 * The exclamation marks check nothing at run time: a hero without any recast lines throws here,
 * while a missing line comes back as undefined and fails in the caller.
 */
const savedLine = (line: number) => game.player.info.weaponRefitMap[HOUYI]![line]!
const attack = () => AttMgr.myHerePanelAtt(HOUYI, 'atk')

/** Opens the page of a grown player, whose artifacts have level 8, two stars and one line, and taps one of its buttons. */
async function work(button: string, weapon: Partial<WeaponRecord> = {}, setup: PlayerSetup = {}, hero = HOUYI) {
  // The setup is spread last, so a key given by a test replaces the default as a whole: stars for
  // another hero would drop those of HOUYI.
  await game.login({ grown: true, team: [HOUYI, XINGTIAN, JINGWEI], stars: { [HOUYI]: 12 }, ...setup })
  // The edit goes to the artifact of HOUYI even if another hero is passed, for that argument only
  // decides whose page is shown.
  await game.edit(({ info }) => Object.assign(info.weaponMap[HOUYI]!, weapon))
  SceneModel.panelheroid = hero
  const page = await game.open(YIBAO)
  // An empty name leaves the bare page open, for tests that need no window or open one themselves.
  if (button) await game.tap(page.need(`btns/${button}`))
  await game.pass(0.5)
  return page
}

test('levels and a break give the hero what the windows promise, and the power follows', async () => {
  await work('btnQh')
  // The attack and the total are taken before the first level is bought, so the later differences
  // cover the levels and the break together.
  const [window, before, power] = [client.window(YIBAOQIANGHUA), attack(), AttMgr.totalFight]
  const shownAttack = () => Number(client.read(sheet('atts').children[0]!.need('value')))
  const shownBefore = shownAttack()
  await game.tap(window.need('up/btn'))
  expect(client.read(sheet('lv'))).toBe('9')
  // The first tap went from 8 to 9; this one reaches the cap of 10, where the window offers the
  // break that lifts the cap to 15 and the attack from 186 to 216.
  await game.tap(window.need('up/one'))
  expect(client.texts(window.need('values')).slice(0, 6)).toEqual(['等级上限', '10/10', '10/15', '攻击', '186', '216'])
  await game.tap(window.need('up/btntp'))
  await game.pass(0.35)
  const popup = client.window(YIBAOTUPOTIP)
  expect(['lv1', 'lv2', 'att1', 'natt1'].map(name => client.read(popup.need(name)))).toEqual([
    '10/10',
    '10/15',
    '186',
    '216',
  ])
  await game.pass(2)
  await game.tap(popup.need('blackBg'))
  await game.tap(window.need('pulic_btn_close'))
  expect(shownAttack()).toBe(216)
  // The hero's attack is rounded down once more.
  expect(attack() - before).toBeGreaterThanOrEqual(216 - shownBefore - 1)
  expect(AttMgr.totalFight).toBeGreaterThan(power)
  game.expectInSync()
})

test.each<[string, Partial<WeaponRecord>, number, string[]]>([
  ['below the cap', {}, HOUYI, ['up/btn', 'up/one']],
  ['at the cap', { lv: 10 }, HOUYI, ['up/btntp']],
  ['of a hero who is no main one', {}, NVWA, ['setmain']],
])('the enhance window %s', async (_, weapon, hero, shown) => {
  await work('btnQh', weapon, {}, hero)
  const parts = ['up/btn', 'up/one', 'up/btntp', 'setmain', 'cantup']
  // The filter keeps the order of parts, so the expected names must be listed in that order. No
  // row expects cantup, which checks that it stays hidden in all three cases.
  expect(parts.filter(path => client.window(YIBAOQIANGHUA).need(path).activeInTree)).toEqual(shown)
})

test.each<[string, Partial<WeaponRecord>, string]>([
  ['btnQh', { lv: 30, realmLv: 5 }, '神兵已达到最高等级'],
  ['btnCz', { starLv: 1 }, '才能重铸'],
])('%s says why there is nothing to do', async (button, weapon, words) => {
  await work(button, weapon)
  // All texts on screen are joined, so the words may be just a piece of a longer message in any
  // node.
  expect(client.texts().join()).toContain(words)
})

test.each<[string, string, string, number]>([
  ['btnQh', YIBAOQIANGHUA, 'up/one', COIN],
  ['btnJc', YIBAOJINGCU, 'next/btnJingCui', BOW],
  ['btnCz', YIBAOCHONGZHU, 'main/btn_gaizao_yb', FORGE_COIN],
])('%s leads to the source of what is missing', async (button, window, path, item) => {
  // A single piece is held of the item that each button needs, too few for the price, so the tap
  // must open the list of sources.
  await work(button, {}, { items: { [item]: 1 } })
  await game.tap(`${window}:${path}`)
  expect(client.texts(client.window(UIEnums.ITEMWAY))).toContain(DBMgr.data.itemsDB[item]?.name)
  // None of the three requests may have gone out, whichever button was tapped. The cast only
  // satisfies the typed parameter and has no effect on the number.
  expect([10219, 10204, 10205].flatMap(id => game.server.asked(id as 10219))).toEqual([])
})

test('the page locks skills and lines beyond the star, and a swipe from the first hero brings the last', async () => {
  const page = await work('', { starLv: 1 })
  // With one star the first skill is open, so just the locks for three and five stars remain.
  expect(client.texts(sheet('skills')).filter(text => text.includes('解锁'))).toEqual(['3星解锁', '5星解锁'])
  expect([1, 2].map(line => client.read(sheet(`lock${line}`)))).toEqual(['2星解锁重铸属性', '4星解锁重铸属性'])
  client.drag(page.need('fazhen'), 120, 0)
  // Going back from the first hero wraps round to the end of the list, hence the last entry is
  // expected.
  expect(SceneModel.panelheroid).toBe(SceneModel.updateHaveHeroList([4], 4).at(-1)?.id)
})

test('a star is paid once while it lights up, and shows the line that it opens', async () => {
  // Three stars are one short of the fourth, which opens the second line.
  await work('btnJc', { starLv: 3 })
  const window = client.window(YIBAOJINGCU)
  expect(client.texts(window.need('next/preview'))).toEqual([
    '神兵攻击：',
    '+60%',
    '神兵生命：',
    '+60%',
    '解锁第二条重铸属性',
  ])
  await game.tap(window.need('next/btnJingCui'))
  // The second tap comes while the star is still lighting up and must not send a second request.
  await game.tap(window.need('next/btnJingCui'))
  await game.pass(2)
  expect(game.server.asked(10204)).toHaveLength(1)
  // The name is looked up from the saved record, so the test holds whichever affix the new line
  // has received.
  const name = DBMgr.data.WeaponRefitDB[savedLine(2).refitId]?.name
  expect(client.read(`${YIBAOJINGCUITIP}:opened/citiao/name`)).toBe(name)
  expect(client.read(sheet('citiao2/name'))).toBe(name)
  game.expectInSync()
})

test('the first star announces its skill, and the page follows even if the window closes while it lights up', async () => {
  await work('btnJc', { starLv: 0 })
  const [window, power] = [client.window(YIBAOJINGCU), AttMgr.totalFight]
  expect(client.read(window.need('next/preview/opened/skill/name'))).toBe('贯日')
  await game.tap(window.need('next/btnJingCui'))
  // The window is closed before its star has finished lighting up; the page and the power must
  // still take over the new star.
  await game.tap(window.need('pulic_btn_close'))
  expect(saved()?.starLv).toBe(1)
  expect(client.texts(sheet('skills'))).not.toContain('1星解锁')
  expect(AttMgr.totalFight).toBeGreaterThan(power)
})

test('every recast is paid, a choice is needed, and keeping the old affix drops the result', async () => {
  await work('btnCz', {}, { items: { [FORGE_COIN]: 100 } })
  const { refitId, value } = savedLine(1)
  const tap = async (path: string) => {
    await game.tap(`${YIBAOCHONGZHU}:${path}`)
    await game.pass(1)
  }
  // The second card is chosen and then another recast is made, which drops that choice. The last
  // tap therefore gets the message that a card is needed, and nothing is decided yet.
  for (const path of ['main/btn_gaizao_yb', 'choice/card2', 'choice/btn_zaicigaizao_yb', 'choice/btn_zhuling_yb'])
    await tap(path)
  expect(client.sees(DBMgr.getLang(1591))).toBe(true)
  // The first card stands for the old affix, so confirming it keeps refitId and value, and
  // newRefitId goes back to 0 because no result is pending any more.
  for (const path of ['choice/card1', 'choice/btn_zhuling_yb', 'success/blackBg']) await tap(path)
  expect(savedLine(1)).toMatchObject({ refitId, value, newRefitId: 0 })
  // Both recasts were paid although their results were dropped: 100 - 2 x 20 = 60.
  expect(client.texts(client.node(`${YIBAOCHONGZHU}:huobi`))[0]).toBe('60')
  game.expectInSync()
})

test('a pending result outlasts the login, and counts once it is taken', async () => {
  await work('', { starLv: 3 })
  // Raising the star from 3 to 4 opens the second line, which the edit below then fills with an
  // old affix and a pending one.
  await game.ask(10204, { heroId: HOUYI })
  await game.edit(({ info }) => {
    info.weaponRefitMap[HOUYI]![2] = { location: 2, refitId: 21, value: 6000, newRefitId: 36, newValue: 6340 }
  })
  await game.reload()
  // Taken after the reload, while the new affix is still pending and must not count yet.
  const [crit, power] = [AttMgr.myHerePanelAtt(HOUYI, 'crit'), AttMgr.myHeroFight(HOUYI)]
  const banner = vi.spyOn(TipMgr, 'fightUp')
  const window = await game.open(YIBAOCHONGZHU, 'YIBAOCHONGZHU', DBMgr.data.RoleDB[HOUYI])
  await game.pass(1)
  expect([1, 2].map(card => client.read(window.need(`choice/card${card}/att`)))).toEqual([
    '生命提升60',
    '暴击提升2.85%',
  ])
  await game.tap(window.need('choice/card2'))
  await game.tap(window.need('choice/btn_zhuling_yb'))
  expect(window.need('success/card/perfect').activeInTree).toBe(true)
  // Critical chance is held in hundredths of a percent, so the 2.85% on the card are 285 here.
  expect(AttMgr.myHerePanelAtt(HOUYI, 'crit') - crit).toBe(285)
  // The banner gets the power before the choice and the gain, not the two totals.
  expect(banner).toHaveBeenCalledWith(power, AttMgr.myHeroFight(HOUYI) - power)
})

test('nothing is decided while another recast is on its way, and a refusal leaves no lock', async () => {
  await work('btnCz')
  const button = (path: string) => client.node(`${YIBAOCHONGZHU}:${path}`)
  await game.tap(button('main/btn_gaizao_yb'))
  await game.pass(1)
  game.server.refuse(10205)
  // These three taps follow each other without waiting for a reply, so the confirmation falls into
  // the time when the recast is still on its way.
  client.tap(button('choice/card2'))
  client.tap(button('choice/btn_zaicigaizao_yb'))
  client.tap(button('choice/btn_zhuling_yb'))
  await game.pass(1)
  expect(game.server.asked(10212)).toEqual([])
  // No card is tapped again: the choice made before the refused recast still stands, and one tap
  // is enough to send it with isNew set.
  await game.tap(button('choice/btn_zhuling_yb'))
  expect(game.server.asked(10212)).toEqual([{ heroId: HOUYI, location: 1, isNew: true }])
})
