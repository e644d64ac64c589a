/*
 * Lays out the automatic settings: one row and one switch for each entry of `POWERS`, with a
 * confirm button below.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Panel, Row, Small, Text } from '#kit'
import { AutoView } from '#modules/pauseView/AutoView.ts'

const SIZE = [600, 400] as const
const POWERS = [
  ['自动释放神器', '能量足够时立即释放'],
  ['自动释放灵兽技能', '冷却结束后立即释放'],
]

/**
 * The switch is a sibling of its row, so its path is plain `btn1` or `btn2`, counted from 1. Rows
 * stand at y 82 and -20; at 90 high they leave 12 between them. The tap area, 130 by 80, is larger
 * than the drawn switch.
 */
export default (
  <node use={AutoView}>
    <Backdrop />
    <Panel title="自动设置" w={SIZE[0]} h={SIZE[1]} />
    {POWERS.flatMap(([title, hint], k) => [
      <Row w={530} h={90} y={82 - 102 * k}>
        <Text text={title} size={sizes.large} bold ax={0} x={-238} y={15} />
        <Small text={hint} ax={0} x={-238} y={-19} />
      </Row>,
      <node name={`btn${k + 1}`} x={190} y={82 - 102 * k} w={130} h={80} button={{ zoom: 0.97 }}>
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" x={1.5} w={76} h={34} />
        <sprite name="on" src="ui/public#btn_common_jdtx2" mode="sliced" x={1.5} w={72} h={30} />
        <sprite name="track" src="ui/public#btn_handle" w={38} h={38} />
      </node>,
    ])}
    <Btn name="btn" text="确定" y={-136} />
    <Close name="closeBtn" of={SIZE} />
  </node>
)
