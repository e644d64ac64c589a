/*
 * Opens the choice box with items and with heroes; the payload's num becomes the limit, so 3 reads
 * 0/3 before a choice.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'items', event: 'OPENSELECTBOX', payload: { id: 7015, num: 3 }, reads: { rt1: '已选择：0/3' } },
  { name: 'heroes', event: 'OPENSELECTBOX', payload: { id: 7024, num: 1 }, reads: { rt1: '已选择：0/1' } },
] satisfies Sample[]
