/*
 * Keeps one trail for each moving node and drives them all from a single interval timer, which
 * runs only while there are trails. Starting a trail takes a first picture at once; each tick then
 * ages the pictures, retires those that are over and takes new ones while the trail has life left.
 * Retired pictures go to a pool that all trails share, and one camera renders every picture.
 */
import { Camera, Node, stage } from '#engine'
import type { TimerId } from '#koru/ticker/TimeMgr.ts'
import { Shadow } from './Shadow.ts'

/** As often as the platform allows. */
const TICK_MS = 1

/** The afterimages of one node. Times are seconds of the wall clock. */
interface Trail {
  node: Node
  parent: Node
  /** For how long new afterimages are made, and how long each lasts. */
  life: number
  shadowLife: number
  /** Between two afterimages, and until the next. */
  cd: number
  curCd: number
  startOpacity: number
  opacitySpeed: number
  shadows: Shadow[]
}

/** Leaves fading pictures of moving nodes behind them. */
export class DBShadowModel {
  static readonly CAMERA_ORTHO_SIZE_OFFSET = 600
  static readonly instance = new DBShadowModel()

  readonly #trails = new Map<Node, Trail>()
  readonly #pool: Shadow[] = []
  #camera: Camera | undefined
  #timer: TimerId | undefined
  #lastTick = 0

  /** Starts the afterimages of a node in `parent`, or gives them new times. */
  makeShadow(
    node: Node,
    life: number,
    shadowLife: number,
    parent: Node,
    startOpacity = 255,
    opacitySpeed = -255,
    cd = 0.1,
  ): void {
    if (!node.valid || !node.parent) return
    // A restarted node keeps the pictures it already has, so they fade on by their old values
    // while new ones follow the new times.
    const shadows = this.#trails.get(node)?.shadows ?? []
    const trail = { node, parent, life, shadowLife, cd, curCd: cd, startOpacity, opacitySpeed, shadows }
    this.#trails.set(node, trail)
    if (this.#timer === undefined) {
      // Without this reset, the first tick after a pause would count the whole pause as elapsed
      // time.
      this.#lastTick = Date.now()
      this.#timer = setInterval(() => this.#tick(), TICK_MS)
    }
    this.#addShadow(trail)
  }

  stopShadow(node: Node): void {
    for (const shadow of this.#trails.get(node)?.shadows ?? []) this.#retire(shadow)
    this.#trails.delete(node)
    if (this.#trails.size) return
    clearInterval(this.#timer)
    this.#timer = undefined
  }

  /** Nodes are their own ids here. */
  stopuuid(id: Node): void {
    this.stopShadow(id)
  }

  #tick(): void {
    const seconds = (Date.now() - this.#lastTick) / 1000
    this.#lastTick = Date.now()
    for (const trail of this.#trails.values()) {
      for (const shadow of trail.shadows) shadow.age(seconds)
      while (trail.shadows[0]?.isOver) this.#retire(trail.shadows.shift())
      // A node without a parent gets no new pictures, but its trail stays until the last one has
      // faded.
      trail.life = trail.node.parent ? trail.life - seconds : 0
      trail.curCd -= seconds
      if (trail.curCd <= 0) {
        // Starts a full interval again instead of catching up: with a `cd` of 0.1, a tick that
        // comes 0.35 seconds late still adds one picture.
        trail.curCd = trail.cd
        this.#addShadow(trail)
      }
      if (trail.life <= 0 && !trail.shadows.length) this.stopShadow(trail.node)
    }
  }

  #addShadow({ node, parent, life, shadowLife, startOpacity, opacitySpeed, shadows }: Trail): void {
    if (life <= 0 || !parent.valid) return
    const { box } = node
    const middle = node.toWorld(box.x + box.width / 2, box.y + box.height / 2)
    const shadow = this.#pool.pop() ?? new Shadow()
    const size = 2 * DBShadowModel.CAMERA_ORTHO_SIZE_OFFSET
    shadow.init(shadowLife, startOpacity, opacitySpeed, box.width, box.height)
    shadow.renderTexture.initWithSize(size, size)
    const camera = this.#cameraAt(middle.x, middle.y)
    camera.targetTexture = shadow.renderTexture
    camera.render(node)
    const { x, y } = parent.toLocal(middle)
    parent.add(shadow).place(x, y)
    shadows.push(shadow)
  }

  #cameraAt(worldX: number, worldY: number): Camera {
    if (!this.#camera?.valid) {
      const orthoSize = DBShadowModel.CAMERA_ORTHO_SIZE_OFFSET
      this.#camera = stage.canvas.add(new Node('shadowCamera')).use(Camera, { orthoSize })
    }
    // The camera is a child of the canvas, so the canvas position is taken off the world position.
    this.#camera.node.place(worldX - stage.canvas.x, worldY - stage.canvas.y)
    return this.#camera
  }

  #retire(shadow: Shadow | undefined): void {
    // Pictures that are no longer valid are dropped, so the pool takes in only usable ones.
    if (!shadow?.valid) return
    shadow.detach()
    this.#pool.push(shadow)
  }
}
