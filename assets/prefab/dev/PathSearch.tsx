import { Slate } from '#kit'
import { Cell } from '#modules/WorldMap/pathSearch/Cell.ts'
import { Grid } from '#modules/WorldMap/pathSearch/Grid.ts'

const CELL_SIZE = 50

/** The path search over a grid with obstacles, to be tried by tapping. */
export default (
  <node>
    <Slate w={1040} h={640} />
    <node x={-9.5 * CELL_SIZE} y={-5.5 * CELL_SIZE} use={Grid}>
      <sprite src="ui/public#dk_slot" w={CELL_SIZE} h={CELL_SIZE} use={Cell} />
    </node>
  </node>
)
