/*
 * Lets the player check and arrange his three teams against a rival's before a series begins. The
 * event that opens the window brings the series, which is kept for drawing, editing and starting.
 * Edits and swaps both end in the same redraw, which reads the teams from the user model again.
 * Starting hands the series to the shared scene model, closes the competition's windows and emits
 * the event that starts the game.
 */
import type { Node } from '#engine'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import type { CompetitionMatchData } from './messages.ts'
import { ownPerson, rivalTeam, showPerson } from './rivals.ts'
import { isHidden } from './rules.ts'
import { TeamDrag } from './TeamDrag.ts'
import { heroIdsOf, ownTeam, showTeam, swapTeams } from './teams.ts'

const { pvpMultiAtk: ATTACK } = TeamEnumMulti
const FULL_TEAM = 3
const NAME = { size: 26, color: '#ffffff' }

/**
 * Empty entries in the list of hero ids aren't counted, and a missing team counts as having no
 * heroes.
 */
const isFull = (type: number) => heroIdsOf(UserModel.instance.getTeam(type)).length >= FULL_TEAM
const draw = (panel: Node, place: number) => showTeam(panel, ownTeam(ATTACK[place] ?? 0, true))

/** Before a series: the player's three teams against the rival's, in an order that he can still change. */
export class CompetitionVs extends UIBase {
  /**
   * The index of a slot is also its index in ATTACK, so the order of these children decides which
   * team type each one shows.
   */
  private readonly slots = this.need('teams1').children
  private series: CompetitionMatchData | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('COMPETITIONVS', this.showSeries)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnFight', this.fight)
    for (const [place, slot] of this.slots.entries()) {
      this.tap(slot.need('edit'), touch => {
        touch.stop()
        this.edit(place)
      })
    }
    new TeamDrag(this.node, this.slots, {
      // Only a full team can be picked up, but it may be dropped on a slot whose team isn't full.
      isDraggable: place => isFull(ATTACK[place] ?? 0),
      draw,
      // The redraw waits for the server's answer, by which time swapTeams has stored the changed
      // teams in the user model.
      dropped: (from, to) => swapTeams(ATTACK[from] ?? 0, ATTACK[to] ?? 0, this.whileOpen(this.updateTeam)),
    })
  }

  override start(): void {
    placeTitle(this.need('title'))
  }

  private showSeries(series: CompetitionMatchData): void {
    this.series = series
    const { uId, rivalName, rivalPic, rivalLv, rivalHeadsFrame, rivalHeadsFrameExt, tianDaoId } = series.base
    const rival = { uId, name: rivalName, pic: rivalPic, lv: rivalLv, title: tianDaoId }
    showPerson(this.need('own'), ownPerson(), { ...NAME, anchor: 0 })
    showPerson(
      this.need('rival'),
      { ...rival, frame: rivalHeadsFrame ?? 1, serial: rivalHeadsFrameExt },
      { ...NAME, anchor: 1 },
    )
    // Worked out here because the team editor gets these numbers as the rival's power; a team
    // without a value counts as 0.
    series.fights = series.data.multiStartChallengeResultList.map(team => team.fightValue ?? 0)
    this.updateTeam()
  }

  updateTeam(): void {
    const { series } = this
    for (const [place, slot] of this.slots.entries()) draw(slot, place)
    for (const [place, panel] of this.need('teams2').children.entries()) {
      // A hidden team is passed on as undefined, so its panel shows the text for no team. With a
      // limit of 10 for this place, rank 10 is hidden and rank 11 is shown.
      const isShown = series && !isHidden(series.base.rank, place)
      showTeam(panel, isShown ? rivalTeam(series.data.multiStartChallengeResultList[place]) : undefined)
    }
  }

  private edit(place: number): void {
    const { series } = this
    if (!series) return
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: ATTACK[place],
      save: true,
      isMulti: true,
      teamList: ATTACK,
      bg: DBMgr.setting('ARENA_SCENE'),
      enemyInfo: { name: series.base.rivalName ?? '', heroMap: {}, battlePower: series.fights, multipvp: series },
      cb: this.whileOpen(this.updateTeam),
    })
  }

  private fight(): void {
    const { series } = this
    if (!series || SceneModel.istrusteeship(true)) return
    // One team with fewer than three heroes is enough to keep the series from starting.
    if (!ATTACK.every(isFull)) {
      TipMgr.langTip(1717 /* 三支队伍都需要上阵三名英雄 */)
      return
    }
    // All of this must be set before STARTGAME goes out. Matches count from 1, and the results
    // have to start empty, since each match appends its own and the series is decided by counting
    // them.
    SceneModel.checkpoint = 0
    SceneModel.multiindex = 1
    SceneModel.multiresult = []
    SceneModel.multidatacopy = series
    // dropSeries clears this reference at the end of a series but leaves multidatacopy alone.
    SceneModel.multipvp = series
    UIMgr.hide(UIEnums.COMPETITION)
    UIMgr.hide(UIEnums.COMPETITIONENTRANCE)
    MsgMgr.emit('STARTGAME')
    this.hide()
  }
}
