/*
 * Lays out the mailbox: page tabs, the mail list and bulk buttons on the left, the opened letter
 * with its attachments on the right. Mailbox drives the whole tree from the root, while Mail sits
 * on the list row. The letter side starts inactive, so it has to be switched on once there is a
 * mail to show.
 */
import { sizes, text } from '#art/style.ts'
import {
  Backdrop,
  Btn,
  Cells,
  Close,
  Empty,
  Heading,
  Line,
  List,
  Panel,
  Paper,
  RedDot,
  Rich,
  Small,
  Text,
  Title,
} from '#kit'
import { Mail } from '#modules/mailbox/Mail.ts'
import { LETTER, Mailbox } from '#modules/mailbox/Mailbox.ts'

/**
 * Panel and Close take the same size, so a change here moves both together.
 */
const SIZE = [1080, 640] as const
const ROW = { w: 372, h: 88 } as const
/**
 * Centre of the left column. Tabs, list, count and bulk buttons are placed from it: the two
 * buttons land at -326 - 95 = -421 and -326 + 95 = -231.
 */
const LIST_X = -326
/**
 * Title, rule, body and signature lines share this width so their edges line up.
 */
const LETTER_WIDTH = 590
const SIGNATURE = { align: 'right', w: LETTER_WIDTH, h: 24, fit: 'clip' } as const
/**
 * Both faces of a tab use this size, so the checked face covers the unchecked one exactly.
 */
const TAB = { mode: 'sliced', w: 182, h: 48 } as const

/**
 * Both tabs join the toggle group 'page', and the one with value '1' starts checked. The checkmark
 * face repeats the caption in white because it covers the caption beneath it.
 */
const page = (name: string, value: string, caption: string, x: number) => (
  <sprite
    name={name}
    src="ui/public#btn_common_neiqiehuan1"
    {...TAB}
    x={x}
    toggle={{ group: 'page', value, checked: value === '1' }}
  >
    <Text text={caption} bold />
    <sprite name="checkmark" src="ui/public#btn_common_neiqiehuan2" {...TAB}>
      <Text text={caption} bold color="#ffffff" />
    </sprite>
    <RedDot of={[TAB.w, TAB.h]} />
  </sprite>
)

/**
 * The row's grounds share its size so they stack exactly. Those placed after the texts draw over
 * them, so their order among the siblings matters.
 */
const rowGround = (name: string, src: string) => <sprite name={name} src={src} mode="sliced" {...ROW} />

/**
 * The letter list has flow off, and sender and time get no y here, so their place below the body
 * has to be set in code. Its height comes from LETTER, keeping layout and code on one number.
 * lingqu and shanchu share x 0 and y -258 and would overlap if both were shown.
 */
export default (
  <node use={Mailbox}>
    <Backdrop />
    <Panel name="bg" title="邮件" w={SIZE[0]} h={SIZE[1]}>
      <node name="toggles" x={LIST_X} y={230}>
        {page('normalPageToggle1', '1', '普通邮件', -95)}
        {page('importantPageToggle2', '2', '重要邮件', 95)}
      </node>
      <Cells name="list" w={384} h={400} x={LIST_X} y={-4} gap={6}>
        <node name="item" {...ROW} use={Mail}>
          {rowGround('btn_down_youjian_youxiang', 'ui/public#dk_common_tiaomu')}
          {rowGround('btn_up_youjian_youxiang', 'ui/public#dk_common_tiaomuxuanzhong')}
          <sprite name="tip_weiling_youxiang" x={-140} />
          <Text name="lb_1" bold align="left" ax={0} x={-98} y={16} w={240} h={28} fit="clip" />
          <Small name="lb_2" ax={0} x={-98} y={-18} />
          {rowGround('dk_youjian_ydmh', 'ui/mail#dk_youjian_ydmh')}
          {rowGround('dk_youjian_yjxz', 'ui/public#dk_common_xuanzhong')}
          <RedDot x={166} y={24} />
        </node>
      </Cells>
      <Small name="count" x={LIST_X} y={-220} />
      <Btn name="yijianshanchu" text="一键删除" tone="blue" x={LIST_X - 95} y={-268} />
      <Btn name="yijianlingqu" text="一键领取" x={LIST_X + 95} y={-268} />
      <Paper w={640} h={552} x={198} y={-22} />
      <Empty text="暂时还没有邮件哦~" x={198} />
      <node name="neirong" x={198} active={false}>
        <Title size={sizes.large} align="left" y={218} w={LETTER_WIDTH} h={34} fit="clip" />
        <Line w={LETTER_WIDTH} y={186} />
        <List name="letter" w={LETTER_WIDTH} h={LETTER.height} y={38} flow={false}>
          <Rich name="body" atlas="ui/faces" w={LETTER_WIDTH} ay={1} />
          <Text name="sender" color={text.titleOnPaper} {...SIGNATURE} />
          <Small name="time" {...SIGNATURE} />
        </List>
        <node name="fujian">
          <Heading text="附件" w={LETTER_WIDTH} y={-114} />
          <List name="items" sideways w={LETTER_WIDTH + 8} h={96} y={-178} margin={4} />
          <Btn name="lingqu" text="领取" h={52} y={-258} />
        </node>
        <Btn name="shanchu" text="删除" tone="red" h={52} y={-258} />
      </node>
      <Close of={SIZE} />
    </Panel>
  </node>
)
