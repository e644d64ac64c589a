/*
 * Lays out the labyrinth's main window: a turntable of copies and difficulties on the left, the
 * boss in the middle, the chosen stage's conditions, rewards and buttons on the right, and a star
 * track along the bottom. The parts are built as constants and put together in the root node,
 * which ChaosLabyrinthDifficulty runs; the turntable's touch layer has its own class,
 * ChaosLabyrinthItemView. Pictures that depend on the choice, such as the boss and his name, have
 * no source here and stay blank until set.
 */
import { sizes, text } from '#art/style.ts'
import {
  Cost,
  FILL,
  Heading,
  Knob,
  List,
  Num,
  Plate,
  Rich,
  RuleKnob,
  Slate,
  Small,
  Stars,
  Text,
  TierSlot,
  TitleBar,
} from '#kit'
import { ChaosLabyrinthDifficulty } from '#modules/chaosLabyrinth/ChaosLabyrinthDifficulty.ts'
import { ChaosLabyrinthItemView } from '#modules/chaosLabyrinth/ChaosLabyrinthItemView.ts'
import { DoubleDrops, Entry, Stamina, Traits } from '#src/prefab/bosses/pieces.tsx'

/**
 * Path of a frame in the labyrinth's atlas, which is spelt with a capital C, unlike the module's
 * folder.
 */
const art = (frame: string) => `ui/ChaosLabyrinth#${frame}`
const COPY_RADIUS = 126

/**
 * Pattern for one difficulty. Both states are centred on the same spot, the second larger and with
 * bigger figures, so one of them has to be hidden.
 */
const difficulty = (
  <node name="item" w={112} h={64} button={{ zoom: 0.96 }}>
    <sprite name="state1" src={art('dk_hdmk_nandu')} mode="sliced" w={104} h={50}>
      <Text name="lb" on="ink" bold y={2} />
    </sprite>
    <sprite name="state2" src={art('dk_hdmk_nandu2')} mode="sliced" w={124} h={60}>
      <Num name="lb" size={sizes.title} y={3} />
    </sprite>
    <Plate name="starsBg" w={100} h={22} y={-30} />
    <Stars count={3} y={-30} />
    <sprite name="lock" src="ui/public#dk_common_suo1" x={48} y={22} />
  </node>
)

function copyButton(copyId: number) {
  // Puts copies 1 to 4 at 67.5, 22.5, -22.5 and -67.5 degrees, going down the right side of the
  // circle. Copy 1 lands near (48, 116) and copy 4 near (48, -116). The ids start at 1; a 0 would
  // land at 112.5 degrees, on the left half.
  const angle = (Math.PI / 180) * (112.5 - 45 * copyId)
  return (
    <Knob
      name={`btn${copyId}`}
      src={art('dk_hdmk_fuben')}
      x={COPY_RADIUS * Math.cos(angle)}
      y={COPY_RADIUS * Math.sin(angle)}
    >
      <sprite name="selected" src={art('dk_hdmk_fuben2')} />
      <sprite name="nameImg" />
      <sprite name="lock" src="ui/public#dk_common_suo1" x={26} y={26} />
    </Knob>
  )
}

/**
 * The touch layer comes before the copy buttons, so the buttons lie above it and get their taps
 * first. The List is inactive and does not flow: it holds the difficulty pattern, and the placing
 * around the wheel is left to code.
 */
const turntable = (
  <node name="turntable" x={-600} y={-26}>
    <sprite src={art('img_hdmk_zhuanpan')} />
    <node name="touchLayer" w={630} h={600} use={ChaosLabyrinthItemView} />
    <sprite name="arrowImg" src={art('img_hdmk_zhizhen')} />
    <node name="btns">{[1, 2, 3, 4].map(copyButton)}</node>
    <List w={112} h={64} flow={false} active={false}>
      {difficulty}
    </List>
  </node>
)

/**
 * One element used on both the pass and the challenge button, so the badge has the same name and
 * place under each.
 */
const doubled = <DoubleDrops name="doubleImg" x={44} />

