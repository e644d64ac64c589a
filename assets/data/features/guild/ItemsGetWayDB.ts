import { alchemyWays } from './alchemy.ts'

export const rows = [...alchemyWays]
