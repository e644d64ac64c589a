import type { Art } from '#art/looks.ts'
import { showcase } from '#src/dev/showcase.ts'

/** For the sheets of `assets/prefab/dev`. */
export default { 'ui/dev': showcase.frames, effect: showcase.effects } satisfies Art
