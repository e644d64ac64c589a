/*
 * Dresses heroes with equipment and ornaments through the hero window, and checks what the windows
 * show against what the player's data holds. openFor logs in with just the equipment that a test
 * names and opens the window on one hero; openOrnaments goes on from there to the ornaments. The
 * tests then tap their way through, and send raw requests to see that the server enforces the same
 * limits as the windows. Main heroes may change their pieces, while others merely show borrowed
 * ones.
 */
import { expect, test } from 'vitest'
import { Button } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnServer } from '#test/holdings.ts'

const [HOUYI, KUAFU, JINGWEI, NVJIAO] = [1001, 1004, 1003, 1007]
const team = [HOUYI, KUAFU, JINGWEI]
const [BRONZE_SWORD, IRON_SWORD, BRONZE_CROWN, PEACH_CHARM] = [11102, 11103, 11202, 11702]
const [BLUE_RING, ORANGE_RING, RECAST_ITEM] = [12301, 12501, 79]

const sheet = (path: string) => client.node(`${UIEnums.HEROEQUIP}:rightpanel/infos/${path}`)
/**
 * For an ornament this is the id of that single ornament, not of its kind, so it can be looked up
 * in ornamentsMap. A slot that has been emptied gives 0.
 */
const wornBy = (hero: number, slot: number) => game.player.info.heroEquipMap[hero]?.[slot]?.itemId

/**
 * Sets the count of each piece of equipment to 0 and then lays the test's items over it; the
 * spread order matters, as the later counts win. The hero is chosen before the window opens.
 */
async function openFor(hero: number, setup: PlayerSetup) {
  const noStartingGear = Object.fromEntries(Object.values(DBMgr.equipItem).map(item => [item?.id, 0]))
  await game.login({ team, heroLevel: 8, ...setup, items: { ...noStartingGear, ...setup.items } })
  SceneModel.panelheroid = hero
  return game.open(UIEnums.HEROEQUIP)
}

test('one key puts on the best pieces that fit open slots, and another takes them off again', async () => {
  const items = { [BRONZE_SWORD]: 1, [IRON_SWORD]: 2, [BRONZE_CROWN]: 1, [PEACH_CHARM]: 1 }
  const window = await openFor(HOUYI, { items })
  const power = AttMgr.totalFight
  // Slot 1 has a sword waiting. Slot 5 stays locked until level 12, and the heroes are at 8.
  expect([1, 3, 5].map(n => sheet(`red${n}`).active)).toEqual([true, false, false])
  expect(client.read(sheet('pos5/lb'))).toBe('12级开启')
  await game.tap(sheet('pulic_btn_yellow'))
  // The better of the two swords is taken. The charm stays in the bag, since level 8 falls short
  // of the 12 it needs.
  expect([1, 2, 7].map(slot => wornBy(HOUYI, slot))).toEqual([IRON_SWORD, BRONZE_CROWN, 0])
  expect(client.read(sheet('score'))).toBe('503')
  expect(sheet('pulic_btn_yellow/red').active).toBe(false)
  expect(client.read(window.need('lefthero/lb_fight'))).toBe(`${AttMgr.myHeroFight(HOUYI)}`)
  expect(AttMgr.totalFight).toBeGreaterThan(power)

  // the second iron sword is no better, so only the locked slot is left to ask for
  await expect(game.ask(10505, { heroId: HOUYI, itemIdList: [PEACH_CHARM] })).rejects.toThrow('12级')
  await game.tap(sheet('pulic_btn_green'))
  // Keys and values of one object come in the same order, so each count on the server is compared
  // with that of its own item.
  expect(Object.keys(items).map(item => heldOnServer(Number(item)))).toEqual(Object.values(items))
  expect(AttMgr.totalFight).toBe(power)
  // With nothing left to take off, this tap brings a message and no second request 10504.
  await game.tap(sheet('pulic_btn_green'))
  expect(client.sees(DBMgr.getLang(1189))).toBe(true)
  expect(game.server.asked(10504)).toHaveLength(1)
  game.expectInSync()
})

