/*
 * Checks that a patch computed from old versions and the current state turns a client into that
 * state. Each case edits a clone of a sample object, builds one patch for a list of possible old
 * versions and applies it to a copy of each. Equal states must give no patch at all.
 */
import { expect, test } from 'vitest'
import { changes } from '#server/changes.ts'
import { checkOpt } from '#utils/patch.ts'

const old = {
  lv: 1,
  name: '甲',
  heroes: { 101: { lv: 5, skills: [1, 2] }, 102: { lv: 6 }, 103: { lv: 7 } },
  list: [{ id: 1 }],
  guild: null as object | null,
}

test.each<[string, (now: typeof old) => void]>([
  ['a value', now => (now.lv = 2)],
  ['a member deep inside', now => (now.heroes[101].skills = [])],
  ['a new member', now => Object.assign(now.heroes, { 205: {} })],
  ['a lost member', now => Reflect.deleteProperty(now.heroes, 102)],
  ['several lost members', now => Object.assign(now, { heroes: { 103: { lv: 8 } } })],
  ['lost and changed members', now => Object.assign(now, { heroes: { 101: { lv: 6 }, 103: { lv: 7 } } })],
  ['a member that reads as an operator', now => Object.assign(now.heroes, { '@set': 1 })],
  ['a list', now => now.list.push({ id: 2 })],
  ['null and back', now => (now.guild = { id: 1 })],
  ['an undefined member', now => Object.assign(now, { name: undefined })],
])('the patch for %s makes the client equal to the server, whichever version it has', (_, change) => {
  // The changes reach into nested objects, so a shallow copy would spoil the sample for later
  // cases.
  const now = structuredClone(old)
  change(now)
  // A third version that differs from both: it has a hero 104 to be removed and lacks 102 and 103.
  const other = { ...old, lv: 9, heroes: { 101: { lv: 1 }, 104: {} } }
  for (const olds of [[old], [old, now, other]]) {
    for (const client of structuredClone(olds)) {
      // The patch goes through JSON as it would on the wire, where undefined members vanish.
      checkOpt(JSON.parse(JSON.stringify(changes(olds, now))), client)
      expect(client).toEqual(now)
    }
  }
  expect(changes([now], structuredClone(now))).toBeUndefined()
})
