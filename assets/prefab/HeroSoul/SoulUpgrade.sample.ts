/*
 * Opens the enhancement page in three states: a risky step, a soul with a sub-attribute still
 * locked, and a soul at full level.
 */
import { reading, type Sample } from '#src/dev/sample.ts'
import { enhanced, leaderSoul, soulCase } from '#src/dev/souls.ts'

/**
 * Soul 2 goes from +8 to +9 at 70% with a promise of success after two more failures; soul 6
 * stands at 90%, and its fourth sub-attribute opens at +6.
 */
export default [
  reading(
    {
      'rightpanel/infos/level/lv': '+8',
      'rightpanel/infos/level/next': '+9',
      'rightpanel/infos/chance/lb': '70%',
      'rightpanel/infos/chance/pity': '再失败2次后必定成功',
      'rightpanel/infos/consume/layoutNd/0/num1': '50',
      'rightpanel/infos/consume/layoutNd/1/num1': '1000',
    },
    soulCase('risky', 'SOULUPGRADE', () => leaderSoul(2)),
  ),
  reading(
    {
      'rightpanel/infos/chance/lb': '90%',
      'rightpanel/infos/subs/3/locked/lb': '+6级解锁',
      'rightpanel/infos/consume/layoutNd/0/num1': '30',
    },
    soulCase('locked-row', 'SOULUPGRADE', () => leaderSoul(6)),
  ),
  soulCase('full', 'SOULUPGRADE', async wait => {
    // The enhancement has to finish before leaderSoul is read, or the page would open on the
    // soul's old level.
    await enhanced([1], 15, wait)
    return leaderSoul(1)
  }),
] satisfies Sample[]
