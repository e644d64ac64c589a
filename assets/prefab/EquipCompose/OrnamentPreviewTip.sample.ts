/*
 * Opens the ornament preview with one skill, two and none; the payload is just the ornament's
 * config id.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'one skill',
    event: 'ORNAMENTPREVIEWTIP',
    payload: 301,
    reads: { 'info/quality/score': '300 ', 'info/attribute1': '生命加成：+2%' },
  },
  {
    name: 'two skills',
    event: 'ORNAMENTPREVIEWTIP',
    payload: 501,
    reads: { 'info/quality/score': '500 ', 'info/attribute2': '攻击加成：+6%' },
  },
  {
    name: 'without skills',
    event: 'ORNAMENTPREVIEWTIP',
    // A getter puts off the table change until the payload is read. Row 301 also serves the first
    // sample, which would lose its skill if the change ran while the list is built.
    get payload() {
      Object.assign(DBMgr.data.ornamentsDB[301] ?? {}, { skillQuantity: 0 })
      return 301
    },
  },
] satisfies Sample[]
