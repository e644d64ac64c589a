import type { Tables } from '#model/db.ts'

/**
 * Who or what an image shows, where no file exists yet. The game tells it from its tables, by the image's path; so an
 * item's picture is a sword because its name says so.
 */
export interface Subject {
  readonly is: 'item' | 'hero' | 'monster' | 'creature' | 'skill'
  readonly name: string
}

export const subjects = new Map<string, Subject>()
let unread: Tables | undefined

/** Tells about everything that has a name in the tables. They are read for the first picture, not while the game starts. */
export function introduce(tables: Tables): void {
  unread = tables
}

/** What an image shows; nothing where the game has not told it. */
export function subjectOf(path: string): Subject | undefined {
  if (unread) read(unread)
  unread = undefined
  return subjects.get(path)
}

/** Until the tables are here, nobody can tell whether an image belongs to a row. */
export const subjectsKnown = (): boolean => subjects.size > 0

/** Where two share a picture the later one counts: artifacts over their skills, heroes over their cards. */
function read(tables: Tables): void {
  const { itemsDB, GubaoDB, ActiveGubaoDB, WeaponDB, SkillDB, RoleDB, CreaturroleDB } = tables
  for (const { skillIcon, skillName } of Object.values(SkillDB)) {
    subjects.set(`icon/${skillIcon}`, { is: 'skill', name: skillName })
  }
  for (const row of [itemsDB, GubaoDB, ActiveGubaoDB].flatMap(table => Object.values(table))) {
    subjects.set(`icon/${row.icon}`, { is: 'item', name: row.name })
  }
  for (const { img, name } of [GubaoDB, ActiveGubaoDB].flatMap(table => Object.values(table))) {
    subjects.set(`icon/${img}`, { is: 'item', name })
  }
  for (const { icon, name } of Object.values(WeaponDB)) subjects.set(`yibao/${icon}`, { is: 'item', name })
  for (const { objectType, icon, card, actorID, drawing, alias } of Object.values(RoleDB)) {
    const subject = { is: objectType === 1 ? 'hero' : 'monster', name: alias } as const
    for (const path of [`icon/${icon}`, `icon/${card}`, `heroname/${actorID}`, `roleBig/${drawing}`])
      subjects.set(path, subject)
    subjects.set(`icon/${icon.replace('Hero', 'HeroName')}`, subject)
  }
  for (const { icon, head, card, drawing, name } of Object.values(CreaturroleDB)) {
    for (const path of [`icon/${icon}`, `icon/${head}`, `icon/${card}`, `roleBig/${drawing}`])
      subjects.set(path, { is: 'creature', name })
  }
}
