/*
 * Builds a test window with two groups chosen by tabs: one sends a request by its number with a
 * growing list of parameters, the other picks a command and fills up to three parameters. The
 * second group starts inactive, so the request form is what shows first.
 */
import { Backdrop, Btn, Cells, Close, field, List, Panel, Paper, Row, Text } from '#kit'
import { RequestTest } from '#modules/gmtools/RequestTest.ts'
import { RequestTestItem } from '#modules/gmtools/RequestTestItem.ts'

const SIZE = [820, 580] as const
const WIDTH = 720
const TOP_Y = 186
const BUTTONS_Y = -226

const tab = (n: number, caption: string) => (
  <sprite name={`btn${n}`} src="ui/public#dk_common_cebian" y={-64 * n} button={{ zoom: 0.97 }}>
    <Text name="lb" text={caption} bold outlineWidth={3} />
  </sprite>
)

/**
 * Returns a caption and its input for parameter n, counted from 1: n = 1 stands at y 86 and n = 3
 * at -82. The caption runs from -360 to -130 and the 480 wide field starts at -120, so widening
 * either one makes them touch.
 */
const parameter = (n: number) => [
  <Text name={`paramDec${n}`} align="left" ax={0} x={-WIDTH / 2} y={170 - 84 * n} w={230} h={46} fit="shrink" />,
  field({ name: `paramEditbox${n}`, w: 480, h: 50, x: 120, y: 170 - 84 * n }),
]

/**
 * The filter list covers the parameters with a backdrop of its own. The filter field and its arrow
 * come after it in the tree, outside filterGroup, so they remain when that group is inactive.
 */
export default (
  <node use={RequestTest}>
    <Backdrop />
    <node name="menu" x={-478} y={250}>
      {tab(1, '请求')}
      {tab(2, 'GM')}
    </node>
    <Panel title="上帝之手" w={SIZE[0]} h={SIZE[1]} />
    <Close of={SIZE} />
    <node name="rqstGroup">
      {field({ name: 'editboxId', w: WIDTH, h: 50, y: TOP_Y, placeholder: '请求协议ID 例:14008' })}
      <List content="paramGroup" w={WIDTH} h={320} y={-18}>
        <node name="param" w={WIDTH} h={50}>
          {field({ w: WIDTH, h: 50, placeholder: '请求传参 例:"name":"haha" 或 "age":18' })}
        </node>
      </List>
      <Btn name="btnReset" text="重置" tone="red" x={-220} y={BUTTONS_Y} />
      <Btn name="btnAdd" text="添加参数" tone="blue" y={BUTTONS_Y} />
      <Btn name="btnConfirm" text="确定" x={220} y={BUTTONS_Y} />
    </node>
    <node name="gmGroup" active={false}>
      {[1, 2, 3].map(parameter)}
      <Btn name="btnReset1" text="重置" tone="red" x={-120} y={BUTTONS_Y} />
      <Btn name="btnConfirm1" text="确定" x={120} y={BUTTONS_Y} />
      <node name="filterGroup" active={false}>
        <Backdrop opacity={140} />
        <Paper w={WIDTH} h={420} y={-54} blocks />
        <Cells w={WIDTH - 30} h={390} y={-54} gap={4}>
          <Row w={WIDTH - 40} h={48} use={RequestTestItem}>
            <Text name="descLbl" align="left" w={WIDTH - 80} h={40} fit="shrink" />
          </Row>
        </Cells>
      </node>
      {field({ name: 'xiala', w: WIDTH, h: 50, y: TOP_Y, placeholder: '点击选择命令，或输入文字筛选' })}
      <sprite name="jiantou" src="ui/public#img_common_xiala" scaleY={-1} x={WIDTH / 2 - 30} y={TOP_Y} />
    </node>
  </node>
)
