/*
 * Shows the breeding screen empty, with a pair chosen, and while an egg incubates, where the daily
 * count has gone from 10 to 9.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { beginIncubation, pairCreatures } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  { name: 'empty', player, reads: { 'limit/lb': '今日剩余繁育次数：10' } },
  {
    name: 'paired',
    player,
    async open(wait) {
      await pairCreatures(wait)
      UIMgr.show(UIEnums.BREEDINGHOUSE)
    },
  },
  {
    name: 'incubating',
    player,
    async open(wait) {
      await beginIncubation(wait)
      UIMgr.show(UIEnums.BREEDINGHOUSE)
    },
    // Lets the countdown run a little; the pattern leaves the last digit open because the time
    // keeps moving.
    after: (_root, wait) => wait(3),
    reads: { 'limit/lb': '今日剩余繁育次数：9', 'timeBar/gauge/timeLbl': /^00:01:5\d$/ },
  },
] satisfies Sample[]
