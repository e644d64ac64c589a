import { alchemyItems } from './alchemy.ts'
import { hallItems } from './hallItems.ts'

export const rows = [...alchemyItems, ...hallItems]
