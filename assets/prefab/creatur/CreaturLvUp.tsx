/*
 * Lays out the altar page where creatures are fed and levelled together. The left shows the
 * drawing and an effect, the right a sheet with the strongest creature's attributes and, beneath a
 * line, the controls. Those controls have several forms in one place: feeding, breakthrough, a
 * grey button and a picture for the full level. CreatueLvUp chooses between them.
 */
import { ink, sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, BtnWord, Cost, Currency, Heading, Line, Num, ON_BUTTON, Paper, Small, Text } from '#kit'
import { CreatueLvUp } from '#modules/creatur/altar/CreatueLvUp.ts'
import { ALTAR_X, Altar, Drawing, SHEET } from '#modules/creatur/altar/pieces.tsx'
import { art } from '#modules/creatur/cards.ts'
import { AttributeRows, Empty, Gauge } from '#modules/creatur/pieces.tsx'

/**
 * Shared by the priced buttons and the grey one, so that they line up when one takes the place of
 * another.
 */
const BUTTON = { w: 250, h: 64, y: -272 }

/**
 * rest follows BUTTON and can override its size or place, but layout comes last and stays fixed,
 * because the cost and the word are placed by it.
 */
function PricedButton({ words, ...rest }: NodeProps & { words: string }): Piece {
  return (
    <Btn {...BUTTON} {...rest} layout={ON_BUTTON}>
      <Cost on="button" size={sizes.large} />
      <BtnWord text={words} />
    </Btn>
  )
}

/**
 * The caption is anchored by its right edge and the value by its left, both at x 40. They
 * therefore meet at one point however long the caption is. Both groups get a label of the same
 * name, so it has to be looked up through its group, as in feedGroup/lvLbl.
 */
const level = (caption: string) => [
  <Text text={caption} size={sizes.large} ax={1} x={40} y={-128} />,
  <label name="lvLbl" size={sizes.title} bold color={text.titleOnPaper} ax={0} x={40} y={-128} />,
]

/**
 * feedGroup starts visible, while breakGroup, the grey button and the full picture start hidden.
 * The last two are siblings of the groups, so hiding a group does not hide them.
 */
export default (
  <Altar use={CreatueLvUp} page={1}>
    <Drawing />
    <spine name="effect" src="effect/uiEft_lingshoushengji" x={ALTAR_X} y={-180} active={false} />
    <Currency name="currency5001" x={340} y={324} />
    <Currency name="currency5003" x={530} y={324} />
    <Paper {...SHEET} />
    <node name="strongest" x={SHEET.x}>
      <Heading text="最强灵兽" w={400} y={244} />
      <AttributeRows
        x={-170}
        y={190}
        step={46}
        content={() => <Text name="value" size={22} bold color={ink.deep} ax={1} x={320} />}
      />
    </node>
    <Empty text="孵化灵兽后才能喂养" x={SHEET.x} y={80} />
    <Line w={400} x={SHEET.x} y={-84} />
    <node name="feedGroup" x={SHEET.x}>
      {level('灵兽等级：')}
      <Gauge w={390} h={20} y={-174}>
        <Num name="expLbl" />
      </Gauge>
      <Small text="所有灵兽共享等级" y={-212} />
      <PricedButton name="btnLvUp" words="升级" />
    </node>
    <node name="breakGroup" x={SHEET.x} active={false}>
      {level('灵兽等级上限：')}
      <Small text="突破后可以继续升级，全体灵兽属性提升" y={-190} />
      <PricedButton name="btnBreak" words="突破" />
    </node>
    <Btn name="btnGray" tone="grey" text="升级" x={SHEET.x} {...BUTTON} active={false} />
    <sprite name="imgFull" src={art('img_lingshou_manji')} x={SHEET.x} y={-200} active={false} />
  </Altar>
)
