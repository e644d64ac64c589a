import { alchemyWays } from './alchemy.ts'
import { hallWays } from './hallItems.ts'

export const rows = [...alchemyWays, ...hallWays]
