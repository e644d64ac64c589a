/*
 * Draws one row for a hero or a treasure. heroOf and treasureOf read different tables but return
 * the same shape, so the drawing code needs no further distinction. The progress label sets the
 * owned fragments against the needed ones, or says that the highest star is reached.
 */
import { Label, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Dispatch } from './eventKinds.ts'
import { type MissionCandidate, MissionRow } from './MissionRow.ts'

/**
 * Bounds the search in treasureFragments, so that it ends whatever the table holds.
 */
const MAX_TREASURE_STEPS = 100

interface Shown {
  name: string
  quality: number
  fragment: number
  /** For the next star; 0 where none are needed any more. */
  needed: number
}

/** A hero or a treasure, with the fragments that are still wanted of it. */
export class WorldHeroOrGubaoChooseItem extends MissionRow {
  protected drawCandidate({ id, dispatch }: MissionCandidate): void {
    const { name, quality, fragment, needed } = dispatch === Dispatch.TREASURE ? treasureOf(id) : heroOf(id)
    this.need('lb_name', Label).text = name
    this.need('frame', Sprite).src = `ui/public#${SceneModel.itemIconQuality[quality]}`
    this.need('icon', Sprite).src = `icon/${DBMgr.data.itemsDB[fragment]?.icon}`
    const owned = UserModel.instance.getItemNumFormat(fragment)
    this.need('lb_pro', Label).text = needed
      ? `${DBMgr.getLang(1207 /* 碎片 */)}:${owned}/${needed}`
      : DBMgr.getLang(1655 /* 已达最高星级 */)
  }
}

function heroOf(id: number): Shown {
  const { alias = '', quality = 0, debrisItemsID = 0 } = DBMgr.data.RoleDB[id] ?? {}
  const stars = UserModel.instance.heroMap[id]?.starLv ?? 0
  // No row for a further star gives 0, which drawCandidate shows as the highest star.
  const needed = DBMgr.heroStarUp(id, stars)?.requirDebris ?? 0
  return { name: alias, quality, fragment: debrisItemsID, needed }
}

function treasureOf(id: number): Shown {
  const { name = '', quality = 0, debrisId = 0 } = DBMgr.data.GubaoDB[id] ?? {}
  const stars = UserModel.instance.gubaoMap[id]?.starLv ?? 0
  return { name, quality, fragment: debrisId, needed: treasureFragments(quality, stars) }
}

/** Of the next star that takes any; some only take other things. */
function treasureFragments(quality: number, stars: number): number {
  for (let star = stars; star < stars + MAX_TREASURE_STEPS; star++) {
    // Rows are keyed by quality and star: quality 4 with 3 stars starts at 403. If that row takes
    // items but no fragments, 404 is looked at next.
    const row = DBMgr.data.GubaoStarUpDB[100 * quality + star]
    // A missing row, or one that takes no items, ends the path: nothing more is needed.
    if (!row?.consumeItemsID[0]?.length) return 0
    if (row.debrisQuantity > 0) return row.debrisQuantity
  }
  return 0
}
