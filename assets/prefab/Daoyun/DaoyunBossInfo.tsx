/*
 * Lays out the popup listing the beasts, one banner row per beast. The row sprite has no picture
 * and the head node is empty here, so both are left for the item class to fill.
 */
import { fontFiles, text } from '#art/style.ts'
import { Cells, Knob, Num, Popup } from '#kit'
import { DaoyunBossInfo } from '#modules/Daoyun/DaoyunBossInfo.ts'
import { DaoyunBossInfoItem } from '#modules/Daoyun/DaoyunBossInfoItem.ts'

export default (
  <Popup title="来袭异兽" w={780} h={590} use={DaoyunBossInfo}>
    <Cells w={710} h={500} y={-26} gap={12}>
      <sprite w={700} h={112} use={DaoyunBossInfoItem}>
        <node name="head" x={-280} />
        <Num name="nameLbl" font={fontFiles.brush} size={36} color={text.titleOnInk} ax={0} x={-214} y={16} />
        <Num name="timeLbl" size={20} ax={0} x={-214} y={-24} />
        <Knob name="btnInfo" src="btn_common_xq" x={300} />
      </sprite>
    </Cells>
  </Popup>
)
