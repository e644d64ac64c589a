/*
 * Lays out the gathering camp, with three slots on the left and two bonus columns on the right. A
 * slot holds the nodes for being locked, free or occupied, and these start inactive along with the
 * bonus columns, so CreaturGatherCamp decides what appears.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Btn, Heading, Knob, Paper, Popup, Row, Small, Text } from '#kit'
import { art } from '#modules/creatur/cards.ts'
import { CreaturGatherCamp } from '#modules/creatur/gathering/CreaturGatherCamp.ts'
import { OreCell } from '#modules/creatur/gathering/pieces.tsx'
import { Empty } from '#modules/creatur/pieces.tsx'

/**
 * Shared by the go and recall buttons, which differ in y, 32 and -32, leaving 14 between them.
 */
const BUTTON = { x: 212, w: 116, h: 50, size: 22 }
const BONUS_X = 294

function Slot({ index }: { index: number }): Piece {
  // Indexes 0, 1 and 2 give y 184, 0 and -184, with 8 between slots of height 176. Lock, add knob
  // and figure lie over one another near the centre, so the states need switching.
  return (
    <sprite name={`slot${index}`} src={art('dk_xianpu_tiaomu')} mode="sliced" w={570} h={176} y={184 * (1 - index)}>
      <node name="lock" active={false}>
        <sprite src="ui/public#img_common_suo" w={44} h={44} y={22} />
        <Text name="lb" y={-28} />
      </node>
      <Knob name="btnAdd" src={art('btn_lingshou_tianjia')} active={false} />
      <node name="figure" w={170} h={170} active={false}>
        <spine name="spine" />
        <Small text="灵兽资质:" ax={1} x={14} y={-66} />
        <Text name="zzLbl" bold ax={0} x={18} y={-66} />
      </node>
      <node name="working" active={false}>
        <OreCell x={-56} />
        <Small text="预计返回时间" x={68} y={20} />
        <Text name="timeLbl" size={sizes.title} bold color={text.good} x={68} y={-14} />
        <Btn name="btnGo" text="前往" tone="blue" y={32} {...BUTTON} />
        <Btn name="btnRecall" text="召回" tone="zi" y={-32} {...BUTTON} />
      </node>
    </sprite>
  )
}

function Bonus({ name, words }: { name: string; words: string }): Piece {
  // The rows node is anchored at its top, y 202, and resizes, so added rows extend downward. The
  // one row written here holds an icon cell of 90 scaled to 63.
  return (
    <node name={name} w={222} h={510} active={false}>
      <Heading text={words} w={214} y={232} />
      <node name="rows" ay={1} y={202} w={214} layout={{ kind: 'column', gap: 8, across: 'center', resize: true }}>
        <Row w={214} h={128}>
          <node
            name="icons"
            y={20}
            h={60}
            layout={{ kind: 'row', gap: 3, across: 'center', resize: true, scaled: true }}
          >
            <node w={90} h={90} scale={0.7} />
          </node>
          <Text name="valueLbl" size={sizes.large} bold color={text.good} y={-38} />
        </Row>
      </node>
    </node>
  )
}

/**
 * Two columns of 222 and a gap of 4 make 448, inside the paper's 480. The noBonus text stands at
 * the same x as the columns and is not made inactive here.
 */
export default (
  <Popup use={CreaturGatherCamp} title="仙圃兽苑" w={1110} h={640}>
    <node name="slots" x={-246} y={-24}>
      {[0, 1, 2].map(index => (
        <Slot index={index} />
      ))}
    </node>
    <Paper x={BONUS_X} y={-24} w={480} h={544} />
    <node name="bonuses" x={BONUS_X} y={-24} h={510} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
      <Bonus name="probability" words="出现概率提升" />
      <Bonus name="output" words="产出提升" />
    </node>
    <Empty name="noBonus" text="暂无加成" x={BONUS_X} />
  </Popup>
)
