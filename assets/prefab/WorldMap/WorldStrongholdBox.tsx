/*
 * Lays out a small popup with a chest's rewards and the condition for claiming them.
 */
import { Popup, Rewards, Text } from '#kit'
import { WorldStrongholdBox } from '#modules/WorldMap/WorldStrongholdBox.ts'

export default (
  <Popup title="关隘宝箱" w={520} h={300} use={WorldStrongholdBox}>
    <Rewards name="items" y={10} />
    <Text text="攻破此处关隘可领取" y={-90} />
  </Popup>
)
