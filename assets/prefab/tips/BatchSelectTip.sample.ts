/*
 * Opens the batch selection with nothing selected, then with ids 5 and 7.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', event: 'BATCHSELECTTI', payload: { style: 1, selectedIds: [] } },
  { name: 'some', event: 'BATCHSELECTTI', payload: { style: 2, selectedIds: [5, 7] } },
] satisfies Sample[]
