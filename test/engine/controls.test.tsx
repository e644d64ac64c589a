/*
 * Drives buttons, toggles, sliders, progress bars and edit boxes with simulated fingers and checks
 * both what they look like and which events they send. Most tests put a small tree on the emptied
 * stage, touch it through the helpers and compare a list of heard events, so that order and
 * repeats matter too. Effects that take time need frames to pass before they can be read. Spies
 * are put back after each test, because they sit on objects that all tests share.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { Button, clone, EditBox, editor, ProgressBar, Slider, Sprite, sendTouch, stage, Toggle } from '#engine'
import { frames, press, show, tap } from './hands.ts'

afterEach(() => void vi.restoreAllMocks())

test('a button gives under the finger, clicks and keeps the tap from the node around it', () => {
  // The button is mirrored, so the zoom has to multiply the scale it finds: -1 becomes -0.5 and
  // the mirroring stays.
  const row = show(
    <node w={400} h={100}>
      <node name="ok" w={100} h={50} scaleX={-1} button={{ zoom: 0.5 }} />
    </node>,
  )
  const ok = row.need('ok')
  const heard: string[] = []
  row.on('touchend', () => heard.push('row'))
  ok.on('click', () => heard.push('click'))
  const sound = vi.spyOn(Button, 'onPress')
  const finger = press(ok)
  frames(5)
  expect([ok.scaleX, ok.scaleY]).toEqual([-0.5, 0.5])
  // A copy made during the press takes the scale at rest, or it would stay small for good.
  expect(clone(ok).scaleX).toBe(-1)
  finger.lift()
  frames(5)
  expect([ok.scaleX, ok.scaleY]).toEqual([-1, 1])
  sendTouch(ok)
  // The finger leaves the button before it lifts: no click, and the row does not get the touch
  // either.
  press(ok).move(300, 0).lift()
  frames(5)
  expect(heard).toEqual(['click', 'click'])
  expect(ok.scaleY).toBe(1)

  // A button that is switched off neither shrinks nor keeps the touch, which therefore reaches the
  // row.
  ok.need('', Button).interactable = false
  const held = press(ok)
  frames(5)
  expect(ok.scaleY).toBe(1)
  held.lift()
  expect(heard).toEqual(['click', 'click', 'row'])
  // Three presses on the live button count, including the one that slid off; the press on the
  // disabled button does not.
  expect(sound).toHaveBeenCalledTimes(3)
})

test('a pressed button that leaves the stage or is given another scale comes back right', () => {
  const ok = show(<node w={100} h={50} button />)
  press(ok)
  frames(5)
  // Leaving the stage puts the scale back at once, with no frame in between.
  ok.active = false
  expect(ok.scaleX).toBe(1)
  ok.active = true
  const finger = press(ok)
  frames(5)
  finger.lift()
  // The button is still on its way back when code sets a scale. The way back ends there, so -1 is
  // kept and scaleY stays at the 0.92 of the press.
  ok.scaleX = -1
  frames(5)
  expect([ok.scaleX, ok.scaleY]).toEqual([-1, 0.92])
})

test('a fingertip that narrowly misses a small button presses it, unless something else there can be tapped', () => {
  const heard: string[] = []
  const popup = show(
    <node>
      <node name="backdrop" w={900} h={600} button />
      <node name="panel" w={400} h={300} blocks>
        <node name="close" x={170} y={130} w={30} h={30} button />
        <node name="row" x={-100} w={100} h={30} button />
        <node name="next" x={-100} y={32} w={100} h={30} button />
      </node>
    </node>,
  )
  for (const node of [popup.need('backdrop'), ...popup.need('panel').children])
    node.on('click', () => heard.push(node.name))
  const tapAt = (name: string, dx: number, dy: number, isFingertip = true) => {
    const { x, y } = popup.need(name).toWorld(dx, dy)
    stage.touches.press(1, x, y, isFingertip)
    stage.touches.lift(1, x, y)
    // Taking the entries out of the list leaves it empty for the next tap.
    return heard.splice(0)
  }
  // The button reaches 15 from its middle, so this tap misses it by 12. A fingertip is forgiven
  // that, a precise pointer is not.
  expect(tapAt('panel/close', -27, -10)).toEqual(['close'])
  expect(tapAt('panel/close', -27, -10, false)).toEqual([])
  // 45 beside the edge is too far even for a fingertip.
  expect(tapAt('panel/close', -60, 0)).toEqual([])
  // the button that is hit, not the one beside it
  expect(tapAt('panel/row', 0, 14)).toEqual(['row'])
  // what lies behind the panel is never meant on it
  expect(tapAt('panel', 195, -100)).toEqual([])
})

test('a fingertip beside a button neither takes the tap from what it really hits nor the drag from the map under it', () => {
  const heard: string[] = []
  const screen = show(
    <node>
      <node name="map" w={900} h={600} />
      <node name="left" x={-20} w={30} h={30} button />
      <node name="right" x={20} w={30} h={30} button />
      <node name="box" y={100} w={30} h={30} button>
        <node name="words" x={60} w={90} h={30} blocks />
      </node>
      <node name="help" x={120} y={100} w={30} h={30} button />
    </node>,
  )
  screen.need('map').on('touchmove', ({ dx }) => heard.push(`map ${Math.round(dx)}`))
  for (const node of screen.children) node.on('click', () => heard.push(node.name))
  // Without a second distance the finger lifts where it came down, which makes a tap; otherwise it
  // moves once before lifting.
  const drag = (name: string, from: number, by: number) => {
    const { x, y } = screen.need(name).toWorld(from)
    stage.touches.press(1, x, y, true)
    if (by) stage.touches.move(1, x + by, y)
    stage.touches.lift(1, x + by, y)
    return heard.splice(0)
  }
  // The first two touches begin 5 beside the left button: a tap goes to it, a drag to the map. The
  // third lies 3 from the left button and 7 from the right, so the nearer one wins. The fourth is
  // 5 from the help button but on the words, which belong to the box.
  expect({
    tap: drag('left', -20, 0),
    drag: drag('left', -20, -60),
    tapBetweenTwo: drag('left', 18, 0),
    tapOnWords: drag('box/words', 40, 0),
  }).toEqual({ tap: ['left'], drag: ['map -60'], tapBetweenTwo: ['left'], tapOnWords: ['box'] })
})

test('a button without effect is grey where that is asked', () => {
  const ok = show(<sprite w={100} h={50} button={{ greys: true, interactable: false }} />)
  expect(ok.need('', Sprite).grey).toBe(true)
  ok.need('', Button).interactable = true
  expect(ok.need('', Sprite).grey).toBe(false)
})

test('a blocker keeps touches from what lies behind it', () => {
  const root = show(
    <node w={400} h={400}>
      <node name="behind" w={400} h={400} />
      <node name="panel" w={200} h={200} blocks />
    </node>,
  )
  const heard = vi.fn()
  root.need('behind').on('touchend', heard)
  tap(root.need('panel'))
  expect(heard).not.toHaveBeenCalled()
  // 150 from the middle is past the panel's edge at 100 but still on the node behind it.
  tap(root.need('panel'), 150)
  expect(heard).toHaveBeenCalledOnce()
})

test('toggles of a group take turns', () => {
  const root = show(
    <node w={400} h={100}>
      {['1', '2'].map(value => (
        <node name={value} x={Number(value) * 100 - 150} w={80} h={80} toggle={{ group: 'page', value }}>
          <node name="checkmark" />
        </node>
      ))}
    </node>,
  )
  const heard: string[] = []
  for (const node of root.children) node.on('toggled', t => heard.push(`${t.value} ${t.checked}`))
  // A change made by code is not reported, so the list is still empty before the first tap.
  root.need('1', Toggle).checked = true
  expect(heard).toEqual([])
  tap(root.need('2'))
  // Tapping the checked toggle again must not uncheck it, or the group would have no choice left.
  tap(root.need('2'))
  // The old choice is told off before the new one is told on.
  expect(heard).toEqual(['1 false', '2 true'])
  expect(root.children.map(node => node.need('checkmark').active)).toEqual([false, true])
})

test('a slider follows the finger and tells of it when all is in place', () => {
  const slider = show(
    <node w={200} h={20} slider={{ progress: 0.5 }}>
      <node name="bar" x={-100} ax={0} h={20} />
      <node name="handle" w={40} h={60} />
    </node>,
  )
  const seen: [string, number, boolean][] = []
  for (const type of ['slidebegan', 'slide', 'slideend'] as const)
    slider.on(type, s => seen.push([type, s.node.need('bar').width, s.dragging]))
  // A value set while the end is being reported must last: 0.25 of 200 puts the handle at -100 +
  // 50 = -50.
  slider.on('slideend', s => {
    s.progress = 0.25
  })
  // the handle is taken beside its middle, outside of the slider's own box
  press(slider.need('handle'), 10, 25).move(30, 0).lift()
  // Taking the handle 10 beside its middle does not make it jump: the bar is still 100 wide at the
  // start and grows by just the 30 moved.
  expect(seen).toEqual([
    ['slidebegan', 100, true],
    ['slide', 130, true],
    ['slideend', 130, false],
  ])
  expect(slider.need('handle').x).toBe(-50)
  // Far beyond the end the progress stops at 1.
  press(slider, 80).move(500, 0)
  expect(slider.need('', Slider).progress).toBe(1)
})

test.each([
  ['fill', 2, 1],
  ['width', 0.25, 50],
  ['scale', -1, 0],
] as const)('a bar by %s at %d', (kind, progress, shown) => {
  const node = show(
    <node progress={{ progress: 0.5, kind }}>
      <sprite name="bar" w={200} h={10} />
    </node>,
  )
  // Values outside 0 to 1 are cut off: 2 fills the bar, -1 gives 0.
  node.need('', ProgressBar).progress = progress
  const read = (bar = node.need('bar')) => ({ fill: bar.need('', Sprite).fill, width: bar.width, scale: bar.scaleX })
  expect(read()[kind]).toBe(shown)
  const twin = clone(node)
  expect(read(twin.need('bar'))).toEqual(read())
  // The copy is made from a bar that may already be shortened, so it has to know the full width of
  // 200 and not take the shown 50 for it.
  twin.need('', ProgressBar).progress = 1
  expect(read(twin.need('bar'))).toEqual({ fill: 1, width: 200, scale: 1 })
})

test('an edit box takes what the player types, within its length', () => {
  const root = show(
    <node w={400} h={100}>
      <edit name="name" w={200} h={40} maxLength={4} placeholder="请输入" />
      <edit name="note" y={-60} w={100} h={80} multiline size={20} />
    </node>,
  )
  const box = root.need('name', EditBox)
  const heard: string[] = []
  for (const type of ['editbegan', 'edited', 'editreturn', 'editend'] as const)
    box.node.on(type, b => heard.push(`${type} ${b.text}`))
  const begin = vi.spyOn(editor, 'begin')
  expect(box.lines).toEqual(['请输入'])
  tap(box)
  expect(begin).toHaveBeenCalledWith(box)
  // type replaces the whole text. A box of one line drops the line break, and the four letters
  // left just fit.
  box.type('夸父\n追日')
  // The emoji counts as two units in a JavaScript string, so it would make five; it is dropped
  // whole instead of being cut in half.
  box.type('夸父追😀')
  box.enter()
  expect(heard).toEqual(['editbegan ', 'edited 夸父追日', 'edited 夸父追', 'editreturn 夸父追', 'editend 夸父追'])
  heard.length = 0
  // Typing into a box that is not being edited begins and ends the editing by itself.
  box.type('12')
  expect(heard).toEqual(['editbegan 夸父追', 'edited 12', 'editend 12'])
  box.password = true
  expect(box.lines).toEqual(['●●'])

  tap(box)
  const note = root.need('note', EditBox)
  // One box is edited at a time, so tapping the second ends the first.
  tap(note)
  expect([box.editing, note.editing]).toEqual([false, true])
  note.type('一二三四五六\n七')
  note.enter()
  // At size 20 five letters fill the width of 100; the sixth wraps, and the typed line break is
  // kept.
  expect(note.lines).toEqual(['一二三四五', '六', '七'])
  stage.canvas.clear()
  expect(note.editing).toBe(false)
})
