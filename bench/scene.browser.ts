import { Container, Sprite as PlainSprite, Text } from 'pixi.js'
import { Label, type Look, Node, Sprite, SpriteFrame, stage } from '#engine'
import { copyChanges, watch } from '#src/render/scene.ts'
import { compare, type Scene, smallRenderer, textureOf } from './frames.ts'
import 'pixi.js/text'

const SPRITES = 1000
const LABELS = 200
const PICTURES = 20

/** Where sprite `i` stands in a frame. */
const place = (i: number, frame: number) => ({
  x: (i * 37) % 1280,
  y: ((i * 91) % 720) + 20 * Math.sin(frame / 10 + i),
})
const text = (i: number) => `第${i}名 ${i * 7}`
const look = (i: number): Look => ({ kind: 'button', color: '#3d8572', text: String(i) })

/** All sprites stand in the first frame; then the second half of them moves. */
function moveAll(frame: number, put: (i: number, x: number, y: number) => void): void {
  for (let i = frame > 0 ? SPRITES / 2 : 0; i < SPRITES; i++) {
    const { x, y } = place(i, frame)
    put(i, x, y)
  }
}

async function ours(): Promise<Scene> {
  const renderer = await smallRenderer()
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
  const root = new Container({ scale: 0.05 })
  root.addChild(watch(stage.root))
  moveAll(0, (i, x, y) => nodes[i]!.place(x, y))
  return {
    renderer,
    root,
    move(frame) {
      moveAll(frame, (i, x, y) => nodes[i]!.place(x, y))
      copyChanges()
    },
  }
}

async function plain(): Promise<Scene> {
  const renderer = await smallRenderer()
  const root = new Container({ scale: 0.05 })
  const pictures = Array.from({ length: PICTURES }, (_, i) => textureOf(look(i), 60, 40))
  const sprites = Array.from({ length: SPRITES }, (_, i) => {
    const sprite = root.addChild(new PlainSprite(pictures[i % PICTURES]))
    sprite.anchor.set(0.5)
    return sprite
  })
  for (let i = 0; i < LABELS; i++) {
    const label = root.addChild(new Text({ text: text(i), style: { fontSize: 20, fill: '#ffffff' } }))
    label.anchor.set(0.5)
    label.position.set(place(i, 0).x, place(i, 0).y)
  }
  moveAll(0, (i, x, y) => sprites[i]!.position.set(x, y))
  return { renderer, root, move: frame => moveAll(frame, (i, x, y) => sprites[i]!.position.set(x, y)) }
}

export default compare(
  `${SPRITES} sprites, half of them moving, and ${LABELS} labels`,
  ['plain PixiJS', plain()],
  ['our engine', ours()],
)
