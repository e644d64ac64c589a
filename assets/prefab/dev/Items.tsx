import { FILL, Slate } from '#kit'
import { ItemSheet } from '#src/dev/items.ts'

/** Item cells of every kind and in every state. */
export default (
  <node widget={FILL} use={ItemSheet}>
    <Slate w={1260} h={700} />
    <node name="cells" w={1140} h={640} layout={{ kind: 'grid', gap: 40 }} />
    <sprite name="target" src="icon/Item_29_xiao" x={400} y={250} active={false} />
  </node>
)
