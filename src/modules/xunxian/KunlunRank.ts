/*
 * Requests the ranking on opening and through the side menu's callback, then fills the list and
 * the player's own row from one answer. Both kinds of row show a height and a team strip, but the
 * own row also copes with a missing team.
 */
import { padRanks } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { RankMenu } from '#common/ranking/RankMenu.ts'
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Answer } from '#types'
import { edgeShift } from '#utils/screenEdges.ts'
import { KunlunModel } from './KunlunModel.ts'
import type { KunlunRank as Rank } from './messages.ts'
import { placeOf } from './rules.ts'

const PLACES = 30

const heightOf = (tollgate: number) => `${placeOf(tollgate)}${DBMgr.getLang(1101 /* 层 */)}`

/** Who has fought his way highest. */
export class KunlunRank extends UIBase {
  private readonly menu = new RankMenu(this.need('cebian'), () => this.load())
  private readonly list = new RankList<Rank>(this.need('rank'), {
    player: entry => entry,
    row: (body, { tollgateId, fightInfo }) => {
      body.need('height', Label).text = heightOf(tollgateId)
      showTeamStrip(body.need('info'), fightInfo)
    },
  })

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    // The shift is relative to the present position, so repeating it would push the menu further
    // each time.
    this.need('cebian').x -= edgeShift()
  }

  override start(): void {
    this.menu.select(0, 0)
    this.load()
  }

  private load(): void {
    // The answer arrives later; the wrapper ties its handling to this window still being open.
    KunlunModel.sendKunlunRank(this.whileOpen(this.showRanking))
  }

  private showRanking({ rankList, userRank, tollgateId, fightInfo }: Answer<14111>): void {
    this.list.show(padRanks(rankList, PLACES, false))
    const own = this.list.showOwn(userRank)
    own.need('height', Label).text = heightOf(tollgateId)
    // Without a team of his own the player's strip is hidden, and filling it is skipped because
    // there is nothing to read.
    own.need('info').active = fightInfo !== null
    if (fightInfo) showTeamStrip(own.need('info'), fightInfo)
  }
}
