import type { Container } from 'pixi.js'
import { WebGLRenderer } from 'pixi.js'

/** Something that moves and is drawn. */
export interface Scene {
  readonly renderer: WebGLRenderer
  readonly root: Container
  move(frame: number): void
}

/** So small that software drawing takes little time: what counts is the script's. */
export async function smallRenderer(): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer()
  await renderer.init({ width: 64, height: 36, skipExtensionImports: true })
  return renderer
}

const FRAMES = 60
const pixel = new Uint8Array(4)
let frame = 0

/** Milliseconds of script for a frame: the mean of the middle half, without what the machine did in between. */
export function timeFrames({ renderer, root, move }: Scene): number {
  const times: number[] = []
  for (let i = 0; i < FRAMES; i++) {
    const began = performance.now()
    move(frame++)
    renderer.render({ container: root })
    times.push(performance.now() - began)
    // waits for the drawing, so that none of it gets into the next frame's figure
    renderer.gl.readPixels(0, 0, 1, 1, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, pixel)
  }
  const middle = times.sort((a, b) => a - b).slice(FRAMES / 4, (FRAMES * 3) / 4)
  return middle.reduce((sum, one) => sum + one, 0) / middle.length
}
