/*
 * Fetches the members' contributions and shows them as a list, or the `wu` node in its place when
 * there are none; the rows are built on `DevotionRow`, to which the subclass adds a name position.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DevotionRow } from './devotions.ts'

/** What the members have done for the guild this week. */
export class GuildContributeRank extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.flushData()
  }

  override flushData(): void {
    this.request(14224, {}, ({ userDevoteMap }) => {
      // A missing map counts as an empty one.
      const devotions = Object.values(userDevoteMap ?? {})
      const list = this.need('scrollView', UIScrollView)
      list.node.active = devotions.length > 0
      this.need('wu').active = !devotions.length
      if (devotions.length) list.setDataList(devotions)
    })
  }
}

export class GuildContributeRankItem extends DevotionRow {
  protected readonly nameX = -133
}
