/*
 * Lays out the refining room: the recipe and its chance of success on top, five herb slots around
 * the furnace, the element totals and the refine button below. AlchemyRoom runs it all. Two parts
 * start inactive: a drawer for choosing herbs by element, and the notice of a failed refining. The
 * order of the children matters, as later ones are drawn over earlier ones.
 */
import { sizes } from '#art/style.ts'
import { LongPress } from '#common/press.ts'
import { give } from '#engine'
import { Backdrop, Band, Btn, ItemSlot, Knob, Num, PageTitle, Plate, Small, Text, Title } from '#kit'
import { AlchemyMaterialsItem } from '#modules/alchemy/AlchemyMaterialsItem.ts'
import { AlchemyRoom } from '#modules/alchemy/AlchemyRoom.ts'
import { ElementRows, HeldCount } from '#modules/alchemy/pieces.tsx'

/** Of the five places, in a bow around the furnace. */
const PLACES = [
  [-400, 40],
  [-210, -60],
  [0, -84],
  [210, -60],
  [400, 40],
] as const
/**
 * The paper is drawn larger than this, 1680 by 166, so that it reaches past the sides and the
 * lower edge.
 */
const DRAWER = { w: 1280, h: 156 }

/**
 * Herb drawer. With its anchor at the top, the paper hangs down from y -360, under the lower edge
 * of a 720 high view, so dibu has to be moved up before it can be seen. The mask behind it blocks
 * touches on the room while the drawer is open. Tabs btn0 to btn4 stand 140 apart, from -280 to
 * 280, and their number is the element's index. In a herb cell the LongPress node comes last and
 * spans the whole cell, so a press anywhere on it counts.
 */
const drawer = (
  <node name="bottomNode" active={false}>
    <node name="mask" w={2000} h={1000} blocks />
    <node name="dibu" y={-360}>
      <sprite src="ui/public#paper" mode="sliced" w={DRAWER.w + 400} h={DRAWER.h + 10} ay={1} blocks />
      <node name="btns" y={-30}>
        {['金', '木', '水', '火', '土'].map((element, index) => (
          <sprite
            name={`btn${index}`}
            src="ui/public#btn_common_neiqiehuan1"
            mode="sliced"
            w={130}
            h={40}
            x={(index - 2) * 140}
            button={{ zoom: 0.97 }}
          >
            <label text={element} size={sizes.body} bold color="#524c39" />
          </sprite>
        ))}
        <sprite name="selected" src="ui/public#dk_common_xuanzhong" mode="sliced" w={136} h={46} />
      </node>
      <Text name="empty" text="没有这一行的药材" y={-102} />
      <node name="itemsNode" y={-103} h={96} layout={{ kind: 'row', gap: 10, resize: true }}>
        <node w={92} h={96} use={AlchemyMaterialsItem}>
          <sprite name="bg" w={86} h={86} />
          <sprite name="icon" w={76} h={76} />
          <node name="count" x={38} y={-32}>
            <node name="layout">
              <Num name="hasLbl" ax={1} />
            </node>
          </node>
          <node name="mask" w={92} h={96} use={give(LongPress, { seconds: 1 })} />
        </node>
      </node>
    </node>
  </node>
)

/**
 * Slots are named slot0 to slot4 in the order of PLACES, and the class finds them by that name. A
 * slot holds both the add sign and an item with its own remove sign, for the empty and the filled
 * state. The two refine buttons share one place and differ in tone. The page title follows the
 * drawer and so stays above its mask; the failure notice comes last and covers everything.
 */
export default (
  <node use={AlchemyRoom}>
    <sprite src="imgs/alchemy_room" blocks />
    <node name="itemIcon" y={262} />
    <Btn name="btnChange" text="更换丹方" tone="blue" w={150} h={50} x={170} y={262} />
    <Plate w={320} h={44} y={184}>
      <Text text="成功率" on="ink" ax={1} x={-8} />
    </Plate>
    <Text name="sucessLbl" on="ink" size={sizes.title} bold ax={0} x={6} y={184} />
    <node name="materialNode">
      {PLACES.map(([x, y], index) => (
        <ItemSlot name={`slot${index}`} x={x} y={y}>
          <Knob name="imgAdd" src="btn_common_jia" />
          <node name="item">
            <node name="icon" />
            <HeldCount y={-58} />
            <Knob name="imgDel" src="pulic_btn_close" x={38} y={38} scale={0.6} />
          </node>
        </ItemSlot>
      ))}
    </node>
    <ElementRows on="ink" gap={160} y={-238.4} />
    <Btn name="btnRefine" text="炼制" w={200} y={-306} />
    <Btn name="btnGray" text="炼制" tone="grey" w={200} y={-306} />
    {drawer}
    <PageTitle text="炼丹房" />
    <node name="fail" active={false}>
      <Backdrop />
      <Band w={900} h={170} y={-14} />
      <Title on="ink" name="words" text="炼制失败" y={30} />
      <Small on="ink" text="药性相冲，药材已化为灰烬。添足所缺的五行，便能提高成功率。" y={-16} />
      <Small on="ink" text="点击任意处继续" y={-60} />
    </node>
  </node>
)
