import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { kunlunRobots } from '../features/towers/kunlun.ts'
import type { RobotHeroRow } from './RobotHeroDB.ts'

/** A hero met on Kunlun. Further columns are attributes that he has on top. */
export interface KunlunRobotHeroRow extends RobotHeroRow {
  hp?: number
  atk?: number
}

export const links: Links<KunlunRobotHeroRow> = { roleId: 'RoleDB', skillId: 'SkillDB' }

export const rows = byId<KunlunRobotHeroRow>(kunlunRobots)
