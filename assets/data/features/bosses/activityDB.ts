import { worldBossActivities } from './worldBoss.ts'

export const rows = [...worldBossActivities]
