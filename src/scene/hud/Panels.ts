import { type Node, platform, stage, stopTweens, type TouchInfo } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Game } from '#src/Game.ts'
import { sameId } from '#utils/num.ts'
import { roleOf } from '../game/fighters.ts'
import { showFigure } from './digits.ts'
import { layOutDuelPanel, layOutPanel, TREASURE_SLOTS } from './panelLayout.ts'
import { RankPanel } from './RankPanel.ts'
import { fromLeft, showIcon, slide } from './screen.ts'

/** The columns of the statistics. */
export const Figure = { DAMAGE: 1, TAKEN: 2, HEALING: 3 } as const
export type Figure = (typeof Figure)[keyof typeof Figure]

const COLUMNS = {
  [Figure.DAMAGE]: { node: 'hurtLab', sheet: 'wz_zdsj_red' },
  [Figure.TAKEN]: { node: 'injuredLab', sheet: 'wz_zdsj_yellow' },
  [Figure.HEALING]: { node: 'cureLab', sheet: 'wz_zdsj_green' },
} as const
const SLOTS = 8
const OPEN_KEY = 'isShowDataUI'
const PANEL = { x: -276, twoTeamInset: 167.5, closedY: 30 }
const DUEL_PANEL = { closedInset: -165, way: 290 }

/** The live statistics that drop from the top edge, the small side panel of a duel, and the ranking in their place. */
export class Panels {
  readonly #game: Game
  readonly _dataUI: Node
  readonly _dataUI2: Node
  readonly rank: RankPanel
  /** Whether this fight's panel is open, or on its way there. */
  #open = false

  constructor(game: Game) {
    this.#game = game
    this._dataUI = game.need('topui/dataUI')
    this._dataUI2 = game.need('ui/dataUI2')
    this.rank = new RankPanel(game)
    this._dataUI.need('btn').on('touchend', this.dataUIHandler, this)
    this._dataUI2.need('btn').on('touchend', this.dataUIHandler2, this)
    this.rank.node.need('btn').on('touchend', this.rankChangeHandler, this)
  }

  reset(): void {
    const { isNewOperation, mode, testModel } = SceneModel
    this._dataUI.x = isNewOperation ? fromLeft(PANEL.twoTeamInset) : PANEL.x
    this.rank.node.x = this._dataUI.x
    this.rank.node.active = false
    this.#place(false)
    this._dataUI.active = !mode.duel && !testModel
    this._dataUI2.active = mode.duel !== undefined && !testModel
    stopTweens(this._dataUI2)
    this._dataUI2.x = this.#duelX
    this._dataUI2.need('btn/btn_hd_jiantou').scaleX = -1
  }

  prepare(): void {
    if (SceneModel.mode.duel) this.changeDataUI2()
    else this.changeDataUI()
    for (const slot of TREASURE_SLOTS) for (const kind of Object.values(Figure)) this.initLab(slot, kind, 0)
  }

  /** The digits of a fight that is over would keep their pictures. */
  clear(): void {
    for (let slot = 1; slot <= SLOTS; slot++)
      for (const { node } of Object.values(COLUMNS)) this.#find(`${node}${slot}`)?.clear()
  }

  changeDataUI(): void {
    const { _gubaodata, _gubaodata2, _skillcell2 } = this.#game
    layOutPanel(this._dataUI, (_skillcell2 ? [_gubaodata, _gubaodata2] : [_gubaodata]).map(Boolean))
  }

