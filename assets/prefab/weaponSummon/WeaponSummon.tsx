/*
 * Lays out the weapon summon page: the furnace scene at the back, and over it one info node that
 * holds the controls, the wish panel, the guarantee and the draw buttons. The info node and the
 * drawing animation both start inactive, so the controls can be switched as a whole, apart from
 * the scene.
 */
import { sizes, text } from '#art/style.ts'
import { Currency, ItemSlot, Num, PageTitle, RedDot, Text } from '#kit'
import { DrawButton, Guarantee, RoundButton, RoundHead, Stage, SummonMenuBar } from '#modules/summon/pieces.tsx'
import { TaskStrip } from '#modules/summon/sidePieces.tsx'
import { WeaponSummon } from '#modules/weaponSummon/WeaponSummon.ts'

/**
 * Keeps the idle furnace, its sparks and the drawing animation aligned; moving one of them alone
 * would make the furnace jump when a draw starts.
 */
const FURNACE_X = -70

/**
 * The slots row holds a single slot, yet the sample reads slots 0 to 2, so this one serves as the
 * pattern for the rest and the row resizes to fit them. The draw buttons at x 266 and 506 lie 120
 * to either side of the guarantee at 386.
 */
export default (
  <node use={WeaponSummon}>
    <Stage src="bg_shenduanlu" />
    <spine src="effect/ShenDuanLu_DaiJi" animation="idle" loop x={FURNACE_X} />
    <particles src="effect/ShenDuanLu_huoxing" x={FURNACE_X} y={50} />
    <spine name="drawSkt" src="effect/ShenDuanLu_DuanZao" x={FURNACE_X} active={false} />
    <PageTitle text="神锻炉" rule />
    <node name="info" active={false}>
      <Currency x={528} y={330} />
      <RoundButton name="btnDetails" icon="yulan" text="详情" x={-584} y={244} />
      <RoundButton name="btnShop" icon="shangdian" text="商店" x={-584} y={144} />
      <RoundButton name="btnResolve" icon="fenjie" text="分解" x={-584} y={44} />
      <TaskStrip name="weaponAct" x={-480} y={-200} />
      <sprite name="wish" src="ui/summonPublic#dk_xinyuan_mianban" w={380} h={190} x={430} y={-68}>
        <Text text="心愿神兵" size={sizes.large} bold color={text.titleOnInk} y={64} />
        <node name="slots" h={130} y={-14} layout={{ kind: 'row', gap: 28, resize: true }}>
          <ItemSlot name="slot" button={{ zoom: 0.95 }}>
            <sprite name="add" src="ui/summonPublic#icon_xinyuan_jia" />
            <sprite name="lock" src="ui/summonPublic#icon_xinyuan_suo">
              <Num name="lb" w={110} h={24} y={-60} fit="shrink" />
            </sprite>
            <node name="view" />
            <RoundHead size={46} x={-30} y={30} />
          </ItemSlot>
        </node>
        <RedDot of={[380, 190]} />
      </sprite>
      <Guarantee name="guarantee" before="再锻造" after="必得传说神兵" x={386} y={-218} />
      <DrawButton name="btnOne" text="锻造一次" tone="blue" x={266} />
      <DrawButton name="btnFive" text="锻造五次" x={506} />
      <SummonMenuBar own={3} />
    </node>
  </node>
)
