import type { Sample } from '#src/dev/sample.ts'
import { leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [
  soulCase('ready', 'SOULBACKTRACE', () => leaderSoul(1)),
  soulCase('refused', 'SOULBACKTRACE', () => leaderSoul(6)),
] satisfies Sample[]
