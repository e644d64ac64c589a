/*
 * Lays out the summoning screen as one tree driven by Chouka. Three sibling panes, normal, limited
 * and race, share the same place, and normal alone starts active, so changing tab means switching
 * which pane is active. Each pane repeats the btnOne and btnTen names, which keeps lookups uniform
 * but makes the pane part of the path, as in limited/btnTen. The reveal node comes last with its
 * own class and three stages that all start inactive.
 */
import { sizes } from '#art/style.ts'
import type { Piece } from '#engine'
import { Btn, Num, PageTitle, Plate, Progress, RedDot, Small, Stars } from '#kit'
import { Chouka } from '#modules/summon/Chouka.ts'
import { ClassicReveal } from '#modules/summon/classic/ClassicReveal.ts'
import { raceMarkOf } from '#modules/summon/classic/RaceWheel.ts'
import { BarCurrency, DrawButton, Stage } from '#modules/summon/pieces.tsx'

/**
 * Panes are centred left of the screen's middle; buttons, heroes and wheel all take their x from
 * here so that they stay aligned.
 */
const MIDDLE = -70
const WHEEL_RADIUS = 168

/**
 * Builds a new pair on every call, because each of the three panes needs its own nodes. The
 * buttons land at x -200 and 60, 130 to either side of MIDDLE.
 */
const pullButtons = (): Piece[] => [
  <DrawButton name="btnOne" text="求仙一次" tone="blue" x={MIDDLE - 130} />,
  <DrawButton name="btnTen" text="求仙十次" x={MIDDLE + 130}>
    <RedDot of={[226, 80]} />
  </DrawButton>,
]

const poser = (hero: string) => (
  <spine src={`roleBig/${hero}`} animation="animation" loop x={MIDDLE} y={30} scale={0.8} />
)

/** The races follow each other counter-clockwise, from the top. */
function raceButton(race: number): Piece {
  // One sixth of a turn per race. Race 1 sits at (0, 168); race 2 turns 60 degrees to about (-145,
  // 84); race 4 is at the bottom. The minus sign on the sine gives the direction, and positions
  // are relative to the wheel sprite.
  const turn = ((race - 1) * Math.PI) / 3
  return (
    <sprite
      name={`btn${race}`}
      src={raceMarkOf(race)}
      x={-WHEEL_RADIUS * Math.sin(turn)}
      y={WHEEL_RADIUS * Math.cos(turn)}
      button
    />
  )
}

/**
 * Ten cards form two rows of five, 196 apart. Index 7 gives 7 % 5 - 2 = 0, so it stands at x 0 in
 * the lower row, y -100.
 */
const card = (index: number) => (
  <node name={`slot${index}`} x={((index % 5) - 2) * 196} y={index < 5 ? 140 : -100}>
    <sprite name="ground" mode="sliced" w={160} h={214} />
    <sprite name="art" y={24} />
    <Plate w={150} h={50} y={-76} />
    <sprite name="name" y={-76} />
    <sprite name="race" x={-56} y={82} scale={0.45} />
    <Stars y={-42} />
    <sprite name="owned" src="ui/chouka1#bq_yiyongyou" x={46} y={92} />
  </node>
)

export default (
  <node use={Chouka}>
    <Stage src="bg_soushen" />
    <node name="normal">
      {poser('nvwa')}
      <Num name="timer" x={MIDDLE - 130} y={-246} />
      <Btn name="btnFree" text="免费求仙" tone="blue" w={226} h={80} x={MIDDLE - 130} y={-302} />
      {pullButtons()}
    </node>
    <node name="limited" active={false}>
      {poser('chiyou')}
      <Plate w={380} h={250} x={420} y={10} />
      <Num text="剩余时间" x={420} y={104} />
      <Num name="timer" size={sizes.large} x={420} y={70} />
      <Progress w={260} h={26} tone="gold" text="" x={420} y={14} />
      <spine name="light" src="effect/uiEft_soushen_baoxiang" animation="animation" loop x={420} y={-56} scale={2} />
      <Btn name="btnPoints" text="积分召唤" x={420} y={-56} />
      {pullButtons()}
    </node>
    <node name="race" active={false}>
      <sprite name="wheel" src="ui/chouka1#dk_zhuanpan" x={MIDDLE} y={70}>
        {[1, 2, 3, 4, 5, 6].map(raceButton)}
      </sprite>
      <sprite name="mark" src={raceMarkOf(1)} x={MIDDLE} y={70} scale={1.6} />
      {pullButtons()}
    </node>
    <PageTitle text="招贤台" />
    <node name="tabs" x={-540} y={200}>
      {[1, 2, 3].map(tab => (
        <sprite name={`btn${tab}`} y={(1 - tab) * 88} w={168} h={72} button>
          <RedDot of={[168, 72]} />
        </sprite>
      ))}
    </node>
    <node name="ziyuan" x={340} y={330}>
      {[4, 5, 6].map((item, n) =>
        BarCurrency({ x: (n - 1) * 190, icon: `Item_${item}`, names: [`icon${n}`, `lb${n}`, `add${n}`] }),
      )}
    </node>
    <node name="reveal" use={ClassicReveal}>
      <node name="process" active={false}>
        <Stage src="bg_soushen_jieguo" />
        <spine name="skt" src="effect/ChouKa3" />
      </node>
      <node name="cards" active={false}>
        <Stage src="bg_soushen_jieguo" />
        <node name="slots">{Array.from({ length: 10 }, (_, index) => card(index))}</node>
        <Small on="ink" text="点击空白处继续" y={-320} />
      </node>
      <node name="bigHero" active={false}>
        <Stage src="bg_soushen_chengka" />
        <spine name="hero" x={55} y={-40} />
        <sprite name="name" x={-330} y={40} scale={2} />
        <Stars frame="img_common_starda" x={-330} y={-40} />
        <Small on="ink" text="点击任意处继续" x={55} y={-334} />
      </node>
    </node>
  </node>
)
