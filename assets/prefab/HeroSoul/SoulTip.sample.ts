/*
 * Opens the plain soul tip for soul 1 with bgEnable set.
 */
import type { Sample } from '#src/dev/sample.ts'
import { leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [soulCase('plain', 'SOULTIP', () => ({ soul: leaderSoul(1), bgEnable: true }))] satisfies Sample[]
