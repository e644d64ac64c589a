/*
 * Spreads the large figures of heroes, and of creatures followed by monsters, over pages of three
 * lines. The pages start inactive and are numbered from 1, so their names run `heroes1`,
 * `monsters1`, `monsters2` and so on.
 */
import { heroes } from '#assets/data/heroes/index.ts'
import { creatures } from '#assets/role/creatures.ts'
import { monsters } from '#assets/role/monsters.ts'

const ROWS = 3
const HEIGHT = 236

const WIDTH = 1260

const pages = (name: string, keys: readonly string[], columns: number, scale: number) =>
  Array.from({ length: Math.ceil(keys.length / columns / ROWS) }, (_, page) => (
    <node name={`${name}${page + 1}`} active={false}>
      {keys.slice(page * columns * ROWS, (page + 1) * columns * ROWS).map((key, i) => (
        <spine
          src={`roleBig/${key}`}
          animation="wait"
          loop
          x={((i % columns) - (columns - 1) / 2) * (WIDTH / columns)}
          y={(1 - Math.floor(i / columns)) * HEIGHT - 10}
          scale={scale}
        />
      ))}
    </node>
  ))

/** Everybody who is drawn large: each must be told from the next at a glance, and by his myth. */
export default (
  <node>
    <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={1280} h={720} color="#78847e" />
    {pages(
      'heroes',
      heroes.map(({ key }) => key),
      9,
      0.37,
    )}
    {pages('monsters', [...Object.keys(creatures), ...Object.keys(monsters)], 5, 0.31)}
  </node>
)
