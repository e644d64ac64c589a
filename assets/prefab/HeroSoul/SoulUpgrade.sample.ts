import type { Sample } from '#src/dev/sample.ts'
import { enhanced, leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [
  soulCase('risky', 'SOULUPGRADE', () => leaderSoul(2)),
  soulCase('locked-row', 'SOULUPGRADE', () => leaderSoul(6)),
  soulCase('full', 'SOULUPGRADE', async wait => {
    await enhanced([1], 15, wait)
    return leaderSoul(1)
  }),
] satisfies Sample[]
