import {
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  type RenderPipe,
  type Texture,
  ViewContainer,
} from 'pixi.js'
import type { Node } from '#engine'
import './batcher.ts'
import { corners, type Mesh } from './mesh.ts'
import { Part } from './Part.ts'
import type { Lease } from './Pool.ts'

/** What PixiJS has of one node: its place, and the parts of which its picture, text or figure consists. */
export class View extends ViewContainer {
  override readonly renderPipeId = 'view'
  readonly batched = true
  parts: Part[] = []
  readonly node: Node
  /** The shape of its mask. */
  clip: View | undefined
  /** The node's colour at the last drawing. */
  shownColor = ''
  scaled = false
  /** The batches have to be built anew: more, fewer or other parts than they know. */
  restructured = true
  /** What this drawing lacks until it is loaded or painted. */
  coming: Promise<void>[] = []
  #drawn = 0
  #held: Lease<unknown>[] = []

  constructor(node: Node) {
    super({})
    this.node = node
    this.allowChildren = true
  }

  /** Draws all parts anew; what the last drawing held is given back after it. */
  draw(run: () => void): void {
    const before = this.#held
    this.#held = []
    this.coming = []
    this.#drawn = 0
    run()
    if (this.parts.length > this.#drawn) {
      this.parts.length = this.#drawn
      this.restructured = true
    }
    for (const lease of before) lease.give()
    this.onViewUpdate()
  }

  /** Keeps something shared for as long as this drawing shows. */
  hold<T>(lease: Lease<T>): T {
    this.#held.push(lease)
    return lease.value
  }

  /** Adds a part in front of the others. */
  put(texture: Texture, mesh: Mesh, additive = false): Part {
    const part = this.#next(texture, mesh.indices, additive) ?? this.#add(new Part(this, texture, mesh, additive))
    part.positions = mesh.positions
    part.uvs = mesh.uvs
    return part
  }

  /** Adds a part of four corners; the caller writes where they lie. */
  putCorners(texture: Texture, uvs: Float32Array, additive: boolean): Part {
    const known = this.#next(texture, corners, additive)
    if (!known) {
      const mesh = { positions: new Float32Array(8), uvs, indices: corners }
      return this.#add(new Part(this, texture, mesh, additive))
    }
    known.uvs = uvs
    return known
  }

  /** The part that was drawn here last time, if it is of the same build. */
  #next(texture: Texture, indices: number[], additive: boolean): Part | undefined {
    const part = this.parts[this.#drawn]
    if (!part || part.indices !== indices || (part.blendMode === 'add') !== additive) return undefined
    this.#drawn++
    part.texture = texture
    return part
  }

  #add(part: Part): Part {
    this.parts[this.#drawn++] = part
    this.restructured = true
    return part
  }

  /** Nobody asks for it: hit tests and sizes are the engine's. */
  protected override updateBounds(): void {}

  override destroy(): void {
    for (const lease of this.#held) lease.give()
    this.#held = []
    this.parts = []
    super.destroy()
  }
}

/** Hands the parts of the views to the batcher. */
class ViewPipe implements RenderPipe<View> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'view' } as const
  readonly #renderer: Renderer

  constructor(renderer: Renderer) {
    this.#renderer = renderer
  }

  addRenderable(view: View, instructions: InstructionSet): void {
    const { batch } = this.#renderer.renderPipes
    view.restructured = false
    for (const part of view.parts) batch.addToBatch(part, instructions)
  }

  /** Whether the batches have to be built anew. */
  validateRenderable(view: View): boolean {
    // what is hidden joins when it shows, and that builds them anew anyway
    if (view.globalDisplayStatus < 7) return false
    if (view.restructured) return true
    for (const part of view.parts) if (!part._batcher.checkAndUpdateTexture(part, part.texture)) return true
    return false
  }

  updateRenderable(view: View): void {
    for (const part of view.parts) part._batcher.updateElement(part)
  }

  destroy(): void {}
}

extensions.add(ViewPipe)
