import { DBMgr } from '#managers/DBMgr.ts'
import { int } from '#utils/num.ts'

/** A name's greatest width: a Chinese character counts two, a Latin letter one. */
export const MAX_NAME_WIDTH = 12

export const nameWidth = (name: string): number => name.replace(/[^ -~]/gu, '..').length

/** As much of a name as players may have. */
export function fitName(name: string): string {
  const letters = [...name]
  while (nameWidth(letters.join('')) > MAX_NAME_WIDTH) letters.pop()
  return letters.join('')
}

export function isRenameFree(renamesDone: number): boolean {
  return renamesDone < int(DBMgr.setting('CHANGE_NAME_FREE'))
}

export function renamePrice(): [item: number, count: number] {
  return DBMgr.priceSetting('CHANGE_NAME_PRICE')
}
