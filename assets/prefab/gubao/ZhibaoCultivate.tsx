/*
 * Lays out the supreme treasure window: a display stand on the left, and on the right attribute
 * rises and active skills above a part that changes with the tab. That part exists three times, as
 * TypeInfo, lvContent and upStar, in overlapping places, and TypeInfo alone starts active.
 * Switching tabs therefore means turning one on and the others off.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, HEAD, Heading, List, Panel, Rich, Stars, Text, Title } from '#kit'
import {
  GrowthButton,
  GrowthTabs,
  LevelStep,
  PriceRow,
  PurseBar,
  Rises,
  StarStep,
  TouchMask,
} from '#modules/gubao/growthPieces.tsx'
import { FragmentBar, QualityGlow, Stand } from '#modules/gubao/pieces.tsx'
import { ZhibaoCultivate } from '#modules/gubao/ZhibaoCultivate.ts'

const SIZE = [1020, 610] as const
/**
 * Lowers the panel; title and Close need the same shift, since they are siblings of the panel.
 */
const Y = -20
/**
 * The stand spans -480 to -100 and the right column -70 to 470, within a panel reaching 510 each
 * way.
 */
const [LEFT, RIGHT] = [-290, 200]
const WIDTH = 540
/**
 * Height of the top line in all three changing parts, so it does not jump between tabs.
 */
const STEP_Y = 200
/**
 * Relative to parts that are already moved to RIGHT, so x -110 lands at 90 on the window.
 */
const PRICE = { x: -110, y: -236 }
/**
 * The full notice borrows just the y, taking the place of price and button at the top level.
 */
const BUTTON = { x: 176, y: -246 }

/**
 * The name is centred in the head strip: half the panel height less half of HEAD, above the
 * panel's middle. The panel's own title is left empty for it.
 */
export default (
  <node use={ZhibaoCultivate}>
    <Backdrop />
    <GrowthTabs x={548} y={170} />
    <Panel title="" w={SIZE[0]} h={SIZE[1]} y={Y} />
    <Title on="ink" name="lab_name" y={Y + (SIZE[1] - HEAD) / 2} />
    <Close of={SIZE} y={Y} />
    <PurseBar x={420} y={314} />
    <sprite name="left" src="ui/GuBao#dk_gubao_ge" mode="sliced" w={380} h={516} x={LEFT} y={-42}>
      <Stand y={-56} scale={1.6} />
      <QualityGlow y={76} scale={1.8} />
      <sprite name="img" w={240} h={240} y={80} />
      <label name="name" size={32} bold y={-148} />
      <Stars count={1} frame="img_common_starda" y={-188} />
      <FragmentBar w={250} y={-226} />
    </sprite>
    <Rises w={WIDTH} x={RIGHT} y={128} />
    <Heading text="主动技能" w={WIDTH} x={RIGHT} y={58} />
    <List w={WIDTH} h={200} x={RIGHT} y={-64} gap={6}>
      <Rich name="line" w={WIDTH - 20} size={18} lineHeight={27} ay={1} />
    </List>
    <node name="TypeInfo" x={RIGHT}>
      <Text text="类型：天地至宝" ax={0} x={-WIDTH / 2} y={STEP_Y} />
      <Text text="评分：" ax={0} x={90} y={STEP_Y} />
      <Text name="lab_score" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={150} y={STEP_Y} />
      <Btn name="pulic_btn_zi" text="获取途径" tone="blue" h={50} y={-284} />
    </node>
    <node name="lvContent" x={RIGHT} active={false}>
      {LevelStep({ names: ['lab_lv1', 'arrow', 'lab_lv2'], y: STEP_Y })}
      <PriceRow count={2} {...PRICE} />
      <GrowthButton text="注灵" {...BUTTON} />
    </node>
    <node name="upStar" x={RIGHT} active={false}>
      {StarStep({ y: STEP_Y })}
      <PriceRow count={3} {...PRICE} />
      <GrowthButton text="炼化" {...BUTTON} />
    </node>
    <Title name="full" x={RIGHT} y={BUTTON.y} active={false} />
    <node name="effect" x={LEFT} y={40} scale={1.5} />
    <TouchMask />
  </node>
)