  changeDataUI2(): void {
    layOutDuelPanel(this._dataUI2, this.#game._gubaodata !== undefined)
  }

  /** Writes one figure, and the head of its row: slots 1 to 3 and 5 to 7 are heroes, 4 and 8 their teams' treasures. */
  initLab(slot: number, kind: Figure, value = 0): void {
    const head = this.#find(`icon${slot}/icon`)
    if (!head) return
    const { _battleList, _battleList2, _gubaodata, _gubaodata2 } = this.#game
    const [heroes, treasure] = slot <= 4 ? [_battleList, _gubaodata] : [_battleList2, _gubaodata2]
    const row = TREASURE_SLOTS.includes(slot)
      ? DBMgr.data.ActiveGubaoDB[treasure?.id ?? 0]
      : roleOf(heroes[(slot - 1) % 4])
    showIcon(head, row?.icon)
    // a team of two leaves its third row empty
    if (row) this.labAction(slot, kind, Math.floor(value))
    else this.#find(`${COLUMNS[kind].node}${slot}`)?.clear()
  }

  /** Writes all rows of a team's heroes, in the order that they have now. */
  rewriteTeam(team: number): void {
    const { hurtlist, injuredlist, treatmentlist } = SceneModel
    const [heroes, firstSlot] = team === 2 ? [this.#game._battleList2, 5] : [this.#game._battleList, 1]
    for (const place of [0, 1, 2]) {
      const name = `player${heroes[place]}`
      this.initLab(firstSlot + place, Figure.DAMAGE, hurtlist[name])
      this.initLab(firstSlot + place, Figure.TAKEN, injuredlist[name])
      this.initLab(firstSlot + place, Figure.HEALING, treatmentlist[name])
    }
  }

  labAction(slot: number, kind: Figure, value: number): void {
    const { node, sheet } = COLUMNS[kind]
    const row = this.#find(`${node}${slot}`)
    if (row) showFigure(row, sheet, value)
  }

  #find(path: string): Node | undefined {
    return SceneModel.mode.duel ? this._dataUI2.find(`2${path}`) : this._dataUI.find(path)
  }

  /** The panel opens with the HUD if the player left it open. */
  reopen(): void {
    if (this.#open || platform.storage.get(OPEN_KEY) !== 'true' || SceneModel.mode.ranking?.isOpen) return
    if (SceneModel.mode.duel) this.dataUIHandler2()
    else if (!sameId(DBMgr.setting('CLOSE_STATISTICS'), UserModel.instance.curCheckpointId)) this.dataUIHandler()
  }

  /** Opens or closes the panel; a tap's choice is kept. In a ranked fight the ranking opens in its place. */
  dataUIHandler(tap?: TouchInfo): void {
    this.#point(!this.#open)
    slide(this._dataUI, { y: this.#y })
    if (tap) platform.storage.set(OPEN_KEY, String(this.#open))
    if (this.#open && SceneModel.mode.ranking && (tap || this.rank.isPreferred)) this.#showRanking(true)
  }

  dataUIHandler2(): void {
    this.#open = !this.#open
    slide(this._dataUI2, { x: this.#duelX })
    this._dataUI2.need('btn/btn_hd_jiantou').scaleX = this.#open ? 1 : -1
    platform.storage.set(OPEN_KEY, String(this.#open))
  }

  rankChangeHandler(): void {
    this.#showRanking(!this.rank.node.active)
    if (this._dataUI.active) this.#place(true)
  }

  /** Once the HUD is in: a ranked fight shows the ranking to players who have done enough to be in it. */
  initRankUI(): void {
    const { ranking } = SceneModel.mode
    if (!ranking) return
    const isPreferred = this.rank.isPreferred
    this.#showRanking(isPreferred)
    this.#place(isPreferred || ranking.isOpen === true)
    this.rank.load(ranking)
  }

  #showRanking(shown: boolean): void {
    this.rank.node.active = shown
    this._dataUI.active = !shown
  }

  #place(open: boolean): void {
    this.#point(open)
    stopTweens(this._dataUI)
    this._dataUI.y = this.#y
  }

  #point(open: boolean): void {
    this.#open = open
    this._dataUI.need('btn/btn_hd_jiantou').scaleY = open ? -1 : 1
  }

  get #y(): number {
    return PANEL.closedY - (this.#open ? this._dataUI.height : 0)
  }

  get #duelX(): number {
    return DUEL_PANEL.closedInset - stage.width / 2 + (this.#open ? DUEL_PANEL.way : 0)
  }
}
