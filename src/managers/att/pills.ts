import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { DBMgr } from '../DBMgr.ts'

/** What pills add together, by attribute. They come as a hero's record keeps them: star level -> pill -> how many. */
export function heroPillToAtt(pills: ById<ById<{ num: number }>>): ById<number> {
  const sums: ById<number> = {}
  for (const [pill, { num }] of Object.values(pills).flatMap(Object.entries<{ num: number }>)) {
    const row = DBMgr.row('AttributePillEffectDB', pill)
    if (row) sums[row.attrName] = (sums[row.attrName] ?? 0) + row.attrValue * num
  }
  return sums
}

export function getHeroPillAtt(hero: Num): ById<number> {
  return heroPillToAtt(UserModel.instance.getRolePelletInfo(hero))
}
