/*
 * Two samples of the login screen: untouched, and after one tap on btn1.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [{ name: 'fresh' }, { name: 'agreed', after: tapping('btn1') }] satisfies readonly Sample[]
