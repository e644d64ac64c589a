/*
 * Lays out the popup for choosing a guild flag: a grid of square cells, each with a locked cover
 * and a chosen frame that start inactive, above the cancel and confirm buttons.
 */
import { Btn, List, Num, Popup } from '#kit'
import { GuildFlagChange } from '#modules/guild/GuildFlagChange.ts'

/**
 * Four cells fill a row: 4 * 138 + 3 * 12 is 588, and 21 of padding at both sides makes the list's
 * 630. A larger cell would break the row.
 */
const CELL = 138

export default (
  <Popup use={GuildFlagChange} title="选择盟旗" w={680} h={580}>
    <List w={630} h={400} y={16} flow={{ kind: 'grid', gap: 12, paddingLeft: 21, paddingTop: 4, resize: true }}>
      <node name="item" w={CELL} h={CELL} button={{ zoom: 0.97 }}>
        <sprite src="ui/public#paper" mode="sliced" w={CELL} h={CELL} />
        <sprite name="icon" />
        <sprite name="hui" src="ui/Guild#flag_locked" mode="sliced" w={CELL} h={CELL} active={false}>
          <Num name="lab" w={CELL - 12} h={28} fit="shrink" />
        </sprite>
        <sprite name="xuanzhong" src="ui/Guild#flag_chosen" mode="sliced" w={CELL + 6} h={CELL + 6} active={false} />
      </node>
    </List>
    <Btn name="pulic_btn_green" text="取消" tone="zi" x={-110} y={-236} />
    <Btn name="pulic_btn_yellow" text="确定" x={110} y={-236} />
  </Popup>
)