test('what is worn is no longer there to be forged, and the badge of the workshop knows it at once', async () => {
  const window = await openFor(HOUYI, { checkpoint: 305, items: { [BRONZE_SWORD]: 3, 3: 1e6 } })
  // Three swords are enough for forging. Wearing one leaves two and clears the badge, and taking
  // it off brings the badge back.
  const badges = [window.need('FuncBtns/btnCompose/red').active]
  for (const button of ['pulic_btn_yellow', 'pulic_btn_green']) {
    await game.tap(sheet(button))
    badges.push(window.need('FuncBtns/btnCompose/red').active)
  }
  expect(badges).toEqual([true, false, true])
})

test('a piece is chosen from the list, changed for a worse one and taken off through its tip', async () => {
  await openFor(HOUYI, { items: { [BRONZE_SWORD]: 1, [IRON_SWORD]: 2, [BRONZE_CROWN]: 1 } })
  // Read afresh at each call, and without the inactive rows, so that an index counts visible rows
  // only.
  const rows = () =>
    client
      .window(UIEnums.HEROEQUIPLIST)
      .need('scrollView/view/content')
      .children.filter(row => row.active)
  const tapTip = async (button: string) => {
    await game.tap(sheet('pos1/item1'))
    await game.tap(`${UIEnums.EQUIPTIP}:tip/buttons/${button}`)
  }
  await game.tap(sheet('pos1'))
  expect(rows().map(row => client.read(row.need('name')))).toEqual(['玄铁剑', '青铜剑'])
  await game.tap(rows()[0]!.need('pulic_btn_yellow'))
  expect(UIMgr.isShow(UIEnums.HEROEQUIPLIST)).toBe(false)
  await game.tap(sheet('pulic_btn_yellow'))
  // Slot 1 already holds the best sword, so the request names the crown alone.
  expect(game.server.asked(10505).at(-1)).toMatchObject({ itemIdList: [BRONZE_CROWN] })
  await tapTip('change')
  await game.tap(rows()[1]!.need('pulic_btn_yellow'))
  // The change returns the iron sword to the bag, which makes two again.
  expect([wornBy(HOUYI, 1), heldOnServer(IRON_SWORD)]).toEqual([BRONZE_SWORD, 2])
  await tapTip('takeOff')
  expect([wornBy(HOUYI, 1), wornBy(HOUYI, 2)]).toEqual([0, BRONZE_CROWN])
  game.expectInSync()
})

test("a hero who is not main shows the weakest main hero's pieces, and can change none", async () => {
  await openFor(NVJIAO, { items: { [IRON_SWORD]: 3, [BRONZE_SWORD]: 1 } })
  // The bronze sword makes KUAFU the weakest, so his score of 201 is the one shown below. Of three
  // iron swords two are given out, so the refusal at the end is not for want of a piece.
  for (const heroId of team)
    await game.ask(10505, { heroId, itemIdList: [heroId === KUAFU ? BRONZE_SWORD : IRON_SWORD] })
  UIMgr.hide(UIEnums.HEROEQUIP)
  await game.open(UIEnums.HEROEQUIP)
  expect(client.read(sheet('score'))).toBe('201')
  expect(['cantup', 'nofull', 'pulic_btn_yellow'].map(name => sheet(name).active)).toEqual([true, false, false])
  await game.tap(sheet('pos2'))
  expect(UIMgr.isShow(UIEnums.HEROEQUIPLIST)).toBe(false)
  await game.tap(sheet('pos1/item1'))
  expect(client.window(UIEnums.EQUIPTIP).need('tip/buttons').active).toBe(false)
  await expect(game.ask(10505, { heroId: NVJIAO, itemIdList: [IRON_SWORD] })).rejects.toThrow('主力')
})

/**
 * The rows are handed out as a function because the list changes with the taps. The ids are read
 * once, in the order of ornamentsMap, and the tests rely on that order to name them.
 */
async function openOrnaments(items: PlayerSetup['items']) {
  const window = await openFor(HOUYI, { items })
  await game.tap(window.need('FuncBtns/btnOrnament'))
  const host = client.window(UIEnums.HEROORNAMENTS)
  const rows = () => client.cells(host.need('list/scrollview'))
  return { host, rows, ids: Object.values(game.player.info.ornamentsMap).map(({ id }) => id) }
}

