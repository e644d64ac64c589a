import { growthActivity } from './growth.ts'

export const rows = [growthActivity]
