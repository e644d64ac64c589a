/*
 * Drives the guide layer through messages and checks what a tap, a drag or a vanished target does
 * to it. Before each test the player logs in and a fresh sheet of targets opens; the passing of a
 * step and the item tip are then wrapped so that they write into one shared list, whose order the
 * tests compare. A test emits a step made by stepAt, acts on the copy that copyFor finds in the
 * layer, and reads that list together with the flags of the layer and of GuideMgr.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { SkillIcon } from '#common/SkillIcon.ts'
import { Component, inRect, marks, type Node, sendTouch, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import type { GuideTarget } from '#managers/guide/steps.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { game } from '#test/game.ts'
import { client } from '../client.ts'
import { copyFor, layer, openTargets, stepAt } from './guides.ts'

/** What happened, in order. */
const heard: unknown[] = []
let sheet: Node
const button = () => sheet.need('btn_go')

beforeEach(async () => {
  vi.restoreAllMocks()
  await game.login()
  heard.length = 0
  sheet = await openTargets()
  // Read after restoreAllMocks(), so this is the real method and not the wrapper of the test
  // before. The wrapper still calls it, and logs first, so that whatever passing a step sets off
  // comes later in the list.
  const pass = GuideMgr.pass
  vi.spyOn(GuideMgr, 'pass').mockImplementation(step => {
    heard.push('passed')
    pass(step)
  })
  vi.spyOn(TipMgr, 'itemTip').mockImplementation(item => void heard.push(item))
})

const tell = (node: Node, event: 'click' | 'touchend') => {
  node.on(event, () => heard.push(event))
  return node
}

function card(): SkillIcon {
  // The listener goes on the icon, not on the card: the icon is the node that has to hear the tap,
  // and the one whose position the copy must match.
  const made = SkillIcon.create(1001001, 1, 1001, 1)
  made.parent = sheet.need('cards')
  made.y = -100
  tell(made.icon, 'touchend')
  return made
}

// Targets are given as functions because the sheet is opened anew for each test and does not exist
// yet when this table is built. The item row needs no listener: its 11105 comes from the mocked
// item tip.
test.each<[string, () => GuideTarget, told: unknown]>([
  ['a button', () => tell(button(), 'click'), 'click'],
  [
    'a row that is scrolled out of sight',
    () => tell(sheet.need('list/view/content').children.at(-1)!, 'click'),
    'click',
  ],
  ['an item', () => sheet.need('items').children[1]!, 11105],
  ['a skill card', card, 'touchend'],
  [
    'a group without a size',
    () => tell(sheet.need('slots').children[0]!.add(sheet.need('cards')), 'touchend'),
    'touchend',
  ],
])('the only thing that can be tapped is %s, and it hears of it', (_, find, told) => {
  const target = find()
  MsgMgr.emit('FORCE_GUIDE', stepAt(target))
  client.step()
  // btn_go is in this list although it is the target of the first row: even the original is out of
  // reach, and only its copy takes the tap.
  for (const other of ['btn_edge', 'btn_go', 'list', 'heroes/HeroView']) {
    expect(() => client.tap(sheet.need(other))).toThrow()
  }
  const { x, y } = (target instanceof SkillIcon ? target.icon : target).toWorld()
  const copy = copyFor(target).toWorld()
  expect([copy.x, copy.y]).toEqual([expect.closeTo(x), expect.closeTo(y)])
  client.tap(copyFor(target))
  expect(heard).toEqual(['passed', told])
  expect([layer().active, GuideMgr.guiding]).toEqual([false, false])
})

// The handler pushes three values in one call, which is why the list holds four entries together
// with 'passed'.
test('a touch that was sent on says so, and names whom it means', () => {
  marks(button()).base = { id: 5 }
  button().on('touchend', touch =>
    heard.push(marks(touch).guide, marks(touch).guideres === button(), touch.target.name),
  )
  MsgMgr.emit('FORCE_GUIDE', stepAt(button()))
  client.tap(copyFor(button()))
  expect(heard).toEqual(['passed', true, true, 'btn_go'])
})

