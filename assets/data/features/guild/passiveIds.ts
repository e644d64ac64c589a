/** Rows of `SkillDB` that the guild's skills give against its boss, by their place in the list of those. */
export const bossPassiveId = (index: number) => 5_500_001 + 100 * index
