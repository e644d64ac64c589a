/*
 * Lays out the settings window: two volume lines, two switches, and a row of buttons above the
 * version text. `volume` and `flag` build the repeated groups, whose parts have the same names
 * inside differently named parents. The slider takes its width from the `Setting` module, so both
 * use one measure.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Line, Panel, Slide, Small, Text } from '#kit'
import { art } from '#modules/myinfo/pieces.tsx'
import { Setting, VOLUME_BAR_WIDTH } from '#modules/myinfo/Setting.ts'

const SIZE = [1000, 500] as const

/**
 * The tick `gou` is a sibling of the box `set`, not its child, so hiding the tick leaves the box
 * and its tap area in place.
 */
const volume = (name: string, caption: string, y: number) => (
  <node name={name} y={y}>
    <Text text={caption} size={sizes.large} bold ax={0} x={-450} />
    <sprite name="set" src="ui/public#dk_common_gouxuan" mode="sliced" w={42} h={42} x={-310} button />
    <sprite name="gou" src="ui/public#img_common_gou" x={-310} />
    <Slide w={VOLUME_BAR_WIDTH} x={96} />
  </node>
)

/**
 * `on` lies over `bg` at the same spot, so showing or hiding `on` is enough to change the look.
 * With x -284 the caption starts at -450, in line with the volume captions.
 */
const flag = (name: string, caption: string, x: number) => (
  <node name={name} x={x} y={-32}>
    <Text text={caption} size={sizes.large} bold ax={0} x={-166} />
    <sprite name="bg" src={art('dk_shezhi_guan')} />
    <sprite name="on" src={art('dk_shezhi_kai')} />
    <sprite name="btn" src="ui/public#btn_handle" />
  </node>
)

export default (
  <node use={Setting}>
    <Backdrop />
    <Panel title="设置" w={SIZE[0]} h={SIZE[1]} />
    {volume('youxiyinyue', '游戏音乐', 136)}
    {volume('youxiyinxiao', '游戏音效', 52)}
    {flag('gaozhenlv', '高帧率', -284)}
    {flag('ssdh', '搜神动画', 166)}
    <Line w={900} y={-92} />
    <node name="btns" y={-150} layout={{ kind: 'row', gap: 60, resize: true }}>
      <Btn name="btn_wanjiaxinxi_xinxishouji" text="个人信息收集清单" tone="blue" w={260} />
      <Btn name="btn_wanjiaxinxi_tuichudenglu" text="退出登录" tone="zi" />
    </node>
    <Small name="version" y={-212} />
    <Close of={SIZE} />
  </node>
)
