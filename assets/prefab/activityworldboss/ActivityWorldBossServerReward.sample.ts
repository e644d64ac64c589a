/*
 * Opens the server-wide reward popup through its event, once with a best player and once before
 * anyone has fought.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * A track cell reads its reward's count and then the damage it asks for. The best damage of 337586
 * passes the marks at 10万 and 20万 but not the one at 40万.
 */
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
    reads: {
      time: '01天11小时',
      'best/damage': '337586',
      'track/content/0': '2万 10万',
      'track/content/1': '50 20万',
      'track/content/3': '2 40万',
    },
  },
  {
    name: 'nobody',
    event: 'ACTIVITYWORLDBOSSSERVERREWARD',
    payload: { activityID: 11001 },
    player: { grown: true, day: 1 },
    reads: { time: '02天11小时' },
  },
] satisfies Sample[]
