import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'chosen',
    event: 'ACTIVITYWORLDBOSSBUFF',
    payload: { buffId: 53712, day: 1, stage: 1 },
    player: { grown: true, day: 1 },
  },
] satisfies Sample[]
