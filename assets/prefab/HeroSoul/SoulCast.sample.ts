import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/souls.ts'

const SHEET = 'rightpanel/infos'

export default [
  { name: 'new' },
  {
    name: 'mythic',
    player: { grown: true },
    after: tapping(`${SHEET}/lan3`, `${SHEET}/rows/item/suites/kuang3`, `${SHEET}/max`),
  },
  { name: 'slot', player: { grown: true }, after: tapping('forge/soulType3') },
] satisfies Sample[]
