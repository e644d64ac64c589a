/*
 * Enhances soul 6 towards level 12 and shows that one soul's result.
 */
import type { Sample } from '#src/dev/sample.ts'
import { enhanced, leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [
  soulCase('risen', 'SOULFASTUPGRADERES', async wait => {
    const { id } = leaderSoul(6)
    // Both maps are keyed by soul id, and the payload needs an entry for this soul in both.
    const { soulMap, expendMap } = await enhanced([6], 12, wait)
    return { soul: soulMap[id]!, consume: expendMap[id]! }
  }),
] satisfies Sample[]
