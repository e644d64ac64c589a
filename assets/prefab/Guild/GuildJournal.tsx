/*
 * Lays out the guild journal from two inactive patterns, a date heading and an entry, that stand
 * beside the list and turn up in its content once filled. The entry resizes with its text, so long
 * messages push later ones down.
 */
import { sizes } from '#art/style.ts'
import { List, Popup, Rich, Small, Text } from '#kit'
import { GuildJournal } from '#modules/guild/GuildJournal.ts'

const WIDTH = 640

export default (
  <Popup use={GuildJournal} title="仙盟日志" w={720} h={600}>
    <node name="datetitle" w={WIDTH} h={44} active={false}>
      <sprite src="ui/public#dk_common_fgx" mode="sliced" w={WIDTH} h={12} />
      <sprite src="ui/public#paper" mode="sliced" w={110} h={34} />
      <Text name="date" bold />
    </node>
    <node name="rizhi" w={WIDTH} h={34} layout={{ kind: 'column', gap: 0, resize: true }} active={false}>
      <Rich name="richLbl" w={WIDTH - 20} />
    </node>
    <List w={WIDTH + 10} h={500} y={-24} gap={4} />
    <node name="wu" active={false}>
      <Small text="还没有发生什么" size={sizes.large} />
    </node>
  </Popup>
)
