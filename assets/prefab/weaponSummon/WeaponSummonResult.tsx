/*
 * Lays out the result of a weapon draw: five cards built by one function, with the confirm and
 * draw-again buttons below. The cards start hidden, without picture or name, until the result
 * fills them.
 */
import { sizes } from '#art/style.ts'
import { Btn, Currency, Num } from '#kit'
import { DrawButton, Stage } from '#modules/summon/pieces.tsx'
import { WeaponSummonResult } from '#modules/weaponSummon/WeaponSummonResult.ts'

/**
 * The child order sets the layers: one light lies behind the frame, the other light and the glow
 * in front of the content. The weapon picture and the plain item share the same place, so a card
 * is meant to show one of them.
 */
const card = (slot: number) => (
  <node name={`card${slot}`} active={false}>
    <spine name="lightBelow" src="effect/ShenDuanLu_KaXia" />
    <sprite name="frame" />
    <node name="weapon" w={168} h={220} y={24} mask>
      <sprite name="picture" w={166} h={166} />
    </node>
    <node name="item" y={24} scale={1.25} />
    <Num name="name" size={sizes.body} y={-116} w={160} h={30} fit="shrink" />
    <spine name="lightAbove" src="effect/ShenDuanLu_KaShang" />
    <sprite name="new" src="ui/summon#wz_soushen_xin" x={74} y={130} angle={-12} />
    <spine name="glow" src="effect/ShenDuanLu_KaGuang" />
  </node>
)

/**
 * Because the cards are listed by depth, a child's index is not its slot: slot 4 is the second
 * child. Look cards up by name. Both draw buttons also share one position, so only one may be
 * visible at a time.
 */
export default (
  <node use={WeaponSummonResult}>
    <Stage src="bg_shenduanlu_jieguo" />
    <particles src="effect/ShenDuanLu_yujin" y={-350} />
    {/* from back to front: the middle card lies on top */}
    <node name="cards">{[0, 4, 1, 3, 2].map(card)}</node>
    <Currency x={528} y={330} />
    <Btn name="btnConfirm" text="确定" tone="green" w={226} h={80} x={-140} y={-280} />
    <DrawButton name="btnOne" text="再锻一次" x={140} y={-280} />
    <DrawButton name="btnFive" text="再锻五次" x={140} y={-280} />
  </node>
)
