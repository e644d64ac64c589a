/*
 * Shows a mission's dialogue one line at a time, with up to two figures and text that types
 * itself. `dValue` picks the scene: the talk before ends by opening the mission window, the talk
 * after by showing what is in `awardMap`. `showLine` draws a line, and `onTap` follows `nextID`
 * until the talk is over. The scene is worked out anew at each use, so `dValue` must not change
 * while the window is open.
 */
import { Label, type Node, Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { Typewriter } from '#modules/plot/Typewriter.ts'
import { num, WHOLE } from '#utils/num.ts'
import type { WorldEvent } from './WorldMapScene.ts'

type Line = Row<'WorldDispatchDB'>

const Scene = { BEFORE: 1, AFTER: 2 } as const
/** Value of `way` for a line that nobody says. */
const NARRATED = 2
const DIMMED = '#666666'

/** What is said before a mission, and after it has been paid. */
export class WorldPlot extends UIBase {
  protected override undisturbed = true
  private readonly words = this.need('talk/words', Typewriter)
  private event!: WorldEvent
  private line: Line | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDPLOT', event => {
      this.event = event
      // Starts at the first line of the scene; an event or scene without lines gives undefined.
      this.showLine(DBMgr.WorldDispatchMap[event.eventId]?.[this.scene]?.[0])
      // a mission about which nothing is said goes on at once
      if (!this.line) this.endScene()
      return !!this.line
    })
    this.tap('talk', this.onTap)
  }

  private get scene(): number {
    return this.event.dValue > 0 ? Scene.AFTER : Scene.BEFORE
  }

  private showLine(line: Line | undefined): void {
    this.line = line
    if (!line) return
    const isNarrated = line.way === NARRATED
    for (const side of [1, 2] as const) {
      // A narrated line dims both sides, so neither figure gets a name or a speaker's mark.
      // Otherwise each side follows its own flag.
      const isDimmed = isNarrated || line[`dustLaying${side}`] === 1
      const figure = this.need(`talk/role${side}`)
      this.showFigure(figure, line, side)
      figure.color = isDimmed ? DIMMED : '#ffffff'
      const isSpeaking = figure.active && !isDimmed
      this.need(`talk/dk_jqdh_dibumz${side}`).active = isSpeaking
      const name = this.need(`talk/name${side}`, Label)
      name.node.active = isSpeaking
      name.text = line.Name
    }
    this.words.type(line.Content[0] ?? '', 0)
  }

  private showFigure(figure: Node, line: Line, side: 1 | 2): void {
    const drawing = line[`verticalDrawing${side}`]
    figure.active = drawing !== ''
    if (!drawing) return
    const [x, y] = line[`Position${side}`]
    // The zoom is given in parts of `WHOLE`, so half of it gives 0.5. A zoom of 0 would make the
    // figure vanish and counts as full size instead.
    const scale = line[`zoomIn${side}`] / WHOLE || 1
    figure.place(num(x), num(y))
    // A negative horizontal scale mirrors the figure: at 0.5 it gets -0.5 when `Towards` is not
    // set.
    figure.scaleX = line[`Towards${side}`] ? scale : -scale
    figure.scaleY = scale
    const skeleton = figure.need('', Skeleton)
    const path = `roleBig/${drawing}`
    // A figure that stays for several lines is not loaded again, so its animation runs on without
    // a jump.
    if (skeleton.src !== path) ResMgr.loadSpine(path, skeleton, () => skeleton.setAnimation(0, 'animation', true))
  }

  private onTap(): void {
    // A tap during typing only completes the text; the next one moves on.
    if (this.words.finish()) return
    // `end` stops the talk even if a successor is given. A line whose successor has no row ends it
    // as well.
    const next = this.line?.end ? undefined : DBMgr.data.WorldDispatchDB[this.line?.nextID[0] ?? '']
    if (next) this.showLine(next)
    else {
      this.endScene()
      this.hide()
    }
  }

  private endScene(): void {
    const { event } = this
    if (this.scene === Scene.BEFORE) UIMgr.dispatch(UIEnums.WOLRDPATCH, 'WOLRDPATCH', event)
    else if (event.awardMap) TipMgr.modifyRewardDataTip(event.awardMap)
  }

  override hide(): void {
    this.words.stop()
    super.hide()
  }
}
