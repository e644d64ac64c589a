/*
 * Stacks the cloud transition and a second effect that carries a number over a node that blocks
 * touches.
 */
import { gold, sizes } from '#art/style.ts'
import { Num } from '#kit'
import { KunlunTransition } from '#modules/xunxian/KunlunTransition.ts'

/**
 * The blocking node is 2000 by 1000, larger than the 1280 by 720 design, so wider screens are
 * covered too. The second effect starts inactive, and its label stays hidden with it.
 */
export default (
  <node w={1280} h={720} widget={{ left: 0, right: 0 }} use={KunlunTransition}>
    <node w={2000} h={1000} blocks />
    <spine name="dazhuanchang" src="effect/uiEft_tdzl_yun" />
    <spine name="uiEft_kldx_sj" src="effect/uiEft_kldx_sj" active={false}>
      <Num name="lab" size={sizes.banner} color={gold.light} />
    </spine>
  </node>
)
