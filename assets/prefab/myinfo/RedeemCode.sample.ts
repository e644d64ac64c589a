/*
 * Shows the gift code window empty, then with 12 characters typed nine times: 108 against the
 * field's limit of 64.
 */
import { EditBox } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty' },
  { name: 'long', after: root => root.need('editbox', EditBox).type('SHANHAI#2027'.repeat(9)) },
] satisfies Sample[]
