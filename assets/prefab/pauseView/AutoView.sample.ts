/*
 * Shows the automatic settings after one tap on the first switch.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [{ name: 'treasure on', after: tapping('btn1') }] satisfies Sample[]
