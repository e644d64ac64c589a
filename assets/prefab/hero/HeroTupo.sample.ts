/*
 * Opens the rank-up window at level 10, a plain step read from lvNode2, and at level 19, where the
 * step to 20 is read from lvNode. The level comes from the player, as the payload has just the id.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'plain',
    event: 'HEROTUPO',
    payload: { id: 1004 },
    player: { heroLevel: 10 },
    reads: { 'lvNode2/lv1': '10级', 'lvNode2/lv2': '11级', 'layoutNd/0/num1': '5', 'layoutNd/1/num1': '2000' },
  },
  {
    name: 'unlocks',
    event: 'HEROTUPO',
    payload: { id: 1004 },
    player: { heroLevel: 19 },
    reads: { 'lvNode/lv1': '19级', 'lvNode/lv2': '20级' },
  },
] satisfies Sample[]
