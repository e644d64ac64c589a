/*
 * Joins the world boss skills and the affix skills into one list.
 */
import { affixSkills } from './secretAffixes.ts'
import { worldBossSkills } from './worldBossSkills.ts'

export const skills = [...worldBossSkills, ...affixSkills]
