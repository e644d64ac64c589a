/*
 * Puts together the start scene: the background, the login controls with the loading bar, the
 * pops, the notice of connecting and the agreements. Most layers start hidden, and code makes
 * active those it needs. Their z sets what covers what: the connecting notice has 85, the pops 90
 * and the agreements 91, so the agreements lie over everything else here. One loading node sits
 * inside another, so the bar is found at loading/loading/bar.
 */
import { gold, text } from '#art/style.ts'
import { Turning } from '#common/Turning.ts'
import { Backdrop, Btn, FILL, Num, Panel, Slate, Small, Text } from '#kit'
import { BgMaskAdaptation } from '#src/adapter/BgMaskAdaptation.ts'
import LoginPops from './LoginPops.tsx'
import LoginUi from './LoginUi.tsx'

/**
 * The frame is 8 wider and 8 higher than the bar, which leaves a rim of 4 on each side. The bar is
 * filled by code from 0 to 1.
 */
const BAR = 560

const ADVICE =
  '本网络游戏适合12周岁以上人群 抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。'

/** The notice names the two agreements on a line between these. */
const BEFORE = '亲爱的玩家，我们非常重视您的个人信息和隐私保护，为了更好地保障您的个人权益，请您进入游戏前，务必阅读'
/**
 * This text is anchored at its top at y 31, just under the line with the two names at 48. That
 * line does not move with the text, so a longer first part would run into it.
 */
const AFTER =
  '的全部内容，请点击“同意并进入”开始游戏，我们将严格按照您同意的各项条款使用您的个人信息，以便为您提供更好的服务。'

/**
 * Nine beads stand 40 degrees apart.
 */
const BEADS = 9

/** A circle of beads, each brighter than the one before. */
const beads = Array.from({ length: BEADS }, (_, i) => {
  // Dividing by BEADS and not by BEADS - 1 keeps the last bead from falling on the first, as a
  // full turn would.
  const turn = (i / BEADS) * Math.PI * 2
  // The opacity goes from 255 for bead 0 down to 28 for bead 8; bead 1 gets 8/9 of 255, rounded to
  // 227.
  const light = Math.round(((BEADS - i) / BEADS) * 255)
  // The circle has a radius of 24, so bead 0 is at (24, 0) and bead 1 at about (18.4, 15.4).
  const [x, y] = [Math.cos(turn) * 24, Math.sin(turn) * 24]
  // The opacity is added to the colour as two hex digits, 227 as e3, so gold.light must be a
  // six-digit colour without opacity. Padding matters from 17 beads on, where the faintest falls
  // to 15 and would give a single digit.
  return { kind: 'ellipse', x, y, rx: 4, ry: 4, fill: `${gold.light}${light.toString(16).padStart(2, '0')}` } as const
})

/** What the start scene's "Canvas" holds beside the splash, from back to front. */
export default (
  <node name="Start" w={1280} h={720} widget={FILL}>
    <node name="bg" w={1280} h={720} widget={FILL} blocks active={false}>
      <sprite src="others/denglu" w={1680} h={720} />
      <sprite name="logo" src="others/logo" y={190} />
      <node name="logNode" w={100} h={100} widget={{ left: 0, top: 0 }} />
    </node>
    <node name="loading" w={1280} h={720} widget={FILL} active={false}>
      {LoginUi}
      <node name="loading" y={-240} active={false}>
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={BAR + 8} h={24} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2_chang" mode="horizontal" w={BAR} h={16} fill={0} />
        <Num text="正在进入山海……" y={30} />
      </node>
      <Num name="lb" text={ADVICE} lineHeight={26} y={-322} />
      <Small on="ink" name="jumpNode" text="备案信息" widget={{ right: 24, bottom: 16 }} />
    </node>
    {LoginPops}
    <node name="cntloading" z={85} active={false}>
      <Slate w={240} h={120} />
      <draw shapes={beads} y={16} use={Turning} />
      <Num text="正在连接……" y={-36} />
    </node>
    <node name="authority" w={1280} h={720} z={91} widget={FILL} active={false}>
      <Backdrop use={BgMaskAdaptation} />
      <Panel w={760} h={410} title="用户协议与隐私政策" />
      <Text w={660} lineHeight={34} align="left" ay={1} y={135} fit="wrap" text={BEFORE} />
      <Text name="label1" text="《用户协议》" color={text.link} x={-270} y={48} w={120} h={34} />
      <Text text="和" x={-194} y={48} />
      <Text name="label2" text="《隐私政策》" color={text.link} x={-118} y={48} w={120} h={34} />
      <Text w={660} lineHeight={34} align="left" ay={1} y={31} fit="wrap" text={AFTER} />
      <Btn name="btn_denglu_tcyx" text="退出游戏" tone="zi" w={200} x={-140} y={-150} />
      <Btn name="btn_denglu_tybjr" text="同意并进入" w={200} x={140} y={-150} />
    </node>
  </node>
)
