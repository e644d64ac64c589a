/*
 * Lays out the refining window with the artifact and its stars on the left and the next step on
 * the right. The right half is one node, so it can be switched off as a whole when no star is left
 * to gain, while the artifact stays. The full badge then has its place on that side.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Heading, List, Panel, Purse, RedDot, Rich, Row, Text } from '#kit'
import { Showpiece } from '#modules/yibao/pieces.tsx'
import { YibaoJingcui } from '#modules/yibao/YibaoJingcui.ts'

const SIZE = [900, 580] as const

/**
 * Returns three siblings rather than a node, so the value can be found directly under atts by its
 * name. Caption and value are anchored at opposite ends of the row and grow toward each other.
 */
const bonus = (name: string, caption: string, y: number) => [
  <Row w={420} h={40} y={y} />,
  <Text text={caption} ax={0} x={-194} y={y} />,
  <Text name={name} bold color={text.good} ax={1} x={194} y={y} />,
]

/**
 * The unlocked affix and skill sit in a column that resizes, so either can be hidden without
 * leaving a gap. The description list is 78 high, room for three lines of 26; longer text scrolls.
 */
const preview = (
  <node name="preview" y={92}>
    <node name="atts">
      {bonus('att1', '神兵攻击：', 22)}
      {bonus('att2', '神兵生命：', -22)}
    </node>
    <node name="opened" w={420} ay={1} y={-26} layout={{ kind: 'column', resize: true }}>
      <node name="citiao" h={36}>
        <sprite src="ui/public#img_common_unclock" x={-110} scale={0.9} />
        <Text name="lb" bold color={text.good} ax={0} x={-88} />
      </node>
      <node name="skill" h={112}>
        <Text text="解锁技能：" color={text.softOnPaper} ax={0} x={-204} y={40} />
        <Text name="name" bold color={text.titleOnPaper} ax={0} x={-102} y={40} />
        <List name="desc" w={410} h={78} y={-16}>
          <Rich name="des" w={408} size={sizes.small} lineHeight={26} />
        </List>
      </node>
    </node>
  </node>
)

/**
 * The texts have and num1 meet at x -56, one anchored right and one left, so that 1 and /2 read as
 * 1/2 whatever their length. The yellow and grey buttons share one place and are meant to be shown
 * in turn; the grey one takes no taps. Star n stands at 54 * n - 135, from -135 to 135, which
 * centres the six.
 */
export default (
  <node use={YibaoJingcui}>
    <Backdrop name="blackBg" />
    <Panel title="神兵精粹" w={SIZE[0]} h={SIZE[1]} />
    <node name="artifact">
      {Showpiece({ size: 240, y: 50 })}
      <Text name="name" size={sizes.title} bold color={text.titleOnPaper} y={-142} />
      <node name="stars" y={-204}>
        <spine name="glow" src="effect/uiEft_yibao_xingguang" animation="animation" loop />
        <node name="icons">
          {[0, 1, 2, 3, 4, 5].map(n => (
            <sprite name={`star${n + 1}`} src="ui/public#img_common_starda" x={54 * n - 135} scale={1.3} />
          ))}
        </node>
      </node>
      <sprite name="full" src="ui/hero#bq_yxxq_manxing" x={270} y={-150} />
    </node>
    <node name="next" x={195}>
      <Heading text="精粹效果" w={420} y={204} />
      {preview}
      <sprite name="cost" src="ui/yibao#dk_yibao_xiaohao" mode="sliced" w={420} h={84} y={-128}>
        <node name="item" x={-156} scale={0.78} />
        <Text on="ink" name="have" size={sizes.large} ax={1} x={-56} />
        <Text on="ink" name="num1" size={sizes.large} ax={0} x={-56} />
        <sprite name="coin" src="icon/Item_3_xiao" x={60} />
        <Text on="ink" name="num" size={sizes.large} ax={0} x={84} />
      </sprite>
      <Text name="limit" color={text.warning} size={sizes.small} y={-188} />
      <Btn name="btnJingCui" text="精粹" w={200} y={-236}>
        <RedDot of={[200, 58]} />
      </Btn>
      <Btn name="btnGray" text="精粹" tone="grey" w={200} y={-236} button={false} />
    </node>
    <Purse />
    <Close of={SIZE} />
  </node>
)
