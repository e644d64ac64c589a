import type { Sample } from '#src/dev/sample.ts'
import { leader, soulCase, tapping } from '#src/dev/souls.ts'

export default [soulCase('legendary', 'SOULSUITEPREVIEW', leader, tapping('menu/btn5'))] satisfies Sample[]
