/*
 * Plays the soul panel of a hero through taps, and checks it against the figures of AttMgr, the
 * saved souls and the requests that reached the server. Each test begins with openWith, which logs
 * in, hands out the listed souls and opens the window with HOUYI as the panel's hero. What is worn
 * at the start is set by the wearer of each soul, so the order and the slots in that list decide
 * what the later taps find.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnServer } from '#test/holdings.ts'
import { HOUYI, KUAFU, PENDING, SPAR, type Wanted, wholeSuite } from './fixture.ts'
import { cellsOf, isOpen, press, saved, withSouls } from './play.ts'

const { HEROSOUL, HEROSOULTIP: TIP, HEROSOULONEFIRMUP: CHOOSER, CONFIRMTIP } = UIEnums
const sheet = (path: string) => `${HEROSOUL}:rightpanel/infos/${path}`
const panel = (path: string) => `${HEROSOUL}:soulList/${path}`
const listed = () => cellsOf(panel('scrollView'))
/**
 * The power kept on the hero, as against AttMgr.myHeroFight, which the tests take as the right
 * figure. It is undefined for a hero the player does not have.
 */
const keptPower = (hero: number) => UserModel.instance.heroMap[hero]?.clientfight

async function openWith(...souls: Wanted[]) {
  const ids = await withSouls(souls)
  await game.open(HEROSOUL)
  await game.pass(0.5)
  return ids
}

test('one key dresses the hero in what his panel and his power then show, and another undresses him', async () => {
  await openWith(...wholeSuite(1), ...wholeSuite(2))
  // Taken before anything is worn: it is the base for the gain shown after dressing, and the value
  // that must come back after undressing.
  const bare = AttMgr.myHerePanelAtt(HOUYI, 'hp')
  expect([client.sees('角色推荐套装'), client.node(sheet('btn_wear/red')).active]).toEqual([true, true])
  await press(sheet('btn_wear'))
  expect([client.sees('生命提高10%'), client.node(sheet('btn_wear/red')).active]).toEqual([true, false])
  // A precision of -0.5 allows a difference below 10^0.5 / 2, about 1.58. A rounding difference of
  // 1 passes, one of 2 fails.
  expect(Number(client.read(sheet('atts/hp/value')))).toBeCloseTo(AttMgr.myHerePanelAtt(HOUYI, 'hp') - bare, -0.5)
  expect(client.read(`${HEROSOUL}:lefthero/lb_fight`)).toBe(`${AttMgr.myHeroFight(HOUYI)}`)
  // With the best souls already on, the second tap brings a message instead of a request, so the
  // count for 10501 stays at 1.
  await press(sheet('btn_wear'))
  expect([client.seesLang(2243), game.server.asked(10501).length]).toEqual([true, 1])

  await press(sheet('btn_takeoff'))
  await press(`${CONFIRMTIP}:pulic_btn_yellow`)
  expect([client.read(sheet('atts/hp/value')), AttMgr.myHerePanelAtt(HOUYI, 'hp')]).toEqual(['0', bare])
  game.expectInSync()
})

test('a soul of the list replaces the worn one, and the power of its last wearer follows', async () => {
  const [worn, other] = await openWith({ quality: 1, wearer: HOUYI }, { wearer: KUAFU }, { slot: 2 })
  AttMgr.updateFight(false)
  await press(sheet('pos1'))
  await press(panel('btn_fenjie'))
  // The list for slot 1 leaves out the soul of slot 2 and the one HOUYI wears, so the soul of
  // KUAFU is its single entry.
  expect([isOpen(TIP), isOpen(UIEnums.SOULTRANSMUTATION), listed().length]).toEqual([false, false, 1])
  await press(listed()[0]!)
  // The left half of the tip holds the worn soul. Its first button takes it off, which saves hero
  // id 0.
  await press(`${TIP}:info1/btns/btn1`)
  expect(saved(worn).useHeroId).toBe(0)
  expect(client.texts(client.node(`${TIP}:info2/btns`))).toEqual(['强化', '装配'])
  await press(`${TIP}:info2/btns/btn2`)
  expect([saved(other).useHeroId, isOpen(TIP)]).toEqual([HOUYI, false])
  // KUAFU lost his soul without being on the panel, so his kept power is compared as well as that
  // of HOUYI.
  expect([HOUYI, KUAFU].map(keptPower)).toEqual([HOUYI, KUAFU].map(AttMgr.myHeroFight))
  game.expectInSync()
})

test('a soul above its suite’s quality is told as inactive', async () => {
  await openWith({ suite: 2, slot: 5, wearer: HOUYI }, { suite: 2, slot: 6, quality: 3, wearer: HOUYI })
  await press(sheet('pos5'))
  expect(client.seesLang(2308, '2')).toBe(true)
  await press(sheet('pos6'))
  await press(sheet('pos6'))
  expect(client.seesLang(2309)).toBe(true)
})

