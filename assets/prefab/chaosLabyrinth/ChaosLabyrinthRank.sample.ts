import { rows } from '#db/ChaosLabyrinthCopyDB.ts'
import type { Sample } from '#src/dev/sample.ts'

const payload = { param: Object.values(rows).slice(0, 1) }

export default [{ name: 'ranked', event: 'CHAOSLABYRINTHRANK', payload, player: { grown: true } }] satisfies Sample[]
