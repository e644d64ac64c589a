/*
 * Shows tables of pictures and effects as captioned grids, one hidden page per table. `Pictures`
 * reads a table and hands its keys to `Page` with a function that scales each picture into its
 * cell; `Page` works out the cell size and places the results. The effects page passes its own
 * `draw`, which ignores the room offered and uses a fixed scale.
 */
import type { Picture } from '#art/looks.ts'
import type { Piece } from '#engine'
import { Small } from '#kit'
import { pages, showcase } from '#src/dev/showcase.ts'

/**
 * The grid area leaves a margin of 10 on each side of the 1280 by 720 backdrop.
 */
const WIDTH = 1260
const HEIGHT = 700
const CAPTION_HEIGHT = 24

/** Spreads pieces over the screen, each over its name. `draw` gets the room that one may take. */
function Page(props: {
  name: string
  names: string[]
  columns: number
  draw(name: string, w: number, h: number): Piece
}) {
  const { name, names, columns, draw } = props
  // Nine names in 5 columns need 2 lines, so a cell is 252 by 350. An empty list makes the height
  // infinite, but then no cell is drawn with it.
  const [w, h] = [WIDTH / columns, HEIGHT / Math.ceil(names.length / columns)]
  return (
    <node name={name} active={false}>
      <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={1280} h={720} color="#78847e" />
      {names.map((one, i) => (
        <node x={((i % columns) + 0.5) * w - WIDTH / 2} y={HEIGHT / 2 - (Math.floor(i / columns) + 0.5) * h}>
          <node y={CAPTION_HEIGHT / 2}>{draw(one, w - 8, h - CAPTION_HEIGHT - 6)}</node>
          <Small on="ink" color="#ffffff" size={15} text={one} y={(CAPTION_HEIGHT - h) / 2 + 2} />
        </node>
      ))}
    </node>
  )
}

function Pictures({ name, columns }: { name: keyof typeof pages; columns: number }) {
  const pictures: Readonly<Record<string, Picture>> = pages[name]
  const draw = (one: string, w: number, h: number) => {
    // A picture without a size of its own counts as exactly filling the room. `Math.min(1, ...)`
    // shrinks but never enlarges: at 9 columns the room is 132 wide, so a picture 264 wide is
    // drawn at 0.5 or less.
    const { width = w, height = h } = pictures[one] ?? {}
    return <sprite src={`ui/dev#${one}`} scale={Math.min(1, w / width, h / height)} />
  }
  return <Page name={name} names={Object.keys(pictures)} columns={columns} draw={draw} />
}

/** All that the tables of `assets/art` can choose from. */
export default (
  <node>
    <Pictures name="looks" columns={9} />
    <Pictures name="motifs" columns={10} />
    <Pictures name="signs" columns={9} />
    <Pictures name="scenes" columns={4} />
    <Pictures name="places" columns={2} />
    <Page
      name="lights"
      names={Object.keys(showcase.effects)}
      columns={5}
      draw={name => <spine src={`effect/${name}`} animation="animation" loop scale={0.7} />}
    />
  </node>
)
