import { newHeroPools } from '#assets/data/features/events/newHero.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'pool', event: 'NEWHEROACTYPOOLDETAILS', payload: newHeroPools[0]!, player: { grown: true } },
] satisfies Sample[]
