import { afterEach, expect, test } from 'vitest'
import { cast } from '#art/cast.ts'
import { dolls } from '#art/dolls.ts'
import { standInAt } from '#art/figures.ts'
import { creatures } from '#art/paint/large/creatures/index.ts'
import { heroes as drawings } from '#art/paint/large/heroes.ts'
import { monsters } from '#art/paint/large/monsters.ts'
import skills from '#assets/art/skills.ts'
import { heroes } from '#assets/data/heroes/index.ts'
import { people } from '#assets/role/people.ts'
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
        const [doll = '', , worn = ''] = frame?.look?.text?.split(' ') ?? []
        const missing = worn.split('+').filter(shape => shape !== OWN && !dolls[doll]?.shapes[shape])
        return missing.map(shape => `${path}: ${shape}`)
      }),
    ),
  )
  expect(unknown).toEqual([])
})

test('every hero, monster and creature has a description and a drawing of its own, on limbs that there are', () => {
  const names = new Set([...heroes.map(({ key }) => key), ...Object.keys(cast)].filter(key => !(key in people)))
  const wrong = [...names].flatMap(key => {
    const role = cast[key]
    if (!role) return [`${key}: no entry in assets/role`]
    const { doll = 'person' } = role
    const drawn = Object.keys(
      (doll === 'person' ? (drawings[key] ?? monsters[key])?.limbs : creatures[doll]?.[key]) ?? {},
    )
    return drawn.length ? drawn.filter(limb => !dolls[doll]?.limbs[limb]).map(limb => `${key}: ${limb}`) : [key]
  })
  expect(wrong).toEqual([])
})
