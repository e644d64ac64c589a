import { Node, platform, Skeleton, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { flog } from '#koru/utils/flog.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { resolveStep } from './resolveStep.ts'
import type { TaskGuideStep } from './StepKind.ts'

/** In a guidance it points into the windows, from under the toasts. */
const GUIDING_Z = 998
/** A hint is about the main screen itself, and lies under what opens there. */
const HINTING_Z = 0

/** The finger that leads from a "go" button to where the task is done, control by control. */
export class TaskGuide {
  readonly #screen: Node
  readonly #finger: Skeleton
  #titleFinger: Skeleton | undefined
  /** The current step and those after it; none while nobody is guided. */
  #steps: TaskGuideStep[] | undefined
  #target: Node | undefined

  constructor(screen: Node) {
    this.#screen = screen
    this.#finger = this.#makeFinger()
    MsgMgr.on('TASKGUIDE', this.#start, this)
    MsgMgr.on('TASKGUIDETARGET', this.#resolve, this)
    MsgMgr.on('TASKGUIDETARGETPATH', this.#advance, this)
    MsgMgr.on('FORCE_GUIDE', this.#end, this)
    MsgMgr.on('UNFORCE_GUIDE', this.#end, this)
    MsgMgr.on('TASKGUIDEIDLEENABLE', this.#hint, this)
    MsgMgr.on('TASKGUIDEIDLEDISABLE', () => this.#target || hide(this.#finger))
    MsgMgr.on('TIANDAOGUIDE', this.#hintAtTitle, this)
    MsgMgr.on('CLOSETIANDAOGUIDE', () => hide(this.#titleFinger))
    // windows also open without a touch
    stage.find(Layer.POP)?.on('children', () => hide(this.#titleFinger))
  }

  /** Points at the current step's control, or ends the guidance if there is none to see. */
  getTargetHandler(node: Node | undefined): void {
    // The hero list answers a moment later, by when the guidance may have ended.
    if (!this.#steps) return
    if (!node?.valid || !node.active) return void this.#cancel()
    this.#target = node
    // A window that has just opened may not have laid out its nodes yet, and one that is closing still hides the strip.
    TimeMgr.setTimeout(() => {
      if (!node.valid || !this.#steps) return
      if (node.activeInTree) place(this.#finger, node, 'animation3', GUIDING_Z)
      else this.#cancel()
    }, 0)
  }

  #start({ guide }: Row<'ItemsGetWayDB'>): void {
    this.#end()
    if (guide?.length) this.#steps = [...guide]
  }

  #resolve(): void {
    const [step] = this.#steps ?? []
    if (step) resolveStep(step, this)
  }

  #advance(tapped: Node): void {
    if (!this.#steps) return
    this.#steps.shift()
    if (!this.#steps.length || !isWithin(tapped, this.#target)) this.#cancel()
  }

  #cancel(): void {
    if (!this.#steps) return
    flog.log('任务指引结束')
    this.#end()
  }

  #end(): void {
    this.#steps = this.#target = undefined
    hide(this.#finger)
  }

  #hint(node: Node): void {
    if (this.#finger.node.active) return
    place(this.#finger, node, 'animation3', HINTING_Z)
    hide(this.#titleFinger)
  }

  #hintAtTitle(node: Node): void {
    const isKnown = platform.storage.get(`tianDaoGuide${UserModel.instance.uId}`)
    if (isKnown || stage.find(Layer.POP)?.children.length) return
    this.#titleFinger ??= this.#makeFinger()
    const finger = this.#titleFinger
    TimeMgr.setTimeout(() => node.valid && place(finger, node, 'animation', HINTING_Z), 0)
  }

  #makeFinger(): Skeleton {
    const finger = this.#screen.add(new Node('taskFinger'), stage.find(Layer.POP)?.index).use(Skeleton)
    hide(finger)
    ResMgr.loadSpine('effect/XinShouYinDao1', finger)
    return finger
  }
}

function place(finger: Skeleton, on: Node, animation: string, z: number): void {
  const { x, y, width, height } = on.box
  const at = finger.node.parent!.toLocal(on.toWorld(x + width / 2, y + height / 2))
  finger.node.place(at.x, at.y)
  finger.node.z = z
  finger.node.active = true
  finger.setAnimation(0, animation, true)
}

function hide(finger: Skeleton | undefined): void {
  if (finger) finger.node.active = false
}

/** A touch on a part of the control counts as one on the control. */
function isWithin(node: Node | undefined, control: Node | undefined): boolean {
  return node !== undefined && (node === control || isWithin(node.parent, control))
}
