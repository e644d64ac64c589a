/*
 * Opens the popup with two days as its time and expects a countdown of 1 day and 23 hours.
 */
import { Feature } from '#enums/Feature.ts'
import { DAY } from '#koru/utils/time.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'running',
    player: { grown: true },
    event: 'SAGECROSSSERVER',
    payload: { time: 2 * DAY, funId: Feature.SAGE_SEATS },
    reads: { time: '本次圣位之争将于1天23时后关闭' },
  },
] satisfies Sample[]
