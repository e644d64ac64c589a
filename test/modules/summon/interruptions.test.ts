/*
 * Interrupts draws at awkward moments: repeated taps, lost, refused or late replies, closed
 * windows and a refresh in mid-opening. One table describes four summon screens, and the same
 * three tests run for each of them, using its paths, message and price. What a draw has cost is
 * measured on the client as the drop from a fixed stock, and a reload then has to bring back the
 * same numbers. Single tests at the end cover free draws and the gate.
 */
import { describe, expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeavenlyGateSummonModel } from '#modules/heavenlyGateSummon/HeavenlyGateSummonModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

/**
 * Enough for every draw below: the dearest test pays twice for ten, which takes 20.
 */
const HELD = 50
const GATE = UIEnums.HEAVENLYGATESUMMON
/**
 * The paths are relative to the screen, while "ok" and "again" are relative to its result window.
 * The price belongs to the larger draw and is counted in units of the item: 5 on the weapon
 * screen, 10 on the others.
 */
const SUMMONS = [
  {
    screen: UIEnums.SUMMON,
    paths: { one: 'btn1', many: 'btn2', guarantee: 'tip_call1/num' },
    result: { id: UIEnums.SUMMONRESULT, ok: 'btn1', again: 'btn2' },
    draw: { message: 10605, item: 5, price: 10 },
  },
  {
    screen: UIEnums.WEAPONSUMMON,
    paths: { one: 'info/btnOne', many: 'info/btnFive', guarantee: 'info/guarantee/num' },
    result: { id: UIEnums.WEAPONSUMMONRESULT, ok: 'btnConfirm', again: 'btnFive' },
    draw: { message: 14403, item: 223, price: 5 },
  },
  {
    screen: GATE,
    paths: {
      one: 'controls/info/btnOne',
      many: 'controls/info/btnTen',
      guarantee: 'controls/info/wishPanel/guarantee/num',
    },
    result: { id: UIEnums.HEAVENLYGATERESULT, ok: 'btnConfirm', again: 'btnTen' },
    draw: { message: 14451, item: 222, price: 10 },
  },
  {
    screen: UIEnums.NEWHEROACTYSUMMON,
    paths: { one: 'btnOne', many: 'btnTen', guarantee: 'guarantee/num' },
    result: { id: UIEnums.NEWHEROACTYSUMMONRESULT, ok: 'btnConfirm', again: 'btnTen' },
    draw: { message: 15103, item: 237, price: 10 },
  },
] as const

