/*
 * Lays out the strengthening window: the artifact, a column of values with their next state, and
 * below the line either the costs with their buttons or a closing note. A single value row is
 * drawn; the sample reads rows 0 to 2 under the same node.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Line, Panel, Purse, RedDot, Text, type Tone } from '#kit'
import { Showpiece } from '#modules/yibao/pieces.tsx'
import { YibaoQiangHua } from '#modules/yibao/YibaoQiangHua.ts'

const SIZE = [560, 590] as const

const button = (name: string, caption: string, x: number, tone: Tone = 'yellow') => (
  <Btn name={name} text={caption} tone={tone} w={190} x={x} y={-238}>
    <RedDot of={[190, 58]} />
  </Btn>
)

/**
 * The buttons one and btn stand at -110 and 110, while btntp lies between them and would overlap
 * both, so it is shown in their place. The notes cantup and setmain share the height of the cost
 * numbers and stand in for the whole up node.
 */
export default (
  <node use={YibaoQiangHua}>
    <Backdrop name="blackBg" />
    <Panel title="神兵强化" w={SIZE[0]} h={SIZE[1]} />
    {Showpiece({ size: 140, y: 152 })}
    <node name="values" y={4} w={400} layout={{ kind: 'column', resize: true }}>
      <node w={400} h={36}>
        <Text name="name" color={text.titleOnPaper} bold ax={0} x={-170} />
        <Text name="value" size={sizes.large} ax={1} x={16} />
        <sprite name="dian" src="ui/public#icon_common_jiantou" w={26} h={26} x={60} />
        <Text name="next" size={sizes.large} bold color={text.good} ax={0} x={104} />
      </node>
    </node>
    <Line w={480} y={-58} />
    <node name="up">
      {[-65, 65].map((x, n) => [
        <node name={`item${n + 1}`} x={x} y={-110} scale={0.9} />,
        <Text name={`num${n + 1}`} bold x={x} y={-170} />,
      ])}
      {button('one', '一键强化', -110, 'blue')}
      {button('btn', '强化', 110)}
      {button('btntp', '突破', 0)}
    </node>
    <sprite name="cantup" src="ui/HeroList#bq_yxmj_manji" y={-170} />
    <Text name="setmain" text="共享主力英雄的神兵等级" size={sizes.large} color={text.softOnPaper} y={-170} />
    <Purse />
    <Close of={SIZE} />
  </node>
)
