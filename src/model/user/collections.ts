import { isRecord } from '#utils/record.ts'
import type { ById, HeroRecord, LoginAdditionInfo } from '../LoginSnapshot.ts'

/** What the client reads without asking whether it is there. A server may say null for an empty one. */
const MAPS = [
  'heroMap',
  'weaponMap',
  'weaponRefitMap',
  'heroEquipMap',
  'heroFormationMap',
  'occupSkillMap',
  'soulMap',
  'heroSoulMap',
  'heroTotemsUpMap',
  'itemEquipMap',
  'itemEquipAffixMap',
  'ornamentsMap',
  'itemNumMap',
  'gubaoMap',
  'gubaoSkillMap',
  'activeGubaoMap',
  'creaturStarMap',
  'creaturFeedMap',
  'creaturSkillMap',
  'teamMap',
  'tgMap',
  'guaranteeProMap',
  'rechargeMap',
  'tlgMap',
  'panaceaPrescriptMap',
] as const
const LISTS = ['blList', 'paintingActivaList', 'signInList', 'activityInfoList', 'redTipList'] as const

/** Makes the player's collections safe to read, after the login and after each patch. No player ever loses his heroes. */
export function mendCollections(info: LoginAdditionInfo, heroesBefore: ById<HeroRecord> = {}): void {
  if (!isRecord(info.heroMap)) info.heroMap = heroesBefore
  for (const name of MAPS) if (!isRecord(info[name])) info[name] = {}
  for (const name of LISTS) if (!Array.isArray(info[name])) info[name] = []
  for (const [id, hero] of Object.entries(info.heroMap)) if (!isRecord(hero)) delete info.heroMap[id]
}
