/*
 * Lays out the list of other players' camps, with the ores found there, the daily count and a
 * refresh button. The single row in the list is an inactive template, with a text to use when a
 * camp has no resources.
 */
import { Avatar, Btn, List, Popup, Row, Small, Text } from '#kit'
import { CreaturGatherExplore } from '#modules/creatur/gathering/CreaturGatherExplore.ts'
import { OreCell } from '#modules/creatur/gathering/pieces.tsx'
import { Empty, NameLabel, Tag } from '#modules/creatur/pieces.tsx'

/**
 * Puts the refresh and cooldown buttons on the same spot, both inactive at first, so one can take
 * the other's place without moving anything.
 */
const REFRESH = { x: 340, y: -272, active: false }

/**
 * The ores node is anchored at its left edge, so further cells extend to the right from x -124.
 */
export default (
  <Popup use={CreaturGatherExplore} title="附近仙圃" w={900} h={640} close="btn_xianpu_guanbi">
    <List w={852} h={484} y={16} gap={6}>
      <Row w={850} h={104} active={false}>
        <Avatar x={-366} scale={0.9} />
        <NameLabel x={-304} y={18} w={170} />
        <Tag text="采集中" x={-262} y={-22} />
        <node name="ores" ax={0} x={-124} h={80} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
          <OreCell />
        </node>
        <Small name="emptyLbl" text="暂无资源" x={90} />
        <Btn name="btnGo" text="探索" w={96} h={50} size={20} x={366} button={false} />
      </Row>
    </List>
    <Empty text="暂时没有其他玩家哦" y={20} />
    <node name="count" ax={0} x={-420} y={-272} h={30} layout={{ kind: 'row', across: 'center', resize: true }}>
      <Text text="今日剩余采集次数：" />
      <Text name="curLbl" bold />
      <Text name="targetLbl" />
    </node>
    <Btn name="btnRefresh" text="刷新" tone="blue" {...REFRESH} />
    <Btn name="btnCooldown" text="" tone="grey" {...REFRESH} />
  </Popup>
)
