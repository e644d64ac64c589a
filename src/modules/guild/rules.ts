import { str2Array } from '#koru/utils/tool/texts.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { toPrice } from '#modules/summon/rules.ts'
import { int, WHOLE } from '#utils/num.ts'
import { SkillEffect } from './kinds.ts'

export { Office, SkillEffect } from './kinds.ts'

/** What founding a guild costs, and renaming it. */
export const foundingCost = () => toPrice(str2Array(DBMgr.setting('GUILD_ESTABLISH_COMSUME'))[0])
export const renamingCost = () => toPrice(str2Array(DBMgr.setting('GUILD_NAME_MODIFY_COMSUME'))[0])

/** The guild's skills by their row of `GuildSkillDB`: the progress, and whether it has made them active. */
export type GuildSkillStates = ById<{ activate: number; schedule: number }>
type ActiveSkills = ById<{ activate: number }> | undefined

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
