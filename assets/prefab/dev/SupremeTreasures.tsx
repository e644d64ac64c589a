import { FILL, Slate } from '#kit'
import { SupremeCell } from '#modules/gubao/cellPieces.tsx'

/** The cells of supreme treasures, which no window lists yet. */
export default (
  <node widget={FILL}>
    <Slate w={1260} h={700} />
    <node name="cells" layout={{ kind: 'row', gap: 30, resize: true }}>
      <SupremeCell />
    </node>
  </node>
)
