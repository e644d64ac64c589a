import { chapters, monstersOf } from '#assets/data/mainLine/index.ts'
import { monsterRoleRow } from '#assets/data/mainLine/monsterRows.ts'
import { Small } from '#kit'
import { Fighter } from '#src/dev/Fighter.tsx'

const [WIDTH, HEIGHT] = [140, 236]
const CHAPTERS_ON_A_PAGE = 3
const RANKS = ['minion', 'elite', 'boss']
const SCALE = 0.44

const line = (chapter: (typeof chapters)[number], row: number) =>
  monstersOf(chapter)
    .sort((a, b) => RANKS.indexOf(a.rank) - RANKS.indexOf(b.rank))
    .map((monster, column) => (
      <node x={(column - 4) * WIDTH} y={(1 - row) * HEIGHT}>
        <Fighter role={monsterRoleRow(monster)} y={-42} scale={SCALE} />
        <sprite src={`icon/Monster_${monster.key}`} x={-34} y={-82} scale={0.66} />
        <Small on="ink" color="#ffffff" size={16} text={monster.name} x={32} y={-82} />
      </node>
    ))

/** Every monster's figure with its health bar, and its portrait, a chapter in each line: a player must be able to tell them all apart. */
export default (
  <node>
    <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={1280} h={720} color="#78847e" />
    <node name="early">{chapters.slice(0, CHAPTERS_ON_A_PAGE).flatMap(line)}</node>
    <node name="late" active={false}>
      {chapters.slice(CHAPTERS_ON_A_PAGE).flatMap(line)}
    </node>
  </node>
)
