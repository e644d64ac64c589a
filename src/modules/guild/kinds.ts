/** What a member may do in his guild: `position` of his record, a row of `GuildPostDB`. */
export const Office = { LEADER: 1, VICE_LEADER: 2, MEMBER: 3 } as const

/** `effectType` of `GuildSkillDB`. */
export const SkillEffect = { COST: 2, BOSS_PASSIVE: 6, MEMBER_LIMIT: 7, SHOP_DISCOUNT: 8 } as const
