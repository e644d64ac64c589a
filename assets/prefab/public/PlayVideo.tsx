/*
 * Frames a 960 by 540 video area with a slate that shows 12 on each side, plus a close knob near
 * its corner.
 */
import { Backdrop, Knob, Slate } from '#kit'
import { PlayVideo } from '#modules/item/PlayVideo.ts'

export default (
  <node use={PlayVideo}>
    <Backdrop name="blackBg" />
    <Slate w={984} h={564} />
    <node name="video" w={960} h={540} />
    <Knob src="pulic_btn_close" x={520} y={272} />
  </node>
)
