import type { LangId } from '#db/langDB.ts'
import type { Num } from '#types'
import { DBMgr } from '../DBMgr.ts'
import { tellOnce } from './notices.ts'

/** A literal id must be in the language table. A computed one can't be known here, and is checked when it is read. */
export type KnownLang<Id extends Num> = Id extends LangId ? Id : number extends Id ? Id : string extends Id ? Id : never

/** A language text with its braces filled in order. A missing one is empty, and named in the log. */
export function getLang<Id extends Num>(id: KnownLang<Id>, ...values: Num[]): string {
  const row = DBMgr.data.langDB[String(id)]
  if (!row) tellOnce(`找不到语言表ID：${id}`)
  return formatContent(row?.content ?? '', values)
}

const untouched = new Set(['{item}', '{equip}'])

/** The k-th pair of braces takes the k-th value, whatever it holds. A value is text: nothing in it is filled again. */
export function formatContent(text: string, values: readonly Num[] = []): string {
  if (!values.length) return text
  let count = 0
  const filled = text.replace(/\{.*?\}/g, place => {
    const value = values[count++]
    return value === undefined || untouched.has(place) ? place : String(value)
  })
  if (text && count !== values.length) tellOnce(`填充的参数个数不匹配：${text}`)
  return filled
}

const WAN = 10_000
const YI = 100_000_000

/** A count in units of ten thousand or a hundred million, with one decimal that is cut, not rounded. */
export function formatNum(n: number): string {
  return formatNum2(n) + (n >= YI ? getLang(1082 /* 亿 */) : n >= WAN ? getLang(1081 /* 万 */) : '')
}

/** The same without the unit's word. */
export function formatNum2(n: number): string {
  if (n < WAN) return String(n)
  const unit = n >= YI ? YI : WAN
  return String(Math.trunc(n / (unit / 10)) / 10)
}

/** The name of a star level; there are twelve. */
export function getStarLvName(star: number): string {
  return getLang(star >= 1 && star <= 12 ? 1873 + star : 0)
}
