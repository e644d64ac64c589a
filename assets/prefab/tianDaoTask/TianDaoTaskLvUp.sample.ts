import { rows } from '#db/TiandaoTaskDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [1, 5].map(id => ({
  name: `title ${id}`,
  event: 'TIANDAOTASKLVUP',
  payload: { taskTb: rows[id]!, rspd: {} },
})) satisfies Sample[]
