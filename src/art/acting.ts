import type { SpineAnimation } from '#engine'
import { type Cues, type Doll, perform, performInTurn } from './doll.ts'
import type { Weapon } from './role.ts'

/** Which strikes belong to what is held, or to the doll: the plain one, the second and the greatest. */
const strikes: Readonly<Record<string, readonly [string, string, string]>> = {
  sword: ['slash', 'thrust', 'smash'],
  blade: ['slash', 'slash', 'smash'],
  axe: ['slash', 'slash', 'smash'],
  nothing: ['slash', 'slash', 'smash'],
  hammer: ['smash', 'slash', 'smash'],
  spear: ['thrust', 'slash', 'smash'],
  bow: ['shoot', 'shoot', 'shoot'],
  beast: ['bite', 'charge', 'roar'],
  snake: ['bite', 'bite', 'spit'],
  bird: ['bite', 'bite', 'gust'],
}
const spells: Readonly<Record<string, string>> = { person: 'cast', beast: 'roar', snake: 'spit', bird: 'gust' }

/** Movements that are no strikes, by how the animation's name begins. */
const calm: readonly (readonly [RegExp, string])[] = [
  [/^(wait|idle|stand|animation|daiji|stay|xunhuan)/i, 'wait'],
  [/^(move|run|walk|pao|yidong)/i, 'move'],
  [/^(death|die)/i, 'death'],
  [/^(stun|xuanyun)/i, 'stun'],
  [/^(ruchang|chuxian|appear)/i, 'enter'],
  [/^dadun/i, 'doze'],
  [/^qishen/i, 'rise'],
  [/^(win|shengli|show|zhanshi)/i, 'cheer'],
]
/** A boss's awakening, which has to fill the seven seconds for which the camera watches it. */
const AWAKENING = { name: 'bown', acts: ['ruchang', 'wait', 'skill3', 'wait', 'skill3'] }
const silent = new Set(['wait', 'move', 'death', 'stun'])

/** Plays figures of one doll under whatever names are asked for. */
export class Actor {
  readonly #doll: Doll
  readonly #weapon: Weapon | 'nothing'
  readonly #ranged: boolean

  constructor(doll: Doll, weapon: Weapon | 'nothing', ranged = false) {
    this.#doll = doll
    this.#weapon = weapon
    this.#ranged = ranged
  }

  #moveFor(name: string): string {
    const found = calm.find(([names]) => names.test(name))
    if (found) return found[1] in this.#doll.moves ? found[1] : 'wait'
    const grade = name.endsWith('3') ? 2 : name.endsWith('2') ? 1 : 0
    const by = this.#doll.name === 'person' ? this.#weapon : this.#doll.name
    const spell = spells[this.#doll.name] ?? 'wait'
    return this.#ranged && by === this.#doll.name ? spell : (strikes[by]?.[grade] ?? spell)
  }

  /** An animation without events. */
  plain(name: string): SpineAnimation {
    return perform(this.#doll, this.#moveFor(name), name)
  }

  /** One that strikes: the event comes when the blow lands, then the fighter may go on to the next. */
  strike(name: string, event: string): SpineAnimation {
    const move = this.#moveFor(name)
    const cues: Cues = [
      [this.#doll.moves[move]?.hit ?? 0.5, event],
      [0.8, 'huitiao'],
    ]
    return perform(this.#doll, move, name, cues)
  }

  /** What nobody described still strikes when it is played once, so that every fight comes to its end. */
  improvise(name: string, loop: boolean): SpineAnimation {
    if (name === AWAKENING.name) {
      const moves = AWAKENING.acts.map(act => this.#moveFor(act))
      return performInTurn(this.#doll, moves, name)
    }
    return loop || silent.has(name) ? this.plain(name) : this.strike(name, 'chufa')
  }
}
