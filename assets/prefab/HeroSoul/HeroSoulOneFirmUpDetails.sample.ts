/*
 * Shows the details of two real enhancement runs, souls 1 to 6 aimed at level 15 and soul 6 alone
 * aimed at 6; what the run returns becomes the payload.
 */
import { reading, type Sample } from '#src/dev/sample.ts'
import { enhanced, soulCase } from '#src/dev/souls.ts'

export default [
  reading(
    { 'rows/0/level/before': '+9', 'rows/0/level/after': '+15', 'rows/1/level/before': '+8' },
    soulCase('six', 'HEROSOULONEFIRMUPDETAILS', wait => enhanced([1, 2, 3, 4, 5, 6], 15, wait)),
  ),
  soulCase('one', 'HEROSOULONEFIRMUPDETAILS', wait => enhanced([6], 6, wait)),
] satisfies Sample[]
