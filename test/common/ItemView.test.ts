/*
 * Checks the cell that shows an item, and the burst of copies that flies off from its icon. A cell
 * is put on the canvas with an id; the test then changes id, count, real id or tags on that same
 * cell and compares the names of its visible children, its texts or the tips it asks for. One soul
 * is placed in the player's soul map up front, and cells reach it through its real id 7. Pictures
 * come from a replaceable image source, which a test that swaps it has to set back.
 */
import { expect, test, vi } from 'vitest'
import { ItemFlyEff } from '#common/ItemFlyEff.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite, SpriteFrame, sources, stage } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { client } from '../client.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

const [COIN, GOLD, SWORD, HOURGLASS, ARTIFACT, CARD, SHARD, SOUL] = [3, 4, 11104, 7023, 15001, 91001, 31001, 260255]

client.begin()
useTables()
usePlayer()
const soul = { id: 7, itemId: SOUL, lv: 9, useHeroId: 1001, initAttrNum: 3, lock: true }
Object.assign(UserModel.instance.soulMap, { 7: soul })

function show(id: number): ItemView {
  const cell = stage.canvas.add(ItemView.create())
  cell.id = id
  return cell
}

const seen = (node: Node): string[] => node.children.filter(child => child.active).map(child => child.name)

test('a cell that is reused shows nothing that belonged to the item before', () => {
  const cell = show(COIN)
  const plain = seen(cell)
  for (const rich of [SWORD, HOURGLASS, ARTIFACT, CARD, SHARD, SOUL]) {
    cell.id = rich
    // The rich item must first look different, otherwise the comparison after the return to the
    // coin would prove nothing.
    expect(seen(cell), String(rich)).not.toEqual(plain)
    cell.id = COIN
    expect(seen(cell), String(rich)).toEqual(plain)
  }
  // Some pictures are drawn scaled, such as 0.79 in the next test, so the scale has to come back
  // too.
  expect(cell.need('icon').scale).toBe(1)
})

test('a late picture never replaces the one that was asked for after it', async () => {
  const arrivals: (() => void)[] = []
  // Each request stays open until its entry in arrivals is called, so the test decides the order
  // in which pictures come in.
  sources.image = path =>
    new Promise(done => arrivals.push(() => done(new SpriteFrame(path, { width: 100, height: 50 }))))
  const cell = show(5)
  const icon = cell.need('icon', Sprite)
  cell.id = 91002
  // Entry 0 belongs to id 5, entry 1 to id 91002. The later request is answered first, and the
  // answer to the older one must then change nothing.
  arrivals[1]?.()
  await client.loaded()
  expect([icon.src, icon.node.scale]).toEqual(['icon/Hero_xingtian', 0.79])
  arrivals[0]?.()
  await client.loaded()
  expect(icon.src).toBe('icon/Hero_xingtian')
  cell.id = 20
  // The request for id 20 is never answered, so the cell must be empty rather than go on showing
  // the hero.
  expect(icon.frame).toBeUndefined()
  sources.image = undefined
})

test('a letter tells stand-ins apart, but not where the time shows or the icon is drawn', async () => {
  const letter = (id: number) => seen(show(id)).includes('letter')
  expect([COIN, HOURGLASS].map(letter)).toEqual([true, false])
  // A frame that names a file counts as a drawn icon, and the letter disappears once it has
  // loaded.
  sources.image = async path => new SpriteFrame(path, { width: 74, height: 74, file: 'gold.png' })
  const drawn = show(GOLD)
  await client.loaded()
  expect(drawn.need('icon', Sprite).frame?.file).toBe('gold.png')
  expect(seen(drawn)).not.toContain('letter')
  sources.image = undefined
})

