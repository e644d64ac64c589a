/*
 * Shows the promotion screen for the first and fifth titles, using the real table rows, and checks
 * old against new bonuses.
 */
import { rows } from '#db/TiandaoTaskDB.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * rows[id]! is not checked at run time, so an unknown id would send an undefined taskTb.
 */
const title = (id: number, reads: Sample['reads']): Sample => ({
  name: `title ${id}`,
  event: 'TIANDAOTASKLVUP',
  payload: { taskTb: rows[id]!, rspd: {} },
  reads,
})

export default [
  title(1, { 'content/attrs/0/cur': '0', 'content/attrs/0/next': '100' }),
  title(5, {
    'content/attrs/0/cur': '700',
    'content/attrs/0/next': '1100',
    'content/attrs/1/next': '110',
    'content/attrs/2/cur': '28',
    'content/attrs/2/next': '44',
  }),
]
