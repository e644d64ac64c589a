import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guardHeroRows } from '../features/guild/duel.ts'
import type { GuixuRobotHeroRow } from './GuixuRobotHeroDB.ts'

/** A hero of such a holder. Further columns are attributes that he has on top. */
export type GuildBattleRobotHeroRow = GuixuRobotHeroRow

export const links: Links<GuildBattleRobotHeroRow> = { roleId: 'RoleDB', skillId: 'SkillDB' }

export const rows = byId<GuildBattleRobotHeroRow>(guardHeroRows)
