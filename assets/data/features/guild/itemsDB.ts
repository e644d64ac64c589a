/*
 * Joins the guild's items from alchemy, bosses and hall into one table.
 */
import { alchemyItems } from './alchemy.ts'
import { guildBossItems } from './bosses.ts'
import { hallItems } from './hallItems.ts'

export const rows = [...alchemyItems, ...guildBossItems, ...hallItems]
