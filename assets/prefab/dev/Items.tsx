import { FILL, Slate } from '#kit'
import { ItemSheet } from '../../../src/dev/items.ts'

/** Item cells of every kind and in every state. */
export default (
  <node widget={FILL} use={ItemSheet}>
    <Slate w={1260} h={700} />
    <node name="cells" w={1140} h={640} layout={{ kind: 'grid', gap: 40 }} />
  </node>
)
