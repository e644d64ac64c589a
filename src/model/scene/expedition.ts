import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import type { ById } from '../LoginSnapshot.ts'
import { SceneModel } from '../SceneModel.ts'
import type { ExpeditionHero } from './modes.ts'

/** Attributes by name, with the mark of the expedition. */
export type ExpeditionAtt = Partial<ById<Num | true>> & { ispenglai: true }

/** A hero's attributes in the expedition: those that the server names, the others as his table has them. */
export function penglaiNpcAtt(hero: Partial<ExpeditionHero> & { roleId: number }): ExpeditionAtt {
  const named = new Map<string, Num | undefined>(Object.entries(hero))
  named.set('hp', hero.initHp ?? hero.hp)
  named.set('IgnoDef', hero.ignoDef)
  const row = DBMgr.row('AttritubeDB', hero.heroId || hero.roleId) ?? {}
  const table = new Map<string, number>(Object.entries(row))
  // The first row names every attribute; the others leave out what is 0.
  const names = Object.keys({ ...Object.values(DBMgr.data.AttritubeDB)[0], ...row })
  return {
    ...Object.fromEntries(names.map(name => [name, named.get(name) ?? table.get(name) ?? 0])),
    ispenglai: true,
  }
}

/** Hired heroes have ids of their own, longer than any hero's. */
const isHired = (id: Num) => !DBMgr.data.RoleDB[id] && String(id).length > 4

/** The heroes of an expedition's line-up. Their records there are kept for the fight. */
export function changePenglaiIds(ids: readonly Num[]): Num[] {
  SceneModel.penglaiBattleTeamData = {}
  return ids.map(id => {
    const record = SceneModel.penglaiHerolist[id]
    const hero = (isHired(id) && record?.roleId) || id
    if (record) SceneModel.penglaiBattleTeamData[hero] = record
    return hero
  })
}
