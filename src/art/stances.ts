import type { Doll, Move, Steps } from './doll.ts'
import { dolls } from './dolls.ts'
import { person } from './person.ts'
import type { Weapon } from './role.ts'

/** How somebody stands: degrees by joint, away from how the doll "person" is drawn. */
type Stance = Readonly<Record<string, number>>

/** The bow upright before him, the other hand at its string. */
const archer: Stance = { arm: 36, elbow: -16, grip: -8, farArm: -62, farElbow: 83, torso: 2, leg: -9, farLeg: 11 }
/** Leaning on a shaft that stands on the ground. */
const planted: Stance = { arm: 34, elbow: -31, grip: 9, farArm: -10, farElbow: 10, leg: -5, farLeg: 8 }
/** The heavy head lies on the shoulder. */
const shouldered: Stance = { arm: -26, elbow: 86, grip: 20, farArm: -20, farElbow: -10, torso: 2, leg: -5, farLeg: 8 }
/** Where joints are, away from the drawing, when a strike is nearly over: the hammer returns over the head, not across the face. */
const overhead: Stance = { arm: 95, elbow: -14, grip: 0 }
/** The blade low before him, the other hand ahead. */
const guarded: Stance = {
  arm: -54,
  elbow: 10,
  grip: -22,
  farArm: 34,
  farElbow: 26,
  torso: -6,
  head: 4,
  leg: -9,
  farLeg: 11,
}

/** How people stand by what they hold. Fans, orbs and brushes lie in the hand as they are drawn. */
const stances: Readonly<Partial<Record<Weapon | 'nothing', Stance>>> = {
  bow: archer,
  staff: planted,
  spear: planted,
  hammer: shouldered,
  sword: guarded,
  blade: guarded,
  axe: guarded,
}

/** Movements whose turns are counted from the stance; those of all others are counted from the drawing. */
const fromStance = new Set(['wait', 'move'])

/** The same turns, counted from a stance with this angle. Where they begin or end with 0, they do so in the stance. */
function countFrom(angle: number, steps: Steps): Steps {
  const keys = steps.split(' ')
  return keys
    .map((key, i) => {
      const [share, turn] = key.split(':')
      const isEnd = i === 0 || i === keys.length - 1
      return isEnd && turn === '0' ? key : `${share}:${Number(turn) - angle}`
    })
    .join(' ')
}

function adapt(move: Move, stance: Stance): Move {
  const turn = { ...move.turn }
  if (move.hit && stance === shouldered) {
    for (const [joint, angle] of Object.entries(overhead)) {
      const steps = turn[joint]
      if (steps) turn[joint] = steps.replace(/1:0$/, `.86:${angle} 1:0`)
    }
  }
  for (const [joint, angle] of Object.entries(stance)) {
    const steps = turn[joint]
    if (steps) turn[joint] = countFrom(angle, steps)
    // A strike is made for the drawing: joints that it leaves alone return to that meanwhile.
    else if (move.hit) turn[joint] = `0:0 .25:${-angle} .7:${-angle} 1:0`
  }
  return { ...move, turn }
}

function personIn(stance: Stance): Doll {
  const joints = Object.entries(person.joints).map(([name, [x, y, above, angle = 0]]) => {
    return [name, [x, y, above, angle + (stance[name] ?? 0)]] as const
  })
  const moves = Object.entries(person.moves).map(([name, move]) => {
    return [name, fromStance.has(name) ? move : adapt(move, stance)] as const
  })
  return { ...person, joints: Object.fromEntries(joints), moves: Object.fromEntries(moves) }
}

const people = new Map([...new Set(Object.values(stances))].map(stance => [stance, personIn(stance)]))

/** The doll of somebody who holds this; people stand accordingly. */
export function dollWith(weapon: Weapon | 'nothing', doll: string): Doll {
  const stance = stances[weapon]
  return (doll === 'person' && stance && people.get(stance)) || dolls[doll]!
}
