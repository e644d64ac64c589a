import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { ZOrder } from '#koru/ui/window.ts'
import { FILL } from './grounds.tsx'

/** Before the pieces of a skill card, which bring their own order. */
const FRONT = 2000

/** What the tutorial says, as high as its words. */
function Talk(): Piece {
  return (
    <sprite
      name="talk"
      src="ui/guide#dk_xsyd_dhk2"
      mode="sliced"
      w={360}
      h={60}
      z={FRONT}
      layout={{
        kind: 'column',
        resize: true,
        paddingTop: 15,
        paddingBottom: 15,
      }}
    >
      <rich name="richtext" w={320} size={sizes.body} lineHeight={28} color={text.onPaper} />
    </sprite>
  )
}

/** The layer on which the tutorial leads the player's finger, over all windows. */
export function Guide(props: NodeProps): Piece {
  return (
    <node name="guide" w={1280} h={720} z={ZOrder.GUIDE} widget={FILL} active={false} {...props}>
      <sprite name="blackBg" src="ui/public#blackBg" mode="sliced" w={1280} h={720} widget={FILL} z={-1} blocks />
      <sprite name="warring" src="ui/guide#dk_xsyd_yujing" mode="sliced" w={120} h={120} z={FRONT} active={false} />
      <Talk />
      <node name="quan" z={FRONT + 1}>
        <spine name="shou" src="effect/XinShouYinDao" animation="animation" loop />
      </node>
    </node>
  )
}
