import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'

declare module '#types' {
  interface Events {
    /** Lists a fighter's effects at a point of the world. */
    BUFFINFOS: [
      request: { buffs: ById<Pick<SkillEffectVo, 'base' | 'superpositionNum'>>; name: string; x: number; y: number },
    ]
  }
}

/** Opens the list of a living fighter's effects beside his bar, under his full or his short name. */
export function showBuffsOf(
  fighter: RoleBase | undefined,
  title: 'name' | 'alias',
  bar: Node | undefined,
  dx: number,
  dy: number,
): void {
  if (!bar || !fighter?.valid || fighter.isDie) return
  const { x, y } = Tool.convertToWorld(bar)
  const { buffs, baseData } = fighter.vo
  UIMgr.dispatch(UIEnums.BUFFINFOS, 'BUFFINFOS', { buffs, name: baseData[title], x: x + dx, y: y + dy })
}
