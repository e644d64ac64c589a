import type { Sample } from '#src/dev/sample.ts'
import { leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [
  soulCase('ready', 'SOULREFINE', () => leaderSoul(1)),
  soulCase('refused', 'SOULREFINE', () => leaderSoul(6)),
] satisfies Sample[]
