/*
 * Drives the window in which heroes raise vessels and fit pieces into them. Each test first stores
 * vessels of chosen levels in the player and logs in with the items it needs, then works through
 * the window's buttons. Results are read both from the labels and from the player's data, and a
 * few requests go straight to the server to check its refusals.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { storeVessel } from '#modules/minghun/vesselRules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

/** A newcomer's heroes, in the window's order. */
const [JINGWEI, KUAFU] = [1003, 1004]
const CRYSTAL = 163
/** Pieces for the first vessel, and one for the second. */
const [ATTACK, ARMOUR, WARD, OTHER_VESSEL] = [28010, 28011, 28012, 28021]

const node = (path: string) => client.node(`${UIEnums.MINGHUN}:${path}`)
const read = (...paths: string[]) => paths.map(path => client.read(node(path)))
const cells = () => node('hunyan/left/scrollView/view/content').children

async function openWith(levels: Record<number, number[]>, items: PlayerSetup['items']) {
  // A level's position in the list gives the vessel's type, counted from 1, and equipId 0 means
  // that no piece is fitted. So [3, 2, 9, 3] makes types 1 to 4, with type 2 the lowest.
  const vessels = Object.entries(levels).flatMap(([hero, all]) =>
    all.map((lv, index) => ({ heroId: Number(hero), type: index + 1, lv, equipId: 0 })),
  )
  await game.login({ items }, { edit: ({ info }) => vessels.map(vessel => storeVessel(info, vessel)) })
  await game.open(UIEnums.MINGHUN)
}

test('a vessel rises for what it shows, and the lowest of the four wakes the hero', async () => {
  await openWith({ [JINGWEI]: [3, 2, 9, 3] }, { [CRYSTAL]: 15, [ItemEnums.COIN]: 50_000 })
  // Cloned, since comparing the live map with itself would prove nothing.
  const souls = structuredClone(game.player.info.heroSoulMap)
  expect([...read('beijing/mg5/lv'), node('anniu/btn3').active]).toEqual(['等级0', false])
  for (const path of ['anniu/btn2', 'beijing/mg2/bg']) await game.tap(node(path))
  expect(read('yanglian/cailiao1/need', 'yanglian/shuxinglan/lb_txt16')).toEqual(['/15', '15'])
  // The first tap spends all 15 crystals and lifts the second vessel from 2 to 3. The second tap
  // finds none left and must send no request. With 3 now the lowest of the four, the hero's own
  // level goes from 0 to 1.
  for (let tap = 0; tap < 2; tap++) await game.tap(node('yanglian/btn_mh_yanglian'))
  expect(game.server.asked(10501)).toHaveLength(1)
  expect(read('yanglian/lv', 'yanglian/cailiao1/have', 'beijing/mg5/lv')).toEqual(['等级3/10', '0', '等级1'])
  await game.tap(node('anniu/btn1'))
  expect(read('xianqing/lb_txt4', 'xianqing/lb_txt6')).toEqual(['1080', '15'])
  expect([1, 2].map(n => node(`xianqing/jx${n}/lb_txt4`).active)).toEqual([false, true])
  expect(game.player.info.heroSoulMap).toEqual(souls)
  game.expectInSync()
})

test('a piece goes into a full vessel of its type, is taken from its holder, and comes out', async () => {
  const items = Object.fromEntries([ATTACK, ARMOUR, WARD, OTHER_VESSEL].map(item => [item, 1]))
  await openWith({ [JINGWEI]: [10], [KUAFU]: [10] }, items)
  const holders = () => Object.values(game.player.info.itemEquipMap).map(({ useHeroId }) => useHeroId)
  for (const path of ['anniu/btn3', 'beijing/mg2/bg']) await game.tap(node(path))
  expect(client.sees('地魂满级后才能融合魂玉')).toBe(true)
  await game.tap(node('hunyan/empty/btn_mh_ronghe'))
  expect(cells()).toHaveLength(3)
  await game.tap(node('hunyan/left/shuaixuan/btn3'))
  expect(cells()).toHaveLength(2)
  // A vessel holds one piece, so the second tap replaces the first piece, whose holder goes back
  // to 0.
  for (const index of [0, 1]) await game.tap(cells()[index]!.need('btn'))
  expect(holders()).toEqual([0, 0, JINGWEI, 0])
  expect(client.read(cells()[1]!.need('geted'))).toContain('已融合')

  for (const path of ['hunyan/left/culture_img_unclock', 'beijing/right', 'hunyan/empty/btn_mh_ronghe']) {
    await game.tap(node(path))
  }
  await game.tap(cells()[1]!.need('btn'))
  // The piece has moved to the other hero, so the vessel it came from must be empty again.
  expect(game.player.info.heroVesselMap?.[JINGWEI]?.[1]?.equipId).toBe(0)
  await game.tap(node('hunyan/jiacheng/btn_mh_xiexia'))
  expect(holders()).toEqual([0, 0, 0, 0])
  const equipId = Object.values(game.player.info.itemEquipMap).at(-1)?.id
  // The last piece belongs to the second type: it does not match the full first vessel, and the
  // second vessel is not full.
  await expect(game.ask(10502, { heroId: KUAFU, type: 1, equipId })).rejects.toThrow('不符')
  await expect(game.ask(10502, { heroId: KUAFU, type: 2, equipId })).rejects.toThrow('满级')
  game.expectInSync()

  // the third hero has no full vessel, and so no such page
  for (const path of ['hunyan/left/culture_img_unclock', 'beijing/right']) await game.tap(node(path))
  expect(['hunyan', 'xianqing'].map(page => node(page).active)).toEqual([false, true])
})
