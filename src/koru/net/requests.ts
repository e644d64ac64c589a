/*
 * Turns message heads and parameters into HTTP requests: the builders decide on encryption, let
 * the protocol functions write the query, and leave it to `httpRequest` to put that into the
 * address or a form body.
 */
import type { HttpRequest } from '#engine'
import { CryptoUtil } from './CryptoUtil.ts'
import { encrypts } from './EncryptsEnums.ts'
import { type Head, mergedQuery, requestQuery } from './protocol.ts'

// Messages as the requests that carry them.

type Method = 'GET' | 'POST'

/** Sent as a single form, these messages are encrypted, and no others. */
const secretForms: ReadonlySet<number> = new Set([10002, 10004])

const encrypt = (text: string) => CryptoUtil.encrypt(text)

export function gatewayRequest(url: string, msgHead: Head<number>, params?: object): HttpRequest {
  return httpRequest('GET', url, requestQuery({ msgHead, data: { ...params } }))
}

export function singleRequest(method: Method, url: string, msgHead: Head<number>, params: object): HttpRequest {
  // `encrypts` decides for GET, the set above for POST: 10002 as a form is encrypted whatever
  // `encrypts` holds.
  const isSecret = method === 'GET' ? encrypts[msgHead.id] : secretForms.has(msgHead.id)
  return httpRequest(method, url, requestQuery({ msgHead, data: { ...params } }, isSecret ? encrypt : undefined))
}

export function mergedRequest(
  method: Method,
  url: string,
  msgHead: Head<number[]>,
  paramsList: readonly (object | undefined)[],
): HttpRequest {
  // Goes by the ids, so that both lists are equally long, as `readRequest` demands; missing
  // parameters become `{}`.
  const data = msgHead.id.map((_, index) => ({ ...paramsList[index] }))
  // One such id encrypts the whole batch, by GET or POST.
  const isSecret = msgHead.id.some(id => encrypts[id])
  return httpRequest(method, url, mergedQuery({ msgHead, data }, isSecret ? encrypt : undefined))
}

function httpRequest(method: Method, url: string, query: string): HttpRequest {
  if (method === 'GET') return { method, url: `${url}?${query}` }
  return { method, url, headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body: query }
}
