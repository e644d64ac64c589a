/*
 * Lays out the affix window: the bonus and count on top, a grid of affixes to choose from, and the
 * button that confirms.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Panel, Row, Small, Text } from '#kit'
import { HunDunCiTiao, HunDunCiTiaoItem } from '#modules/HunDun/HunDunCiTiao.ts'

/**
 * Used by both the panel and `Close`, so the closing mark follows the panel's size.
 */
const [w, h] = [760, 580]

/**
 * Two rows of 345 with a gap of 10 take 700 of the 710, and three lines of 104 take 332 of the
 * 340, so six affixes show without scrolling.
 */
export default (
  <node use={HunDunCiTiao}>
    <Backdrop />
    <node name="panel">
      <Panel title="秘境词缀" w={w} h={h} />
      <Text name="bonus" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-330} y={206} />
      <Text name="count" ax={1} x={330} y={206} />
      <spine name="uiEft_tcmj_sg1" src="effect/uiEft_tcmj_sg1" x={-60} y={206} active={false} />
      <Cells w={710} h={340} y={8} grid gap={10}>
        <Row w={345} h={104} button={{ zoom: 0.98 }} use={HunDunCiTiaoItem}>
          <sprite name="icon" x={-122} w={76} h={76} />
          <Text name="name" bold color={text.titleOnPaper} ax={0} x={-74} y={22} />
          <Small name="desc" ax={0} x={-74} y={-18} w={190} h={46} fit="wrap" align="left" />
          <sprite name="tick" src="ui/public#img_common_gou" x={144} y={22} />
        </Row>
      </Cells>
      <Btn name="btnOk" text="确认" y={-222} />
    </node>
    <Close of={[w, h]} />
  </node>
)
