/*
 * Shows the comparison of ranks that arrives with the `ARENARANKCHANGE` event, in one of two
 * layouts. Without a reward only the current rank is compared; with one, a second bar compares the
 * best rank and the rewards are listed below the same call. `showBar` draws every bar from a new
 * and an old rank.
 */
import { Label, type Node, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { RankChange } from './snapshot.ts'

const BETTER = { color: '#9ee677', arrow: 'icon_common_jtlv' } as const
const WORSE = { color: '#c24f4f', arrow: 'icon_common_jthong' } as const

/** Tells that the player's rank has changed since his last visit, and what a new best rank has brought. */
export class ArenaRankChange extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ARENARANKCHANGE', this.showChange)
    this.tap('blackBg', this.hide)
  }

  private showChange({ currRank, oldCurrRank, maxHighRank, oldMaxHighRank, reward }: RankChange): void {
    this.need('rank1').active = !reward
    this.need('rank2').active = reward !== undefined
    if (!reward) {
      showBar(this.need('rank1/tiao1'), currRank, oldCurrRank)
      return
    }
    showBar(this.need('rank2/tiao1'), currRank, oldCurrRank)
    showBar(this.need('rank2/tiao2'), maxHighRank, oldMaxHighRank)
    GameTool.updateItems(this.need('rank2/rewards'), reward)
  }
}

function showBar(bar: Node, rank: number, oldRank: number): void {
  // A smaller rank is better: going from 120 to 80 gives 40 and the green look, going from 80 to
  // 120 gives -40 and the red one.
  const risenBy = oldRank - rank
  const { color, arrow } = risenBy > 0 ? BETTER : WORSE
  // The bracket that `new` opens is closed by `difference`, so the two labels belong together:
  // `80（` and `40）`.
  const texts = { old: oldRank, new: `${rank}（`, difference: `${risenBy}）` }
  for (const [name, text] of Object.entries(texts)) {
    const label = bar.need(name, Label)
    label.text = text
    label.node.color = color
  }
  bar.need('arrow', Sprite).src = `ui/public#${arrow}`
}
