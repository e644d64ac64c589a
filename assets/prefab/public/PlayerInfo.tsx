/*
 * Lays out a player's card: avatar, name and power on top, the defending team below with its
 * heroes, gubao and creatur, and an action button at the bottom. The hero row is anchored at its
 * left end, so it grows to the right from -262.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Backdrop, Btn, Heading, ItemSlot, NameTag, PriceNum, Slate, Text } from '#kit'
import { PlayerInfo } from '#modules/item/PlayerInfo.ts'

/**
 * btnFree and btnCost lie in the same place and both start inactive, so that one or the other can
 * be shown. Their labels are empty in the tree.
 */
const ACTION = { y: -140, w: 220, active: false }

export default (
  <node use={PlayerInfo}>
    <Backdrop name="bg" />
    <Slate w={600} h={400} />
    <Avatar x={-214} y={120} />
    <NameTag y={142} />
    <sprite src="ui/public#icon_common_zhanli" x={-122} y={96} />
    <Text name="power" size={sizes.large} bold color={text.titleOnInk} ax={0} x={-96} y={96} />
    <Heading on="ink" text="防守阵容" w={530} y={40} />
    <node name="heroes" ax={0} x={-262} y={-36} layout={{ kind: 'row', gap: 12, resize: true }} />
    <ItemSlot name="gubao" x={110} y={-36}>
      <sprite name="icon" />
      <sprite name="lock" src="ui/public#img_common_suo" />
    </ItemSlot>
    <ItemSlot name="creatur" x={216} y={-36}>
      <sprite name="quality" />
      <node name="head" w={74} h={74} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" scale={0.85} />
      </node>
    </ItemSlot>
    <Btn name="btnFree" text="" {...ACTION} />
    <Btn name="btnCost" text="" {...ACTION}>
      <sprite src="icon/Item_13_xiao" x={-76} y={2} />
      <PriceNum text="1" size={sizes.body} x={-52} y={2} />
    </Btn>
  </node>
)
