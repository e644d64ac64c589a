import { str2Array } from '#koru/utils/tool/texts.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { int } from '#utils/num.ts'

/** What a verified phone number brings, once in a month. */
export function phoneReward(): [item: number, count: number][] {
  return str2Array(DBMgr.setting('PHONEVERIFY')).map(([item = '', count = '']) => [int(item), int(count)])
}
