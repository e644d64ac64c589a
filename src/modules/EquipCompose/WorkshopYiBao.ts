/*
 * Supplies the shared Converter with the artifacts from the bag, the request that dismantles them
 * and an extra rule for batch selection. That rule compares an artifact with the star level the
 * player has already reached for its hero.
 */
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { BagPage, type Item, itemsOnPage, ownedCount } from '#modules/newbag/items.ts'
import { type Candidate, CandidateCell, type Conversion, Converter } from './Converter.ts'

declare module '#types' {
  interface Messages {
    /** Dismantles artifacts, by their item. */
    13751: { ask: { weaponMap: ById<number> }; answer: Conversion }
  }
}

/** The batch option for spare copies of artifacts that have all their stars. */
const FULL_STARS = 7

export class WorkshopYiBaoItem extends CandidateCell {
  protected readonly tapEvent = 'WORKSHOPYIBAOITEMHANDLE'
}

/** Dismantles the artifacts that lie in the bag. */
export class WorkshopYiBao extends Converter {
  protected readonly surplus = 'artifacts'
  protected readonly cellEvent = 'WORKSHOPYIBAOITEMHANDLE'
  protected readonly batchStyle = 2

  protected findCandidates(): Candidate[] {
    // Each copy becomes its own candidate: an artifact held three times gives three entries with
    // count 1, so copies can be chosen one by one. The best quality comes first.
    return itemsOnPage(BagPage.ARTIFACTS)
      .sort((a, b) => b.quality - a.quality || b.id - a.id)
      .flatMap(item => Array.from({ length: ownedCount(item) }, () => ({ item, count: 1 })))
  }

  protected override isInBatch(candidate: Candidate, options: readonly number[]): boolean {
    // Widens the base's choice: with option 7 on, a spare copy is included even if the base would
    // leave it out.
    return super.isInBatch(candidate, options) || (options.includes(FULL_STARS) && hasAllStars(candidate.item))
  }

  protected sayNothingSelected(): void {
    TipMgr.langTip(1745 /* 请先选择要分解的神兵 */)
  }

  protected send(weaponMap: ById<number>, converted: (reply: Conversion) => void): void {
    Http.send(13751, { weaponMap }, converted)
  }

  protected restEffect(): void {
    this.effect.node.active = false
  }
}

/** An artifact's stars count from 0. */
function hasAllStars({ type, param: [hero = 0] }: Item): boolean {
  // The first number in param is the hero. Six forms mean a highest level of 5, as levels start at
  // 0. A hero without an artifact in weaponMap yields undefined, which equals no level, so the
  // answer is false.
  const forms = DBMgr.data.RoleDB[hero]?.weaponID.length ?? 0
  return type === ItemTypeEnums.WEAPON && UserModel.instance.info.weaponMap[hero]?.starLv === forms - 1
}
