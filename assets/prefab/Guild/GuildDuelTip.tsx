/*
 * Lays out the small preview popup of a coming duel, with a rich text line, a countdown line and
 * an info knob in the corner.
 */
import { sizes } from '#art/style.ts'
import { Knob, Popup, Rich, Text } from '#kit'
import { GuildDeulTip } from '#modules/guild/guiildDuel/GuildDeulTip.ts'

export default (
  <Popup use={GuildDeulTip} title="对决预告" w={560} h={280}>
    <Rich name="lab1" size={sizes.large} y={20} />
    <Text name="lab2" size={sizes.large} bold y={-40} />
    <Knob name="btn_common_yulan" src="btn_common_xq" x={-238} y={115} />
  </Popup>
)
