import { activities } from './activities.ts'
import type { Feature } from './handlers.ts'
import { heroes } from './heroes.ts'
import { labyrinth } from './labyrinth.ts'
import { login } from './login.ts'
import { orders } from './orders.ts'
import { tasks } from './tasks.ts'

/** Whoever answers messages. */
export const features: readonly Feature[] = [login, heroes, tasks, activities, labyrinth, orders]
