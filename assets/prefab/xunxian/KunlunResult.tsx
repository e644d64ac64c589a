/*
 * Plays the result animation over a dark layer that is larger than the screen and blocks touches.
 */
import { KunlunResult } from '#modules/xunxian/KunlunResult.ts'

export default (
  <node w={1280} h={720} widget={{ left: 0, right: 0 }} use={KunlunResult}>
    <sprite name="touchLayer" src="ui/public#dk_common_menhei80" mode="sliced" w={2000} h={1000} blocks />
    <spine name="spine" src="effect/uiEft_kldx_jieguo" />
  </node>
)
