/*
 * Opens the star-up screen for artifacts in different states: not owned, at one star, at eight and
 * at twelve. The expected bonus grows by 2.5% a star, from 5% at one to 22.5% at eight and 32.5%
 * at twelve.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { reading, type Sample } from '#src/dev/sample.ts'

/**
 * The index points into the table's array, and the window gets both the row and the index. Without
 * a star the model is left alone, so the artifact stays unowned; 0 would do the same.
 */
function sample(name: string, idx: number, star?: number): Sample {
  return {
    name,
    player: { checkpoint: 610, items: { 33001: 30 } },
    open() {
      const activeGubaoTb = DBMgr.activeGuBaoArr[idx]!
      // Has to happen before the dispatch, so that the window finds the stars when it opens.
      if (star) UserModel.instance.updateActiveGubaoMap({ id: activeGubaoTb.id, star })
      UIMgr.dispatch(UIEnums.ACTIVEGUBAOSTARIP, 'ACTIVEGUBAOSTARUP', { activeGubaoTb, idx })
    },
  }
}

export default [
  sample('lacking', 0),
  reading(
    {
      'right/attrContent/0/attrValue1': '5%',
      'right/attrContent/0/attrValue2': '7.5%',
      'right/upStarGroup/cost/valueLbl': '10',
    },
    sample('first', 5, 1),
  ),
  reading({ 'right/attrContent/0/attrValue1': '22.5%', 'right/attrContent/0/attrValue2': '25%' }, sample('red', 4, 8)),
  reading({ 'right/attrContent/0/attrValue1': '32.5%' }, sample('full', 7, 12)),
] satisfies Sample[]
