/*
 * Tests the picture book: recording monsters, weapon entries, the hub's badge, the myths, and
 * paintings that are restored part by part. Unlocks of monsters and of painting parts both go
 * through request 12101, and several tests send them faster than the replies come back. The
 * windows are reached by taps on cells, which cellsOf finds, while openFirstPainting prepares the
 * painting tests.
 */
import { expect, test } from 'vitest'
import { type Node, platform, stage } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { HuiJuanModel } from '#modules/huiJuan/HuiJuanModel.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { HUIJUAN, HUIJUANSHENHUA, HUIJUANMONSTER, PAINTING, GETITEMTIP } = UIEnums
const { monsterMagazine, godGraph } = GameEnum.huiJuanEnum

/**
 * Hidden children are left out, so an index counts only the cells the player can see.
 */
const cellsOf = (window: string): Node[] =>
  client.node(`${window}:scrollView/view/content`).children.filter(({ active }) => active)

test('monsters are recorded once, and replies that overlap lose none', async () => {
  await game.login()
  HuiJuanModel.sendUnlockMonster(['xingxing', 'xingxing'])
  // Sent before the first reply is there. Each reply must add to what is known instead of
  // replacing it, or one of the two monsters would be lost.
  HuiJuanModel.sendUnlockMonster(['mingshe'])
  await game.settle()
  HuiJuanModel.sendUnlockMonster(['mingshe', 'xingxing'])
  await game.settle()
  // Two requests in total: the name given twice was sent once, and the repetition after both
  // replies was not sent at all.
  expect([game.server.asked(12101).length, UserModel.instance.unlockPaintingID.length]).toEqual([2, 2])
  game.expectInSync()
})

test('a weapon unlocks the entries of its forms up to its stars', async () => {
  await game.login({ grown: true })
  const entry = HuiJuanModel.entriesOf(godGraph)[0]!
  const weapon = Object.values(UserModel.instance.weaponMap)[0]!
  // The entry is changed in place, so its own condition is kept and put back after the loop.
  const own = entry.paintCondition
  weapon.starLv = 2
  const unlocked = DBMgr.data.RoleDB[weapon.heroId]!.weaponID.slice(0, 4).map(form => {
    entry.paintCondition = `${form}`
    return HuiJuanModel.isUnlockPainting(entry.paintId)
  })
  entry.paintCondition = own
  // Two stars open the forms at index 0, 1 and 2; the one at index 3 would need a third star.
  expect(unlocked).toEqual([true, true, true, false])
})

test("the hub's badge goes out once every new monster was selected, in spite of a damaged list", async () => {
  await game.login({}, { main: true })
  // The key contains the player's id, so this can only be written after the login. The stored text
  // breaks off in the middle; reading it must not stop the window from opening.
  platform.storage.set(`${UserModel.instance.uId}checkPainting`, '{"a":')
  const [first, second] = HuiJuanModel.entriesOf(monsterMagazine)
  HuiJuanModel.sendUnlockMonster([first!.paintCondition, second!.paintCondition])
  await game.open(HUIJUAN)
  const isLitAfter = async (...cells: number[]) => {
    await game.tap(`${HUIJUAN}:btn4`)
    for (const index of cells) await game.tap(cellsOf(HUIJUANMONSTER)[index]!)
    await game.tap(`${HUIJUANMONSTER}:pulic_btn_close`)
    return client.node(`${HUIJUAN}:btn4/red`).active
  }
  // the first cell is selected from the start, so its mark stays until the player comes back to it
  expect([await isLitAfter(0, 1), await isLitAfter(2, 0)]).toEqual([true, false])
})

test('an unlocked myth opens large, a locked one names its chapter', async () => {
  await game.login({ checkpoint: 110 })
  await game.open(HUIJUANSHENHUA)
  await game.tap(cellsOf(HUIJUANSHENHUA)[2]!)
  expect(client.sees('主线第2章解锁')).toBe(true)
  await game.tap(cellsOf(HUIJUANSHENHUA)[1]!)
  expect(client.read(`${HUIJUANSHENHUA}:big/name`)).toBe('后羿射日')
  await game.tap(`${HUIJUANSHENHUA}:big`)
  expect(client.node(`${HUIJUANSHENHUA}:big`).active).toBe(false)
})

async function openFirstPainting(): Promise<Node> {
  // Starting with none of item 4 makes the 50 at the end the reward for exactly one part.
  await game.login({ checkpoint: 210, items: { 4: 0 } }, { main: true })
  await game.open(PAINTING)
  await game.tap(`${PAINTING}:scrollView/view/content/painting`)
  await game.pass(0.2)
  return client.node(`${PAINTING}:opened/painting`)
}

test('parts are restored one at a time, also after a refusal, and only within reach', async () => {
  const painting = await openFirstPainting()
  // The first attempt is refused. The part must stay as it was, and the refusal must not block the
  // next attempt.
  game.server.refuse(12101)
  await game.tap(painting.need('mark2'))
  client.drag(painting, 300, 0)
  client.tap(painting.need('mark1'))
  // Comes while part 1 is still being restored and is ignored, so cover2 and mark2 remain. Part 3
  // is covered but has no mark, as it is not within reach yet.
  client.tap(painting.need('mark2'))
  await game.pass(3)
  const shown = ['cover1', 'mark1', 'cover2', 'mark2', 'cover3', 'mark3'].filter(name => painting.need(name).active)
  expect(shown).toEqual(['cover2', 'mark2', 'cover3'])
  expect([UIMgr.isShow(GETITEMTIP), UserModel.instance.getItemNum(4)]).toEqual([true, 50])
  // The painting lies in the top layer. Its reward is in front of it, and an alert in front of both.
  TipMgr.alert('断线了')
  await game.pass(1)
  // The alert has to go first, as it covers the reward. The tap on the item then succeeds only if
  // the reward lies in front of the painting.
  await game.tap(`${UIEnums.ALERT}:ok`)
  await game.tap(`${GETITEMTIP}:scrollview/view/content/ItemView`)
  for (const id of [1, 3, 3001]) await expect(game.ask(12101, { id })).rejects.toThrow('refused')
  game.expectInSync()
})

test('a painting is dragged up to its edge, and the way back leads over the list', async () => {
  const painting = await openFirstPainting()
  client.drag(painting, -600, 0)
  // Positions are measured from the middle of the stage, so the painting's right edge stops
  // exactly at the right edge of the screen.
  expect(painting.x + painting.width / 2).toBe(stage.width / 2)
  await game.tap(`${PAINTING}:title/btn_common_back`)
  await game.pass(0.2)
  // The first way back destroys the large painting but leaves the window with its list; the second
  // closes the window.
  expect([painting.valid, UIMgr.isShow(PAINTING)]).toEqual([false, true])
  await game.tap(`${PAINTING}:title/btn_common_back`)
  expect(UIMgr.isShow(PAINTING)).toBe(false)
})
