import type { Answer, Ask, MessageId } from '#types'
import type { ReplyData } from './protocol.ts'

type LastFour<T extends string> = T extends `${infer _}${infer A}${infer B}${infer C}${infer D}${infer Rest}`
  ? LastFour<`${A}${B}${C}${D}${Rest}`>
  : T
type WithoutZeros<T extends string> = T extends `0${infer Rest}` ? WithoutZeros<Rest> : T
type ReplyId<K extends number> = WithoutZeros<LastFour<`${K}`>> extends `${infer Id extends number}` ? Id : 0

/** The answers to merged messages, each by the id under which it is answered: that of 10606 by 606. */
export type Merged<Ids extends readonly MessageId[]> = {
  [K in Ids[number] as ReplyId<K>]: Answer<K> & ReplyData
}

/** Their parameters in the order of the ids. */
export type MergedAsk<Ids extends readonly MessageId[]> = { readonly [I in keyof Ids]?: Ask<Ids[I]> }
