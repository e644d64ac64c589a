/*
 * Lists the layers of the running hunt twice, once narrowed to the grand prizes and once in full.
 * The layers and the current one come from the board that opens the window, and a newly loaded
 * board replaces them. A tap on a grand prize comes back as an event and scrolls the full list.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { HuntBoard, LayerEntry } from './messages.ts'
import { HUNT_TEMPLATE, type Layer, layerPlace, layersOf } from './rules.ts'

const GRAND_PRIZE = 1

/** What the end of each layer brings, with the grand prizes on top. */
export class ActivityTreasureHuntingLayerReward extends UIBase {
  private readonly grandPrizes = this.need('scrollview1', UIScrollView<LayerEntry>)
  private readonly allLayers = this.need('scrollView2', UIScrollView<LayerEntry>)
  private layers: readonly Layer[] = []
  private layerId = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ACTICITYTREASUREHUNTINGLAYERREWARD', this.takeBoard)
    this.hear('HUNTBOARDLOADED', board => {
      if (this.takeBoard(board)) this.showLayers()
    })
    this.hear('ACTTREASUREHUNTINGLAYERREWARDJUMP', this.jumpBehind)
    this.tap('blackBg', this.hide)
  }

  /**
   * Stores the state in any case, but answers false when no hunt is running, and the listener for
   * new boards then leaves the lists as they are.
   */
  private takeBoard({ layerId }: HuntBoard): boolean {
    const activity = ActivityModel.getTemplateCurActivity(HUNT_TEMPLATE)
    this.layers = layersOf(activity ?? 0)
    this.layerId = layerId
    return activity !== undefined
  }

  override start(): void {
    this.showLayers()
    const current = layerPlace(this.layers, this.layerId)
    // the list takes its entries with the next frame
    if (current > 0) this.scheduleOnce(() => this.allLayers.moveTo(current), 0.05)
  }

  private showLayers(): void {
    const entries = this.layers.map(thStoreyBase => ({ curLayerId: this.layerId, thStoreyBase }))
    this.grandPrizes.setDataList(entries.filter(({ thStoreyBase }) => thStoreyBase.show === GRAND_PRIZE))
    this.allLayers.setDataList(entries)
  }

  private jumpBehind({ thStoreyBase }: LayerEntry): void {
    const place = this.layers.findIndex(({ id }) => id === thStoreyBase.id)
    // Goes one entry past the tapped layer, but not beyond the end: of 10 layers, place 4 leads to
    // 5 and place 9 stays at 9.
    if (place >= 0) this.allLayers.moveTo(Math.min(place + 1, this.layers.length - 1))
  }
}
