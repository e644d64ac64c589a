/*
 * Lays out the window of one stronghold: its holder and stars at the top, the defending team
 * beside them, and the lower half for action. That lower half has two faces in the same place:
 * three attack cards of rising difficulty, and a reward sheet with its own button that starts
 * inactive. GuildDuelInfo is attached to the root and the parts are told apart by node name.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Heading, Knob, Rewards, Small, TeamStrip, Text, Title } from '#kit'
import { GuildDuelInfo } from '#modules/guild/guiildDuel/GuildDuelInfo.ts'
import { IN_ROW } from '#src/prefab/contests/pieces.tsx'

const SHEET = [800, 580] as const
/**
 * Star count, caption, hint and x of each card. The star count also builds the node names, so it
 * must stay 1 to 3 without gaps: card 2 gives layout2, lab8 (2 + 6), lab5 (2 + 3) and btn2.
 */
const CARDS = [
  [1, '一星进攻', '守军较弱', -250],
  [2, '二星进攻', '守军如常', 0],
  [3, '三星进攻', '守军较强', 250],
] as const

/**
 * The papers sit inside tiaozhan, but the power rows, score labels and attack buttons are its
 * siblings, so hiding tiaozhan alone leaves those on screen. Card stars are centred by 28 * (index
 * - (stars - 1) / 2): two stars land at -14 and 14, three at -28, 0 and 28.
 */
export default (
  <node use={GuildDuelInfo}>
    <Backdrop />
    <sprite name="img" src="ui/public#dk_window" mode="sliced" w={SHEET[0]} h={SHEET[1]} blocks />
    <Title name="title" on="ink" text="据点信息" y={265} />
    <Close of={SHEET} />
    <sprite name="touxiankuang" src="ui/public#dk_common_touxiang" x={-320} y={166} />
    <node name="head" x={-320} y={166} w={82} h={82} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" scale={0.9} />
    </node>
    <Text name="lab1" size={sizes.large} bold ax={0} x={-258} y={192} w={210} h={32} align="left" fit="shrink" />
    <Small name="lab2" ax={0} x={-258} y={160} />
    <node name="starNode" x={-214} y={126}>
      {[1, 2, 3].map(star => (
        <sprite name={`star${star}`} src="ui/GuildDuel#icon_xmdj_xingkong" x={34 * (star - 2)} w={32} h={32}>
          <sprite name="star" src="ui/GuildDuel#icon_xmdj_xing" w={32} h={32} />
        </sprite>
      ))}
    </node>
    <Heading name="dk_xmdj_dsxx" text="据点守军" w={380} x={176} y={208} />
    <TeamStrip name="team" x={176} y={146} scale={0.8} />
    <Knob name="yulan" src="ui/GuildDuel#btn_xmdj_jilu" x={-96} y={140} scale={0.7} />
    <sprite name="dk_common_erjitc2" src="ui/public#line" mode="sliced" w={740} h={12} y={88} />
    <node name="bg" y={-40}>
      <sprite name="souguadi" src="ui/public#paper" mode="sliced" w={740} h={236} y={-8} active={false} />
    </node>
    <node name="tiaozhan">
      {CARDS.map(([stars, caption, hint, x]) => (
        <sprite src="ui/public#paper" mode="sliced" w={236} h={236} x={x} y={-48}>
          <node y={88}>
            {Array.from({ length: stars }, (_, index) => (
              <sprite src="ui/GuildDuel#icon_xmdj_xing" x={28 * (index - (stars - 1) / 2)} w={28} h={28} />
            ))}
          </node>
          <Text text={caption} bold color={text.titleOnPaper} y={56} />
          <Small text={hint} y={30} />
        </sprite>
      ))}
    </node>
    {CARDS.map(([stars, , , x]) => [
      <node name={`layout${stars}`} x={x} y={-46} h={28} layout={IN_ROW}>
        <sprite src="ui/public#icon_common_zhanli" w={24} h={24} />
        <Text name={`lab${stars + 6}`} bold />
      </node>,
      <Small name={`lab${stars + 3}`} x={x} y={-78} />,
      <Btn name={`btn${stars}`} text="进攻" x={x} y={-124} w={150} h={54} />,
    ])}
    <Rewards name="souguaReward" y={10} active={false} />
    <Small name="lab10" y={-62} active={false} />
    <Btn name="btn4" text="搜刮" x={0} y={-116} w={170} h={54} active={false} />
    <Small name="lb_2" text="我的战力" ax={0} x={-350} y={-210} />
    <Text name="lab3" bold ax={0} x={-270} y={-210} />
    <Text name="lb_1" bold color={text.titleOnPaper} ax={1} x={350} y={-210} />
    <Small text="每名英雄每场对决只能出战一次" y={-250} />
  </node>
)
