import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { int, WHOLE } from '#utils/num.ts'

/** What a member may do in his guild: `position` of his record, a row of `GuildPostDB`. */
export const Office = { LEADER: 1, VICE_LEADER: 2, MEMBER: 3 } as const

/** The guild's skills by their row of `GuildSkillDB`: the progress, and whether it has made them active. */
export type GuildSkillStates = ById<{ activate: number; schedule: number }>
type ActiveSkills = ById<{ activate: number }> | undefined

/** `effectType` of `GuildSkillDB`. */
export const SkillEffect = { COST: 2, BOSS_PASSIVE: 6, MEMBER_LIMIT: 7, SHOP_DISCOUNT: 8 } as const

/** The parameters of all active skills with an effect. */
export function activeEffects(skills: ActiveSkills, effectType: number): readonly number[][] {
  return Object.entries(skills ?? {}).flatMap(([id, { activate }]) => {
    const skill = activate ? DBMgr.data.GuildSkillDB[id] : undefined
    return skill?.effectType === effectType ? [skill.parameter.map(value => int(value))] : []
  })
}

/** By how much the skills lower a cost of the banquet, a fraction included: what is left is charged rounded up. */
export function costReduction(skills: ActiveSkills, item: number, amount: number): number {
  const counting = activeEffects(skills, SkillEffect.COST).filter(([which]) => !which || which === item)
  return counting.reduce((sum, [, share = 0]) => sum + (amount * share) / WHOLE, 0)
}

/** Places that the guild's skills add to those of its level. */
export function extraPlaces(skills: ActiveSkills): number {
  return activeEffects(skills, SkillEffect.MEMBER_LIMIT).reduce((sum, [places = 0]) => sum + places, 0)
}

export function memberLimit({ lv, expandLimit = 0 }: Pick<GuildRecord, 'lv' | 'expandLimit'>): number {
  return (DBMgr.row('GuildLvDB', lv)?.memberLimit ?? 0) + expandLimit
}

export function isFull(guild: Pick<GuildRecord, 'lv' | 'expandLimit' | 'memberNum'>): boolean {
  return guild.memberNum >= memberLimit(guild)
}
