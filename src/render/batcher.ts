/*
 * Turns parts into vertices for PixiJS's batching and registers the batcher as soon as the module
 * loads. For a part, packAttributes gets the word where its corners start, moves them by the
 * view's group transform and writes them in the layout that PartGeometry declares. Colour, flags
 * and cover travel with each corner instead of in uniforms, so parts that differ in them can still
 * share a draw call.
 */
import { Batcher, type BatcherOptions, Buffer, BufferUsage, ExtensionType, extensions, Geometry } from 'pixi.js'
import type { Part } from './Part.ts'
import { PartShader } from './shader.ts'

/** 32-bit words of a corner: x, y, u, v, colour, picture and flags, cover. */
const WORDS = 7

class PartGeometry extends Geometry {
  constructor() {
    const buffer = new Buffer({
      data: new Float32Array(1),
      usage: BufferUsage.VERTEX | BufferUsage.COPY_DST,
      shrinkToFit: false,
    })
    // Stride and offset count bytes, four to a word: word 6 starts at byte 24 of 28. The order has
    // to match what packAttributes writes.
    const at = (word: number) => ({ buffer, stride: WORDS * 4, offset: word * 4 })
    super({
      attributes: {
        aPosition: { ...at(0), format: 'float32x2' },
        aUV: { ...at(2), format: 'float32x2' },
        aColor: { ...at(4), format: 'unorm8x4' },
        aFlagsAndTexture: { ...at(5), format: 'uint16x2' },
        aCover: { ...at(6), format: 'unorm8x4' },
      },
      indexBuffer: new Buffer({
        data: new Uint32Array(1),
        usage: BufferUsage.INDEX | BufferUsage.COPY_DST,
        shrinkToFit: false,
      }),
    })
  }
}

const shaders = new Map<number, PartShader>()

function shaderFor(maxTextures: number): PartShader {
  const shader = shaders.get(maxTextures) ?? new PartShader(maxTextures)
  shaders.set(maxTextures, shader)
  return shader
}

/**
 * Mirrored scales count too: -1.0005 passes, 1.002 does not.
 */
const one = (scale: number) => Math.abs(Math.abs(scale) - 1) < 1e-3

/** Writes the parts' corners for the graphics card: those of all nodes that can be drawn in one go lie in one list. */
class PartBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'part' } as const
  name = 'part'
  protected vertexSize = WORDS
  geometry: Geometry = new PartGeometry()
  shader: PartShader

  constructor(options: BatcherOptions) {
    super(options)
    this.shader = shaderFor(options.maxTextures)
  }

  packAttributes(part: Part, floats: Float32Array, words: Uint32Array, index: number, texture: number): void {
    const { view, positions, uvs, cover, attributeSize } = part
    const { a, b, c, d, tx, ty } = view.groupTransform
    const alpha = (view.groupAlpha * part.opacity * 255 + 0.5) | 0
    // From an alpha of 128 on, the shift sets the sign bit; the unsigned shift by 0 turns the word
    // positive again.
    const color = ((alpha << 24) | part.tint) >>> 0
    const snap = part.snaps && b === 0 && c === 0 && one(a) && one(d)
    // The texture fills the upper 16 bits: texture 3, grey and not snapped, gives 0x30002.
    const flags = (texture << 16) | (part.grey ? 2 : 0) | (snap ? 1 : 0)
    let at = index
    for (let i = 0; i < attributeSize; i++) {
      const x = positions[i * 2]!
      const y = positions[i * 2 + 1]!
      floats[at] = a * x + c * y + tx
      floats[at + 1] = b * x + d * y + ty
      floats[at + 2] = uvs[i * 2]!
      floats[at + 3] = uvs[i * 2 + 1]!
      words[at + 4] = color
      words[at + 5] = flags
      words[at + 6] = cover
      at += WORDS
    }
    // Has to follow the loop, as it overwrites the colour words written there, one for each share.
    if (part.fades) fade(part.fades, words, index + 4, alpha, part.tint)
  }

  /** For PixiJS's own pictures, of which there are none here. */
  packQuadAttributes(): void {}
}

function fade(fades: Float32Array, words: Uint32Array, from: number, alpha: number, tint: number): void {
  fades.forEach((share, i) => {
    words[from + i * WORDS] = ((Math.round(alpha * share) << 24) | tint) >>> 0
  })
}

extensions.add(PartBatcher)
