import { Feature } from '#enums/Feature.ts'
import { DAY } from '#koru/utils/time.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'running',
    player: { grown: true },
    event: 'SAGECROSSSERVER',
    payload: { time: 2 * DAY, funId: Feature.SAGE_SEATS },
  },
] satisfies Sample[]
