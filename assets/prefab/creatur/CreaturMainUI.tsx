/*
 * Lays out the creature mountain, the hub from which the breeding grove, the altar and the garden
 * are entered. The three places are picture buttons with a name plate and a red dot. A layer for
 * moving creatures lies above them, together with a hidden creature node run by CreaturMoving. A
 * countdown and an empty notice start hidden, and CreaturlMainUI controls the whole.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, Plate, RedDot, Slate, Text } from '#kit'
import { CreaturlMainUI } from '#modules/creatur/CreaturlMainUI.ts'
import { CreaturMoving } from '#modules/creatur/CreaturMoving.ts'
import { art } from '#modules/creatur/cards.ts'
import { Entry, Screen } from '#modules/creatur/pieces.tsx'

/** `top` is the height of the picture above its middle. */
function Place({ frame, words, top = 86, ...rest }: NodeProps & { frame: string; words: string; top?: number }): Piece {
  // The plate and label sit 20 above top and the red dot 36 above it. With the default 86 that
  // gives 106 and 122; the altar's lower picture passes 30 and gets 50 and 66. rest comes last, so
  // a caller may replace the button setting too.
  return (
    <sprite src={art(frame)} button={{ zoom: 0.97 }} {...rest}>
      <sprite src="ui/public#dk_purse" mode="sliced" w={130} h={40} y={top + 20} />
      <label name="lb" text={words} size={sizes.large} bold color={text.titleOnInk} y={top + 20} />
      <RedDot x={60} y={top + 36} />
    </sprite>
  )
}

/**
 * The countdown belongs to the grove and shares its x of -400. The grove's name plate reaches up
 * to 242 and the countdown begins at 251, so they do not overlap. In the empty notice one sentence
 * is split into three texts to give its parts different colours, and the node "touch" spans the
 * full 420 by 150, so the whole panel can take the tap.
 */
export default (
  <Screen use={CreaturlMainUI} scene="bg_lingshou_xianshan" title="灵兽仙山">
    <Place name="btnFanYu" frame="img_lingshou_yushoulin" words="育兽林" x={-400} y={116} />
    <Place name="btnPeiYu" frame="img_lingshou_sishoutai" words="祀兽台" top={30} x={30} y={124} />
    <Place name="btnGather" frame="img_lingshou_xianpu" words="仙圃" x={400} y={20} />
    <Plate name="countdown" w={240} h={34} x={-400} y={268} active={false}>
      <sprite src={art('img_lingshou_dan')} scale={0.26} x={-58} />
      <Num name="timeLbl" size={sizes.body} x={14} />
    </Plate>
    <node name="movingLayer" />
    <spine name="creaturPrefab" use={CreaturMoving} active={false} />
    <Slate name="empty" w={420} h={150} y={-170} active={false}>
      <sprite src={art('img_lingshou_dan')} x={-140} scale={0.85} />
      <Text on="ink" text="仙山上还没有灵兽" size={sizes.large} x={50} y={26} />
      <Text text="前往背包" color={text.linkOnInk} x={-4} y={-22} />
      <Text on="ink" text="孵化" x={58} y={-22} />
      <Text text="灵兽蛋" color={text.titleOnInk} x={110} y={-22} />
      <node name="touch" w={420} h={150} />
    </Slate>
    <Entry name="btnAtlas" frame="btn_lingshou_tujian" text="天赋图鉴" x={456} y={-286} />
    <Entry name="btnWay" frame="btn_lingshou_huoqu" text="获取灵兽" x={566} y={-286} />
  </Screen>
)
