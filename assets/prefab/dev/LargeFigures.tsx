import { heroes } from '#assets/data/heroes/index.ts'

const COLUMNS = 9
const [WIDTH, HEIGHT] = [140, 236]

/** Every hero as the hero window shows him: each must be told from the next at a glance, and by his myth. */
export default (
  <node>
    <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={1280} h={720} color="#78847e" />
    {heroes.map(({ key }, i) => (
      <spine
        src={`roleBig/${key}`}
        animation="wait"
        loop
        x={((i % COLUMNS) - (COLUMNS - 1) / 2) * WIDTH}
        y={(1 - Math.floor(i / COLUMNS)) * HEIGHT - 10}
        scale={0.37}
      />
    ))}
  </node>
)
