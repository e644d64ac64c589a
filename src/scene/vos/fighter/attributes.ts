import { SceneModel } from '#model/SceneModel.ts'
import { WHOLE } from '#utils/num.ts'
import { roundDown } from '../../chance.ts'
import { fightersIn, layerOf } from '../../fighter/sides.ts'
import type { RoleVo } from '../RoleVo.ts'

export function attValue(vo: RoleVo, key: string): number {
  if (vo.isAll) return vo.propertyByAll(key)
  if (vo.isImage && vo.imageHost) {
    const ofHost = vo.imageHost.vo.attValue(key)
    return SceneModel.imagePerPro.includes(key) ? (ofHost * vo.imagePer) / WHOLE : ofHost
  }
  return roundDown(vo.prewarAtt(key) + vo.getBuffAddAttribute(key))
}

/** The sum over the living heroes of the fighter's side. */
export function propertyByAll(vo: RoleVo, key: string): number {
  let sum = 0
  for (const hero of fightersIn(layerOf(vo.view.camp))) {
    if (hero.isPlayer && !hero.isDie && !hero.isAll)
      sum += key === 'moveSpeed' ? hero.vo.moveSpeed : hero.vo.attValue(key)
  }
  return sum
}
