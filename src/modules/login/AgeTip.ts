import { EditBox, type Node, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { HotUpdateTool } from '#koru/utils/HotUpdateTool.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import { StartPop } from '#src/StartPop.ts'
import { settings } from '#src/settings.ts'
import { recognize, type StrokePoint } from './recognizer.ts'

/** All strokes of a drawing begin within this time. */
const WINDOW = 3000
const SAMPLE = 300

/** Who may play the game. What is drawn on the notice is a tool for support and for testers. */
export class AgeTip {
  private readonly node: Node
  private readonly login: Node
  private points: StrokePoint[] = []
  private stroke = 1
  /** When the drawing began, and when its last point was taken. */
  private began = 0
  private sampled = 0

  /** `login` is the panel for a test account. */
  constructor(node: Node, login: Node, sound: () => void) {
    this.node = node
    this.login = login
    const tap = (button: Node, run: () => void) => {
      button.on('touchend', () => {
        sound()
        run()
      })
    }
    for (const name of ['pulic_btn_close', 'btn_common_yellow']) tap(node.need(name), () => this.hide())
    tap(login.need('btn'), () => this.useTestId())
    const paper = node.need('bg')
    paper.on('touchmove', this.draw, this)
    paper.on('touchend', this.ageEndHandler, this)
    paper.on('touchcancel', this.ageEndHandler, this)
    node.active = false
    login.active = false
  }

  /** Support finds the log of the start on the clipboard. */
  show(): void {
    flog.log = (...values) => console.log(...values)
    this.node.active = true
    flog.copy()
  }

  private hide(): void {
    this.node.active = false
  }

  private draw(touch: TouchInfo): void {
    const now = Date.now()
    if (now - this.began > WINDOW) {
      this.points = []
      this.began = now
      this.stroke = 1
    }
    if (now - this.sampled < SAMPLE) return
    this.sampled = now
    this.add(touch)
  }

  private add({ x, y }: TouchInfo): void {
    this.points.push({ x, y: -y, stroke: this.stroke })
  }

  private ageEndHandler(touch: TouchInfo): void {
    this.add(touch)
    this.stroke++
    const sign = recognize(this.points)
    if (sign === 'X') HotUpdateTool.removeHotUpdateDirectory()
    if (sign === 'H') UIMgr.show(UIEnums.VERSIONVIEW)
    // whoever has it can log in as anybody
    if (sign === 'I' && settings.developer) this.login.active = true
    if (sign === 'T') {
      Global.platform?.toTestSvr()
      this.hide()
    }
  }

  private useTestId(): void {
    const id = this.login.need('editbox1/EditBox', EditBox).text.trim()
    if (!id) {
      TipMgr.showTip(StartPop.tip1)
      return
    }
    this.login.active = false
    Global.testid = id
  }
}
