/*
 * Opens the setting for soul 6 with an empty callback.
 */
import type { Sample } from '#src/dev/sample.ts'
import { leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [soulCase('open', 'SOULUPGRADESETING', () => ({ soul: leaderSoul(6), cb() {} }))] satisfies Sample[]
