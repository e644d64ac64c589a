import { sizes, text } from '#art/style.ts'
import { Btn, FILL, Guide, NameTag, Num, Plate, RedDot } from '#kit'
import { MainUI } from '#src/MainUI.ts'

/** Badges of what is not open yet; each sits where its button will be. */
const dots = (...names: string[]) =>
  names.map(name => (
    <node name={name}>
      <RedDot />
    </node>
  ))

const marks = (...names: string[]) => names.map(name => <RedDot name={name} />)

const purse = (name: string, icon: string, x: number) => [
  <sprite src="ui/public#dk_purse" mode="sliced" w={172} h={40} x={x} y={-22} />,
  <sprite src={`icon/${icon}_xiao`} x={x - 68} y={-22} />,
  <label name={name} size={sizes.body} bold color={text.onInk} w={116} h={32} x={x + 16} y={-22} fit="shrink" />,
]

/** The main screen; windows open on its layers "pop" and "top", fights run in "game". */
export default (
  <node w={1280} h={720} widget={FILL} use={MainUI}>
    <node name="bg">
      <sprite name="bg" src="others/zhucheng_gong" w={1800} h={772} />
      <spine name="life" src="effect/ZhuCheng" animation="animation1" loop />
      <node name="yuan" active={false}>
        {marks('red4', 'red5', 'red7', 'red9', 'red10', 'red11', 'red13')}
      </node>
      <node name="zhong" active={false}>
        {marks('red1', 'red2', 'red6')}
      </node>
      <node name="jin" />
    </node>
    <node name="hangup" active={false} />
    <node name="game" w={1280} h={720} widget={FILL} />

    <node name="topui" w={420} h={120} ax={0} ay={1} widget={{ left: 16, top: 12 }}>
      <node name="head">
        <Plate name="plate" w={310} h={80} x={196} y={-54} />
        <node name="touXiang" x={56} y={-54}>
          <sprite name="ground" src="ui/public#dk_common_pinzhitouxiang" w={104} h={104} />
          <node name="head" w={84} h={84} mask={{ shape: 'ellipse' }}>
            <sprite name="icon" w={90} h={90} />
          </node>
          <sprite name="lvbg" src="ui/public#dk_common_dengji" w={38} h={38} x={36} y={-36} />
          <Num name="lblLv" x={36} y={-35} />
        </node>
        <NameTag ax={0} x={122} y={-38} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} w={181} h={14} x={119} y={-70} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} w={175} h={8} x={122} y={-70} />
        <node name="left" active={false}>
          {dots('btn_main_youxiang', 'btn_main_haoyou', 'btnSignLn')}
        </node>
        <RedDot x={92} y={-18} />
      </node>
      <node name="btnFunPre" active={false}>
        <RedDot />
      </node>
    </node>

    <node name="topright" w={372} h={44} ax={1} ay={1} widget={{ right: 14, top: 16 }}>
      {purse('coin', 'tongbi', -286)}
      {purse('gold', 'yuanbao', -98)}
    </node>

    <node name="bottom" active={false}>
      <node name="left">{dots('btn1', 'btn2', 'btn3', 'btn4', 'btn5', 'btn6', 'btn7')}</node>
      <node name="right">{dots('main', 'btnpq', 'btnfast', 'btn_main_zandor', 'an_zhucheng_gonghui')}</node>
      {dots('limitGiftBtn')}
      <Btn name="test" tone="zi" w={130} h={48} label="label" text="战斗测试" active={false} />
    </node>
    <node name="activitys" active={false}>
      {dots('firstCharge', 'btnact', 'btn_store', 'btn_qiri', 'btnWelfare', 'btnCharge', 'btnPayGift', 'btnSiginEight')}
    </node>
    <node name="ui_left" active={false}>
      {dots('btnBoss', 'btnNewHeroActy', 'btnTianDao', 'btnYiShouLaiix')}
    </node>

    {/* covers the fight for a moment, in the colour that a scene gives it */}
    <sprite name="black" src="ui/main#white" w={1280} h={720} widget={FILL} active={false} />
    <node name="pop" w={1280} h={720} widget={FILL} />
    {/* before the windows that attach to the main screen itself: an alert has to lie over them */}
    <node name="top" w={1280} h={720} z={50} widget={FILL} />
    <Guide />
  </node>
)