describe.each(SUMMONS)('$screen', ({ screen, paths, result, draw: { message, item, price } }) => {
  const spent = () => HELD - UserModel.instance.getItemNum(item)
  const guarantee = () => client.read(`${screen}:${paths.guarantee}`)

  async function enter(): Promise<void> {
    await game.login({ grown: true, items: { [item]: HELD } })
    // These flags sit on the class, so an earlier test may have changed them. They are cleared
    // before the screen opens, so that a tap leads straight to the draw.
    SceneModel.summonWishCallConfirmTip = SceneModel.isShowTipWish = false
    await game.open(screen)
  }

  /** Waits for the result's buttons, and closes the popups on the way. */
  async function watch(): Promise<void> {
    // The order matters: the button is looked up only once the result window is shown.
    const isOver = () => UIMgr.isShow(result.id) && client.node(`${result.id}:${result.ok}`).active
    for (let second = 0; second < 40 && !isOver(); second++) {
      await game.pass(1)
      const popup = [UIEnums.NEWHEROTIP, UIEnums.NEWWEAPONTIP].find(id => UIMgr.isShow(id))
      if (popup) await game.tap(`${popup}:bg`)
    }
  }

  /** A reload must bring back what the screen shows now. */
  async function expectKept(): Promise<void> {
    // The values are taken before the reload. Afterwards the client has only what the server tells
    // it, so a draw that was shown but not kept, or kept but not shown, makes the pairs differ.
    const shown = [guarantee(), spent()]
    game.expectInSync()
    await game.reload()
    await game.open(screen)
    expect([guarantee(), spent()]).toEqual(shown)
  }

  test('taps on both buttons draw once, and a lost reply is charged once and still revealed', async () => {
    await enter()
    // Remembers how many requests login and opening have made, so that the comparison below sees
    // only what the taps send. Any additional request fails it, not just a second draw.
    const asked = game.server.requests.length
    game.server.lose(message)
    for (const button of [paths.many, paths.many, paths.one]) await game.tap(`${screen}:${button}`)
    expect(game.server.requests.slice(asked).map(({ id }) => id)).toEqual([message])
    await watch()
    await game.tap(`${result.id}:${result.ok}`)
    expect(spent()).toBe(price)
    await expectKept()
  })

  test('a result that is closed while it draws again leaves the screen up to date', async () => {
    await enter()
    await game.tap(`${screen}:${paths.many}`)
    await watch()
    // Held only after the first draw has been revealed, so it is the second draw that waits. Its
    // result window is closed before the reply arrives.
    const release = game.server.hold(message)
    await game.tap(`${result.id}:${result.again}`)
    await game.pass(6)
    await game.tap(`${result.id}:${result.ok}`)
    release()
    await game.pass(1)
    // Both draws are paid, for instance 2 × 5 = 10 on the weapon screen, but the late reply must
    // not open the result again.
    expect([spent(), UIMgr.isShow(result.id)]).toEqual([2 * price, false])
    await expectKept()
  })

  test('a screen that is closed before the reply keeps the draw, and draws again when it is reopened', async () => {
    await enter()
    const release = game.server.hold(message)
    await game.tap(`${screen}:${paths.many}`)
    // Closed directly, without a tap on a button, while the reply is still on its way.
    UIMgr.hide(screen)
    release()
    await game.pass(3)
    expect([spent(), UIMgr.isShow(result.id)]).toEqual([price, false])
    await game.open(screen)
    // A lock left over from the first draw would swallow this tap, and only one price would have
    // been spent.
    await game.tap(`${screen}:${paths.many}`)
    expect(spent()).toBe(2 * price)
    game.expectInSync()
  })
})

test.each([
  { screen: UIEnums.SUMMON, message: 10604, button: 'btn1', caption: 'btn1/lab_free' },
  { screen: UIEnums.GUBAOCALL, message: 12902, button: 'an_soushen_dcsh', caption: 'an_soushen_dcsh/lb_free' },
] as const)(
  'on $screen a free draw counts as used until it is refused',
  async ({ screen, message, button, caption }) => {
    await game.login({ grown: true })
    SceneModel.summonWishCallConfirmTip = false
    // A screen may hide the caption or empty it once the free draw is gone; either counts as not
    // free.
    const isFree = () => client.node(`${screen}:${caption}`).active && client.read(`${screen}:${caption}`) !== ''
    await game.open(screen)
    game.server.refuse(message)
    await game.tap(`${screen}:${button}`)
    // Three moments are recorded: after the refusal the draw is free again, while the second
    // request waits it counts as used, and a newly opened window must still say so although no
    // reply has come.
    const seen = [isFree()]
    const release = game.server.hold(message)
    await game.tap(`${screen}:${button}`)
    await game.pass(4)
    seen.push(isFree())
    UIMgr.hide(screen)
    await game.open(screen)
    seen.push(isFree())
    // Lets the held reply through and settles it, so that nothing is left pending when the test
    // ends.
    release()
    await game.settle()
    expect(seen).toEqual([true, false, false])
  },
)

test("a new day in the middle of the gate's opening does not give the buttons back", async () => {
  await game.login({ grown: true })
  await game.open(GATE)
  await game.tap(`${GATE}:controls/info/btnOne`)
  // Fetches the details again while the opening runs. The shield must stay up, since it keeps the
  // buttons out of reach until the opening is over.
  HeavenlyGateSummonModel.requestDetailData()
  await game.settle()
  expect(client.node(`${GATE}:shield`).active).toBe(true)
})

test('a gate whose wishes come as null asks for them', async () => {
  await game.login({ checkpoint: 610 })
  // Null has to be treated like an empty list of wishes: the tap then leads to the wish list
  // instead of failing.
  game.server.amend(14450, { wishHeroMap: null })
  await game.open(GATE)
  await game.tap(`${GATE}:controls/info/btnOne`)
  expect(UIMgr.isShow(UIEnums.HEAVENLYGATEWISHLIST)).toBe(true)
})
