/*
 * Checks that a skeleton parsed from a small inline file poses its bones and slots, reports events
 * and ends, and copes with late data and broken input. The file is parsed once, and the tests
 * share the result, while `stand` puts a fresh figure on the common stage. Time moves through
 * `stage.step`, mostly in steps far longer than a frame, so one call may cross several events or
 * whole cycles.
 */
import { afterEach, expect, test } from 'vitest'
import { clone, Node, parseSpine, Skeleton, type SpineData, SpriteFrame, sources, stage } from '#engine'

/**
 * A frame without an event is a mere gap: 2, 3 and 5 frames in a row put "chufa" at 0.2 seconds
 * and "huitiao" at 0.5.
 */
const frame = (duration: number, event?: string) => ({ duration, events: event ? [{ name: event }] : [] })

/** Ten frames a second: "swing" turns the arm up within a second, "hop" is half a second long. */
const file = {
  frameRate: 10,
  armature: [
    {
      bone: [
        { name: 'root' },
        { name: 'arm', parent: 'root', transform: { x: 10, y: -20, skX: 0 } },
        { name: 'hand', parent: 'arm', transform: { x: 100, scX: 2, scY: 3 } },
      ],
      slot: [
        { name: 'sleeve', parent: 'arm' },
        { name: 'sword', parent: 'hand', blendMode: 'add', color: { rM: 50, aM: 80 } },
      ],
      skin: [
        {
          slot: [
            { name: 'sleeve', display: [{ name: 'sleeve' }] },
            { name: 'sword', display: [{ name: 'sword', transform: { x: 5 } }] },
          ],
        },
        { name: 'gold', slot: [{ name: 'sword', display: [{ name: 'goldSword' }] }] },
      ],
      animation: [
        {
          name: 'swing',
          duration: 10,
          frame: [frame(2), frame(3, 'chufa'), frame(5, 'huitiao')],
          bone: [{ name: 'arm', rotateFrame: [{ duration: 10, tweenEasing: 0 }, { rotate: -90 }] }],
          slot: [{ name: 'sword', displayFrame: [{ duration: 5, value: -1 }, {}] }],
          zOrder: { frame: [{ duration: 5 }, { zOrder: [1, -1] }] },
        },
        { name: 'hop', duration: 5, frame: [frame(1, 'up')] },
      ],
    },
  ],
}
const picture = (name: string) => new SpriteFrame(name, { width: 8, height: 4 })
const data = parseSpine(file, 'role/test', picture)

/**
 * Events and ends go into one list, since their order among each other matters. A test that sets
 * its own event listener replaces the one from here, while the complete listener stays.
 */
function stand() {
  const skeleton = stage.canvas.add(new Node('figure')).use(Skeleton)
  skeleton.data = data
  const heard: string[] = []
  skeleton.setEventListener((track, event) => heard.push(`${track.animation.name} ${event.data.name}`))
  skeleton.setCompleteListener(track => heard.push(`${track.animation.name} ends`))
  return { skeleton, heard }
}

// Stage and sources outlive a test: a figure left on the canvas would be there for the next test's
// steps.
afterEach(() => {
  stage.canvas.clear()
  sources.spine = undefined
})

test('a long step reports every event and every end of every cycle in order, with the bones of that moment', () => {
  const { skeleton, heard } = stand()
  skeleton.setAnimation(0, 'swing', true)
  const reach: number[] = []
  skeleton.setEventListener((_, event) => {
    heard.push(event.data.name)
    reach.push(Math.round(skeleton.findBone('hand')?.worldX ?? 0))
  })
  // At double speed 1.3 seconds play 2.6: two full cycles and 0.6 of a third, which is past both
  // events.
  skeleton.timeScale = 2
  stage.step(1.3)
  expect(heard).toEqual(['chufa', 'huitiao', 'swing ends', 'chufa', 'huitiao', 'swing ends', 'chufa', 'huitiao'])
  // the arm is 100 long and has turned by 18 and 45 degrees around x = 10
  expect(reach.slice(0, 2)).toEqual([105, 81])
})

test('played once it ends once and keeps its last stand', () => {
  const { skeleton, heard } = stand()
  skeleton.setAnimation(0, 'swing')
  for (let i = 0; i < 90; i++) stage.step()
  expect(heard).toEqual(['swing chufa', 'swing huitiao', 'swing ends'])
  // The arm sits at (10, 20), with y turned round from the file, and ends pointing straight up, so
  // its 100 puts the hand at y = 120.
  expect(skeleton.findBone('hand')).toMatchObject({ worldX: expect.closeTo(10), worldY: expect.closeTo(120) })
})

test('another animation from within a listener ends the old one at once', () => {
  const { skeleton, heard } = stand()
  skeleton.setAnimation(0, 'swing', true)
  skeleton.setEventListener((track, event) => {
    heard.push(`${track.animation.name} ${event.data.name}`)
    // Replaced at 0.2 seconds, swing must report neither "huitiao" nor its end, though the step
    // has time for both.
    if (event.data.name === 'chufa') skeleton.setAnimation(0, 'hop', false)
  })
  stage.step(5)
  stage.step(5)
  expect(heard).toEqual(['swing chufa', 'hop up', 'hop ends'])
})

