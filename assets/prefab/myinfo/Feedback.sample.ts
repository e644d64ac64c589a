/*
 * The feedback form, empty and with a long text typed in.
 */
import { EditBox } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty' },
  { name: 'long', after: root => root.need('editbox', EditBox).type('第三章的关卡打到一半，画面停住了。'.repeat(50)) },
] satisfies Sample[]
