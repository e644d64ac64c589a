/*
 * Lays out the breeding screen: two creature slots, and between them the egg, the progress bar and
 * the start button for the stages of a breeding. The parts for later stages start inactive, and
 * BreedingHouse, bound at the root, finds them by name.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Num, RedDot, Text } from '#kit'
import { BreedingHouse } from '#modules/creatur/breeding/BreedingHouse.ts'
import { art } from '#modules/creatur/cards.ts'
import { Entry, Gauge, Hint, Screen } from '#modules/creatur/pieces.tsx'

/**
 * Multiplied by facing for the horizontal scale, so the partner gets -2.1 and is mirrored, while
 * the height stays 2.1.
 */
const FIGURE_SCALE = 2.1

/** `facing` is -1 for the partner, which looks to the left. */
function Slot({ words, facing, ...rest }: NodeProps & { words: string; facing: number }): Piece {
  // The slot starts with its add picture showing, and figure and head inactive. The remaining
  // props are spread last, so a caller can override the size, y or button set here.
  return (
    <node w={320} h={420} y={50} button={{ zoom: 0.98 }} {...rest}>
      <sprite name="addImg" src={art('btn_lingshou_tianjia')} y={-80}>
        <sprite src={art('img_lingshou_yun')} y={-100} />
        <Num text={words} size={sizes.large} y={76} />
        <RedDot x={34} y={34} />
      </sprite>
      <node name="figure" active={false}>
        <sprite src={art('img_lingshou_yun')} y={-8} />
        <spine name="spine" scaleX={facing * FIGURE_SCALE} scaleY={FIGURE_SCALE} />
      </node>
      <sprite name="head" src="ui/public#dk_purse" mode="sliced" w={290} h={42} y={130} active={false}>
        <sprite name="sexImg" x={-122} />
        <Text on="ink" name="nameLbl" w={232} h={34} x={14} fit="shrink" />
      </sprite>
    </node>
  )
}

/**
 * hint1 and hint2 share y -318, and the start button at -252 covers the gauge at -256, so the
 * stages must not be active together.
 */
export default (
  <Screen use={BreedingHouse} scene="bg_lingshou_yushoulin" title="育兽林">
    <sprite src={art('img_lingshou_chao')} y={-150} />
    <Slot name="btnSelf" words="己方灵兽" facing={1} x={-350} />
    <Slot name="btnOther" words="友方灵兽" facing={-1} x={350} />
    <node name="egg" w={240} h={280} y={-16} active={false}>
      <spine name="effect" src="effect/uiEft_lingshoudan" />
      <Num text="连续点击，敲开灵兽蛋" size={sizes.large} y={-232} />
    </node>
    <node name="timeBar" active={false}>
      <sprite src={art('img_lingshou_dan')} y={-86} />
      <Gauge w={728} h={24} frame="dk_lingshou_tiaojin" y={-256}>
        <Num name="timeLbl" size={sizes.body} />
      </Gauge>
    </node>
    <Btn name="btnDetermine" text="开始繁育" w={220} h={64} y={-252} active={false} />
    <Hint name="hint1" text="选择高资质的灵兽配对，更容易得到优秀的后代；开始繁育后请耐心等待" w={1000} y={-318} />
    <Hint name="hint2" text="稍等片刻，就能得到一枚灵兽蛋" w={600} y={-318} active={false} />
    <Hint name="limit" w={400} y={316} />
    <Entry name="btnApplyRecord" frame="btn_lingshou_shenqing" text="申请记录" x={566} y={300} />
  </Screen>
)
