/*
 * Three cases for MEADICINALMATERIALTIP. The payload is either a bare id or an object that also
 * sets showBtn.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const story = '山海之间有异草，其状如韭而青华，其名曰祝余，食之不饥。'

export default [
  { name: 'short', event: 'MEADICINALMATERIALTIP', payload: 25001 },
  { name: 'to choose', event: 'MEADICINALMATERIALTIP', payload: { id: 25002, showBtn: true } },
  {
    name: 'long',
    event: 'MEADICINALMATERIALTIP',
    get payload() {
      // Five pairs from [1, '12345'] to [5, '12345'], written over the real row 25001 together
      // with the long words.
      const param3 = [1, 2, 3, 4, 5].map(element => [element, '12345'])
      Object.assign(DBMgr.data.itemsDB[25001] ?? {}, { name: '招摇之山七千里外之祝余', desc: story.repeat(9), param3 })
      return { id: 25001, showBtn: true }
    },
  },
] satisfies Sample[]
