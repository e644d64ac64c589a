/*
 * Lays out the guild settings: the flag with its change button at the left, and name, minimum
 * level, approval and notice at the right, with a save button below. Level and notice are typed in
 * place, while the name is only a text over a box that acts as a button. Approval is picked from a
 * small panel that starts inactive.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Knob, Popup, Small, Text } from '#kit'
import { GuildSetting } from '#modules/guild/GuildSetting.ts'

const BOX = { color: text.onPaper, size: sizes.body } as const
/**
 * Two options at y 24 and -24 stay 4 apart and need 92 in all, which fits the panel's height of
 * 110.
 */
const OPTION = { w: 176, h: 44 } as const

const option = (name: string, caption: string, y: number) => (
  <sprite name={name} src="ui/Guild#dk_gonghui_xuanxiang2" mode="sliced" {...OPTION} y={y} button={{ zoom: 0.98 }}>
    <Text name="lb" text={caption} bold />
  </sprite>
)

/**
 * The unfolded panel reaches from y 23 down to -87 and so covers part of the notice box, which is
 * why the approval group comes after that box. The pen picture in the name box has its own button
 * turned off, leaving the tap to the whole box.
 */
export default (
  <Popup use={GuildSetting} title="仙盟设置" w={760} h={540}>
    <sprite src="ui/public#paper" mode="sliced" w={180} h={220} x={-254} y={80} />
    <sprite name="icon_gonghui_ghtb" x={-254} y={98} />
    <Btn name="btn_common_xiao" text="更换盟旗" tone="blue" w={140} h={46} size={sizes.body} x={-254} y={4} />
    <Small text="名字" ax={0} x={-136} y={164} />
    <sprite
      name="namekuang"
      src="ui/public#dk_input"
      mode="sliced"
      w={300}
      h={46}
      x={86}
      y={164}
      button={{ zoom: 0.99 }}
    >
      <Knob src="ui/Guild#btn_gonghui_gaiming" x={126} button={false} />
    </sprite>
    <Text name="name" w={230} h={30} x={70} y={164} fit="shrink" />
    <Small text="等级" ax={0} x={-136} y={106} />
    <sprite src="ui/public#dk_input" mode="sliced" w={140} h={46} x={6} y={106} />
    <edit name="lv" {...BOX} keyboard="number" maxLength={3} w={116} h={34} x={6} y={106} />
    <Small text="级以上可加入" ax={0} x={88} y={106} />
    <Small text="公告" ax={0} x={-136} y={-10} />
    <sprite src="ui/public#dk_input" mode="sliced" w={420} h={120} x={146} y={-46} />
    <edit name="notice" {...BOX} w={396} h={104} x={146} y={-46} multiline />
    <Btn name="pulic_btn_yellow" text="保存" y={-206} />
    <node name="shenpi" x={86} y={50}>
      <Small text="审批" ax={0} x={-222} />
      <sprite src="ui/public#dk_input" mode="sliced" w={200} h={46} x={-50} />
      <Text name="lab" x={-66} />
      <Knob name="btn_gonghui_xuanxiang" src="ui/Guild#btn_gonghui_xuanxiang" x={24} />
      <sprite
        name="dk_gonghui_xuanxiang"
        src="ui/public#paper"
        mode="sliced"
        w={200}
        h={110}
        x={-50}
        y={-82}
        blocks
        active={false}
      >
        {option('condition1', '自由加入', 24)}
        {option('condition2', '需要审批', -24)}
      </sprite>
    </node>
  </Popup>
)
