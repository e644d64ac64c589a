/*
 * Plays the hero list window with taps, drags and passing time, then compares what it shows with
 * the player's data and the requests the server got. Most tests begin with openRoster, which logs
 * a player in and opens the window. The helpers cards, listed and slot look their nodes up on
 * every call, so they can be used again after the list has been rebuilt or reordered. Tests that
 * change the player mostly end by checking that client and server still agree.
 */
import { expect, test, vi } from 'vitest'
import { marks, type Node, ScrollView, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { getNode } from '#managers/guide/getNode.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { middle } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const [HOUYI, XINGTIAN, JINGWEI, KUAFU, CHANGE, NVJIAO, MENGPO] = [1001, 1002, 1003, 1004, 1005, 1007, 1008]
const team = [KUAFU, JINGWEI, NVJIAO]
/**
 * Takes the fragment item from the hero's table row. The setups below write such items as plain
 * ids, for example 31001 for HOUYI.
 */
const shardOf = (hero: number) => DBMgr.data.RoleDB[hero]!.debrisItemsID

const roster = (path: string) => client.node(`${UIEnums.HEROLIST}:${path}`)
const cards = () => client.cells(roster('herolist/list'))
const listed = () => cards().map(card => marks(card).heroid)
const slot = (n: number) => roster(`herolist/hero${n}`)

async function openRoster(setup: PlayerSetup) {
  // The setup is spread last, so a team given there replaces the default one. With two heroes in
  // it, the third place stays free.
  await game.login({ team, ...setup })
  await game.open(UIEnums.HEROLIST, 'HEROLIST', 1)
  await game.pass(0.1)
}

/** Holds a node until it comes loose, and lifts the finger over another one. */
async function carry(from: Node, to: Node) {
  const [start, end] = [middle(from), middle(to)]
  const childCount = roster('').children.length
  stage.touches.press(1, start.x, start.y)
  // The finger has to rest before it moves. One more child directly under the window shows that
  // something has come loose and that the move which follows is a drag.
  await game.pass(0.4)
  expect(roster('').children).toHaveLength(childCount + 1)
  stage.touches.move(1, end.x, end.y)
  stage.touches.lift(1, end.x, end.y)
  await game.pass(1)
  expect(roster('').children).toHaveLength(childCount)
  // Wherever the drag ended, the list must be able to scroll again afterwards.
  expect(roster('herolist/list').need('', ScrollView).enabled).toBe(true)
}

test('who can be composed leads the list, who has a few fragments ends it, and the filter narrows it', async () => {
  // XINGTIAN leads because 80 fragments are enough to compose him, and HOUYI with a single one
  // comes last. The owned heroes stand between them, CHANGE before MENGPO although the setup names
  // them the other way round. The heroes of the team do not appear among the cards.
  await openRoster({ heroes: [MENGPO, CHANGE], items: { 31001: 1, 31002: 80 } })
  expect(listed()).toEqual([XINGTIAN, CHANGE, MENGPO, HOUYI])
  // The guide names cards by their index from 0, so '1' must lead to the second card.
  expect(getNode(['HeroList/herolist/list/view/content', '1'])).toBe(cards()[1])
  await game.tap(roster('fenlan/btn4'))
  expect(listed()).toEqual([HOUYI])
  await game.tap(cards()[0]!)
  expect(UIMgr.isShow(UIEnums.HEROTIP)).toBe(true)
})

test('a double tap composes a hero once; he shares the level and is welcomed', async () => {
  await openRoster({ heroLevel: 12, items: { 31001: 170 } })
  const goesOn = vi.fn()
  MsgMgr.on('SUMMONRESULTCONTINUES', goesOn)
  // The first tap is not awaited, so the second one arrives before any reply. Composing costs 80:
  // 170 - 80 = 90 remain, whereas two compositions would have left 10.
  client.tap(cards()[0]!)
  await game.tap(cards()[0]!)
  expect(game.player.info.itemNumMap[shardOf(HOUYI)]).toBe(90)
  // This tap comes too early and must neither close the greeting nor let the summoning go on. The
  // same tap a little later does, and exactly once.
  await game.tap(`${UIEnums.NEWHEROTIP}:bg`)
  expect(goesOn).not.toHaveBeenCalled()
  await game.pass(0.2)
  await game.tap(`${UIEnums.NEWHEROTIP}:bg`)
  expect(goesOn).toHaveBeenCalledOnce()
  expect(client.read(cards()[0]!.need('lb_1'))).toBe('12级')
  game.expectInSync()
})

test('a card or a figure that is carried onto a place takes it', async () => {
  await openRoster({ team: [KUAFU, JINGWEI], heroes: [HOUYI, MENGPO] })
  expect(client.read(roster('herolist/lv1'))).toBe('无')
  await carry(cards()[0]!, slot(3))
  // The cards are read again because the first drop has changed the list. HOUYI fills the free
  // place 3, and MENGPO then takes place 1 from KUAFU.
  await carry(cards().at(-1)!, slot(1))
  expect(UserModel.instance.mainHeroList).toEqual([MENGPO, JINGWEI, HOUYI])
  // Both places are taken here, so the two heroes change places and nobody leaves the team.
  await carry(slot(2), slot(3))
  expect(UserModel.instance.mainHeroList).toEqual([MENGPO, HOUYI, JINGWEI])
  // The same label read 无 while only two heroes were placed.
  expect(client.read(roster('herolist/lv1'))).toBe('1')
  game.expectInSync()
})

test('a drag that ends anywhere else asks nothing and leaves nothing behind', async () => {
  await openRoster({ heroes: [MENGPO], items: { 31001: 1 } })
  const [owned, locked] = cards()
  // Three drops without effect: beside the list and the places, on the card's own position, and on
  // the figure's own place. The last two end where they began, yet must not count as a tap that
  // opens the hero.
  await carry(owned!, roster('fenlan'))
  await carry(owned!, owned!)
  await carry(slot(1), slot(1))
  expect(UIMgr.isShow(UIEnums.HERO)).toBe(false)
  await carry(locked!, locked!)
  expect([...game.server.asked(10216), ...game.server.asked(10217)]).toEqual([])
})

test('a tap opens a hero, and the way back brings the roster again', async () => {
  await openRoster({})
  await game.tap(slot(2))
  expect([SceneModel.panelheroid, UIMgr.isShow(UIEnums.HEROLIST)]).toEqual([JINGWEI, false])
  await game.tap(`${UIEnums.HERO}:dk_common_back/close`)
  expect([UIEnums.HERO, UIEnums.HEROLIST].map(UIMgr.isShow)).toEqual([false, true])
})

test('the plus of a free place offers the other heroes', async () => {
  await openRoster({ team: [KUAFU, JINGWEI], heroes: [HOUYI] })
  await game.tap(slot(3).need('zhuli/btn_yxlb_jia'))
  // The second hero offered is NVJIAO, which completes the default team.
  await game.tap(client.node(`${UIEnums.SETMAINHERO}:scrollview/view/content`).children[1]!)
  await game.tap(`${UIEnums.SETMAINHERO}:btn`)
  expect(game.player.info.mainHeroList).toEqual(team)
})

test('the task guide gets the first card that can gain a star, however far down it is', async () => {
  // The ids run from 1001 to 1025, so MENGPO, 1008, is well down the list. He is the only one with
  // fragments for a star.
  const heroes = Array.from({ length: 25 }, (_, n) => HOUYI + n)
  await openRoster({ heroes, items: { 31008: 100 } })
  // The handler returns the id of the card it is given, so the assertion can tell which card the
  // guide received.
  const getTargetHandler = vi.fn((card: Node) => marks(card).heroid)
  MsgMgr.emit('TASKGUIDEHEROLSIT', 5, { getTargetHandler })
  await game.pass(0.2)
  expect(getTargetHandler).toHaveReturnedWith(MENGPO)
})

test('a secret skill is unlocked by one tap, levelled for its cost, and then full', async () => {
  // One level below what the tab asks for: the tap has no effect at 19 and opens the skills at 20.
  // The 60 of item 39 are just enough for both upgrades.
  await openRoster({ heroLevel: 19, items: { 39: 60, 3: 15_000 } })
  await game.tap(roster('rankTab/btn2'))
  expect(UIMgr.isShow(UIEnums.HEROSKILL)).toBe(false)
  await game.edit({ heroLevel: 20 })
  await game.tap(roster('rankTab/btn2'))
  const [ready, locked] = client.node(`${UIEnums.HEROSKILL}:skill/view/content`).children
  const tip = (path: string) => client.node(`${UIEnums.HEROSKILLTIP}:info/${path}`)

  await game.tap(locked!)
  expect(client.read(tip('condition/descLbl'))).toMatch(/：.+ \(0\/1\)、.+ \(0\/1\)$/)
  // Pressing the button of a locked skill must send nothing. This is proved further down, where
  // the only request on record is the one for skill 11.
  await game.tap(tip('btn_common_yellow'))
  await game.tap(tip('pulic_btn_close'))

  // Two taps before the reply must lead to a single unlock request.
  client.tap(ready!)
  await game.tap(ready!)
  expect(game.server.asked(11201)).toEqual([{ id: 11 }])
  UIMgr.hide(UIEnums.HEROSKILLGETTIP)
  await game.tap(ready!)
  // Owned and needed amounts. All 60 are still there, so unlocking took none of them. Level 2
  // costs 20, and level 3 uses up the other 40.
  expect(client.texts(tip('condition/consume')).slice(0, 3)).toEqual(['60', '/', '20'])
  for (const level of [2, 3]) {
    await game.tap(tip('btn_common_yellow'))
    await game.pass(0.1)
    expect(client.read(`${UIEnums.HEROSKILLUPTIP}:nextLv`)).toBe(`等级${level}`)
    UIMgr.hide(UIEnums.HEROSKILLUPTIP)
  }
  expect(['dk_common_bqk', 'condition', 'btn_common_yellow'].map(name => tip(name).active)).toEqual([
    true,
    false,
    false,
  ])
  expect([client.read(ready!.need('lv')), UserModel.instance.getItemNum(39)]).toEqual(['等级3', 0])
  game.expectInSync()
})
