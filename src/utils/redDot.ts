/*
 * Looks up the picture for a kind of red dot and has `ResMgr` load it into the badge's Sprite.
 */
import { type Node, Sprite } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'

const { MARK, GIFT, YELLOW, NEW, FULL } = GameEnum.RedDotTypeEnum

/**
 * A kind without an entry here would look up undefined.
 */
const frames = {
  [MARK]: 'dk_common_hongdian4',
  [GIFT]: 'dk_common_hongdian2',
  [YELLOW]: 'dk_common_hongdian',
  [NEW]: 'dk_common_hongdianxin',
  [FULL]: 'dk_common_hongdianman',
} as const

export function setRedDotImgByType(look: GameEnum['RedDotTypeEnum'], badge: Node): void {
  ResMgr.loadSpriteFrame('ui/public2', frames[look], badge.need('', Sprite))
}
