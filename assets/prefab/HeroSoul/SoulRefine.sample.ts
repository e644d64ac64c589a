/*
 * Opens the refining page for soul 1, with an expected price of 1, and for soul 6, the refused
 * case.
 */
import { reading, type Sample } from '#src/dev/sample.ts'
import { leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [
  reading(
    { 'rightpanel/infos/consume/layoutNd/cost/num1': '1' },
    soulCase('ready', 'SOULREFINE', () => leaderSoul(1)),
  ),
  soulCase('refused', 'SOULREFINE', () => leaderSoul(6)),
] satisfies Sample[]
