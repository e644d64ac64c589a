import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guixuRobots } from '../features/towers/guixu.ts'
import { raceRobots } from '../features/towers/races.ts'
import type { RobotHeroRow } from './RobotHeroDB.ts'

/** A hero of such an opponent. Further columns are attributes that he has on top. */
export interface GuixuRobotHeroRow extends RobotHeroRow {
  hp?: number
  atk?: number
}

export const links: Links<GuixuRobotHeroRow> = { roleId: 'RoleDB', skillId: 'SkillDB' }

export const rows = byId<GuixuRobotHeroRow>([...guixuRobots, ...raceRobots].flatMap(({ members }) => members))
