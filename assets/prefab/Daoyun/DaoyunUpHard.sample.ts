/*
 * Opens the difficulty-raised window on two rows of the reward table and freezes its banner for
 * the picture.
 */
import { rows } from '#db/DaoYunSecretRealmRewardDB.ts'
import { stopTweens } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { DaoyunUpHard } from '#modules/Daoyun/DaoyunUpHard.ts'
import type { Sample } from '#src/dev/sample.ts'

/** Seconds more until the banner is there; it and its window are held for the picture. */
const UNTIL_BANNER = 0.7

/**
 * `row` is a position in the `rows` array, not an id. It must exist, since `!` hides a miss from
 * the type checker.
 */
const from = (row: number): Pick<Sample, 'open' | 'after' | 'player'> => ({
  player: { grown: true },
  async open(wait) {
    DaoyunModel.sendDaoyunInfo()
    await wait()
    UIMgr.dispatch(UIEnums.DAOYUNUPHARD, 'DAOYUNUPHARD', { db: rows[row]!, cb1: () => {} })
  },
  async after(root, wait) {
    await wait(UNTIL_BANNER)
    // Tweens and the component's scheduled calls run separately, so both are stopped.
    stopTweens(root.need('banner'))
    root.get(DaoyunUpHard)?.unschedule()
  },
})

export default [
  { name: 'second', ...from(102) },
  { name: 'endless', ...from(106) },
] satisfies Sample[]