test.each(['pause', 'leave'] as const)('what a listener stops (%s) goes on later where it was', how => {
  const { skeleton, heard } = stand()
  skeleton.setAnimation(0, 'swing', true)
  // The stop falls inside a step that would cover three cycles; neither the rest of it nor the
  // whole second step may be played.
  skeleton.setCompleteListener(() => {
    heard.push('ends')
    if (how === 'pause') skeleton.timeScale = 0
    else skeleton.node.detach()
  })
  stage.step(3)
  stage.step(3)
  expect(heard).toEqual(['swing chufa', 'swing huitiao', 'ends'])
  skeleton.timeScale = 1
  if (how === 'leave') stage.canvas.add(skeleton.node)
  // Goes on from the start of the second cycle: 0.3 seconds reach the event at 0.2 but not the one
  // at 0.5.
  stage.step(0.3)
  expect(heard.slice(3)).toEqual(['swing chufa'])
})

test('any name takes its time and ends, with a figure and without one', () => {
  for (const shown of [data, undefined]) {
    const { skeleton, heard } = stand()
    skeleton.data = shown
    skeleton.setAnimation(0, 'nobody drew this')
    stage.step(5)
    expect(heard).toEqual(['nobody drew this ends'])
    expect(skeleton.findAnimation('nor this').duration).toBeGreaterThan(0)
  }
})

test('the last figure that was asked for shows, and begins with the animation that was asked for before', async () => {
  const arrive = new Map<string, (data: SpineData) => void>()
  sources.spine = path => new Promise(resolve => arrive.set(path, resolve))
  const { skeleton, heard } = stand()
  skeleton.data = undefined
  skeleton.src = 'role/late'
  skeleton.src = 'role/last'
  skeleton.setAnimation(0, 'hop')
  // These 0.4 seconds pass without a figure and must not count: with the 0.2 below they would
  // carry hop past its end at 0.5.
  stage.step(0.4)
  arrive.get('role/last')?.({ ...data, name: 'role/last' })
  // The older question is answered last, and its figure must not replace the newer one.
  arrive.get('role/late')?.({ ...data, name: 'role/late' })
  await new Promise(resolve => setTimeout(resolve))
  expect(skeleton.src).toBe('role/last')
  stage.step(0.2)
  expect(heard).toEqual(['hop up'])
})

test('slots tell pictures, places, tints, skins and their order', () => {
  const { skeleton } = stand()
  const names = () => skeleton.slots.map(slot => slot.frame?.name)
  expect(names()).toEqual(['sleeve', 'sword'])
  // tx adds the arm's 10, the hand's 100 and the picture's 5 doubled by the hand's scale; half of
  // 255 for red rounds to 0x80.
  expect(skeleton.slots[1]).toMatchObject({
    matrix: { a: 2, b: 0, d: 3, tx: 120, ty: 20 },
    opacity: 0.8,
    tint: 0x80ffff,
    additive: true,
  })
  skeleton.skin = 'silver'
  skeleton.skin = 'gold'
  // "gold" has no sleeve of its own, so that picture still comes from the unnamed skin.
  expect(names()).toEqual(['sleeve', 'goldSword'])
  skeleton.setAnimation(0, 'swing')
  // The new pose holds without a step: the value -1 hides the sword for the first five frames.
  expect(names()).toEqual(['sleeve', undefined])
  skeleton.showLastFrame()
  // From frame 5 the sword shows again, and the shift of -1 moves it from second place to first.
  expect(names()).toEqual(['goldSword', 'sleeve'])
  expect(clone(skeleton.node).get(Skeleton)).toMatchObject({ data, animation: 'swing', skin: 'gold' })
})

test('nodes ride on bones, also in seats that a prefab has built', () => {
  const { skeleton } = stand()
  const tree = skeleton.node.add(new Node('ATTACHED_NODE_TREE'))
  const arm = tree.add(new Node('ATTACHED_NODE:root')).add(new Node('ATTACHED_NODE:arm'))
  // No bone has this name, so the seat has to stay where it was placed.
  const lost = tree.add(new Node('ATTACHED_NODE:wing'))
  lost.place(7, 7)
  const lamp = new Node('lamp')
  skeleton.attach('hand', lamp)
  skeleton.setAnimation(0, 'swing')
  stage.step(2)
  expect(skeleton.node.need('ATTACHED_NODE_TREE/ATTACHED_NODE:root/ATTACHED_NODE:arm')).toBe(arm)
  expect([arm.x, arm.y, Math.round(arm.angle)]).toEqual([10, 20, 90])
  const at = skeleton.node.toLocal(lamp.toWorld(1, 0))
  // One unit along the hand is two by its scale, and the arm points up: 120 + 2.
  expect([Math.round(at.x), Math.round(at.y)]).toEqual([10, 122])
  expect([lost.x, lost.y]).toEqual([7, 7])
})

test.each([
  [{ bone: [{ name: 'arm', parent: 'body' }] }, 'role/x.armature[0].bone[0].parent: there is no "body"'],
  [{ bone: [{ name: 'arm', transform: { x: '1' } }] }, 'role/x.armature[0].bone[0].transform.x is not a number'],
  [
    {
      bone: [{ name: 'a' }],
      slot: [{ name: 's', parent: 'a' }],
      skin: [{ slot: [{ name: 's', display: [{ name: 'p' }] }] }],
    },
    'role/x.armature[0].skin[0].slot[0].display[0]: there is no picture "p"',
  ],
  [{ animation: [{ name: 'hop', frame: {} }] }, 'role/x.armature[0].animation[0].frame is not a list'],
])('a broken file is named with its fault', (armature, fault) => {
  expect(() => parseSpine({ armature: [armature] }, 'role/x', () => undefined)).toThrow(fault)
})
