/*
 * Lays out the level-up popup: an effect and a banner behind a main node with the old level, an
 * arrow, the new level and the rewards.
 */
import { gold, text } from '#art/style.ts'
import { Backdrop, Heading, Small } from '#kit'
import { Lvup } from '#modules/lvup/Lvup.ts'

/**
 * lv is anchored at its right edge and lv1 at its left, 48 either side of the arrow, so longer
 * numbers grow away from it. content has no children here and resizes with the reward row put into
 * it.
 */
export default (
  <node use={Lvup}>
    <Backdrop name="blackBg" />
    <spine name="uiEft_dengjitisheng" src="effect/uiEft_dengjitisheng" y={150} />
    <sprite src="ui/main#dk_zhucheng_hengfu" mode="sliced" w={1100} h={410} y={-55} />
    <sprite src="ui/main#wz_dengji_tisheng" y={150} />
    <node name="main">
      <label name="lv" size={48} bold color={text.softOnInk} ax={1} x={-48} y={56} />
      <sprite src="ui/main#icon_dengji_jiantou" y={56} />
      <label name="lv1" size={60} bold color={gold.light} ax={0} x={48} y={56} />
      <Heading text="升级奖励" on="ink" w={460} y={-20} />
      <node name="content" y={-104} layout={{ kind: 'row', gap: 18, across: 'center', resize: true }} />
      <Small on="ink" text="点击任意处继续" y={-226} />
    </node>
  </node>
)
