/*
 * Main screen of the gate summon: a stage with three tappable showcase items, and an info layer
 * that starts hidden and holds the hero, wishes and draw buttons. `HeavenlyGateSummon` drives it
 * and finds nodes by name. The menu bar and title stay outside the info layer, so hiding that
 * layer leaves them in place.
 */
import { sizes, text } from '#art/style.ts'
import { Currency, ItemSlot, Knob, Num, PageTitle, Plate, RedDot, Text } from '#kit'
import { HeavenlyGateSummon } from '#modules/heavenlyGateSummon/HeavenlyGateSummon.ts'
import { DrawButton, Guarantee, RoundButton, Stage, SummonMenuBar } from '#modules/summon/pieces.tsx'
import { SlotTag } from '#modules/summon/wish/pieces.tsx'

/**
 * Both wish panels use this same place and size, so one can replace the other without a jump.
 */
const PANEL = { src: 'ui/summonPublic#dk_xinyuan_mianban', w: 380, h: 190, x: 430, y: -68 }
const SHOWCASE = [
  [300, 200],
  [420, 130],
  [536, 206],
] as const

/**
 * Item names count from 0 but their pictures from 1, so `item0` shows `icon_tmqy_1`. Wish slots
 * count from 1, with slot 1 as the main wish, and sit at -116, 0 and 116. `guarantee` and
 * `firstTen` occupy the same spot under the panel, so showing both would overlap them. The shield
 * is last and larger than the stage controls, so it takes the touches over them once active.
 */
export default (
  <node use={HeavenlyGateSummon}>
    <Stage src="bg_tianmen" />
    <spine name="effect" src="effect/TianMen" animation="idle" loop x={-30} y={10} />
    <node name="controls">
      <node name="showcase">
        {SHOWCASE.map(([x, y], n) => (
          <sprite name={`item${n}`} src={`ui/heavenlyGateSummon#icon_tmqy_${n + 1}`} x={x} y={y} button />
        ))}
      </node>
      <node name="info" active={false}>
        <node name="figure" w={280} h={480} x={-410} y={10} scale={0.82}>
          <sprite src="ui/heavenlyGateSummon#img_tmqy_xiangyun" y={-280} />
          <spine name="hero" />
        </node>
        <Currency x={528} y={330} />
        <RoundButton name="btnDetails" icon="yulan" text="详情" x={-584} y={244} />
        <sprite name="noWishPanel" {...PANEL}>
          <Text text="许下三个心愿" size={sizes.large} bold color={text.titleOnInk} y={64} />
          <ItemSlot name="btnAdd" y={-20} button>
            <sprite src="ui/summonPublic#icon_xinyuan_jia" />
            <RedDot of={[86, 86]} />
          </ItemSlot>
        </sprite>
        <sprite name="wishPanel" {...PANEL}>
          <Text text="我的心愿" size={sizes.large} bold color={text.titleOnInk} y={64} />
          <Knob name="btnInfo" src="btn_common_xq" x={76} y={64} scale={0.85} />
          {[1, 2, 3].map(slot => (
            <ItemSlot name={`slot${slot}`} x={(slot - 2) * 116} y={-10} button={{ zoom: 0.95 }}>
              <node name="view" />
              <SlotTag isMain={slot === 1} y={-60} />
            </ItemSlot>
          ))}
          <RoundButton name="btnGift" icon="libao" text="礼包" x={154} y={158} />
          <Guarantee name="guarantee" before="再祈愿" after="必得主心愿" x={-44} y={-150} />
          <Plate name="firstTen" w={480} h={40} x={-44} y={-150}>
            <Text text="首次十连必得主心愿" bold color={text.titleOnInk} />
          </Plate>
        </sprite>
        <Plate name="openTip" w={300} h={30} x={400} y={48}>
          <Num name="lb" />
        </Plate>
        <DrawButton name="btnOne" text="祈愿一次" tone="blue" x={266} />
        <DrawButton name="btnTen" text="祈愿十次" x={506} />
      </node>
      <PageTitle text="天门祈愿" rule />
      <SummonMenuBar own={2} />
    </node>
    <node name="shield" w={2000} h={1000} blocks active={false} />
  </node>
)
