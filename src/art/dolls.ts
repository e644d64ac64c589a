import { beast } from './beast.ts'
import { bird } from './bird.ts'
import type { Doll } from './doll.ts'
import { effect } from './effect.ts'
import { honour } from './honour.ts'
import { person } from './person.ts'
import { snake } from './snake.ts'
import { spell } from './spell/spell.ts'

/** All paper figures by name. */
export const dolls: Readonly<Record<string, Doll>> = { person, beast, bird, snake, effect, spell, honour }
