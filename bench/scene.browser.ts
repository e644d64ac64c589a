/*
 * Builds the yardstick scene of plainScene.ts with the engine's own nodes and compares the two
 * frame by frame. Both take numbers, pictures, texts and places from the same helpers, so the
 * difference lies in the engine's way of drawing them. A change to one scene must be made in the
 * other too.
 */
import { Container } from 'pixi.js'
import { Label, Node, Sprite, SpriteFrame, stage } from '#engine'
import { copyChanges, watch } from '#src/render/scene.ts'
import { compare, type Scene, smallRenderer } from './frames.ts'
import { LABELS, look, moveAll, PICTURES, place, plain, SPRITES, text } from './plainScene.ts'

async function ours(): Promise<Scene> {
  const renderer = await smallRenderer()
  const frames = Array.from(
    { length: PICTURES },
    (_, i) => new SpriteFrame(`bench#${i}`, { width: 60, height: 40, look: look(i) }),
  )
  const nodes = Array.from({ length: SPRITES }, (_, i) => {
    const node = stage.root.add(new Node())
    // The sprites share the pictures in turn: sprite 23 shows picture 3.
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
      // Carries the moved nodes over to the PixiJS tree before it is drawn. The plain scene needs
      // no such step, as it moves PixiJS sprites directly.
      copyChanges()
    },
  }
}

export default compare(
  `${SPRITES} sprites, half of them moving, and ${LABELS} labels`,
  ['plain PixiJS', plain()],
  ['our engine', ours()],
)
