/*
 * Checks that flog records console output without silencing it, and that maskSecrets hides session
 * keys in text.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { flog } from '#koru/utils/flog.ts'
import { maskSecrets } from '#koru/utils/secrets.ts'

const consoleLog = console.log
afterEach(() => {
  console.log = consoleLog
})

test('keeps what the console logs until the record is closed, and the console goes on writing', () => {
  const write = vi.fn()
  console.log = write
  flog.reviewLog()
  // The second call must not wrap the console again, or 'a' and 1 would be recorded twice.
  flog.reviewLog()
  console.log('a', 1)
  flog.restoreLog()
  console.log('b')
  expect(flog.logs).toEqual(['a', 1])
  expect(write.mock.calls).toEqual([['a', 1], ['b']])
})

// Quotes come plain, URI-encoded or escaped with a backslash, and the mask must end where the key
// does; an empty key stays empty.
test.each([
  [
    '{"msgHead":{"id":1,"gameSessionKey":"k-1_/+=="},"data":{}}',
    '{"msgHead":{"id":1,"gameSessionKey":"***"},"data":{}}',
  ],
  ['?data=%7B%22gameSessionKey%22:%22k1%3D%22,%22id%22:1%7D', '?data=%7B%22gameSessionKey%22:%22***%22,%22id%22:1%7D'],
  ['%22gameSessionKey%22%3A%22k1%22%7D', '%22gameSessionKey%22%3A%22***%22%7D'],
  ['"{\\"gameSessionKey\\":\\"k1\\"}"', '"{\\"gameSessionKey\\":\\"***\\"}"'],
  ['a?gameSessionKey=k1&id=2', 'a?gameSessionKey=***&id=2'],
  ['{"gameSessionKey":""}', '{"gameSessionKey":""}'],
])('takes the session key out of %s', (text, masked) => expect(maskSecrets(text)).toBe(masked))
