/*
 * Lays out the details of a guild as seen before joining: its flag, facts and notice, and below a
 * line the one action that applies. GuildDetailsDialog fills the facts by name and chooses the
 * action.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Knob, Line, Small, Text, Title } from '#kit'
import { GuildDetailsDialog } from '#modules/guildList/GuildDetailsDialog.ts'

/**
 * Pairs a caption with a named value 62 to its right. The value is clipped at 230 and so ends at
 * 222, inside the window's half width of 290.
 */
const fact = (caption: string, name: string, y: number) => [
  <Small text={caption} ax={0} x={-70} y={y} />,
  <Text name={name} ax={0} x={-8} y={y} w={230} h={28} align="left" fit="clip" />,
]

/**
 * The window is anchored at its top edge, so its children count downwards from 0 to -503 and a
 * greater height extends it at the bottom. The group at -222 has its own centre, which puts its
 * title 25 below the top. The notice is anchored at its top too, and ends at -222 - 76 - 84 =
 * -382, above the line at -414. The four action buttons lie on the same spot and start inactive,
 * so just one should be activated at a time.
 */
export default (
  <node use={GuildDetailsDialog}>
    <Backdrop name="mask" />
    <sprite name="bg" src="ui/public#dk_window" mode="sliced" blocks w={580} h={503} ay={1} y={252}>
      <node name="group" y={-222}>
        <Title text="仙盟信息" color="#f0e2bf" y={197} />
        <sprite src="ui/public#paper" mode="sliced" w={168} h={190} x={-176} y={66} />
        <sprite name="imgGuildIcon" x={-176} y={70} />
        <Title name="lblGuildName" size={sizes.large} ax={0} x={-70} y={140} w={320} h={34} align="left" fit="shrink" />
        {fact('等级', 'lblGuildLv', 102)}
        {fact('盟主', 'lblLeaderName', 68)}
        {fact('成员', 'lblSum', 34)}
        {fact('条件', 'lblCondition', 0)}
        <Small text="公告" ax={0} x={-256} y={-56} />
        <Text
          name="lblNotice"
          size={sizes.small}
          ax={0}
          ay={1}
          x={-256}
          y={-76}
          w={512}
          h={84}
          align="left"
          valign="top"
          fit="shrink"
        />
        <Btn name="btnList" text="成员" tone="blue" w={110} h={44} size={sizes.body} x={200} y={-30} />
        <Knob name="btnClose" src="pulic_btn_close" x={261} y={197} scale={0.86} />
      </node>
      <Line name="dk_common_fgx" w={520} y={-414} />
      <Btn name="btnJoin" text="立即加入" y={-456} active={false} />
      <Btn name="btnFull" text="人数已满" tone="grey" y={-456} active={false} />
      <Btn name="btnApply" text="申请加入" y={-456} active={false} />
      <Btn name="btnCancel" text="撤回申请" tone="zi" y={-456} active={false} />
    </sprite>
  </node>
)
