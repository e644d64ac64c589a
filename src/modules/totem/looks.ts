/*
 * Picks the pictures and texts for a totem from its table row. The exported helpers build picture
 * names only, while showTotemButton writes icon, name, kind and count onto a button.
 */
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { TotemRow } from './rules.ts'

/** `type1` of a totem that is labelled by an occupation. */
const OF_OCCUPATION = 1
/** Language ids by `type2`. */
const kindNames: Readonly<Record<number, number>> = {
  1: 1029,
  2: 1030,
  3: 1031,
  4: 1044,
  5: 1045,
  6: 1042,
  7: 1043,
  8: 1042,
}

/**
 * An unlit totem has its own picture, whose name ends in "an".
 */
export const pictureOf = ({ img }: TotemRow, isLit: boolean): string => `icon/${img}${isLit ? '' : 'an'}`
/**
 * Only the first underscore is replaced: `a_1` gives `icon/aName_1`.
 */
export const namePictureOf = ({ img }: TotemRow): string => `icon/${img.replace('_', 'Name_')}`
export const baseOf = ({ type1 }: TotemRow): string => `ui/totem1#img_tt_tutengdi${type1 === OF_OCCUPATION ? '' : 1}`

function kindOf({ type1, type2 }: TotemRow): string {
  if (type1 === OF_OCCUPATION) return SceneModel.occupationName[type1] ?? ''
  const name = kindNames[type2]
  return name ? DBMgr.getLang(name) : ''
}

export function showTotemButton(button: Node, totem: TotemRow, litCount: number): void {
  // An occupation totem gets no icon. For the others the picture number is one above type2, so
  // type2 3 gives `img_tt_sx04`.
  button.need('icon', Sprite).src = totem.type1 === OF_OCCUPATION ? '' : `ui/totem1#img_tt_sx0${totem.type2 + 1}`
  button.need('name', Sprite).src = namePictureOf(totem)
  button.need('lb_txt1', Label).text = kindOf(totem)
  button.need('lb_txt2', Label).text = litCount
}
