import { intersects, log, type Rect } from '#engine'
import { SkillModel } from '#model/SkillModel.ts'
import type { RoleBase } from '../RoleBase.ts'

/** A stretch of ground that a skill has laid claim to. */
export interface Field {
  rect: Rect
  source: RoleBase
}

/** Fields of this type serve only the camp that laid them. */
const OWN_CAMP_ONLY = 5

/** Answers the rectangle, by which the field is removed again. */
export function addField(type: number, rect: Rect, source: RoleBase): Rect {
  SkillModel._fields[type] = [...(SkillModel._fields[type] ?? []), { rect, source }]
  return rect
}

export function removeField(type: number, rect: Rect): void {
  const fields = SkillModel._fields[type]
  const index = fields?.findIndex(field => field.rect === rect) ?? -1
  if (!fields) log.warn(`1找到类型：${type}的领域`)
  else if (index < 0) log.warn(`2找到类型：${type}的领域`)
  else fields.splice(index, 1)
}

export function clearField(): void {
  SkillModel._fields = {}
}

/** The oldest field of the type that the rectangle meets decides. */
export function inField(type: number, rect: Rect, fighter: RoleBase): boolean {
  const field = SkillModel._fields[type]?.find(one => intersects(one.rect, rect))
  return field !== undefined && (type !== OWN_CAMP_ONLY || field.source.camp === fighter.camp)
}
