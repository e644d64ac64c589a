/*
 * Lays out the notice window: entries to choose from at the left, and the title and text of one
 * notice on the paper at the right. The text sits in a list of its own, so a notice taller than
 * 400 can scroll.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, List, Panel, Paper, Rich, SideTab, Small, Title } from '#kit'
import { Notice } from '#modules/notice/Notice.ts'

const SIZE = [960, 580] as const

/**
 * `entry`, `empty` and the group button start inactive, so the bare layout shows no stray tab and
 * no "no notices" line. The second list has the name `text` to tell it from the first.
 */
export default (
  <node use={Notice}>
    <Backdrop name="blackBg" />
    <Panel title="公告" w={SIZE[0]} h={SIZE[1]} />
    <List w={230} h={476} x={-346} y={-26} gap={10}>
      <SideTab name="entry" w={216} h={54} label="lab" active={false} />
    </List>
    <Paper w={680} h={490} x={118} y={-25} />
    <node name="titleLayout" x={118} y={190}>
      <Title name="lab_title" w={620} h={40} fit="shrink" />
    </node>
    <sprite src="ui/public#line" mode="sliced" x={118} y={160} w={600} h={12} />
    <List name="text" w={630} h={400} x={118} y={-54}>
      <Rich name="richtext" w={610} size={sizes.body} lineHeight={34} />
    </List>
    <Small name="empty" text="目前没有公告" x={118} active={false} />
    <Btn name="btn_denglu_yjjq" text="一键加群" x={-346} y={-240} active={false} />
    <Close of={SIZE} />
  </node>
)
