import { HOUR, MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, HeroRecord } from '#model/LoginSnapshot.ts'

export interface DispatchTaskRecord {
  id: number
  /** Its row of `TaskDispatchDB`. */
  configId: number
  /** Server time in seconds; 0 while it is not started. */
  startTime: number
  heroIdList: number[]
}

export interface DispatchInfoRecord {
  taskDispatchMap: ById<DispatchTaskRecord>
  /** Free refreshes used today. */
  freeRefreshNum: number
}

export const ConditionKind = { STARS: 1, OCCUPATION: 2, RACE: 3 } as const

export interface Condition {
  kind: number
  wanted: number
}

type Hero = Pick<HeroRecord, 'roleId' | 'starLv'>

export function missionOf({ configId }: DispatchTaskRecord): Row<'TaskDispatchDB'> | undefined {
  return DBMgr.row('TaskDispatchDB', configId)
}

/** Seconds until a started task is finished; `now` in seconds. */
export function secondsLeft(task: DispatchTaskRecord, now: number): number {
  return Math.max(0, (missionOf(task)?.time ?? 0) - Math.floor(now - task.startTime))
}

export function isFinished(task: DispatchTaskRecord, now: number): boolean {
  return task.startTime > 0 && secondsLeft(task, now) === 0
}

export function busyHeroes({ taskDispatchMap }: DispatchInfoRecord): number[] {
  return Object.values(taskDispatchMap).flatMap(({ heroIdList }) => heroIdList ?? [])
}

export function conditionsOf({ type, parameter }: Row<'TaskDispatchDB'>): Condition[] {
  return type.map((kind, index) => ({ kind, wanted: parameter[index] ?? 0 }))
}

export function meets({ roleId, starLv }: Hero, { kind, wanted }: Condition): boolean {
  const role = DBMgr.data.RoleDB[roleId]
  if (kind === ConditionKind.STARS) return starLv >= wanted
  return (kind === ConditionKind.OCCUPATION ? role?.occupation : role?.racialType) === wanted
}

export function isMet(condition: Condition, heroes: readonly Hero[]): boolean {
  return heroes.some(hero => meets(hero, condition))
}

/** The humblest heroes who meet the conditions; once all are met, more of them fill the slots. Candidates come best first. */
export function chooseHeroes<H extends Hero>(mission: Row<'TaskDispatchDB'>, candidates: readonly H[]): H[] {
  const humblestFirst = candidates.toReversed()
  const chosen: H[] = []
  let open = conditionsOf(mission)
  for (const hero of humblestFirst) {
    if (!open.some(condition => meets(hero, condition))) continue
    chosen.push(hero)
    open = open.filter(condition => !meets(hero, condition))
  }
  const rest = open.length ? [] : humblestFirst.filter(hero => !chosen.includes(hero))
  return [...chosen, ...rest].slice(0, mission.quantity)
}

/** Hours and minutes; seconds are dropped. */
export function formatTime(seconds: number): string {
  const hours = Math.floor(seconds / HOUR)
  const minutes = Math.floor((seconds % HOUR) / MINUTE)
  return (
    (hours ? hours + DBMgr.getLang(1109 /* 小时 */) : '') + (minutes ? minutes + DBMgr.getLang(1106 /* 分钟 */) : '')
  )
}
