import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'some',
    event: 'ACTIVITYWORLDBOSSSERVERREWARD',
    payload: {
      activityID: 11001,
      maxDamage: 337_586,
      maxDamageUser: { name: '慕容扶摇', headModel: 3 },
      topHarmRewardList: [53681],
    },
    player: { grown: true, day: 2 },
  },
  {
    name: 'nobody',
    event: 'ACTIVITYWORLDBOSSSERVERREWARD',
    payload: { activityID: 11001 },
    player: { grown: true, day: 1 },
  },
] satisfies Sample[]
