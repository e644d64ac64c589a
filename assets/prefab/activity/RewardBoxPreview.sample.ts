import { passPlayer } from '#src/dev/passes.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'box', player: passPlayer(0) }] satisfies Sample[]
