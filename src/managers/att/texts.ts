import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

/** Attributes that are shares, in hundredths of a percent; all others are plain numbers. */
const shares = /Per|^(hit|dodge|crit|resCrit|block|resblock|IgnoDef|salvageEffect|recoveryEffect|knockbackResistance)$/

/** An attribute with its value, as windows show it: "攻击：20", "暴击：12.5%". */
export function formatAtt(attribute: string, value: Num): string {
  return `${DBMgr.data.langDB[attribute]?.content ?? ''}：${formatValue(attribute, value)}`
}

export function formatValue(attribute: string, value: Num): string {
  return shares.test(attribute) ? `${num(value) / 100}%` : `${value}`
}
