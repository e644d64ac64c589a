/*
 * Lays out the rank-up result: an effect and title on top, a band of attribute rows, and the
 * unlocks below.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Band, Line, Text } from '#kit'
import { HeroTupoTip } from '#modules/hero/HeroTupoTip.ts'
import { basicAttributeLooks, RiseRow, UnlockRows } from '#modules/hero/pieces.tsx'

/**
 * Rows lie at 78, 26, -26 and -78, even about the band's middle. The offset of 5 suits four looks,
 * since a fifth would take value5 for its old figure as well. The band starts around y -520, lower
 * than the hint at -312.
 */
export default (
  <node use={HeroTupoTip}>
    <Backdrop name="blackBg" />
    <spine name="effect" src="effect/uiEft_shengjiecg" y={220} />
    <sprite src="ui/hero#wz_yxxq_sjcg" y={220} />
    <node name="info" y={-520}>
      <Band w={900} h={240} />
      <Line w={760} y={120} />
      <Line w={760} y={-120} />
      {basicAttributeLooks.map((look, n) =>
        RiseRow({ ...look, y: 78 - 52 * n, before: `value${n + 1}`, after: `value${n + 5}` }),
      )}
    </node>
    {UnlockRows({ on: 'ink', y: -176 })}
    <Text on="ink" text="点击任意处继续" size={sizes.small} y={-312} />
  </node>
)
