/*
 * Lays out the full-screen beast window in layers: background, shared ground, players, beast, then
 * the controls on top. Parts that depend on the term, the rank or the teams start inactive and are
 * reached by name from the bound class. The strip width is imported from the rules, so the drawing
 * and the code that measures along it use one number.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps } from '#engine'
import { Btn, FILL, Knob, Num, Plate, Rich, Slate, Small, TeamStrip, Text, TitleBar } from '#kit'
import { Daoyun } from '#modules/Daoyun/Daoyun.ts'
import { STRIP_WIDTH } from '#modules/Daoyun/rules.ts'
import { Entry, Traits } from '#src/prefab/bosses/pieces.tsx'

const art = (frame: string) => `ui/Daoyun#${frame}`
/**
 * Names run from player0 to player8, counted from 0, unlike the buttons and teams, which count
 * from 1.
 */
const PLAYERS = 9

/**
 * Drawn right after the normal background, so it covers that one once made active.
 */
const sharedGround = (
  <node name="bg2" active={false}>
    <sprite src="imgs/bg_dymj_gongzhan" />
    {[-576, 576].map(x => (
      <spine src="effect/uiEft_dymj_huopen" animation="animation" loop x={x} y={-112} />
    ))}
  </node>
)

/**
 * Both the group and each player start inactive; a player is seen only when the two are switched
 * on.
 */
const players = (
  <node name="players" active={false}>
    {Array.from({ length: PLAYERS }, (_, index) => (
      <node name={`player${index}`} active={false}>
        <spine name="role" scale={0.72} />
        <Num name="nameLbl" y={-14} w={130} h={22} fit="shrink" />
      </node>
    ))}
  </node>
)

const beast = (
  <node name="boss">
    <node name="figure">
      <spine name="effect" />
      <spine name="role" />
    </node>
  </node>
)

const info = (
  <node name="info" y={292}>
    <sprite name="nameImg" />
    <Knob name="btnInfo" src="btn_common_xq" x={96} />
    <Traits count={3} y={-54} />
  </node>
)

/**
 * The bubble is anchored at its left edge and resizes to its text, so longer text extends it to
 * the right, away from the button.
 */
const left = (
  <node name="left" x={-586}>
    <Entry name="btn1" src={art('an_dymj_yishou')} caption="异兽" y={226}>
      <Num name="timeLbl" y={-62} />
    </Entry>
    <Entry name="btn2" src={art('an_dymj_shangdian')} caption="兑换" y={112}>
      <sprite
        name="bubble"
        src="ui/main#dk_zhucheng_qipao"
        mode="sliced"
        ax={0}
        x={40}
        h={36}
        active={false}
        layout={{ kind: 'row', across: 'center', resize: true, paddingLeft: 8, paddingRight: 8 }}
      >
        <Rich name="rt" size={sizes.small} lineHeight={34} color={text.titleOnPaper} />
      </sprite>
    </Entry>
    <Entry name="btn3" src={art('an_dymj_zhanbao')} caption="战报" y={8} />
  </node>
)

/**
 * Builds two variants for the same place, with or without the share line. With it, the rank moves
 * up to y 18 and the damage line down to -54, leaving room for the share at -26. Both start
 * inactive, as they would overlap.
 */
const rankPanel = (name: string, withShare: boolean) => (
  <Slate name={name} w={300} h={152} x={-168} y={250} active={false}>
    <Small on="ink" text="我的排名" ax={0} x={-134} y={58} />
    <Text
      name="rankLbl"
      on="ink"
      bold
      size={34}
      color={text.titleOnInk}
      w={270}
      h={56}
      fit="shrink"
      y={withShare ? 18 : 8}
    />
    {withShare && <Small name="shareLbl" on="ink" y={-26} />}
    <Text name="hurtLbl" on="ink" y={withShare ? -54 : -42} w={280} h={26} fit="shrink" />
    <Knob name="btnView" src="btn_common_xq" x={126} y={54} scale={0.8} />
    <spine name="spine" src="effect/uiEft_dymj_pmts">
      <spine name="spine" src="effect/uiEft_dymj_pmts" />
    </spine>
  </Slate>
)

const right = (
  <node name="right" x={586}>
    {rankPanel('rank1', false)}
    {rankPanel('rank2', true)}
    <Entry name="btnReward" src={art('an_dymj_paihang')} caption="排行奖励" x={0} y={120}>
      <Num name="countLbl" y={-62} />
    </Entry>
  </node>
)

/**
 * The strip of heroes and the hint to set up a team both start inactive and share the same area,
 * so one is to be shown according to whether the team is filled. The rest props come last and can
 * override the defaults.
 */
const team = (name: string, caption: string, rest: NodeProps) => (
  <Plate name={name} w={348} h={66} button={{ zoom: 0.98 }} {...rest}>
    <Small on="ink" text={caption} x={-160} />
    <TeamStrip adds x={22} active={false} />
    <Small name="emptyLbl" on="ink" text="点击布阵" x={16} active={false} />
  </Plate>
)

/**
 * The origin is the left end of the bar, so positions along it run from 0 to STRIP_WIDTH. The
 * frame starts at -3 and is 6 wider, a border of 3 at each end. The bar is given no width here.
 * The difficulty label and the endless picture share one spot.
 */
const strip = (
  <node name="strip" x={-STRIP_WIDTH / 2} y={-258}>
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={-3} w={STRIP_WIDTH + 6} h={18} />
    <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} h={12} />
    <node name="markers">
      <node name="marker" y={-40}>
        <node name="item" scale={0.6} />
        <Num name="lb" y={-40} />
      </node>
    </node>
    <sprite name="hardImg" w={64} h={64} x={-62} y={-10} />
    <Num name="hardLbl" size={sizes.body} x={-62} y={-54} />
    <sprite name="endless" src={art('wz_dymj_wujin')} x={-62} y={-54} scale={0.8} active={false} />
  </node>
)

/**
 * The cloud comes last so that its effect draws over everything else in the window.
 */
export default (
  <node widget={FILL} use={Daoyun}>
    <sprite name="bg" w={1680} h={720} blocks />
    {sharedGround}
    {players}
    {beast}
    {info}
    {left}
    {right}
    {team('team1', '一队', { x: -238, y: -200 })}
    {team('team2', '二队', { x: 126, y: -200 })}
    <Rich name="timesRt" on="ink" size={sizes.small} x={440} y={-158} />
    <Btn name="btnChallenge" text="挑战" w={196} h={62} x={440} y={-202} />
    {strip}
    <TitleBar text="异兽来袭" rule />
    <spine name="cloud" src="effect/uiEft_dymj_zhuanchang" active={false} />
  </node>
)