test('filters narrow the list; another slot drops only the main attribute', async () => {
  const { HEROSOULATTRFILTER: ATTRS, HEROSOULBASEFILTER: BASE } = UIEnums
  // Slot 1 has three souls, two of them of the default suite, and slot 3 has one of that suite and
  // one of suite 3. The suite filter thus leaves 2 of 3, and hpPer leaves 1 of those 2. In slot 3
  // the suite filter still holds, since both souls would show without it.
  await openWith({ set: { attr: 'hp' } }, { set: { attr: 'hpPer' } }, { suite: 3 }, { slot: 3 }, { suite: 3, slot: 3 })
  await press(sheet('pos1'))
  await press(panel('btns/btn_base'))
  // over the souls' own window, wherever that lies
  expect(client.window(BASE).parent?.name).toBe('MainUI')
  await press(`${BASE}:info/suites/options/1`)
  expect(listed()).toHaveLength(2)
  UIMgr.hide(BASE)
  await press(panel('btns/btn_attr'))
  const subs = ['hp', 'atk', 'def', 'hit', 'crit'].map(key => client.node(`${ATTRS}:info/subs/options/${key}`))
  for (const option of subs) await press(option, 0.1)
  // Four attributes can be chosen at a time, so the fifth tap leaves crit without its mark.
  expect(subs.map(option => option.need('choosed').active)).toEqual([true, true, true, true, false])
  await press(`${ATTRS}:info/subs/options/all`)
  await press(`${ATTRS}:info/mains/options/hpPer`)
  expect(listed()).toHaveLength(1)
  UIMgr.hide(ATTRS)
  await press(sheet('pos3'))
  expect(listed()).toHaveLength(1)
})

/**
 * Counts from 0 in the order of the children. Option 1 stands for level 6, as the request in the
 * next test shows.
 */
const option = (k: number) => client.node(`${CHOOSER}:levels`).children[k]!

test('one key enhances the souls below the chosen level, and sums up what that cost and gave', async () => {
  const [low] = await openWith(
    { lv: 1, wearer: HOUYI },
    { slot: 2, lv: 7, wearer: HOUYI },
    { slot: 3, quality: 1, lv: 3, wearer: HOUYI },
  )
  // Read before the request, because the gain in the summary is the difference to this value.
  const power = AttMgr.myHeroFight(HOUYI)
  await press(sheet('btn_enhance'))
  // Nothing is chosen yet, so confirming brings a message and the chooser stays open for the next
  // tap.
  await press(`${CHOOSER}:btnConfirm`)
  expect(client.seesLang(1999)).toBe(true)
  await press(option(1))
  await press(`${CHOOSER}:btnConfirm`, 1.5)
  // Of the levels 1, 7 and 3 just the first is sent. Level 7 is already above 6, and the soul of
  // quality 1 is left out although its 3 is below 6, so the level alone does not decide.
  expect(game.server.asked(10517)).toEqual([{ idList: [low], lv: 6 }])
  expect(client.texts(client.node(`${UIEnums.HEROSOULONEFIRMUPDETAILS}:rows`)).join(' ')).toContain('+1 +6')
  await press(`${UIEnums.HEROSOULONEFIRMUPDETAILS}:dk_common_menhei80`)
  const summary = (path: string) => client.read(`${UIEnums.HEROSOULONEFIRMUPRES}:${path}`)
  expect(summary('spent/spar/num')).toBe(`${10_000 - heldOnServer(SPAR)}`)
  expect(summary('fight/gain')).toBe(`+${AttMgr.myHeroFight(HOUYI) - power}`)
})

test.each(['refuse', 'drop'] as const)(
  'the one-key chooser waits for its request, but not for one that fails: %s',
  async fault => {
    await openWith({ wearer: HOUYI })
    await press(sheet('btn_enhance'))
    await press(option(4))
    await press(`${CHOOSER}:btnConfirm`)
    // The fault is set after the first confirm, as the request goes out with the answer to the
    // question that follows.
    game.server[fault](10517)
    // These two taps do not wait for replies, so the cancel arrives while the request is still
    // under way and must not close the chooser.
    client.tap(`${CONFIRMTIP}:pulic_btn_yellow`)
    client.tap(`${CHOOSER}:btnCancel`)
    expect(isOpen(CHOOSER)).toBe(true)
    await game.settle()
    // Once the request has failed, hiding must work again. A lock that outlived the failure would
    // keep the chooser open here.
    UIMgr.hide(CHOOSER)
    expect(isOpen(CHOOSER)).toBe(false)
  },
)

test('a pending refine bars the one-key enhance', async () => {
  await openWith({ wearer: HOUYI, set: PENDING })
  await press(sheet('btn_enhance'))
  // The message names the soul that is waiting, and the chooser does not open at all.
  expect([client.seesLang(1995, '厚土·命魂'), isOpen(CHOOSER)]).toEqual([true, false])
})
