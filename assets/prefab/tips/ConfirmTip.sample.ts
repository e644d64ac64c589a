/*
 * Opens the confirmation with and without the setTip flag, each with its own text.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'with a wish', event: 'CONFIRMTIP', payload: { langId: 2010, setTip: true } },
  { name: 'without', event: 'CONFIRMTIP', payload: { langId: 2011, setTip: false } },
] satisfies Sample[]
