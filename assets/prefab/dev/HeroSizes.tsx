/*
 * Cuts the hero list into pages of seven and draws each hero as a cell with a fighting figure, a
 * large figure, icons and a name. Only page 0 starts active, since `!number` is true for 0 alone.
 * A hero without a weapon gets no artifact sprite.
 */
import { heroes } from '#assets/data/heroes/index.ts'
import { Small } from '#kit'

const COLUMNS = 4
const ON_A_PAGE = 7
const [WIDTH, HEIGHT] = [320, 360]
/**
 * The last page holds what is left over. Within a page, hero 5 falls in column 1 of the second
 * line: x = (1 - 1.5) * 320 = -160 and y = (0.5 - 1) * 360 = -180.
 */
const pages = Array.from({ length: Math.ceil(heroes.length / ON_A_PAGE) }, (_, i) =>
  heroes.slice(i * ON_A_PAGE, (i + 1) * ON_A_PAGE),
)

/** Each hero as he fights, on his head icon and his card, with his artifact, and large: a stranger must see one person. */
export default (
  <node>
    <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={1280} h={720} color="#78847e" />
    {pages.map((page, number) => (
      <node name={`page${number}`} active={!number}>
        {page.map(({ key, name, weapon }, i) => (
          <node x={((i % COLUMNS) - (COLUMNS - 1) / 2) * WIDTH} y={(0.5 - Math.floor(i / COLUMNS)) * HEIGHT}>
            <spine src={`role/${key}`} animation="wait" loop x={-100} y={-154} />
            <spine src={`roleBig/${key}`} animation="wait" loop x={48} y={-16} scale={0.52} />
            <sprite src={`icon/Hero_${key}`} x={-126} y={136} scale={0.66} />
            <sprite src={`icon/HeroCard_${key}`} x={-50} y={126} scale={0.55} />
            {weapon && <sprite src={`icon/weapon_${key}`} x={-126} y={78} scale={0.6} />}
            <Small on="ink" color="#ffffff" size={16} text={name} x={-50} y={72} />
          </node>
        ))}
      </node>
    ))}
  </node>
)
