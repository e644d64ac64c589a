import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { FacePanel, Knob } from '#kit'

const line = (name: string) => (
  <node name={name}>
    <sprite name="channel" src="ui/main#bq_zhucheng_shijie" x={34} />
    <rich name="richtext" atlas="ui/faces" size={sizes.small} lineHeight={28} color={text.onInk} ax={0} x={64} />
  </node>
)

/** The newest line of the world's chat, which is cut off where the preview ends, and the button for a quick emote. */
export function ChatPreview(): Piece {
  return (
    <sprite name="chat" src="ui/main#dk_zhucheng_di" mode="sliced" ax={0} w={380} h={52} x={-30} y={-312}>
      <node name="chats" ax={0} w={320} h={52} mask button={{ zoom: 1 }}>
        <label name="empty" text="点击与道友聊天" size={sizes.small} color={text.softOnInk} ax={0} x={18} />
        {['item1', 'item2', 'item3'].map(line)}
      </node>
      <Knob name="face" src="ui/main#an_zhucheng_biaoqing" x={352} />
      <FacePanel y={106} z={1} />
    </sprite>
  )
}
