/*
 * Lays out the popup for renaming a guild. The edit field is a little smaller than the input
 * picture behind it and has the same centre, so the two must be moved together. The button carries
 * its price beside its word.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, BtnWord, ON_BUTTON, Popup, PriceNum, Small, Text } from '#kit'
import { GuildRename } from '#modules/guild/GuildRename.ts'

export default (
  <Popup use={GuildRename} title="仙盟更名" w={520} h={320}>
    <Text text="请输入新的仙盟名字" y={76} />
    <sprite src="ui/public#dk_input" mode="sliced" w={360} h={50} y={26} />
    <edit name="name" color={text.onPaper} size={sizes.body} w={336} h={38} y={26} placeholder="2到6个字" />
    <Small text="更名会写入仙盟日志" y={-24} />
    <Btn name="pulic_btn_yellow" tone="red" w={220} y={-96} layout={ON_BUTTON}>
      <sprite src="icon/Item_4_xiao" />
      <PriceNum name="num" />
      <BtnWord text="更名" tone="red" />
    </Btn>
  </Popup>
)
