import { heroes } from '#assets/data/heroes/index.ts'
import { Small } from '#kit'

const COLUMNS = 9
const [WIDTH, HEIGHT] = [140, 236]
const ICON = 30

/** Every hero's figure, portrait and skill icons side by side: a player must be able to tell them all apart. */
export default (
  <node>
    <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={1280} h={720} color="#78847e" />
    {heroes.map(({ key, name }, i) => (
      <node x={((i % COLUMNS) - (COLUMNS - 1) / 2) * WIDTH} y={(1 - Math.floor(i / COLUMNS)) * HEIGHT}>
        <spine src={`role/${key}`} animation="wait" loop x={-4} y={-42} scale={0.8} />
        <sprite src={`icon/Hero_${key}`} x={-38} y={-84} scale={0.62} />
        <Small on="ink" color="#ffffff" size={16} text={name} x={32} y={-64} />
        <sprite src={`icon/skill_${key}`} x={14} y={-94} w={ICON + 12} h={ICON + 12} />
        <sprite src={`icon/skill_${key}_1`} x={50} y={-94} w={ICON} h={ICON} />
      </node>
    ))}
  </node>
)
