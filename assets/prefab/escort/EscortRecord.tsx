/*
 * Lays out the popup of past robberies: a text for the empty case and a list whose row shows a
 * player, a time and the loot taken.
 */
import { sizes } from '#art/style.ts'
import { Avatar, List, NameTag, Popup, Row, Small, Text } from '#kit'
import { EscortRecord } from '#modules/escort/EscortRecord.ts'
import { Power } from '#src/prefab/contests/pieces.tsx'

/**
 * Used at two levels of the loot: inside an entry with gap 4, and between entries, where the later
 * gap: 6 replaces it.
 */
const IN_ROW = { kind: 'row', gap: 4, across: 'center', resize: true } as const

/**
 * An entry of the loot keeps icon, number and comma together, so the comma moves along with the
 * width of its number.
 */
const robbery = (
  <Row w={806} h={112}>
    <Avatar x={-344} scale={0.86} />
    <NameTag ax={0} x={-286} y={28} maxWidth={330} />
    <Power on="paper" ax={0} x={-286} y={-8} />
    <Small name="timeLbl" ax={1} x={384} y={28} />
    <Small text="夺走了：" ax={0} x={-180} y={-8} />
    <node name="loot" h={34} ax={0} x={-96} y={-8} layout={{ ...IN_ROW, gap: 6 }}>
      <node h={34} layout={IN_ROW}>
        <sprite name="icon" w={28} h={28} />
        <Text name="num" />
        <label name="comma" text="，" size={sizes.body} color="#464348" />
      </node>
    </node>
  </Row>
)

export default (
  <Popup use={EscortRecord} title="劫船记录" w={870} h={580} close="public_btn_close">
    <Text name="wu" text="暂时还没有记录哦" size={sizes.large} y={-20} />
    <List w={820} h={490} y={-25}>
      {robbery}
    </List>
  </Popup>
)