test('a hero is dragged into his slot, and the hero list says when he sits there', () => {
  const hero = sheet.need('heroes').children[0]!
  const slot = sheet.need('slots/slot2')
  UserModel.instance.info.mainHeroList = [1004, 1005]
  let seated = () => {}
  MsgMgr.on('SETMAINHEROS', (id, old, done) => {
    // The first value is the hero who comes in, the second the one he replaces. Slot2 is the
    // second place, so with [1004, 1005] in the formation a drop of 1001 reports [1001, 1005].
    heard.push([id, old])
    seated = done
  })
  MsgMgr.emit('FORCE_GUIDE', { ...stepAt(hero, { fun: 6 }), node2: slot })
  const way = slot.toWorld().x - hero.toWorld().x
  // Letting go half way is no drop: nothing is reported and the step stays open.
  client.drag(copyFor(hero), way / 2, 0)
  expect(heard).toEqual([])
  // Counted before the real drop, so that a piece left over from dragging would show as a
  // difference afterwards.
  const pieces = layer().children.length
  // Ten units off the slot's height still count as a hit.
  client.drag(copyFor(hero), way, 10)
  expect(heard).toEqual([[1001, 1005]])
  expect([layer().active, layer().children.length]).toEqual([true, pieces])
  // The drop alone does not pass the step. It waits, with the layer still up, until the receiver
  // of the message calls back.
  seated()
  expect([heard.at(-1), layer().active]).toEqual(['passed', false])
  MsgMgr.off('SETMAINHEROS')
})

/** What the hero list and the formation have on their cells. */
class Card extends Component {
  guide = false
  hero: object | undefined
  _data: unknown
  /**
   * Just keeps what it is handed, so that the test can compare it with the record marked on the
   * original cell.
   */
  showItem(hero: object): void {
    this.hero = hero
  }
}

test('a copy shows the record of its original, also while it is dragged', () => {
  const hero = { id: 1001 }
  const cell = sheet.need('slots/slot1')
  cell.use(Card)._data = 'record'
  marks(cell).base = hero
  MsgMgr.emit('FORCE_GUIDE', { ...stepAt(cell, { fun: 6 }), node2: sheet.need('slots/slot2') })
  // The move without a release leaves two copies in the layer, the one that stands for the cell
  // and the one that is dragged; both must carry the record.
  sendTouch(copyFor(cell), 'touchmove')
  const cards = layer().children.flatMap(node => node.components.filter(part => part instanceof Card))
  const shown = { guide: true, hero, _data: 'record' }
  expect(cards).toMatchObject([shown, shown])
})

test.each<[string, () => void]>([
  ['its window closes', () => sheet.destroy()],
  ['it is hidden', () => (button().active = false)],
  ['it stays outside the screen', () => button().place(9000, 0)],
])('the player is free again when the target disappears: %s', (_, vanish) => {
  // Set by hand so that the false at the end proves it was cleared. The pause in the next line
  // belongs to the step itself, not to its data row, hence the spread around stepAt.
  GuideMgr.guiding = true
  MsgMgr.emit('FORCE_GUIDE', { ...stepAt(button()), pause: true })
  client.step()
  expect(GuideMgr.pause).toBe(true)
  vanish()
  // A little more than three seconds is enough for each of the three cases. The list stays empty
  // because the step is given up, not passed.
  client.step(3.1)
  expect([layer().active, GuideMgr.pause, GuideMgr.guiding, heard]).toEqual([false, false, false, []])
})

test('the copy goes where its target goes', () => {
  MsgMgr.emit('FORCE_GUIDE', stepAt(button()))
  button().place(100, 200)
  client.step()
  expect([copyFor(button()).x, layer().need('quan').y]).toEqual([100, 200])
})

test('a step for reading ends with a tap anywhere', () => {
  MsgMgr.emit('FORCE_GUIDE', stepAt(tell(button(), 'click'), { fun: 4 }))
  // The tap hits the background, yet the button's click is heard as well: passing such a step also
  // triggers its target.
  client.tap(layer().need('blackBg'))
  expect(heard).toEqual(['passed', 'click'])
})

