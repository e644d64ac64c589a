/*
 * Lays out the reward preview with its odds: one scrolling list holding two kinds of entry, a
 * full-width title and a small treasure tile.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Close, List, Panel } from '#kit'
import { GubaoGailv } from '#modules/gubao/GubaoGailv.ts'

const SIZE = [820, 600] as const
/**
 * Shared by list and title. Five tiles of 128 take 640 of it; a sixth would need 768.
 */
const LIST_WIDTH = 760

/**
 * With flow off, the list is told not to arrange these two kinds itself.
 */
export default (
  <node use={GubaoGailv}>
    <Backdrop />
    <Panel title="奖励预览" w={SIZE[0]} h={SIZE[1]}>
      <Close of={SIZE} />
    </Panel>
    <List name="srollView" w={LIST_WIDTH} h={516} y={-24} flow={false}>
      <sprite name="title" src="ui/GuBao#dk_gubao_shuxing" mode="sliced" w={LIST_WIDTH} h={38}>
        <label name="lab" size={sizes.body} bold color={text.titleOnPaper} />
      </sprite>
      <node name="item" w={128} h={112}>
        <sprite name="frame" w={86} h={86} y={13} />
        <sprite name="icon" y={13} />
        <sprite name="icon_yxlb_yxsp" src="ui/public#icon_yxlb_yxsp" x={-28} y={-15} />
        <label name="lab" size={sizes.small} bold y={-45} />
      </node>
    </List>
  </node>
)
