import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, LoginAdditionInfo } from '#model/LoginSnapshot.ts'
import { Dispatch, Wanted } from './eventKinds.ts'
import type { WorldEventRecord } from './messages.ts'

// What windows and server share about missions: who may go, and what comes back.

export type Mission = Row<'WorldOverallEventsDB'>
export type Owned = Pick<LoginAdditionInfo, 'heroMap' | 'creaturMap' | 'gubaoMap'>

/** Treasures that have no stars, and so no fragments. */
const SPECIAL_TREASURE = 3
/** Grades of treasures count from the blue ones. */
const QUALITY_OF_FIRST_GRADE = 3

const qualityOfGrade = (grade: number): number => grade + QUALITY_OF_FIRST_GRADE - 1

export function isHeroWanted({ dispatch }: Mission): boolean {
  return dispatch !== Dispatch.CREATURE && dispatch !== Dispatch.TREASURE
}

export function hasCondition({ dispatch, conditions, parameter }: Mission): boolean {
  return !!(dispatch === Dispatch.TALENT ? parameter[0] : conditions[0])
}

function heroSuits(mission: Mission, role: Row<'RoleDB'>): boolean {
  const [wanted = 0] = mission.parameter
  if (role.maxStar <= 1) return false
  if (!hasCondition(mission)) return true
  if (mission.dispatch === Dispatch.TALENT) return role.quality === wanted
  const isOccupation = mission.dispatch === Dispatch.HERO && mission.conditions[0] === Wanted.OCCUPATION
  return (isOccupation ? role.occupation : role.racialType) === wanted
}

/** The player's heroes, treasures or creatures that a mission accepts, in ascending order. */
export function candidates(mission: Mission, { heroMap, gubaoMap, creaturMap }: Owned): number[] {
  const idsOf = <T>(records: ById<T>, suits: (record: T) => boolean | undefined) =>
    Object.entries(records).flatMap(([id, record]) => (suits(record) ? [Number(id)] : []))
  if (mission.dispatch === Dispatch.CREATURE) {
    return idsOf(creaturMap ?? {}, one => DBMgr.data.CreaturroleDB[one.creaturNo]?.group === mission.conditions[0])
  }
  if (mission.dispatch === Dispatch.TREASURE) {
    const quality = qualityOfGrade(mission.parameter[0] ?? 0)
    return idsOf(gubaoMap, ({ id }) => {
      const treasure = DBMgr.data.GubaoDB[id]
      return treasure && treasure.type !== SPECIAL_TREASURE && treasure.quality === quality
    })
  }
  return idsOf(heroMap, ({ roleId }) => {
    const role = DBMgr.data.RoleDB[roleId]
    return role && heroSuits(mission, role)
  })
}

/** The kind of creature that a mission asks for. The one that went may have been released since. */
export const wantedCreature = ({ conditions }: Mission): Row<'CreaturroleDB'> | undefined =>
  Object.values(DBMgr.data.CreaturroleDB).find(({ group }) => group === conditions[0])

/** What a mission pays for who is sent; nobody yet is 0. Only missions for a certain quality have it settled before. */
export function rewardOf(mission: Mission, sent: number): [item: number, count: number] | undefined {
  const rewardRow = (quality: number) =>
    Object.values(DBMgr.data.WorldDispatchRewardDB).find(
      row => row.type === mission.dispatch && row.quality === quality,
    )
  const pay = (item: number | undefined, row: Row<'WorldDispatchRewardDB'> | undefined) =>
    item && row ? ([item, row.num] as [number, number]) : undefined
  if (mission.dispatch === Dispatch.TALENT) {
    const row = rewardRow(mission.parameter[0] || (DBMgr.data.RoleDB[sent]?.quality ?? 0))
    return pay(row?.itemId, row)
  }
  if (!sent) return undefined
  if (mission.dispatch === Dispatch.CREATURE) return pay(wantedCreature(mission)?.rewardID, rewardRow(0))
  if (mission.dispatch === Dispatch.TREASURE) {
    const treasure = DBMgr.data.GubaoDB[sent]
    return pay(treasure?.debrisId, rewardRow(treasure?.quality ?? 0))
  }
  const role = DBMgr.data.RoleDB[sent]
  const item = mission.dispatch === Dispatch.HERO ? role?.debrisItemsID : role?.adventureRewards
  return pay(item, rewardRow(role?.quality ?? 0))
}

/** Seconds until who was sent is back. */
export const secondsLeft = (
  { countdown }: Mission,
  { dStartTime }: Pick<WorldEventRecord, 'dStartTime'>,
  now: number,
) => Math.max(0, countdown + dStartTime - now)
