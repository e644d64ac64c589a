import { heroes } from '#assets/data/heroes/index.ts'
import { roleRow } from '#assets/data/heroes/rows.ts'
import { Small } from '#kit'
import { Fighter } from '#src/dev/Fighter.tsx'

const COLUMNS = 9
const [WIDTH, HEIGHT] = [140, 236]
const ICON = 30

/** Every hero's figure with its health bar, portrait and skill icons side by side: a player must be able to tell them all apart. */
export default (
  <node>
    <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={1280} h={720} color="#78847e" />
    {heroes.map((hero, i) => (
      <node x={((i % COLUMNS) - (COLUMNS - 1) / 2) * WIDTH} y={(1 - Math.floor(i / COLUMNS)) * HEIGHT}>
        <Fighter role={roleRow(hero)} x={-4} y={-42} scale={0.74} />
        <sprite src={`icon/Hero_${hero.key}`} x={-38} y={-84} scale={0.62} />
        <Small on="ink" color="#ffffff" size={16} text={hero.name} x={32} y={-64} />
        <sprite src={`icon/skill_${hero.key}`} x={14} y={-94} w={ICON + 12} h={ICON + 12} />
        <sprite src={`icon/skill_${hero.key}_1`} x={50} y={-94} w={ICON} h={ICON} />
      </node>
    ))}
  </node>
)
