/*
 * Joins the collection's tasks and its title milestones into one table.
 */
import { collectionMilestones, collectionTasks } from './collection.ts'

export const rows = [...collectionTasks, ...collectionMilestones]
