/*
 * Tests how a ranking is settled at the end of a period and its prizes sent by mail. The score is
 * the count of an item, and every player settles for himself with endPeriod, which sets his score
 * back to 0 afterwards.
 */
import { expect, test } from 'vitest'
import { infoOf, settleRanking } from '#server/kit.ts'
import { BareServer, type Role } from './play.ts'

const SCORE_ITEM = 163
const bands = [
  { ranking: [1, 1], reward: [[4, 300]] },
  { ranking: [2, 5], reward: [[4, 100]] },
]

/** Settles the period and resets the score, as a feature does. */
const endPeriod = (role: Role, until: number) =>
  role.change(player => {
    // Reads the score from whichever record is passed, since a rank depends on the others as well.
    const scoreOf = (other: Role['record']) => infoOf(other).itemNumMap[SCORE_ITEM] ?? 0
    const rank = settleRanking(player, { key: 'test', name: '测试榜', until, bands, scoreOf })
    player.info.itemNumMap[SCORE_ITEM] = 0
    return rank
  })

const prizes = ({ record }: Role) =>
  Object.values(record.notes.mails).flatMap(mail => (mail.mailTitle === '测试榜奖励' ? mail.reward : []))

test('each is paid for his rank at the end, whoever comes back first, and nobody without a score', () => {
  const server = new BareServer()
  const roles = [90, 50, 0].map(score => server.enter({ items: { [SCORE_ITEM]: score } }))
  // The first player's score is already 0 when the second settles, yet the second is still ranked
  // behind him. Without a score the rank is 0, and no mail comes.
  expect(roles.map(role => endPeriod(role, 1))).toEqual([1, 2, 0])
  expect(roles.map(prizes)).toEqual([['4:300'], ['4:100'], []])
})

test('a period is paid once', () => {
  const role = new BareServer().enter()
  // The score is back at 10 each time, so only the repeated end time 1 keeps the second round from
  // paying. Two prizes remain.
  for (const until of [1, 1, 2]) {
    role.change(({ info }) => Object.assign(info.itemNumMap, { [SCORE_ITEM]: 10 }))
    endPeriod(role, until)
  }
  expect(prizes(role)).toHaveLength(2)
})
