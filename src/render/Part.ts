import type { Batch, BatchableMeshElement, Batcher, BLEND_MODES, Texture } from 'pixi.js'
import type { Mesh } from './mesh.ts'
import type { View } from './View.ts'

/** One picture, or a piece of one, that a node shows. Everything on the screen consists of these. */
export class Part implements BatchableMeshElement {
  readonly view: View
  texture: Texture
  positions: Float32Array
  uvs: Float32Array
  readonly indices: number[]
  readonly attributeSize: number
  readonly indexSize: number
  readonly blendMode: BLEND_MODES
  /** 0xbbggrr */
  tint = 0xffffff
  opacity = 1
  /** Of each corner, where they differ. */
  fades: Float32Array | undefined
  grey = false
  /** Colour that covers the picture, 0xaabbggrr; the alpha says how much. */
  cover = 0
  /** Lies on whole pixels while it is upright, so that it is not blurred. */
  snaps = true

  readonly batcherName = 'part'
  readonly topology = 'triangle-list'
  readonly packAsQuad = false
  readonly indexOffset = 0
  readonly attributeOffset = 0
  // the batcher keeps its notes in these
  _textureId = 0
  _attributeStart = 0
  _indexStart = 0
  declare _batcher: Batcher
  declare _batch: Batch

  constructor(view: View, texture: Texture, mesh: Mesh, additive: boolean) {
    this.view = view
    this.texture = texture
    this.positions = mesh.positions
    this.uvs = mesh.uvs
    this.indices = mesh.indices
    this.attributeSize = mesh.positions.length / 2
    this.indexSize = mesh.indices.length
    this.blendMode = additive ? 'add' : 'normal'
  }
}
