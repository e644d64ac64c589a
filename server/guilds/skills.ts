import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { Player } from '#server/kit.ts'
import { editGuild, type Guild, writeLog } from './guilds.ts'

const SKILL_LEARNED = 9
/** What one study adds to a skill's progress. */
const STUDY_PROGRESS = 10

export function isOpen({ lv, skills }: Readonly<Guild>, { id, unlockLv, unlockId }: Row<'GuildSkillDB'>): boolean {
  return lv >= unlockLv && !skills[id]?.activate && (!unlockId || !!skills[unlockId]?.activate)
}

/** Brings a skill forward for the whole guild. */
export function study(
  player: Pick<Player, 'turn' | 'sId'>,
  { id }: Pick<Guild, 'id'>,
  skill: Row<'GuildSkillDB'>,
  uId: number,
  progress = STUDY_PROGRESS,
): void {
  const guild = editGuild(player, { id })
  const schedule = Math.min(skill.schedule, (guild.skills[skill.id]?.schedule ?? 0) + progress)
  const activate = Number(schedule >= skill.schedule)
  guild.skills[skill.id] = { activate, schedule }
  if (activate) writeLog(player, guild, SKILL_LEARNED, uId)
}

/** The skill that made-up members study next. */
export function nextSkill(guild: Readonly<Guild>): Row<'GuildSkillDB'> | undefined {
  return Object.values(DBMgr.data.GuildSkillDB).find(skill => isOpen(guild, skill))
}
