/*
 * Lays out the player's own page for the `MyInfo` component: a name card above, facts with an
 * experience bar at the lower left, team cards at the lower right and a row of account buttons
 * along the bottom. The tree holds places and starting values only; figures such as power and
 * level begin as "-" and the experience bar begins with width 0. `EXP_BAR_WIDTH` comes from the
 * component's module, so the trough drawn here and the module go by one measure.
 */
import { gold, sizes, text } from '#art/style.ts'
import { Avatar, Backdrop, Close, Heading, Knob, NameTag, Num, Panel, RedDot, Small, TeamCards, Text } from '#kit'
import { EXP_BAR_WIDTH, MyInfo } from '#modules/myinfo/MyInfo.ts'
import { AccountButton, art, NoTitle } from '#modules/myinfo/pieces.tsx'

const SIZE = [1100, 640] as const
/**
 * Shared left edge of the fact values and of the experience trough, so the two stay in line when
 * it changes. The fill starts 3 further right, at -117, because the trough is 6 wider than
 * `EXP_BAR_WIDTH` and keeps a rim of 3 on either side.
 */
const BAR_X = -120

/**
 * Pairs of node name and caption, shown in this order from left to right.
 */
const buttons = [
  ['gonggao', '公告'],
  ['yhzx', '用户中心'],
  ['qhfwq', '切换服务器'],
  ['libaoma', '礼包码'],
  ['lianxiwomen', '联系我们'],
  ['shezhi', '设置'],
  ['anquanyanzheng', '安全验证'],
  ['xinxigongxiang', '信息共享'],
  ['yinsizhengce', '隐私政策'],
] as const

/**
 * Gives two siblings rather than a wrapper, so the value sits directly under `jcxx`. A long value
 * shrinks to stay within 260. The calls below step down by 40 (56, 16, -24, -64), and the
 * experience line takes the next step at -104.
 */
const fact = (caption: string, name: string, y: number) => [
  <Small text={caption} size={sizes.body} ax={0} x={-204} y={y} />,
  <Text name={name} text="-" bold align="left" ax={0} x={BAR_X} y={y} w={260} h={30} fit="shrink" />,
]

export default (
  <node use={MyInfo}>
    <Backdrop />
    <Panel title="玩家信息" w={SIZE[0]} h={SIZE[1]} />
    <node name="wanwanjiaxinxi">
      <sprite name="mingpian" src={art('img_wanjiaxinxi_mingpian')} y={166}>
        <sprite src="ui/public#dk_head" mode="sliced" ax={0} x={-520} w={660} h={180} />
        <node name="playerHead" x={-420} y={24}>
          <Avatar />
        </node>
        <NoTitle x={-420} y={-56} />
        <Knob name="btn_wanjiaxinxi_txsz" src={art('btn_wanjiaxinxi_txsz')} x={-356} y={-12}>
          <RedDot of={[46, 46]} />
        </Knob>
        <Knob name="btn_wanjiaxinxi_gaiming" src={art('btn_wanjiaxinxi_gaiming')} x={-280} y={32} />
        <NameTag ax={0} x={-250} y={32} maxWidth={380} />
        <sprite src="ui/main#wz_zhucheng_zhanli" scale={1.3} x={-268} y={-24} />
        <Num name="fight" text="-" size={sizes.title} color={gold.light} ax={0} x={-228} y={-24} />
      </sprite>
      <node name="jcxx" x={-300} y={-56}>
        <Heading text="基础信息" w={420} y={100} />
        {fact('仙盟', 'gang', 56)}
        {fact('编号', 'uid', 16)}
        {fact('服务器', 'server', -24)}
        {fact('等级', 'lv', -64)}
        <Knob name="btn_wanjiaxinxi_fuzhi" src={art('btn_wanjiaxinxi_fuzhi')} x={170} y={16} />
        <Small text="经验" size={sizes.body} ax={0} x={-204} y={-104} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR_X} y={-104} w={EXP_BAR_WIDTH + 6} h={22} />
        <sprite
          name="btn_common_jdtx3"
          src="ui/public#btn_common_jdtx3"
          mode="sliced"
          ax={0}
          x={BAR_X + 3}
          y={-104}
          w={0}
          h={16}
        />
        <Num name="pro" color={text.onInk} x={BAR_X + EXP_BAR_WIDTH / 2} y={-104} />
      </node>
      <TeamCards x={236} y={-56} />
      <node name="btns" y={-236} layout={{ kind: 'row', gap: 50, resize: true }}>
        {buttons.map(([name, caption]) => (
          <AccountButton name={name} caption={caption} />
        ))}
      </node>
    </node>
    <Close of={SIZE} />
  </node>
)
