/*
 * Lays out the promotion screen: old and new title on either side of an arrow, with a line for
 * each bonus below. The clouds stand outside content, so hiding content leaves them alone.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, FILL, Plate, Text } from '#kit'
import { TianDaoTaskLvUp } from '#modules/tianDaoTask/TianDaoTaskLvUp.ts'

/**
 * Spread into both titles, and its y also places the arrow. cur ends at x -56 and next starts at
 * 56, so long names grow away from it.
 */
const TITLE = { font: 'ttf/CTKaiTiSJ', size: 46, y: 110 }

/**
 * attrs is anchored at its top edge, so added lines extend downwards. Its inactive plate is the
 * pattern for a line.
 */
export default (
  <node use={TianDaoTaskLvUp} widget={FILL}>
    <node name="content" widget={FILL}>
      <Backdrop name="blackBg" />
      <spine src="effect/uiEft_tdzl_gubao" animation="animation" loop y={220} />
      <sprite src="ui/tianDaoTask#wz_tdzl_jinsheng" y={220} />
      <label name="cur" {...TITLE} ax={1} x={-56} />
      <sprite src="ui/tianDaoTask#img_tdzl_jiantou" y={TITLE.y} scale={1.4} />
      <label name="next" {...TITLE} ax={0} x={56} />
      <node name="attrs" y={50} ay={1} layout={{ kind: 'column', gap: 10, resize: true }}>
        <Plate w={640} h={46} active={false}>
          <Text on="ink" name="name" size={sizes.large} ax={0} x={-220} />
          <Text on="ink" name="cur" size={sizes.large} ax={1} x={30} />
          <sprite src="ui/tianDaoTask#img_tdzl_jiantou" x={80} />
          <Text name="next" size={sizes.large} bold color={text.goodOnInk} ax={0} x={130} />
        </Plate>
      </node>
      <Text text="点击任意处继续" color={text.softOnInk} y={-270} />
    </node>
    <spine name="clouds" src="effect/uiEft_tdzl_yun" active={false} />
  </node>
)