/**
 * Condition rows stand at 186 - 34 * star, which gives 152, 118 and 84 for stars 1 to 3. The
 * reward grid fits three cells across, 3 * 86 + 2 * 12 = 282 of 290, and two rows exactly, 2 * 86
 * + 12 = 184; it hangs from y 32 and at scale 0.8 ends near -115, above the buttons. Either button
 * shares its place with a grey picture that is a plain sprite. The grey challenge carries the
 * reason for the lock where the live one carries its cost.
 */
const panel = (
  <Slate name="right" w={350} h={510} x={452} y={40}>
    <Small on="ink" text="推荐战力" ax={1} x={-6} y={224} />
    <Text name="powerLbl" size={sizes.large} bold color={text.titleOnInk} ax={0} x={6} y={225} />
    <Heading text="星级条件" on="ink" w={310} y={186} />
    <node name="conditions">
      {[1, 2, 3].map(star => (
        <node name={`row${star}`} x={-110} y={186 - 34 * star}>
          <sprite name="star" w={28} h={28} />
          <Text name="lb" on="ink" ax={0} x={26} />
        </node>
      ))}
    </node>
    <node name="double" y={52}>
      <Heading name="state1" text="可能获得" on="ink" w={310} />
      <node name="state2">
        <Text text="双倍掉落剩余" bold color={text.titleOnInk} ax={1} x={38} />
        <Text name="countLbl" bold color={text.goodOnInk} ax={0} x={46} />
      </node>
    </node>
    <node name="rewards" w={290} h={184} ay={1} y={32} scale={0.8} layout={{ kind: 'grid', gap: 12 }}>
      <node w={86} h={86} />
    </node>
    <sprite name="btnPassGray" src={art('btn_hdmk_sutonghui')} x={-82} y={-190} />
    <Knob name="btnPass" src={art('btn_hdmk_sutong')} x={-82} y={-190}>
      {doubled}
    </Knob>
    <sprite name="btnChallengeGray" src={art('btn_hdmk_tiaozhanhui')} x={82} y={-190}>
      <node name="lock" y={-44}>
        <Small name="label" on="ink" />
      </node>
    </sprite>
    <Knob name="btnChallenge" src={art('btn_hdmk_tiaozhan')} x={82} y={-190}>
      <Cost name="consume" on="ink" y={-44} scale={0.85} />
      {doubled}
    </Knob>
    <sprite name="newImg" src={art('bq_hdmk_xin')} x={134} y={-160} />
  </Slate>
)

/**
 * The anchor puts the node's origin where the bar begins, with 8% of the width, about 75, left of
 * it for the star and the sum. The bar has no width here, so the class sets it to show progress.
 * At y -314 with ay 0.3 the node reaches down to -359, just inside a 720 high view.
 */
const starBar = (
  <node name="progress" x={-250} y={-314} w={940} h={150} ax={0.08} ay={0.3}>
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={-3} w={824} h={18} />
    <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} h={12} />
    <sprite src="ui/public#img_common_starda" x={-34} y={4} w={56} h={56} />
    <Num name="sumLbl" size={sizes.large} x={-34} y={-26} />
    <node name="content">
      <TierSlot names={['content', 'dian', 'targetLbl']} cellScale={0.72} />
    </node>
  </node>
)

/**
 * The background comes first and blocks touches from whatever lies under the window. The boss
 * follows it, so names, turntable and panels are drawn over him.
 */
export default (
  <node widget={FILL} use={ChaosLabyrinthDifficulty}>
    <sprite name="bg" w={1680} h={720} blocks />
    <spine name="boss" />
    <sprite name="bossName" x={-10} y={262} />
    <sprite name="bossHard" x={-10} y={218} />
    <Knob name="btnCase" src="btn_common_xq" x={122} y={262} />
    <node name="bossGuide" x={-10} y={-176}>
      <Traits />
    </node>
    {turntable}
    {panel}
    {starBar}
    <Entry name="btnRank" src={art('btn_hdmk_paihang')} caption="排行榜" x={222} y={250}>
      <Plate name="tip" w={110} h={26} y={-70}>
        <Rich name="rankLbl" on="ink" size={sizes.small} />
      </Plate>
      <Num name="timeLbl" y={-96} />
    </Entry>
    <Entry name="zhanlingBtn" src={art('btn_hdmk_zhanling')} caption="" x={-250} y={250} />
    <TitleBar text="混沌之窟" />
    <RuleKnob title="混沌之窟" />
    <Stamina />
  </node>
)
