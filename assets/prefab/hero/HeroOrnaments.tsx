/*
 * Lays out a panel with a card for each ornament slot, and with the list and the recast view as
 * children of the same window, which is why they are reached as list/... and recast/... from its
 * root. A card holds two faces, empty and worn, that fill the same space.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, ItemSlot, Panel, Row, Small, Text } from '#kit'
import { ORNAMENT_SLOTS } from '#model/equipSlots.ts'
import { HeroOrnaments } from '#modules/hero/HeroOrnaments.ts'
import { OrnamentList, OrnamentPicture, OrnamentRecast } from '#modules/hero/ornamentPieces.tsx'

/**
 * Called straight from map, so the element is the slot number used in the name and the index picks
 * the side. The first card spans -340 to -10 and the second 10 to 340. An index above 1 would land
 * on the second card.
 */
const card = (slot: number, index: number) => (
  <Row name={`slot${slot}`} w={330} h={310} x={index ? 175 : -175} y={-26}>
    <node name="empty" w={330} h={310} button={{ zoom: 0.97 }}>
      <ItemSlot y={24}>
        <sprite src="ui/public#btn_common_jia" />
      </ItemSlot>
      <Small text="点击佩戴" size={sizes.body} y={-50} />
    </node>
    <node name="worn">
      {OrnamentPicture({ x: -86, y: 84 })}
      <Text name="name" size={sizes.title} bold color={text.titleOnPaper} ax={0} x={-24} y={104} />
      <Small name="score" size={sizes.body} ax={0} x={-24} y={64} />
      <Text name="skill1" size={sizes.large} y={4} />
      <Text name="skill2" size={sizes.large} y={-38} />
      <Btn name="btnChange" text="更换" tone="blue" w={136} h={52} x={-76} y={-108} />
      <Btn name="btnRecast" text="洗练" w={136} h={52} x={76} y={-108} />
    </node>
  </Row>
)

/**
 * The cards reach 340 to either side and the panel 370, which leaves a margin of 30.
 */
export default (
  <node use={HeroOrnaments}>
    <Backdrop />
    <Panel title="英雄佩饰" w={740} h={480} />
    <Text name="hero" size={sizes.large} bold color={text.titleOnPaper} y={158} />
    {ORNAMENT_SLOTS.map(card)}
    <Small text="佩饰的技能在战斗中生效，同名技能只算品质最高的一个" y={-206} />
    <Close of={[740, 480]} />
    <OrnamentList name="list" />
    <OrnamentRecast name="recast" />
  </node>
)
