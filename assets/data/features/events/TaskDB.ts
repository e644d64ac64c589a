/*
 * Passes on the tasks of the store as rows.
 */
import { storeTasks } from './store.ts'

export const rows = [...storeTasks]
