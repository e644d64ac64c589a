import { activities } from './activities.ts'
import { chat } from './chat.ts'
import { firstRecharge } from './firstrecharge.ts'
import { guides } from './guides.ts'
import type { Feature } from './handlers.ts'
import { heroes } from './heroes.ts'
import { labyrinth } from './labyrinth.ts'
import { login } from './login.ts'
import { notices } from './notices.ts'
import { orders } from './orders.ts'
import { ornaments } from './ornaments.ts'
import { posters } from './posters.ts'
import { realName } from './realname.ts'
import { serverList } from './servers.ts'
import { tasks } from './tasks.ts'

/** Whoever answers messages. */
export const features: readonly Feature[] = [
  login,
  serverList,
  notices,
  realName,
  heroes,
  tasks,
  guides,
  activities,
  labyrinth,
  orders,
  firstRecharge,
  chat,
  posters,
  ornaments,
]
