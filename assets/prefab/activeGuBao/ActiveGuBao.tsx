/*
 * Builds the artifact screen: a grid of artifacts to the left, and to the right a panel with the
 * total stars, the bonuses, the shared level and its cost. ActiveGuBao fills the panel, and each
 * cell looks after itself through ActiveGuBaoItem. Pieces that exclude each other, such as the two
 * upgrade buttons, are stacked on one spot.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Costs, Heading, Knob, PageTitle, Paper, Purse, RedDot, Rich, Stars, Text } from '#kit'
import { ActiveGuBao } from '#modules/activeGuBao/ActiveGuBao.ts'
import { ActiveGuBaoItem } from '#modules/activeGuBao/ActiveGuBaoItem.ts'
import { FragmentBar, QualityGlow, Stand, Tags } from '#modules/gubao/pieces.tsx'

/**
 * Four cells with gaps of 10 take 822 of the grid's 830, and two rows with the padding take 638 of
 * its 644.
 */
const CELL = [198, 312] as const

/**
 * The wake button is just a picture of one: button is off, so a tap on it goes to the cell as a
 * whole. The glow is placed before the image and therefore lies behind it.
 */
const cell = (
  <node name="item" w={CELL[0]} h={CELL[1]} button={{ zoom: 0.97 }} use={ActiveGuBaoItem}>
    <sprite src="ui/activeGuBao#dk_shenqi_kan" />
    <Stand y={-8} />
    <node name="btnHeCheng">
      <sprite src="ui/GuBao#activation_light" w={CELL[0] - 4} h={CELL[1] - 4} />
      <Btn text="唤醒" size={sizes.body} w={150} h={42} y={-127} button={false} />
    </node>
    <QualityGlow name="qualityEffect" y={52} />
    <sprite name="img" w={136} h={136} y={52} />
    <Tags ax={0} x={-91} y={134} />
    <Text on="ink" name="name" size={sizes.large} bold outline="#1b1714" y={-60} />
    <Stars y={-92} />
    <FragmentBar w={150} x={4} y={-126} />
    <RedDot of={[CELL[0] - 10, CELL[1] - 10]} />
  </node>
)

/**
 * A column that hangs from its upper edge and grows downwards with its lines. The single rich text
 * is the pattern for one line.
 */
const lines = (name: string, y: number) => (
  <node name={name} w={320} y={y} ay={1} layout={{ kind: 'column', gap: 12, resize: true }}>
    <Rich size={sizes.large} />
  </node>
)

/**
 * Both steps stand at the same place, as the next step is either an upgrade or a breakthrough.
 * Each has its own red dot.
 */
const step = (name: string, caption: string) => (
  <Btn name={name} text={caption} w={200} y={-262}>
    <RedDot of={[200, 58]} />
  </Btn>
)

/**
 * The cost names its two parts icon and needLbl, and the samples read the amounts under those
 * names. The full mark lies where the cost and the buttons are, so it belongs to a state in which
 * they are hidden.
 */
export default (
  <node use={ActiveGuBao}>
    <sprite name="bg" src="imgs/bg_shenqi" blocks />
    <Cells w={830} h={644} x={-208} y={-26} grid gap={10} list={{ paddingTop: 4 }}>
      {cell}
    </Cells>
    <Paper name="panel" w={400} h={644} x={426} y={-26} blocks>
      <Text text="神器总星级:" size={sizes.large} bold color={text.titleOnPaper} ax={1} x={30} y={274} />
      <Text name="starLbl" size={sizes.title} bold color={text.good} ax={0} x={42} y={274} />
      <Heading text="星级加成" w={350} y={222} />
      {lines('addGroup', 194)}
      <sprite src="ui/activeGuBao#dk_shenqi_dengji" y={46} />
      <label name="lvLbl" size={sizes.title} bold color={text.titleOnInk} y={46} />
      <Heading text="全体英雄属性" w={350} y={-32} />
      {lines('attrGroup', -60)}
      <sprite name="cost" src="ui/yibao#dk_yibao_xiaohao" mode="sliced" w={320} h={48} y={-194}>
        <Costs name="slots" on="ink" size={sizes.large} names={['icon', 'needLbl']} />
      </sprite>
      {step('btnUpgrade', '升级')}
      {step('btnBreak', '突破')}
      <sprite name="full" src="ui/HeroList#bq_yxmj_manji" y={-230} />
      {/* there are no rules to show yet */}
      <Knob name="btnRule" src="btn_common_xq" x={160} y={274} active={false} />
    </Paper>
    <Purse />
    <PageTitle text="神器" />
  </node>
)
