/*
 * Lays out the popup for founding a guild: a flag with its chooser on the left, fields for name
 * and notice on the right, and a button that carries the price. GuildCreate drives it and reaches
 * the fields by their names.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, BtnWord, ON_BUTTON, Popup, PriceNum, Small, Text } from '#kit'
import { GuildCreate } from '#modules/guildList/GuildCreate.ts'

const BOX = { color: text.onPaper, size: sizes.body } as const

/**
 * The inputs are transparent to their frames: each edit lies centred on a separate sprite, so both
 * must be moved together. The edits are 24 narrower than the 400 wide frames, a margin of 12 on
 * either side. Captions start at -110, the frames' left edge. The price is a child of the button,
 * hence its path pulic_btn_yellow/num.
 */
export default (
  <Popup use={GuildCreate} title="创立仙盟" w={720} h={480}>
    <sprite src="ui/public#paper" mode="sliced" w={180} h={220} x={-230} y={50} />
    <sprite name="icon_gonghui_ghtb" x={-230} y={68} />
    <Btn name="btn_common_xiao" text="选择盟旗" tone="blue" w={140} h={46} size={sizes.body} x={-230} y={-28} />
    <Text text="仙盟名字" ax={0} x={-110} y={140} />
    <sprite src="ui/public#dk_input" mode="sliced" w={400} h={46} x={90} y={102} />
    <edit name="name" {...BOX} w={376} h={34} x={90} y={102} placeholder="2到6个字" />
    <Text text="仙盟公告" ax={0} x={-110} y={54} />
    <sprite src="ui/public#dk_input" mode="sliced" w={400} h={112} x={90} y={-20} />
    <edit name="notice" {...BOX} w={376} h={96} x={90} y={-20} multiline placeholder="欢迎加入仙盟，一起游戏" />
    <Small text="创立后你就是盟主，不久便会有人前来投奔" y={-104} />
    <Btn name="pulic_btn_yellow" tone="red" y={-170} w={220} layout={ON_BUTTON}>
      <sprite src="icon/Item_4_xiao" />
      <PriceNum name="num" />
      <BtnWord text="创立" tone="red" />
    </Btn>
  </Popup>
)
