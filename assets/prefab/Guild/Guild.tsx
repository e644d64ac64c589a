/*
 * Lays out the guild screen: a card of facts on the left, the member list on the right, three
 * currencies above and a menu of member actions that starts hidden. Small helpers build the
 * repeated pieces and give each value node the name that becomes part of its path, such as
 * gonghui/renshu, which the samples read. Guild is attached to the root and GuildMemberRow to the
 * one row described inside Cells.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Btn, Cells, FILL, Knob, NameTag, Paper, RedDot, Slate, Small, Text, Title, TitleBar } from '#kit'
import { Guild } from '#modules/guild/Guild.ts'
import { GuildMemberRow } from '#modules/guild/GuildMemberRow.ts'

const CARD = { w: 372, h: 610, x: -414, y: -30 } as const
const ROW = { w: 800, h: 88 } as const
/**
 * Centre of the list sheet, its column heads and its cells, so the three move together. The 832
 * wide sheet starts at 206 - 416 = -210, which leaves 18 beside the card, whose right edge is at
 * -414 + 186 = -228.
 */
const LIST_X = 206
/** The columns, for the heads and the rows alike. */
const X = { office: -40, power: 74, week: 190, state: 282 } as const
/**
 * Left edge for the card's captions, 22 in from the border: -372 / 2 + 22 = -164. Positions inside
 * the card are measured from its centre, hence the halved width.
 */
const LEFT = -CARD.w / 2 + 22

/**
 * Pairs a fixed caption with a named value that starts 66 further right, at -98. The value is
 * clipped at 190 wide, so long text stops at 92 and stays within the card, whose half width is
 * 186. The name must be unique within the card, since it is how the value is reached.
 */
const fact = (caption: string, name: string, y: number) => [
  <Small text={caption} ax={0} x={LEFT} y={y} />,
  <Text name={name} ax={0} x={LEFT + 66} y={y} w={190} h={28} align="left" fit="clip" />,
]

/**
 * The place number is built into the names of the icon, the amount and the button, giving icon1,
 * num1 and btn_common_huobijia1 for the first. Without an icon argument the sprite is left without
 * a source, as for the third purse. Purses are 170 wide and placed 186 apart, so 16 stays free
 * between them.
 */
const currency = (place: number, x: number, icon?: string) => [
  <sprite src="ui/public#dk_purse" mode="sliced" w={170} h={36} x={x} />,
  <sprite name={`icon${place}`} src={icon ? `icon/${icon}_xiao` : undefined} x={x - 70} />,
  <Text name={`num${place}`} on="ink" w={86} h={30} x={x - 4} fit="shrink" />,
  <Knob name={`btn_common_huobijia${place}`} src="btn_common_huobijia" x={x + 68} scale={0.8} />,
]

/**
 * Heads and row cells take their x from the same X table, and both parents sit at LIST_X, so a
 * column moves as one when its entry changes. The progress fill is anchored left at -47 and is 214
 * wide, so it ends at 167 and leaves 3 free at both ends of its track. In the hidden tip menu the
 * names come from the caption order: index 0 is btn1 and index 4 is btn5, so reordering captions
 * also changes which name they carry. Indexes above 2, the last two, are red.
 */
export default (
  <node widget={FILL} use={Guild}>
    <sprite src="imgs/guild_council" blocks />
    <Paper name="gonghui" {...CARD}>
      <sprite name="icon_gonghui_ghtb" x={-118} y={226} />
      <Title name="name" size={sizes.large} ax={0} x={-50} y={262} w={176} h={36} align="left" fit="shrink" />
      <Text name="lv" ax={0} x={-50} y={228} />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={220} h={18} x={60} y={200} />
      <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} w={214} h={12} x={-47} y={200} />
      <Small name="jingyan" size={sizes.tiny} x={60} y={180} />
      <Knob name="btn_gonghui_shezhi1" src="ui/Guild#btn_gonghui_shezhi1" x={156} y={276} />
      {fact('编号', 'id', 140)}
      {fact('盟主', 'leader', 106)}
      {fact('成员', 'renshu', 72)}
      <Small text="活跃" ax={0} x={LEFT} y={38} />
      <node name="huoyue" x={LEFT + 66} y={38}>
        <Text name="lab_huoyue" ax={0} />
      </node>
      {fact('门槛', 'condition', 4)}
      {fact('加入', 'passCondition', -30)}
      <Small text="公告" ax={0} x={LEFT} y={-66} />
      <sprite src="ui/public#dk_input" mode="sliced" w={336} h={104} y={-136} />
      <Text name="lab2" size={sizes.small} w={312} h={88} y={-136} align="left" valign="top" fit="shrink" />
      <Knob name="btn_gonghui_sjjl" src="ui/Guild#btn_gonghui_sjjl" x={132} y={116}>
        <Small text="等级奖励" size={sizes.tiny} bold y={-38} />
      </Knob>
      <Btn name="btn1" text="申请" tone="blue" w={106} h={50} size={sizes.body} x={114} y={-246}>
        <RedDot of={[106, 50]} />
      </Btn>
      <Btn name="btn2" text="日志" tone="blue" w={106} h={50} size={sizes.body} x={-114} y={-246} />
      <Btn name="btn3" text="寻访" tone="blue" w={106} h={50} size={sizes.body} y={-246} />
    </Paper>
    <sprite src="ui/public#paper" mode="sliced" w={832} h={610} x={LIST_X} y={-30} />
    <node name="fenlan" x={LIST_X} y={250}>
      <Small text="成员" bold x={-240} />
      <Small text="职位" bold x={X.office} />
      <Small text="战力" bold x={X.power} />
      <Small text="本周活跃" bold x={X.week} />
      <Knob name="btn_common_xq" src="btn_common_xq" scale={0.66} x={X.week + 50} />
      <Small text="状态" bold x={X.state} />
    </node>
    <Cells x={LIST_X} y={-52} w={812} h={552} gap={6}>
      <sprite src="ui/Guild#dk_gonghui_weixuanzhong" mode="sliced" {...ROW} use={GuildMemberRow}>
        <Avatar x={-350} scale={0.74} />
        <NameTag ax={0} x={-306} maxWidth={228} color="#524c39" />
        <Text name="jab" bold x={X.office} />
        <Text name="fight" x={X.power} w={104} h={28} fit="shrink" />
        <Text name="contribute" x={X.week} />
        <Text name="state" x={X.state} />
        <Knob name="btn_gonghui_shezhi2" src="ui/Guild#btn_gonghui_shezhi2" x={354} />
      </sprite>
    </Cells>
    <node name="huobi" x={350} y={330}>
      {currency(1, -186, 'Item_3')}
      {currency(2, 0, 'Item_4')}
      {currency(3, 186)}
    </node>
    <TitleBar text="议事殿" />
    <node name="tip" w={2000} h={1000} blocks active={false}>
      <Slate
        name="dk_common_tips"
        w={176}
        h={80}
        ax={1}
        ay={1}
        layout={{ kind: 'column', paddingTop: 12, paddingBottom: 12, across: 'center', resize: true }}
      >
        <node name="btns" w={152} layout={{ kind: 'column', gap: 8, across: 'center', resize: true }}>
          {['撤去长老', '任命长老', '转让盟主', '请出仙盟', '离开仙盟'].map((caption, index) => (
            <Btn
              name={`btn${index + 1}`}
              text={caption}
              tone={index > 2 ? 'red' : 'blue'}
              w={150}
              h={48}
              size={sizes.body}
              color={text.onInk}
            />
          ))}
        </node>
      </Slate>
    </node>
  </node>
)
