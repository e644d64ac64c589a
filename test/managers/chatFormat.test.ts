/*
 * Checks how chat records become rich text: players' own words are escaped, face codes turn into
 * images, and system lines are filled from JSON values.
 */
import { expect, test } from 'vitest'
import { RichText } from '#engine'
import { type ChatRecord, format } from '#managers/chat/format.ts'
import { UserModel } from '#model/UserModel.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

useTables()
usePlayer({ maxShId: 2 })

const told = (type: number, values: object): ChatRecord => ({ type, chatExtData: JSON.stringify(values) })

// Only numbers that have a face are replaced, so {0} and {43} stay as typed. An unknown type gives
// an empty text, and broken JSON leaves the names out but does not throw.
test.each<[string, ChatRecord, string]>([
  ['a face', { content: '你好{3}{3}' }, "你好<img src='icon_bq3' /><img src='icon_bq3' />"],
  ['no face', { content: '{abc}{}{0}{43}$&' }, '{abc}{}{0}{43}$&amp;'],
  ['foreign markup', { content: '<size=99>大' }, '&lt;size=99&gt;大'],
  [
    'names of players and heroes',
    told(2, { name1: '<b>甲', rIdList: [1001, 1002] }),
    '恭喜&lt;b&gt;甲请来了后羿,刑天！',
  ],
  ['a type of another version', told(12, { name1: '甲' }), ''],
  ['values that are none', { type: 1, chatExtData: '{"name1":' }, '恭喜登上斗法台榜首！'],
])('a chat line with %s', (_, record, text) => {
  // Formatting twice shows that the first pass does not spoil the record.
  expect([format(record), format(record)]).toEqual([text, text])
  expect(RichText.plain(text)).not.toContain('&lt;')
})

test('reading an old line again does not take the world map back', () => {
  // The map starts at 2; 9 raises it, and the lower 4 afterwards must not.
  for (const shId of [9, 4]) format(told(7, { shId }))
  expect(UserModel.instance.maxShId).toBe(9)
})
