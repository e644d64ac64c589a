/*
 * Opens the backtrace page for soul 1, expected at +9 with a price of 1, and for soul 6, the
 * refused case.
 */
import { reading, type Sample } from '#src/dev/sample.ts'
import { leaderSoul, soulCase } from '#src/dev/souls.ts'

export default [
  reading(
    {
      'rightpanel/infos/level/lv': '+9',
      'rightpanel/infos/consume/layoutNd/cost/num1': '1',
    },
    soulCase('ready', 'SOULBACKTRACE', () => leaderSoul(1)),
  ),
  reading(
    { 'rightpanel/infos/consume': '' },
    soulCase('refused', 'SOULBACKTRACE', () => leaderSoul(6)),
  ),
] satisfies Sample[]
