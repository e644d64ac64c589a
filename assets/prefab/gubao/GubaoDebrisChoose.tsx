/*
 * Lays out the fragment chooser: the target and its progress on top, a list of fragments with a
 * slider each, and a one-key button at the bottom. The slider is handled by CustomSlider, with the
 * built-in one switched off.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, ItemCell, Line, List, Panel, Row, Slide, Small, Text, Title } from '#kit'
import { CustomSlider } from '#modules/gubao/CustomSlider.ts'
import { GubaoDebrisChoose } from '#modules/gubao/GubaoDebrisChoose.ts'

const SIZE = [680, 620] as const
/**
 * Common to the rule, the list and its rows, so their edges line up.
 */
const WIDTH = 620

/**
 * The grey button lies exactly over the one-key button and takes no taps. Both captions are empty
 * here, so they have to be filled at run time.
 */
export default (
  <node use={GubaoDebrisChoose}>
    <Backdrop />
    <Panel title="选择碎片" w={SIZE[0]} h={SIZE[1]} />
    <Close of={SIZE} />
    <ItemCell name="quality" x={-254} y={202} scale={0.9} />
    <Title size={sizes.large} ax={0} x={-196} y={220} />
    <Small text="6星级以上的蓝色古宝碎片才可以作为材料" ax={0} x={-196} y={184} />
    <Text name="pro" size={32} bold color={text.good} ax={1} x={296} y={204} />
    <Line w={WIDTH} y={150} />
    <List w={WIDTH} h={346} y={-34}>
      <Row w={WIDTH} h={100}>
        <ItemCell name="frame" x={-254} scale={0.9} />
        <Text name="name" bold ax={0} x={-196} y={22} />
        <Text name="lb" ax={1} x={280} y={22} />
        <Slide use={CustomSlider} slider={false} w={456} share={0} x={46} y={-20} />
      </Row>
    </List>
    <Text name="tip_not_hero" text="当前没有对应古宝碎片" size={sizes.large} color={text.softOnPaper} y={-30} />
    <Btn name="btnOneKey" text="" w={190} y={-254} />
    <Btn name="btnGray" text="" tone="grey" button={false} w={190} y={-254} />
  </node>
)
