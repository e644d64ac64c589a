/*
 * Lays out the popup of guild members, a list whose rows show portrait, name, post and fighting
 * power.
 */
import { Avatar, Cells, NameTag, Popup, Row, Text } from '#kit'
import { GuildMember, GuildMemberItem } from '#modules/guildList/GuildMember.ts'

/**
 * The name tag ends at x 58 at the widest, clear of the post centred at 112. A long power figure
 * shrinks to stay in the row.
 */
export default (
  <Popup use={GuildMember} title="仙盟成员" w={660} h={600}>
    <Cells w={620} h={506} y={-24}>
      <Row w={610} h={84} use={GuildMemberItem}>
        <Avatar x={-254} scale={0.72} />
        <NameTag ax={0} x={-212} maxWidth={270} color="#524c39" />
        <Text name="jab" bold x={112} />
        <sprite src="ui/public#icon_common_zhanli" w={24} h={24} x={172} />
        <Text name="fight" bold ax={0} x={190} w={104} h={28} align="left" fit="shrink" />
      </Row>
    </Cells>
  </Popup>
)