// Without other settings a row means a browser at level 1, so the fight row differs from the first
// one in the fight flag alone.
test.each<[string, skip: boolean, at: { native?: boolean; level?: number; fight?: boolean }]>([
  ['in a browser', true, {}],
  ['on a phone from level 5 on', true, { native: true, level: 5 }],
  ['on a phone below level 5', false, { native: true, level: 4 }],
  ['in a fight', false, { fight: true }],
])('eight taps beside the target offer to skip: %s', (_, skip, { native = false, level = 1, fight = false }) => {
  Global.isNative = native
  UserModel.instance.userLv = level
  MsgMgr.emit('FORCE_GUIDE', { ...stepAt(button()), fightguide: fight })
  // Seven taps bring up the warning but no offer; the eighth decides.
  for (let k = 0; k < 7; k++) client.tap(layer().need('blackBg'))
  expect(client.sees('跳过')).toBe(false)
  expect(layer().need('warring').active).toBe(true)
  client.tap(layer().need('blackBg'))
  // A plain assignment is not undone by restoreAllMocks(), so the flag goes back before the
  // deciding expectation can throw and leave it set for later tests.
  Global.isNative = false
  expect(client.sees('跳过')).toBe(skip)
  vi.advanceTimersByTime(2000)
  expect(layer().need('warring').active).toBe(false)
  if (!skip) return
  client.tap(layer().need('test'))
  // The number sent equals the group in the row that stepAt builds, not its id 7.
  expect(game.server.asked(10401)).toEqual([{ num: 3 }])
  expect([layer().active, client.sees('跳过')]).toEqual([false, false])
})

test('a finger at a card leaves the screen free and goes by itself, but never takes the next step along', () => {
  const pointed = card()
  const fight = { ...stepAt(pointed), fightguide: true, lb: '连消' }
  MsgMgr.emit('FIGHT_GUIDE', { ...fight, fun: 1 })
  // The tap goes to the card itself, not to a copy. It gets through, and no 'passed' is logged for
  // it.
  client.tap(pointed.icon)
  expect(heard).toEqual(['touchend'])
  vi.advanceTimersByTime(1000)
  const second = card()
  second.x = 122
  MsgMgr.emit('FIGHT_GUIDE', { ...fight, fun: 2, pause: true })
  // Adds a second card to a step whose own node is still the first one; the tap below on the copy
  // of this added card is enough to pass it.
  MsgMgr.emit('ADDGUIDETARGET', { node: second })
  // Long enough for a timer left over from the finger to fire. The newer, pausing step must still
  // stand.
  vi.advanceTimersByTime(5000)
  expect([layer().active, GuideMgr.pause]).toEqual([true, true])
  client.tap(copyFor(second))
  // Three entries by now: the touch on the first card, then 'passed' and the touch on the second.
  expect([layer().active, GuideMgr.pause, heard.length]).toEqual([false, false, 3])
})

test('a step that needs no pause ends the one of the step before', () => {
  const resumed = vi.fn()
  MsgMgr.on('GAMERESUME', resumed)
  MsgMgr.emit('FORCE_GUIDE', { ...stepAt(button()), pause: true })
  // This step carries no pause, so the game resumes exactly once although the step before was
  // never passed.
  MsgMgr.emit('FORCE_GUIDE', stepAt(sheet.need('btn_top')))
  expect([GuideMgr.pause, resumed.mock.calls.length]).toEqual([false, 1])
})

test('the words stay on the screen and do not hide the target', () => {
  const screen = { x: 0, y: 0, width: stage.width, height: stage.height }
  for (const name of ['btn_go', 'btn_edge', 'btn_top', 'list', 'items']) {
    for (const fun of [2, 4]) {
      const target = sheet.need(name)
      // Eleven characters seven times make 77, a text long enough to need a large bubble, tried at
      // targets in different places of the sheet.
      MsgMgr.emit('FORCE_GUIDE', stepAt(target, { fun, lb: '点击这里，前往下一关。'.repeat(7) }))
      const { x, y, width, height } = layer().need('talk').worldBounds
      const { x: atX, y: atY } = target.toWorld()
      // Two opposite corners inside the screen put the whole rectangle inside.
      expect([inRect(screen, x, y), inRect(screen, x + width, y + height)], name).toEqual([true, true])
      // Only the target's own point has to stay free of the bubble, not its whole area.
      expect(inRect({ x, y, width, height }, atX, atY), name).toBe(false)
    }
  }
})
