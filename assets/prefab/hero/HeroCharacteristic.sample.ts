/*
 * Opens the characteristic window for role 1001, with the id wrapped in an object.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'short', event: 'HEROCHARACTERISTIC', payload: { roleId: 1001 } }] satisfies Sample[]
