/*
 * Opens the refresh question and expects a cost of 20.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'asks', event: 'SHOPBUYTIP', reads: { 'question/cost/num': '20' } }] satisfies Sample[]
