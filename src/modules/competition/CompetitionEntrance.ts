/*
 * Leads to two windows and shows the player's rank in both, with his score in the second. On start
 * the arena's data is requested together with the competition's if that feature is open, and alone
 * if it isn't. A later flushData goes to the ranking requests instead, and the answers end in the
 * same showArena and showCompetition. The competition's numbers are asked for only while the
 * feature is open, as its info panel is hidden otherwise.
 */
import { OWN_RANK } from '#common/ranking/places.ts'
import { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { placeTitle } from '#utils/screenEdges.ts'

/** The way to the arena and to the three-team competition. */
export class CompetitionEntrance extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    this.tap('img_sjdj_rukou1', () => UIMgr.show(UIEnums.ARENA))
    this.tap('img_sjdj_rukou2', () => UIMgr.show(UIEnums.COMPETITION))
    const isOpen = SceneModel.funOpen(Feature.COMPETITION)
    // Lock and info share the state of the feature, so exactly one of them is active.
    this.need('lock2').active = !isOpen
    this.need('info2').active = isOpen
    // A missing row gives an empty clew. Each comma in the text becomes a line break, so "a,b" is
    // written on two lines.
    const { clew = '' } = DBMgr.row('FunctionUnlockDB', Feature.COMPETITION) ?? {}
    this.need('lock2/clew', Label).text = clew.replaceAll(',', '\n')
  }

  override start(): void {
    placeTitle(this.need('title'))
    if (SceneModel.funOpen(Feature.COMPETITION)) this.askForBoth()
    else
      Http.mergeSend(
        [10901],
        [{}],
        this.whileOpen(replies => this.showArena(replies[901].currRank)),
      )
  }

  /** Asks the rankings: what it has opened with would draw other rivals in the window above it. */
  override flushData(): void {
    // These are separate requests, so each panel is renewed by its own answer and needn't wait for
    // the other.
    this.request(10904, OWN_RANK, ({ userRank }) => this.showArena(userRank))
    if (SceneModel.funOpen(Feature.COMPETITION)) {
      this.request(13672, OWN_RANK, ({ userRank, userScore }) => this.showCompetition(userScore, userRank))
    }
  }

  override show(): void {
    super.show()
    RedMgr.bindRed(RedMgr.ARENA, this.need('img_sjdj_rukou1/red'), UIEnums.COMPETITIONENTRANCE)
    RedMgr.bindRed(RedMgr.ARENAMULTI, this.need('img_sjdj_rukou2/red'), UIEnums.COMPETITIONENTRANCE)
  }

  private askForBoth(): void {
    // Both panels are drawn under one whileOpen guard, so an answer that comes after closing
    // touches neither.
    const show = this.whileOpen((arenaRank: number, score: number, rank: number) => {
      this.showArena(arenaRank)
      this.showCompetition(score, rank)
    })
    // The merged replies are keyed by the message number less 10000: 10901 answers under 901, and
    // 13670 under 3670.
    Http.mergeSend([10901, 13670], [{}, {}], ({ 901: arena, 3670: competition }) =>
      show(arena.currRank, competition.score, competition.currRank),
    )
  }

  private showArena(rank: number): void {
    this.need('img_sjdj_rukou1/info1/rank', Label).text = rank
  }

  private showCompetition(score: number, rank: number): void {
    this.need('info2/score', Label).text = score
    this.need('info2/rank', Label).text = rank
  }
}
