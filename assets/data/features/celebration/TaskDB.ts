import { growthTasks } from './growth.ts'

export const rows = [...growthTasks]
