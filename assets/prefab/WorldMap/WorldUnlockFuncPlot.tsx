/*
 * Lays out a short illustrated story with a text below the picture and a challenge button. The
 * picture is the surface that takes the taps, and zoom 1 keeps it from shrinking under them. The
 * button lies over the text, so it starts hidden until the text is done.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Slate, Text } from '#kit'
import { WorldUnlockFuncPlot } from '#modules/WorldMap/WorldUnlockFuncPlot.ts'

const PICTURE = { w: 700, h: 384 }

export default (
  <node use={WorldUnlockFuncPlot}>
    <Backdrop name="blackBg" />
    <Slate w={PICTURE.w + 24} h={PICTURE.h + 24} y={70} />
    <sprite name="img_tansuo_shijian1" {...PICTURE} y={70} button={{ zoom: 1 }} />
    <node name="layout" y={-206}>
      <Slate w={PICTURE.w + 24} h={120} />
      <Text name="tip" on="ink" size={sizes.large} fit="wrap" align="left" w={PICTURE.w - 60} />
    </node>
    <sprite name="an_jqdh_xjt" src="ui/public#img_common_xiala" x={320} y={-236} />
    <Btn name="pulic_btn_yellow" text="挑战" y={-206} active={false} />
  </node>
)
