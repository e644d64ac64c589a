import { Label, type Node, Skeleton, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { raceBadgeOf, showPictures, showSmallFigure } from '#modules/hero/heroLooks.ts'

/** The `condition` of a pool whose exchange brings the hero himself; any other brings an item. */
const HERO = 1

/** What the player gets for many draws, and how many he still has to make. */
export function showExchange(
  panel: Node,
  { minimumGuarantee1 = 0, condition }: Row<'CallDB'>,
  hero: Row<'RoleDB'>,
  missingDraws: number,
): void {
  const isHero = condition === HERO
  const prize = DBMgr.data.itemsDB[DBMgr.data.dropDB[minimumGuarantee1]?.itemid[0]?.[0] ?? 0]
  const name = prize?.name ?? ''
  panel.need('icon').active = !isHero
  panel.need('skt').active = isHero
  if (isHero) showSmallFigure(panel.need('skt', Skeleton), hero)
  else panel.need('icon', Sprite).src = `icon/${prize?.icon}`
  showPictures(panel, {
    'marks/typeImg': `ui/public#${SceneModel.battleSymbolImg[hero.battleSymbol[0] ?? 1]}`,
    'marks/jobImg': `ui/public#${SceneModel.heroOccupationImg[hero.occupation]}`,
    'marks/raceImg': raceBadgeOf(hero),
  })
  panel.need('changeImg').active = !missingDraws
  panel.need('desc/descLbl', Label).text = missingDraws
    ? DBMgr.getLang(2390 /* 再搜神…次，可兑换… */, missingDraws, name)
    : DBMgr.getLang(isHero ? 2391 : 2392, name)
  // the first one is the shadow of the second
  for (const label of ['nameLbl1', 'nameLbl2']) {
    panel.need(label, Label).text = hero.alias + (isHero ? '' : DBMgr.getLang(1383 /* 碎片 */))
  }
}
