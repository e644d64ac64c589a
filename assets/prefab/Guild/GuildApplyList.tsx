/*
 * Lays out the popup of applications to join: a count on top, a scrolling list with a refuse and
 * an accept button per row, and two buttons below that answer all at once. GuildApplyList drives
 * the popup and GuildApplyItem the row.
 */
import { sizes } from '#art/style.ts'
import { Avatar, Btn, Cells, NameTag, Popup, Row, Small, Text } from '#kit'
import { GuildApplyItem, GuildApplyList } from '#modules/guild/GuildApplyList.ts'

const BUTTON = { w: 106, h: 50, size: sizes.body } as const

/**
 * The wu node holds the notice for an empty list and starts inactive. In a row the buttons span 79
 * to 185 and 195 to 301, inside the half width of 315.
 */
export default (
  <Popup use={GuildApplyList} title="入盟申请" w={680} h={620}>
    <Text name="pro" y={236} />
    <node name="wu" active={false}>
      <sprite src="ui/Bag#img_beibao_kong" y={30} />
      <Small text="暂时没有人申请" size={sizes.large} y={-70} />
    </node>
    <Cells w={640} h={420} y={4}>
      <Row w={630} h={90} use={GuildApplyItem}>
        <Avatar x={-272} scale={0.76} />
        <NameTag ax={0} x={-237} maxWidth={290} color="#524c39" />
        <Btn name="an_friend_jujue" text="拒绝" tone="zi" {...BUTTON} x={132} />
        <Btn name="an_friend_tongyi" text="同意" tone="green" {...BUTTON} x={248} />
      </Row>
    </Cells>
    <Btn name="pulic_btn_green" text="全部拒绝" tone="zi" x={-110} y={-256} />
    <Btn name="pulic_btn_yellow" text="全部同意" x={110} y={-256} />
  </Popup>
)
