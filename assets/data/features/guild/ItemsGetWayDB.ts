/*
 * Joins the guild's ways to get items from alchemy, bosses and hall.
 */
import { alchemyWays } from './alchemy.ts'
import { guildBossWays } from './bosses.ts'
import { hallWays } from './hallItems.ts'

export const rows = [...alchemyWays, ...guildBossWays, ...hallWays]
