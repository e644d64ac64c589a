/*
 * Compares scrolling a long list of the game's item cells with the same list built from plain
 * PixiJS sprites and texts. Both scenes share the layout, the counts and the scrolling, so they
 * differ in how a cell is made and updated. Building starts for both as the module loads, and the
 * comparison awaits them before it times any frame.
 */
import { Container, Sprite as PlainSprite, Text } from 'pixi.js'
import { ItemView } from '#common/ItemView.ts'
import { assets, Node, stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { copyChanges, watch } from '#src/render/scene.ts'
import { useSources } from '#src/sources.ts'
import { compare, type Scene, smallRenderer, textureOf } from './frames.ts'
import '#src/render/batcher.ts'
import 'pixi.js/text'

const CELLS = 500
/** Cells that show another item in each frame, as many as a fast finger brings into a list. */
const NEW = 10
const COUNTS = 200

/**
 * Twelve cells to a row, 100 apart: cell 13 stands at x 100, y 100.
 */
const place = (i: number) => ({ x: (i % 12) * 100, y: Math.floor(i / 12) * 100 })
/**
 * Between 2 and 201. Since 7 and 200 share no factor, 200 neighbouring items all have different
 * counts; item 30 gets 12.
 */
const count = (i: number) => 2 + ((i * 7) % COUNTS)

/** One frame of scrolling: the whole list moves, and some of its cells show something else. */
function scroll(frame: number, move: (y: number) => void, bind: (cell: number, item: number) => void): void {
  // Moves by 20 a frame up to 1180, then starts again at 0.
  move(20 * (frame % 60))
  // Frame 3 binds cells 30 to 39 to items 3 to 12. After 50 frames it is cell 0's turn again, now
  // with item 50, so the cell really has to change.
  for (let i = 0; i < NEW; i++) bind((frame * NEW + i) % CELLS, frame + i)
}

async function ours(): Promise<Scene> {
  ResMgr.init()
  useSources()
  await new Promise(done => assets.load('bytes', 'data/db', done))
  DBMgr.parse()
  // money and materials: a frame, a picture and a count
  const items = Object.values(DBMgr.data.itemsDB).filter(({ type }) => type <= 2)
  const renderer = await smallRenderer()
  const list = stage.root.add(new Node())
  const cells = Array.from({ length: CELLS }, () => list.add(ItemView.create()))
  // Item numbers grow with the frames, so they wrap around the list of items.
  const bind = (i: number, item: number) => {
    const cell = cells[i]!
    cell.id = items[item % items.length]!.id
    cell.num = count(item)
  }
  for (const [i, cell] of cells.entries()) {
    cell.place(place(i).x, place(i).y)
    bind(i, i)
  }
  const root = new Container({ scale: 0.05 })
  root.addChild(watch(stage.root))
  return {
    renderer,
    root,
    move(frame) {
      scroll(frame, y => (list.y = y), bind)
      // The step has to come first, so that the copying finds this frame's changes.
      stage.step()
      copyChanges()
    },
  }
}

async function plain(): Promise<Scene> {
  const renderer = await smallRenderer()
  // Six frame colours, from #008572 to #558572, and below them thirty pictures. They are drawn
  // once, so binding a cell only swaps textures and sets a text.
  const frames = Array.from({ length: 6 }, (_, i) => textureOf({ kind: 'cell', color: `#${i}${i}8572` }, 86, 86))
  const pictures = Array.from({ length: 30 }, (_, i) =>
    textureOf({ kind: 'item', color: '#3d8572', variant: i }, 86, 86),
  )
  const root = new Container({ scale: 0.05 })
  const list = root.addChild(new Container())
  const cells = Array.from({ length: CELLS }, (_, i) => {
    const cell = list.addChild(new Container())
    cell.position.set(place(i).x, place(i).y)
    const text = new Text({ style: { fontSize: 16, fill: '#ffffff', stroke: { color: '#000000', width: 2 } } })
    return {
      frame: cell.addChild(new PlainSprite()),
      icon: cell.addChild(new PlainSprite()),
      text: cell.addChild(text),
    }
  })
  const bind = (i: number, item: number) => {
    const { frame, icon, text } = cells[i]!
    frame.texture = frames[item % frames.length]!
    icon.texture = pictures[item % pictures.length]!
    text.text = count(item)
  }
  // Each cell shows something before the first frame, as in the other scene.
  for (const i of cells.keys()) bind(i, i)
  return { renderer, root, move: frame => scroll(frame, y => (list.y = y), bind) }
}

export default compare(
  `${CELLS} item cells scrolled, ${NEW} of them bound anew in each frame`,
  ['plain sprites and texts', plain()],
  ['item cells', ours()],
)
