/*
 * Lays out the ship selection: five slots in a row, the rewards and travel time of the choice
 * below them, and the buttons at the bottom. Slots and priced buttons come from small builders,
 * and EscortSelect on the root works with them by name.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, BtnWord, Num, ON_BUTTON, Panel, PriceNum, Rewards, Small, Text } from '#kit'
import { EscortSelect } from '#modules/escort/EscortSelect.ts'

/**
 * Slots stand 204 apart and are 192 wide, which leaves gaps of 12. Ship 3 is in the middle: id 1
 * gives x = -408 and id 5 gives 408.
 */
const SLOT = { w: 192, h: 210 } as const
const COST_BUTTON = { w: 220, h: 62, size: sizes.body } as const

/** Which ship it is, its class fills in. */
const slots = [1, 2, 3, 4, 5].map(id => (
  <sprite
    name={`ship${id}`}
    src={`ui/escort#dk_ysxg_chuan${id}`}
    {...SLOT}
    x={204 * (id - 3)}
    y={96}
    button={{ zoom: 0.98 }}
  >
    <sprite name="ship" y={8} />
    <sprite name="shipGray" src="ui/escort#dk_ysxg_hui" {...SLOT} active={false} />
    <Num name="name" size={sizes.body} y={-82} />
    <sprite name="selected" src="ui/escort#dk_ysxg_xuanzhong" w={SLOT.w + 16} h={SLOT.h + 16} active={false}>
      <sprite src="ui/escort#dk_ysxg_guang" additive />
    </sprite>
  </sprite>
))

/** A button whose caption stands beside its price. */
const costButton = (name: string, caption: string, x: number) => (
  <Btn name={name} tone="red" {...COST_BUTTON} x={x} y={-238} layout={ON_BUTTON}>
    <BtnWord text={caption} tone="red" size={sizes.body} />
    <sprite src="icon/Item_4_xiao" />
    <PriceNum name="price" size={sizes.body} />
  </Btn>
)

/**
 * Some pieces take turns in one place. btnYangFan covers x from -110 to 110 and would overlap
 * btnRefresh, which ends at -96, and btnBuy, which begins at -70. unSelectLbl likewise lies on the
 * rewards.
 */
export default (
  <node use={EscortSelect}>
    <Backdrop />
    <Panel title="选择云舟" w={1100} h={620} />
    {slots}
    <spine name="effectBoom" src="effect/uiEft_ysxg_gj" y={96} />
    <Text name="unSelectLbl" text="选择云舟后可查看对应奖励" color={text.softOnPaper} y={-90} />
    <Rewards y={-94} />
    <node name="timeNd" y={-166}>
      <Small text="护送所需时间:" ax={1} x={4} />
      <Text name="timeLbl" bold ax={0} x={12} />
    </node>
    <Btn name="btnTeam" text="护送阵容" tone="blue" x={-430} y={-238} w={170} h={62} />
    <Btn name="btnYangFan" text="扬帆起航" y={-238} w={220} h={66} />
    {costButton('btnRefresh', '刷新云舟', -206)}
    {costButton('btnBuy', '直接选择', 40)}
    <Btn name="btnDepart" text="启程" x={400} y={-238} w={220} h={66} />
  </node>
)
