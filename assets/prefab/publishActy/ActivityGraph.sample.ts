/*
 * Opens the activity picture with a plain link and zero times.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'plain',
    event: 'ACTIVITYGRAPH',
    payload: { id: 1, url: 'https://example.com/', startTime: 0, endTime: 0 },
  },
] satisfies Sample[]
