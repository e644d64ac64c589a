/*
 * Opens the attribute details for a hero with souls and for one without, and checks the ignored
 * defence.
 */
import { reading, type Sample } from '#src/dev/sample.ts'
import { leader, leaderSoul, soulCase } from '#src/dev/souls.ts'

const IGNORED_DEFENCE = 'panel/rows/6/value'
const ANOTHER_HERO = 1002

/** Of his six souls, one alone ignores defence: a fifth-quality one of level 5. */
function wearOneThatPierces(): void {
  // Wipes the six souls first, so that no other attribute adds to the checked figure. Slot 5 has
  // to be set after this loop, which would otherwise overwrite it.
  for (const slot of [1, 2, 3, 4, 5, 6]) Object.assign(leaderSoul(slot), { attr: 'hp', subAttrMap: {} })
  leaderSoul(5).attr = 'IgnoDef'
}

export default [
  reading(
    { [IGNORED_DEFENCE]: '3.8%' },
    soulCase('worn', 'HEROSOULATTS', () => {
      wearOneThatPierces()
      return { id: leader() }
    }),
  ),
  reading(
    { [IGNORED_DEFENCE]: '0%' },
    soulCase('bare', 'HEROSOULATTS', () => ({ id: ANOTHER_HERO })),
  ),
] satisfies Sample[]
