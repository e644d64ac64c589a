/*
 * Lays out the screen for choosing a server: the last one used and a key to the state icons on
 * top, the tabs on the left and the servers on the right. Tabs and servers are both Cells with one
 * pattern each, whose item scripts fill in the copies.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Cells, Close, Line, Panel, Row, SideTab, Small, Text } from '#kit'
import { ServerItem } from '#modules/servers/ServerItem.ts'
import { Servers } from '#modules/servers/Servers.ts'
import { ServerTab } from '#modules/servers/ServerTab.ts'

/**
 * Panel and close button both take this size, so the button stays at the corner when the panel
 * changes.
 */
const SIZE = [940, 580] as const

/**
 * The key sets each pair 84 apart: the icons stand at x -94, -10 and 74, and each word starts 16
 * to the right of its icon.
 */
const states = [
  ['icon_denglu_liuchang', '流畅'],
  ['icon_denglu_huobao', '火爆'],
  ['icon_denglu_weihu', '维护'],
] as const

const tab = <SideTab name="tab" w={176} h={52} use={ServerTab} />

/**
 * Two rows of 318 and the gap of 10 take 646 of the grid's 660, so the servers stand in two
 * columns. Making the row more than 7 wider would leave room for one column only.
 */
const server = (
  <Row w={318} h={78} button={{ zoom: 0.97 }} use={ServerItem}>
    <sprite name="tag" x={-134} y={14} />
    <label
      name="lb"
      size={sizes.large}
      bold
      color={text.titleOnPaper}
      ax={0}
      x={-114}
      y={14}
      w={170}
      h={34}
      fit="shrink"
      align="left"
    />
    <Small name="name" ax={0} x={-114} y={-18} w={170} h={24} fit="shrink" align="left" />
    <Small name="label" text="等级：" ax={0} x={64} y={-18} />
    <Text name="lv" size={sizes.small} ax={0} x={114} y={-18} />
    <sprite name="recommend" src="ui/login#bq_denglu_tuijian" x={118} y={20} />
  </Row>
)

export default (
  <node use={Servers}>
    <Backdrop />
    <Panel title="选择服务器" w={SIZE[0]} h={SIZE[1]} />
    <Small text="上次登录：" ax={0} x={-440} y={210} />
    <sprite name="tag" x={-344} y={210} />
    <Text name="prev" ax={0} x={-326} y={210} />
    <node x={300} y={210}>
      {states.map(([icon, word], i) => [
        <sprite src={`ui/login#${icon}`} x={i * 84 - 94} />,
        <Small text={word} ax={0} x={i * 84 - 78} />,
      ])}
    </node>
    <Line w={880} y={184} />
    <Cells name="tabs" w={184} h={430} x={-350} y={-50} children={tab} />
    <Cells
      name="scrollview"
      grid
      w={660}
      h={430}
      x={104}
      y={-50}
      gap={10}
      list={{ isHorizontalCenter: false }}
      children={server}
    />
    <Small name="hint" x={104} y={-30} />
    <Close name="btn_denglu_guanbi" of={SIZE} />
  </node>
)
