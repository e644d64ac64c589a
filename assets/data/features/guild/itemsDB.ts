import { alchemyItems } from './alchemy.ts'

export const rows = [...alchemyItems]
