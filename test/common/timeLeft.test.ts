/*
 * Checks how seconds become Chinese texts for the time that is left.
 */
import { expect, test } from 'vitest'
import * as texts from '#common/timeLeft.ts'
import { useTables } from '../tables.ts'

useTables()

test.each([
  [86_401, '01天00小时'],
  [3601, '01小时00分钟'],
  [59, '00分钟59秒'],
  [0, '已结束'],
])('%i seconds read %s', (seconds, text) => expect(texts.timeLeftText(seconds)).toBe(text))

test('a caption and a colour end with the time', () => {
  expect(texts.captionedTimeLeft(61, { color: '#409a43' })).toBe('剩余时间:<color=#409a43>01分钟01秒</c>')
  expect(texts.captionedTimeLeft(-1, { color: '#409a43' })).toBe('已结束')
})

test('the last day is a clock, and a begun day counts', () => {
  // Exactly 86400 seconds still read as a clock, one more as days. 129600 seconds are a day and a
  // half and round up to 2天.
  expect([86_401, 86_400].map(texts.daysOrClockText)).toEqual(['01天00小时', '24:00:00'])
  expect([129_600, 0].map(seconds => texts.daysLeftText(seconds))).toEqual(['2天', '已结束'])
})
