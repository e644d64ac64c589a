import { Container, Sprite as PlainSprite, Text, Texture, WebGLRenderer } from 'pixi.js'
import { Label, type Look, Node, Sprite, SpriteFrame, stage } from '#engine'
import type { Bench } from '../src/dev/contract.ts'
import { paint } from '../src/render/paint/index.ts'
import { copyChanges, watch } from '../src/render/scene.ts'
import '../src/render/batcher.ts'
import 'pixi.js/text'

const SPRITES = 1000
const LABELS = 200
const PICTURES = 20
const FRAMES = 60

/** Where sprite `i` stands in a frame. */
const place = (i: number, frame: number) => ({
  x: (i * 37) % 1280,
  y: ((i * 91) % 720) + 20 * Math.sin(frame / 10 + i),
})
const text = (i: number) => `第${i}名 ${i * 7}`
const look = (i: number): Look => ({ kind: 'button', color: '#3d8572', text: String(i) })

interface Contest {
  readonly renderer: WebGLRenderer
  readonly scene: Container
  move(frame: number): void
}

/** So small that software drawing does not get into the figures: what counts is the script's time. */
async function makeRenderer(): Promise<WebGLRenderer> {
  const renderer = new WebGLRenderer()
  await renderer.init({ width: 64, height: 36, skipExtensionImports: true })
  return renderer
}

async function ours(): Promise<Contest> {
  const renderer = await makeRenderer()
  const frames = Array.from(
    { length: PICTURES },
    (_, i) => new SpriteFrame(`bench#${i}`, { width: 60, height: 40, look: look(i) }),
  )
  const nodes = Array.from({ length: SPRITES }, (_, i) => {
    const node = stage.root.add(new Node())
    node.use(Sprite).frame = frames[i % PICTURES]
    return node
  })
  for (let i = 0; i < LABELS; i++) {
    const node = stage.root.add(new Node())
    node.use(Label, { text: text(i), size: 20 })
    node.place(place(i, 0).x, place(i, 0).y)
  }
  const scene = new Container({ scale: 0.05 })
  scene.addChild(watch(stage.root))
  return {
    renderer,
    scene,
    move(frame) {
      for (let i = frame ? SPRITES / 2 : 0; i < SPRITES; i++) {
        const { x, y } = place(i, frame)
        nodes[i]!.place(x, y)
      }
      copyChanges()
    },
  }
}

function paintedTexture(look: Look): Texture {
  const canvas = document.createElement('canvas')
  canvas.width = 60
  canvas.height = 40
  const context = canvas.getContext('2d')
  if (context) paint(look, 60, 40, context)
  return Texture.from(canvas)
}

async function plain(): Promise<Contest> {
  const renderer = await makeRenderer()
  const scene = new Container({ scale: 0.05 })
  const pictures = Array.from({ length: PICTURES }, (_, i) => paintedTexture(look(i)))
  const sprites = Array.from({ length: SPRITES }, (_, i) => {
    const sprite = scene.addChild(new PlainSprite(pictures[i % PICTURES]))
    sprite.anchor.set(0.5)
    return sprite
  })
  for (let i = 0; i < LABELS; i++) {
    const label = scene.addChild(new Text({ text: text(i), style: { fontSize: 20, fill: '#ffffff' } }))
    label.anchor.set(0.5)
    label.position.set(place(i, 0).x, place(i, 0).y)
  }
  return {
    renderer,
    scene,
    move(frame) {
      for (let i = frame ? SPRITES / 2 : 0; i < SPRITES; i++) {
        const { x, y } = place(i, frame)
        sprites[i]!.position.set(x, y)
      }
    },
  }
}

let frame = 0
const pixel = new Uint8Array(4)

/** Milliseconds of script for each frame. */
function time({ renderer, scene, move }: Contest): number {
  let sum = 0
  for (let i = 0; i < FRAMES; i++) {
    const began = performance.now()
    move(frame++)
    renderer.render({ container: scene })
    sum += performance.now() - began
    // waits for the drawing, so that none of it gets into the next frame's figure
    renderer.gl.readPixels(0, 0, 1, 1, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, pixel)
  }
  return sum / FRAMES
}

const contests = Promise.all([plain(), ours()])

export default {
  name: `${SPRITES} sprites, half of them moving, and ${LABELS} labels`,
  rounds: 15,
  async run() {
    const [theirs, mine] = await contests
    if (!frame) for (const contest of [theirs, mine]) time(contest)
    return [
      { what: 'plain PixiJS', value: time(theirs), unit: 'ms/frame' },
      { what: 'our engine', value: time(mine), unit: 'ms/frame' },
    ]
  },
} satisfies Bench