test('an ornament is taken over from another hero, is not offered for the second slot, and comes off', async () => {
  const { host, rows, ids } = await openOrnaments({ [BLUE_RING]: 1, [ORANGE_RING]: 1 })
  const [blue = 0, orange = 0] = ids
  const buttons = () => rows().map(row => ['btn1', 'btn2', 'btn3'].filter(name => row.need(name).active).join())
  // Puts the blue ring on another hero, so that the list holds one free ring and one in use: btn1
  // puts on the first, btn2 takes over the second.
  await game.ask(11807, { heroId: KUAFU, type: 6, id: blue })
  await game.tap(host.need('slot5/empty'))
  expect(buttons()).toEqual(['btn1', 'btn2'])
  await game.tap(rows()[1]!.need('btn2'))
  expect([wornBy(HOUYI, 5), wornBy(KUAFU, 6)]).toEqual([blue, 0])
  expect(client.read(host.need('slot5/worn/name'))).toBe('青玉玦')

  await game.tap(host.need('slot6/empty'))
  // The ring that he wears in slot 5 is left out, so one row remains.
  expect(rows()).toHaveLength(1)
  await game.tap(host.need('list/pulic_btn_close'))
  await game.tap(host.need('slot5/worn/btnChange'))
  // The ring worn in this slot now comes first, with btn3 to take it off.
  expect(buttons()).toEqual(['btn3', 'btn1'])
  await game.tap(rows()[1]!.need('btn1'))
  // The exchange frees the blue ring: a useHeroId of 0 means that nobody wears it.
  expect([blue, orange].map(id => game.player.info.ornamentsMap[id]?.useHeroId)).toEqual([0, HOUYI])
  await game.tap(host.need('slot5/worn/btnChange'))
  await game.tap(rows()[0]!.need('btn3'))
  expect(host.need('slot5/empty').active).toBe(true)
  game.expectInSync()
})

test('recasts cost what they show; their result waits, and is taken whole or, after five, by one skill', async () => {
  // At 30 for each recast, 150 items pay for exactly five.
  const { host, rows, ids } = await openOrnaments({ [ORANGE_RING]: 1, [RECAST_ITEM]: 5 * 30 })
  const saved = () => game.player.info.ornamentsMap[ids[0]!]!
  const panel = host.need('recast')
  await game.tap(host.need('slot5/empty'))
  await game.tap(rows()[0]!.need('btn1'))
  await game.tap(host.need('slot5/worn/btnRecast'))
  expect(client.read(panel.need('item/item1/itemnum'))).toBe('30')
  await game.tap(panel.need('btn_xilian'))
  // The result is kept apart from skillList until it is accepted, so closing the panel does not
  // lose it.
  const { recastingSkilList: result } = saved()
  await game.tap(panel.need('pulic_btn_close'))
  await game.tap(host.need('slot5/worn/btnRecast'))
  await game.tap(panel.need('btn_tihuan'))
  expect(saved()).toMatchObject({ skillList: result, recastingSkilList: '' })

  await game.tap(panel.need('btn_xilian'))
  // Choosing a single skill takes five recasts. Before that the button is off, and the server
  // refuses the same request.
  expect(panel.need('btn2', Button).interactable).toBe(false)
  await expect(game.ask(11805, { id: saved().id, location: 0 })).rejects.toThrow('次数不足')
  // Two recasts are done and the items pay for three more, so one of these four taps sends
  // nothing. The count of five thus includes the recast whose result was taken whole.
  for (let tap = 0; tap < 4; tap++) await game.tap(panel.need('btn_zaicixilian'))
  expect([game.server.asked(11803).length, client.read(panel.need('pro'))]).toEqual([5, '5/5 '])
  expect(client.read(panel.need('huobi'))).toBe('0')
  // Index 1 is the second skill of the result, the one that replace/skill2 takes over below.
  const chosen = saved().recastingSkilList?.split(',')[1]
  for (const path of ['btn2', 'replace/skill2/pulic_btn_yellow', 'RelaceTip/pulic_btn_yellow']) {
    await game.tap(panel.need(path))
  }
  const skills = saved().skillList.split(',')
  expect(skills).toContain(chosen)
  // One skill was exchanged, and the ornament must still have two skills of different types.
  expect(new Set(skills.map(id => DBMgr.data.ornamentsSkillDB[id]?.type)).size).toBe(2)
  expect([saved().recastingNum, panel.need('replace').active]).toEqual([0, false])
  game.expectInSync()
})
