/*
 * Lays out a pager of rule pages, each a picture above rich text, with arrows outside the panel.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Close, Knob, Panel, Rich, Small } from '#kit'
import { FunDec } from '#modules/plot/FunDec.ts'

const SIZE = [900, 620] as const

/**
 * Text hangs from -140 inside a mask ending at -250, leaving 110: three lines of 36 fit, a fourth
 * is cut.
 */
export default (
  <node use={FunDec}>
    <Backdrop name="blackBg" />
    <Panel title="玩法说明" w={SIZE[0]} h={SIZE[1]} />
    <node name="pageview" w={840} h={500} y={-4} mask>
      <node name="content">
        <node name="item">
          <sprite name="img" y={58} />
          <Rich name="richtext" size={sizes.large} lineHeight={36} w={780} ay={1} y={-140} />
        </node>
      </node>
    </node>
    <Small name="pageNum" y={-276} />
    <Knob name="left" src="btn_left" x={-500} />
    <Knob name="right" src="btn_right" x={500} />
    <Close of={SIZE} />
  </node>
)
