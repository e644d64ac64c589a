/*
 * Joins the activities of the secret realm and the world boss.
 */
import { realmActivities } from './realm.ts'
import { worldBossActivities } from './worldBoss.ts'

export const rows = [...realmActivities, ...worldBossActivities]
