/*
 * Opens the confirmation with the pass hero as the event's payload.
 */
import { PASS_HERO } from '#src/dev/heroPass.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'usual', event: 'HEROWARORDERACTYCHOOSTIP', payload: PASS_HERO }] satisfies Sample[]
