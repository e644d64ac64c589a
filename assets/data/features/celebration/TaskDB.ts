/*
 * Joins both task lists; their ids, from 56,700 and 56,800, stay apart.
 */
import { challengeTasks } from './challenge.ts'
import { growthTasks } from './growth.ts'

export const rows = [...growthTasks, ...challengeTasks]
