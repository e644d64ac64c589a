import { afterEach, expect, test } from 'vitest'
import { cast } from '#art/cast.ts'
import { dolls } from '#art/dolls.ts'
import { standInAt } from '#art/figures.ts'
import { creatures } from '#art/paint/large/creatures/index.ts'
import { heroes as drawings } from '#art/paint/large/heroes.ts'
import skills from '#assets/art/skills.ts'
import { heroes } from '#assets/data/heroes/index.ts'
import { Node, Skeleton, stage } from '#engine'

afterEach(() => stage.canvas.clear())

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
  stage.step(skeleton.setAnimation(0, name, loop).animation.duration)
  expect(heard.join(' ')).toBe(reports)
  expect(skeleton.findBone('colliderAtk')?.a).toBeGreaterThan(0)
})

/** What a limb wears that only the large drawing may have. */
const NOTHING = 'nothing'

test('descriptions name only limbs and shapes that there are', () => {
  const paths = [
    ...Object.keys(cast).map(name => `role/${name}`),
    ...Object.keys(skills.effect).map(name => `effect/${name}`),
    ...['plain', 'cloud', 'fire', 'flower'].map(name => `headFrames/${name}`),
    ...['sun', 'moon'].map(name => `headTitles/${name}`),
  ]
  const unknown = paths.flatMap(path => {
    const name = path.slice(path.indexOf('/') + 1)
    const limbs = Object.keys(cast[name]?.limbs ?? {}).filter(limb => !dolls[cast[name]?.doll ?? 'person']?.limbs[limb])
    const shapes = standInAt(path).skins.flatMap(skin =>
      skin.slots.flat().flatMap(({ frame }) => {
        const [doll = '', , worn = ''] = frame?.look?.text?.split(' ') ?? []
        return worn.split('+').filter(shape => shape !== NOTHING && !dolls[doll]?.shapes[shape])
      }),
    )
    return [...limbs, ...shapes].map(wrong => `${path}: ${wrong}`)
  })
  expect(unknown).toEqual([])
})

test('every hero, beast, bird and serpent has a large drawing of its own, on limbs that there are', () => {
  const people = heroes.map(({ key }) => [key, 'person', drawings[key]?.limbs] as const)
  const animals = Object.entries(cast).flatMap(([key, { doll = 'person' }]) =>
    doll === 'person' ? [] : [[key, doll, creatures[doll]?.[key]] as const],
  )
  const wrong = [...people, ...animals].flatMap(([key, doll, limbs]) => {
    const drawn = Object.keys(limbs ?? {})
    return drawn.length ? drawn.filter(limb => !dolls[doll]?.limbs[limb]).map(limb => `${key}: ${limb}`) : [key]
  })
  expect(wrong).toEqual([])
})

test('the small fighters have a fine drawing for close-ups, the large ones are always drawn so', () => {
  const kinds = (path: string, skin: string) => {
    const worn = standInAt(path).skins.find(({ name }) => name === skin)
    return [...new Set(worn?.slots.flat().map(({ frame }) => frame?.look?.kind))].join()
  }
  expect(kinds('role/xingxing', 'yuanshi')).toBe('limb')
  expect(kinds('role/xingxing', 'closeUp')).toBe('largeLimb')
  expect(kinds('role/gonggong', 'yuanshi')).toBe('largeLimb')
})