test('numbers stay readable in cells and holders that are drawn smaller', () => {
  const cell = show(COIN)
  cell.num = 5
  cell.scale = 0.5
  // The size on screen is the product of label scale, cell scale and font size. With the cell at
  // 0.5 the label has to be enlarged until that product is 12; at full size it returns to 1.
  expect(cell.need('num').scale * cell.scale * cell.need('num', Label).size).toBeCloseTo(12)
  cell.scale = 1
  expect(cell.need('num').scale).toBe(1)
})

// A count of 1 is not written. 123,456 / 10,000 is 12.3456, cut to one decimal for the coin, while
// the other item shows all digits.
test.each([
  [COIN, 1, ''],
  [COIN, '2', '2'],
  [COIN, 123_456, '12.3万'],
  [GOLD, 123_456, '123456'],
])('of item %i, the count %s reads "%s"', (id, count, text) => {
  const cell = show(id)
  // A visible count comes first, so the row with an empty text also proves that the old one is
  // cleared.
  cell.num = 7
  cell.num = count
  expect(client.texts(cell).join()).toBe(text)
  // Unlike num, which hides a 1, this writes even a zero.
  cell.forceShowNum = 0
  expect(client.texts(cell)).toEqual(['0'])
})

test('a soul brings its level, wearer, gifts and lock; what is no soul clears them', () => {
  const cell = show(SOUL)
  cell.realId = 7
  expect([cell.lv, cell.useHeroId, cell.soulInitAttrNum, cell.lock]).toEqual([9, 1001, 3, true])
  expect(cell.need('gifts/dots').children.filter(dot => dot.active)).toHaveLength(3)
  cell.id = COIN
  // Soul 7 still exists, but the cell now holds a coin, so the same real id must bring nothing.
  cell.realId = 7
  expect([cell.lv, cell.useHeroId, cell.soulInitAttrNum, cell.lock]).toEqual([0, 0, 0, false])
  expect(cell.need('wearer').active).toBe(false)
})

test('a tap tells about the item; a holder may hear the next one, once', () => {
  const item = vi.spyOn(TipMgr, 'itemTip').mockImplementation(() => {})
  const ofSoul = vi.spyOn(TipMgr, 'soulTIp').mockImplementation(() => {})
  const cell = show(SOUL)
  const heard = vi.fn()
  cell.cb = heard
  // The first tap calls the callback and also opens the tip by item id. Once a real id is set, the
  // second goes to the soul tip with 7, and without showtip the third does nothing.
  client.tap(cell)
  cell.realId = 7
  client.tap(cell)
  cell.showtip = false
  client.tap(cell)
  expect([heard.mock.calls.length, item.mock.calls, ofSoul.mock.calls]).toEqual([1, [[SOUL]], [[7]]])
})

test('ribbons and stars follow their last setting', () => {
  const cell = show(COIN)
  cell.showTag = 1988
  cell.showTag = 1277
  expect(cell.need('showTag/word', Label).text).toBe('限时')
  cell.showTag = 0
  // Eight stars on a row of six: 8 - 6 = 2, so the first two get the picture ending in 2 and the
  // other four do not.
  cell.setStars(true, 8)
  expect(cell.need('stars/row').children.map(star => star.get(Sprite)?.frame?.name.endsWith('2'))).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ])
  cell.setStars(false, 0)
  expect(seen(cell)).toEqual(['frame', 'icon', 'letter'])
})

test('a burst of copies arrives at its target together with the answer', () => {
  const done = vi.fn()
  const flight = ItemFlyEff.create(show(COIN).need('icon', Sprite), stage.canvas, { x: 1040, y: 360 }, done)
  flight.play()
  // A second play() during the flight is ignored; the 25 copies are those of a single burst.
  flight.play()
  expect(flight.children).toHaveLength(25)
  client.step(0.35)
  expect(done).not.toHaveBeenCalled()
  // At 0.9 seconds in total the callback has run once and the copies are gone.
  client.step(0.55)
  expect([done.mock.calls.length, flight.children.length, flight.isplay]).toEqual([1, 0, false])
})
