/*
 * Switches between two reward lists, fills the chosen one and scrolls it to where the player
 * stands. Each switch first raises the highest tollgate, which the scroll position is then
 * computed from. The list of first rewards also carries a banner for the next great reward, hidden
 * when none is left.
 */
import { showTab } from '#common/showChosen.ts'
import { Label, ScrollView, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { KunlunModel } from './KunlunModel.ts'
import { FOOT, placeOf } from './rules.ts'

const Kind = { FIRST: 1, NORMAL: 2 } as const
type Kind = (typeof Kind)[keyof typeof Kind]

const SCROLL_DELAY_SECONDS = 0.1
const SCROLL_SECONDS = 0.1

/** The rewards of the whole path: for the first time up, and for each passing. */
export class KunlunReward extends UIBase {
  private readonly lists = {
    [Kind.FIRST]: this.need('first/scrollView', UIScrollView),
    [Kind.NORMAL]: this.need('normal/scrollView', UIScrollView),
  }

  override init(): void {
    for (const kind of [Kind.FIRST, Kind.NORMAL] as const) this.tap(`btn${kind}`, () => this.showKind(kind))
    // A refresh leads back to the first rewards, whichever list was open.
    this.hear('REFRESHVIEW', () => this.showKind(Kind.FIRST))
  }

  override show(): void {
    super.show()
    this.showKind(Kind.FIRST)
  }

  private showKind(kind: Kind): void {
    this.need('first').active = kind === Kind.FIRST
    this.need('normal').active = kind === Kind.NORMAL
    for (const one of [Kind.FIRST, Kind.NORMAL]) showTab(this.need(`btn${one}`), one === kind)
    KunlunModel.raiseMaxPoint()
    const list = this.lists[kind]
    list.setDataList(KunlunModel.getCurConfig(kind))
    if (kind === Kind.FIRST) this.showBanner()
    // Drops a scroll still waiting from the previous switch, so that quick changes leave just the
    // latest one.
    this.unschedule()
    // The share is counted from the top but y from the bottom: with 0.4 of the list behind the
    // player, y becomes 0.6. It is computed when the timer fires, not when the list is chosen.
    this.scheduleOnce(
      () =>
        this.need(kind === Kind.FIRST ? 'first/scrollView' : 'normal/scrollView', ScrollView).scrollToShare(
          { y: 1 - reachedShare(kind) },
          SCROLL_SECONDS,
        ),
      SCROLL_DELAY_SECONDS,
    )
  }

  private showBanner(): void {
    const gate = KunlunModel.getLastReward()
    const banner = this.need('first/banner')
    banner.active = gate !== undefined
    if (!gate) return
    const item = DBMgr.data.itemsDB[gate.firstReward[0]?.[0] ?? 0]
    banner.need('lab', Label).text = DBMgr.getLang(2327 /* 登临第{0}层可得{1} */, placeOf(gate.id), item?.name ?? '')
    banner.need('icon', Sprite).src = `icon/${item?.icon ?? ''}`
    banner.need('art', Sprite).src = `icon/${gate.artisticCharacters}1`
  }
}

/** How much of a list is behind the player: what is passed, and of the first rewards also claimed. */
function reachedShare(kind: Kind): number {
  const gates = KunlunModel.getCurConfig(kind)
  const claimed = KunlunModel.kunlunInfo?.receivedReward ?? FOOT
  // The first reward not yet claimed ends the part that counts. -1 means that no such limit
  // applies, either because all are claimed or because the other list is shown.
  const open = kind === Kind.FIRST ? gates.findIndex(({ id }) => id > claimed) : -1
  const listed = open < 0 ? gates : gates.slice(0, open)
  // With 10 tollgates, 4 claimed and 7 reached, 4 / 10 gives 0.4. The lower bound of 1 keeps an
  // empty list from dividing by zero.
  return listed.filter(({ id }) => id <= (KunlunModel.maxPoint ?? FOOT)).length / Math.max(1, gates.length)
}
