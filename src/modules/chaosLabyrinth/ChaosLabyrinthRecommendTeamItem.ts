/*
 * Pairs each tag of a boss's advice with the hero list at the same index, and draws one pair as a
 * title with hero heads that open a tip.
 */
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { BossAdvice } from '../embattle/EmbattleOptions.ts'
import { RoleHeadView } from '../HeroView/RoleHeadView.ts'

interface HeroGroup {
  tagLbl: string
  heroIds: readonly number[]
}

export function heroGroupsOf({ heroTages, heroId }: BossAdvice): HeroGroup[] {
  // A tag without a hero list gets an empty one, so showItem can loop over it.
  return heroTages.map((tagLbl, index) => ({ tagLbl, heroIds: heroId[index] ?? [] }))
}

/** Heroes who do well against a boss, and what they have in common. */
export class ChaosLabyrinthRecommendTeamItem extends Component implements ListCell<HeroGroup> {
  private readonly heads = this.need('scrollView/view/content')

  showItem({ tagLbl, heroIds }: HeroGroup): void {
    this.need('nameLbl', Label).text = tagLbl
    // Heads from an earlier call go first, or they would pile up.
    this.heads.clear()
    for (const id of heroIds) {
      const head = this.heads.add(RoleHeadView.create())
      head.show(id)
      head.on('touchend', () => TipMgr.heroTip(id))
    }
  }
}
