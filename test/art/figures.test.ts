/*
 * Checks the figures that are drawn by code: the animations and events of their skeletons, and the
 * tables of descriptions, shapes, limbs and heights that have to fit each other. Most tests
 * collect what is wrong into a list and compare it with an empty one, so that a failure names all
 * the culprits at once. Skeletons are put on the shared canvas, which is cleared after each test.
 */
import { afterEach, expect, test } from 'vitest'
import { cast } from '#art/cast.ts'
import { dolls } from '#art/dolls.ts'
import { standInAt } from '#art/figures.ts'
import { creatures } from '#art/paint/large/creatures/index.ts'
import { heroes as drawings } from '#art/paint/large/heroes.ts'
import { monsters } from '#art/paint/large/monsters.ts'
import skills from '#assets/art/skills.ts'
import { heroes } from '#assets/data/heroes/index.ts'
import { heights } from '#assets/role/heights.ts'
import { people } from '#assets/role/people.ts'
import { Node, Skeleton, stage } from '#engine'

afterEach(() => stage.canvas.clear())

// Figures and animations that nobody has described must still report their events, or a fight that
// waits for them would hang. A skill reports its hit only when it is not looped, while an effect
// reports its start either way.
test.each([
  ['role/nobody', 'skill9', false, 'chufa huitiao end'],
  ['role/nobody', 'skill9', true, 'end'],
  ['role/nobody', 'wait', false, 'end'],
  ['role/nobody', 'move', false, 'end'],
  ['role/nobody', 'death', false, 'end'],
  ['role/nobody', 'stun', false, 'end'],
  ['roleBig/nobody', 'animation', true, 'end'],
  ['effect/earth_quake', 'boom', false, 'chufa end'],
  ['effect/earth_quake', '', true, 'chufa end'],
  ['role/houyi', 'atk', false, 'chuangjian huitiao end'],
])('%s plays "%s" (looped: %s) and reports %s', (path, name, loop, reports) => {
  const skeleton = stage.canvas.add(new Node()).use(Skeleton, { data: standInAt(path) })
  const heard: string[] = []
  skeleton.setEventListener((_, event) => heard.push(event.data.name))
  skeleton.setCompleteListener(() => heard.push('end'))
  // One step over the whole length of the animation, so all its events and its end are heard.
  stage.step(skeleton.setAnimation(0, name, loop).animation.duration)
  expect(heard.join(' ')).toBe(reports)
  // A missing bone gives undefined, which fails here too.
  expect(skeleton.findBone('colliderAtk')?.a).toBeGreaterThan(0)
})

/** Stands for somebody's own drawing of a limb. */
const OWN = 'own'

test('descriptions name only shapes that there are', () => {
  const paths = [
    ...Object.keys(cast).map(name => `role/${name}`),
    ...Object.keys(skills.effect).map(name => `effect/${name}`),
    ...['plain', 'cloud', 'fire', 'flower'].map(name => `headFrames/${name}`),
    ...['sun', 'moon'].map(name => `headTitles/${name}`),
  ]
  const unknown = paths.flatMap(path =>
    standInAt(path).skins.flatMap(skin =>
      skin.slots.flat().flatMap(({ frame }) => {
        // The text is split at spaces: the first word is the doll, the second is skipped, and the
        // third lists shapes joined by plus signs. In "a b own+c" the doll is a, and only c is
        // looked up.
        const [doll = '', , worn = ''] = frame?.look?.text?.split(' ') ?? []
        const missing = worn.split('+').filter(shape => shape !== OWN && !dolls[doll]?.shapes[shape])
        return missing.map(shape => `${path}: ${shape}`)
      }),
    ),
  )
  expect(unknown).toEqual([])
})

test('every hero begins and ends his strikes as he stands', () => {
  const joints = ['torso', 'head', 'elbow', 'grip', 'farElbow', 'leg', 'farLeg']
  const wrong = heroes.flatMap(({ key }) => {
    const skeleton = stage.canvas.add(new Node()).use(Skeleton, { data: standInAt(`role/${key}`) })
    const stand = () =>
      joints.map(joint => {
        const { a = 0, b = 0, worldX = 0, worldY = 0 } = skeleton.findBone(joint) ?? {}
        // The angle is in radians, and times 50 a rounded step is 0.02, a little over one degree.
        // Positions are rounded to whole units, so differences that nobody sees do not count.
        return [Math.atan2(b, a) * 50, worldX, worldY].map(Math.round).join(' ')
      })
    skeleton.setAnimation(0, 'wait', true)
    // The pose at the start of waiting is the measure for both ends of each strike.
    const waiting = String(stand())
    return ['atk', 'skill2', 'skill3'].filter(strike => {
      skeleton.setAnimation(0, strike)
      const begun = String(stand())
      // Jumps to the end of the strike, where the pose is compared once more.
      skeleton.showLastFrame()
      return begun !== waiting || String(stand()) !== waiting
    })
  })
  expect(wrong).toEqual([])
})

test('a bow is upright when its arrow flies', () => {
  const skeleton = stage.canvas.add(new Node()).use(Skeleton, { data: standInAt('role/houyi') })
  const turns: number[] = []
  skeleton.setEventListener(() => {
    // Without a grip the angle would be 0 and fail the lower limit below.
    const { a = 0, b = 0 } = skeleton.findBone('grip') ?? {}
    turns.push((Math.atan2(b, a) * 180) / Math.PI)
  })
  stage.step(skeleton.setAnimation(0, 'atk').animation.duration)
  // Only the first event counts, which for this attack is the one that creates the arrow. Upright
  // is 90 degrees, with 20 to either side allowed.
  expect(turns[0]).toBeGreaterThan(70)
  expect(turns[0]).toBeLessThan(110)
})

test('every hero, monster and creature has a description and a drawing of its own, and people have a height', () => {
  // Heroes come from the game's data and the rest from the descriptions, so a hero without a
  // description is found as well. The set keeps those that are in both from being reported twice.
  const names = new Set([...heroes.map(({ key }) => key), ...Object.keys(cast)].filter(key => !(key in people)))
  const wrong = [...names].flatMap(key => {
    // Without a description the key is treated as a person, so that its drawing and height are
    // still checked.
    const { doll = 'person' } = cast[key] ?? {}
    const drawn = Object.keys(
      (doll === 'person' ? (drawings[key] ?? monsters[key])?.limbs : creatures[doll]?.[key]) ?? {},
    )
    return [
      ...(cast[key] ? [] : [`${key}: no entry in assets/role`]),
      ...(drawn.length ? [] : [`${key}: no drawing in src/art/paint/large`]),
      ...(doll !== 'person' || heights[key] ? [] : [`${key}: no height in assets/role/heights.ts`]),
      ...drawn.filter(limb => !dolls[doll]?.limbs[limb]).map(limb => `${key}: unknown limb ${limb}`),
    ]
  })
  expect(wrong).toEqual([])
})
