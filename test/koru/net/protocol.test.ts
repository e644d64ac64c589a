/*
 * Checks the text that goes over the line without any server: how requests are written into a
 * query, how they are encrypted, and how queries and replies are read. The expected strings are
 * written out in full, since servers depend on each character.
 */
import { expect, test } from 'vitest'
import { decryptText, encryptText, payloadKey } from '#koru/net/aes.ts'
import { addressQuery, mergedQuery, readQuery, readReply, requestQuery } from '#koru/net/protocol.ts'

const data = { t: '仙&#%+ 😀' }
const request = { msgHead: { id: 13712, gameSessionKey: 'k' }, data }
/**
 * The two lists run in parallel: the first id belongs to the first data.
 */
const merged = { msgHead: { id: [606, 13712], gameSessionKey: 'k' }, data: [data, {}] }
/**
 * Stands in for the cipher and makes visible what text it was given.
 */
const show = (text: string) => `<${text}>`

test.each([
  [
    requestQuery(request),
    'data=%7B%22msgHead%22:%7B%22id%22:13712,%22gameSessionKey%22:%22k%22%7D,%22data%22:' +
      '%7B%22t%22:%22%E4%BB%99%26%23%25%2B%20%F0%9F%98%80%22%7D%7D',
  ],
  // The cipher gets the URI-encoded text of a single request, and the plain text of a merged one.
  [requestQuery(request, show), `data=<${encodeURI(JSON.stringify(request))}>&encrypt=1`],
  [
    mergedQuery(merged),
    'data={"msgHead":{"id":[606,13712],"gameSessionKey":"k"},"data":[{"t":"仙%26%23%25%2B 😀"},{}]}&merge=1',
  ],
  [mergedQuery(merged, show), `data=<${JSON.stringify(merged)}>&encrypt=1&merge=1`],
  [addressQuery({ a: 'x&b=1#+%', n: 2 }), '?a=x%26b=1%23%2B%25&n=2'],
])('%s is written as servers know it', (written, expected) => expect(written).toBe(expected))

test('encrypts as other AES-128 tools do, long texts too', () => {
  // AES-128 needs a key of 16 bytes, here 16 ASCII characters; the single character below has 3 in
  // UTF-8 and is refused.
  const key = payloadKey('0123456789abcdef')
  expect(encryptText('仙21', key)).toBe('yVsrS/QMe5fFGCaygUc1+w==')
  // 300,000 bytes in UTF-8.
  const long = '仙'.repeat(100_000)
  expect(decryptText(encryptText(long, key), key)).toBe(long)
  expect(() => payloadKey('短')).toThrow('3 bytes')
})

// String takes the place of decryption and leaves the text as it is. The fifth row fails because
// its id is a text, not a number.
test.each([
  '',
  'data=',
  'data=5',
  'data={}',
  'data={"msgHead":{"id":"1","gameSessionKey":""},"data":{}}',
  'data=[]&merge=1',
])('%s is no request', query => expect(() => readQuery(query, String)).toThrow())

test('null becomes the empty list, map or text that a member holds, unless it says that there is nothing', () => {
  const data = { ret: 0, rankList: null, heroMap: null, teamHeroIdList: null, userName: null }
  // The null inside the list entry stays, unlike those of heroMap and rankList.
  const drawn = { addHeroRetList: [{ roleId: 7, additemNumMap: null }] }
  const reply = readReply(JSON.stringify({ msgHead: { id: 1 }, data: { ...data, ...drawn } }))
  expect(reply.data).toEqual({ ret: 0, rankList: [], heroMap: {}, teamHeroIdList: '', userName: null, ...drawn })
})
