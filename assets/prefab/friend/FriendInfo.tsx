/*
 * Lays out the friend card that the FriendInfo component drives: a name card on the left with a
 * row of actions below it, team cards and basic facts on the right, and a confirmation box on top.
 * Two small helpers build the repeated pieces. The component and the samples reach nodes by name,
 * through paths such as mingpian/fight or jcxx/gang, so renaming or re-nesting a node breaks those
 * lookups.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Backdrop, Btn, Close, Heading, Knob, NameTag, Panel, Row, Small, TeamCards, Text } from '#kit'
import { FriendInfo } from '#modules/friend/FriendInfo.ts'

/**
 * Shared by the panel and its Close, so the cross follows when the panel is resized.
 */
const SIZE = [940, 540] as const
const TIP = [540, 300] as const
const COPY = 'ui/friend#an_friend_fuzhi'

/**
 * Passes no name of its own, while the delete sample taps 'an_friend_shanchu', so the frame name
 * doubles as the handle of the button. Add and delete both sit at x -396 and cover each other
 * unless one is hidden.
 */
const action = (name: string, words: string, x: number) => (
  <Knob src={`ui/friend#${name}`} x={x} y={-186}>
    <Small text={words} y={-42} />
  </Knob>
)

/**
 * Caption ends at x -180 and value starts at -174, a gap of 6 around a common axis. The value box
 * is 210 wide and ends at 36, short of the copy buttons at 62, which is why long text shrinks.
 */
const fact = (words: string, name: string, y: number) => [
  <Text text={words} color={text.softOnPaper} ax={1} x={-180} y={y} />,
  <Text name={name} ax={0} x={-174} y={y} w={210} h={30} align="left" fit="shrink" />,
]

/**
 * The tip box comes last so that it draws over the card, and starts inactive.
 */
export default (
  <node use={FriendInfo}>
    <Backdrop />
    <Panel title="好友信息" w={SIZE[0]} h={SIZE[1]} />
    <Row name="mingpian" w={300} h={336} x={-296} y={32}>
      <Avatar y={86} scale={1.2} />
      <Small name="noTitle" text="暂无称号" y={-6} />
      <NameTag y={-54} maxWidth={276} color={text.onPaper} />
      <Small text="战力" ax={0} x={-134} y={-122} />
      <Text
        name="fight"
        size={sizes.large}
        bold
        color={text.titleOnPaper}
        ax={0}
        x={-94}
        y={-122}
        w={128}
        h={34}
        align="left"
        fit="shrink"
      />
      <Btn name="btnCopyName" text="复制名字" tone="blue" size={sizes.small} w={100} h={38} x={90} y={-122} />
    </Row>
    {action('an_friend_tianjia', '加好友', -396)}
    {action('an_friend_shanchu', '删除', -396)}
    {action('an_friend_jubao', '举报', -296)}
    {action('an_friend_lahei', '拉黑', -196)}
    <TeamCards x={162} y={86} />
    <node name="jcxx" x={162} y={-66}>
      <Heading text="基础信息" w={560} />
      {fact('UID：', 'uid', -46)}
      {fact('服务器：', 'serverId', -92)}
      {fact('公会：', 'gang', -138)}
      <Knob name="btnCopyUid" src={COPY} x={62} y={-46} />
      <Knob name="btnCopyGuild" src={COPY} x={62} y={-138} />
    </node>
    <node name="btn" x={358} y={-204}>
      <Btn name="btn1" text="切磋" tone="blue" y={70} active={false} />
      <Btn name="btn2" text="私聊" />
    </node>
    <Close of={SIZE} />
    <node name="tip" active={false}>
      <Backdrop />
      <Panel title="提示" w={TIP[0]} h={TIP[1]} />
      <Text name="lb" size={sizes.large} bold y={44} />
      <Text name="lb2" color={text.softOnPaper} y={0} />
      <Btn name="pulic_btn_green" tone="zi" text="取消" x={-110} y={-90} />
      <Btn text="确定" x={110} y={-90} />
      <Close of={TIP} />
    </node>
  </node>
)
