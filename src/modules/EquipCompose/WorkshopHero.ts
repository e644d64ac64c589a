/*
 * Supplies the shared Converter with what is special to hero fragments: which ones may go, what is
 * said when none is chosen, and which request carries them. Fragments qualify once their hero has
 * reached the star limit.
 */
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { type Candidate, CandidateCell, type Conversion, Converter } from './Converter.ts'
import { heroesWithAllStars } from './rules.ts'

declare module '#types' {
  interface Messages {
    /** Converts fragments, by their item. */
    13750: { ask: { heroMap: ById<number> }; answer: Conversion }
  }
}

export class WorkshopHeroItem extends CandidateCell {
  protected readonly tapEvent = 'WORKSHOPHEROTEMHANDLE'
}

/** Converts the fragments of heroes who have all their stars. */
export class WorkshopHero extends Converter {
  protected readonly surplus = 'fragments'
  protected readonly cellEvent = 'WORKSHOPHEROTEMHANDLE'
  protected readonly batchStyle = 1
  protected override readonly refreshesAfterEffect = true

  protected findCandidates(): Candidate[] {
    const user = UserModel.instance
    // Sorted by quality and then by id, both descending.
    return heroesWithAllStars(user.info)
      .sort((a, b) => b.quality - a.quality || b.id - a.id)
      .flatMap(({ debrisItemsID }) => {
        const item = DBMgr.row('itemsDB', debrisItemsID)
        // One candidate stands for the whole pile of a hero's fragments, so 40 held make one entry
        // with count 40. Heroes with no fragments left, or whose fragment has no item row, drop
        // out.
        const count = user.getItemNum(debrisItemsID)
        return item && count > 0 ? { item, count } : []
      })
  }

  protected sayNothingSelected(): void {
    TipMgr.langTip(1733 /* 请先选择要转换的碎片 */)
  }

  protected send(heroMap: ById<number>, converted: (reply: Conversion) => void): void {
    Http.send(13750, { heroMap }, converted)
  }

  protected restEffect(): void {
    this.effect.setAnimation(0, 'animation', true)
  }
}
