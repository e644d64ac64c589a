/*
 * Shows the competition screen to a player at checkpoint 501 and to a grown one, whose 6 wins pass
 * the first two chests' thresholds of 2 and 5 but not the third's 9.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', player: { checkpoint: 501, heroLevel: 40 }, reads: { free: '5', 'chests/wins': '0' } },
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'players/player1/body/btnSteamroll': '',
      'players/player3/body/btnSteamroll': '',
      'players/player1/body/points/score': '1652',
      free: '5',
      'season/time': '04天16小时',
      'own/rank': '第36名',
      'own/score': '1120',
      'chests/wins': '6',
      'chests/chest1/victory': '2',
      'chests/chest2/victory': '5',
      'chests/chest3/victory': '9',
      'chests/chest4/victory': '14',
      'chests/chest5/victory': '20',
    },
  },
] satisfies Sample[]
