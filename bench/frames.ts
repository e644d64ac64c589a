import { type Container, Texture, WebGLRenderer } from 'pixi.js'
import { paint } from '#art/paint/index.ts'
import type { Look } from '#engine'
import type { Bench } from '#src/dev/contract.ts'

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

/** Milliseconds of script for one frame. */
export function timeFrame({ renderer, root, move }: Scene): number {
  const began = performance.now()
  move(frame++)
  renderer.render({ container: root })
  const time = performance.now() - began
  // waits for the drawing, so that none of it gets into the next frame's figure
  renderer.gl.readPixels(0, 0, 1, 1, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, pixel)
  return time
}

/** The mean of the middle half of some frames, without what the machine did in between. */
export function timeFrames(scene: Scene): number {
  const times = Array.from({ length: FRAMES }, () => timeFrame(scene))
  const middle = times.sort((a, b) => a - b).slice(FRAMES / 4, (FRAMES * 3) / 4)
  return middle.reduce((sum, one) => sum + one, 0) / middle.length
}

/** The picture that our engine draws for a look, for the scene in plain PixiJS. */
export function textureOf(look: Look, width: number, height: number): Texture {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  const context = canvas.getContext('2d')
  if (context) paint(look, width, height, context)
  return Texture.from(canvas)
}

/** The same scene built twice, the plain one first; both have run once before anything counts. */
export function compare(
  name: string,
  plain: [what: string, Promise<Scene>],
  ours: [what: string, Promise<Scene>],
): Bench {
  let warm = false
  return {
    name,
    rounds: 15,
    async run() {
      const scenes = [
        { what: plain[0], scene: await plain[1] },
        { what: ours[0], scene: await ours[1] },
      ]
      if (!warm) for (const { scene } of scenes) timeFrames(scene)
      warm = true
      return scenes.map(({ what, scene }) => ({ what, value: timeFrames(scene), unit: 'ms/frame' }))
    },
  }
}
