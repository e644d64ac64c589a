/*
 * Lays out the guild browser: search and filter on top, a list with column heads on the left, the
 * chosen guild's sheet on the right and the actions below. GuildListItem fills the rows, and
 * GuildList the rest. Nodes that depend on the search result or on the chosen guild start
 * inactive.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, Edit, Knob, Paper, Popup, Small, Text, Title } from '#kit'
import { GuildList } from '#modules/guildList/GuildList.ts'
import { GuildListItem } from '#modules/guildList/GuildListItem.ts'

/**
 * With the gap of 6 a row takes 74, so the list's height of 496 shows six rows and part of a
 * seventh.
 */
const ROW = { w: 720, h: 68 } as const
/** The columns, for the heads and the rows alike. */
const X = { name: -190, members: 36, limit: 168, lv: 300 } as const
/**
 * The sheet spans x 186 to 536, just right of the list, whose rows end at 180.
 */
const DETAIL = { w: 350, x: 361 } as const
/**
 * The left edge of the sheet's texts, 24 in from its border: -175 + 24 = -151.
 */
const LEFT = -DETAIL.w / 2 + 24

/**
 * One line of the sheet. It returns two siblings without a wrapper, so the value sits directly
 * under the sheet and is found as gonghuixiangqing/pro. The value starts at -89 and is 232 wide,
 * so it ends at 143, short of the border at 175; longer text is clipped.
 */
const fact = (caption: string, name: string, y: number) => [
  <Small text={caption} ax={0} x={LEFT} y={y} />,
  <Text name={name} ax={0} x={LEFT + 62} y={y} w={232} h={28} align="left" fit="clip" />,
]

/**
 * The heads and the list share x -180, so the places in X line up in both; move them together. The
 * tick is a sibling of its checkbox, not a child, and its x 190 is the box's 264 - 74, so it has
 * to follow when the box moves. The four buttons at x 447 are states of one place: join, full,
 * apply and withdraw. Showing two at once would stack them.
 */
export default (
  <Popup use={GuildList} title="寻访仙盟" w={1140} h={650}>
    <node name="sousuo" x={-180} y={246}>
      <Edit x={-216} w={288} placeholder="仙盟名字或编号" />
      <Knob name="btn_gonghui_shanchu" src="ui/Guild#btn_gonghui_shanchu" x={-92} active={false} />
      <Knob name="btn_gonghui_shousuo" src="ui/Guild#btn_gonghui_shousuo" x={-42} />
      <node name="dk_common_gouxuan" w={190} h={44} x={264} button={{ zoom: 0.98 }}>
        <sprite src="ui/public#dk_common_gouxuan" mode="sliced" w={34} h={34} x={-74} />
        <Small text="隐藏满员仙盟" ax={0} x={-48} />
      </node>
      <sprite name="img_common_gou" src="ui/public#img_common_gou" x={190} active={false} />
    </node>
    <node name="fenlan" x={-180} y={200}>
      <Small text="仙盟" bold x={X.name} />
      <Small text="成员" bold x={X.members} />
      <Small text="等级要求" bold x={X.limit} />
      <Small text="等级" bold x={X.lv} />
    </node>
    <Cells x={-180} y={-64} w={736} h={496} gap={6}>
      <node name="item" {...ROW} use={GuildListItem} button={{ zoom: 0.99 }}>
        <sprite name="dk_common_tiaomu" src="ui/public#dk_common_tiaomu" mode="sliced" {...ROW} />
        <sprite name="dk_gonghui_xuanzhong" src="ui/public#dk_common_tiaomuxuanzhong" mode="sliced" {...ROW} />
        <sprite name="dk_gonghui_shenqingzhong" src="ui/Guild#dk_gonghui_shenqingzhong" x={-322} />
        <Text name="name" size={sizes.large} bold x={X.name} w={220} h={32} fit="shrink" />
        <Text name="pro" x={X.members} />
        <Text name="limit" x={X.limit} />
        <Text name="lv" x={X.lv} />
      </node>
    </Cells>
    <node name="wu" x={-180} y={-40} active={false}>
      <sprite src="ui/Bag#img_beibao_kong" y={30} />
      <Small text="没有找到仙盟，不如自己创立一个" size={sizes.large} y={-70} />
    </node>
    <Paper name="gonghuixiangqing" w={DETAIL.w} h={460} x={DETAIL.x} y={30}>
      <sprite name="icon_gonghui_ghtb" y={142} />
      <Title name="guildName" size={sizes.large} y={64} w={300} h={34} fit="shrink" />
      {fact('盟主', 'userName', 24)}
      {fact('等级', 'lv', -8)}
      {fact('成员', 'pro', -40)}
      {fact('条件', 'condition', -72)}
      <Small text="公告" ax={0} x={LEFT} y={-104} />
      <Text
        name="lab5"
        size={sizes.small}
        ax={0}
        ay={1}
        x={LEFT}
        y={-120}
        w={DETAIL.w - 48}
        h={94}
        align="left"
        valign="top"
        fit="shrink"
      />
      <Knob name="btn_gonghui_gonghuichengyuan" src="ui/Guild#btn_gonghui_gonghuichengyuan" x={132} y={188} />
    </Paper>
    <node name="anniu" y={-256}>
      <Btn name="chuangjian" text="创立仙盟" tone="blue" x={277} w={160} />
      <Btn name="jiaru" text="立即加入" x={447} w={160} active={false} />
      <Btn name="full" text="人数已满" tone="grey" x={447} w={160} active={false} />
      <Btn name="shenqing" text="申请加入" x={447} w={160} active={false} />
      <Btn name="quanxiao" text="撤回申请" tone="zi" x={447} w={160} active={false} />
    </node>
  </Popup>
)
