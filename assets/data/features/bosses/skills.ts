import { worldBossSkills } from './worldBossSkills.ts'

export const skills = [...worldBossSkills]
