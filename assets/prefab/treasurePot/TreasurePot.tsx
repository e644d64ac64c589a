/*
 * Lays out the treasure pot view: the pot with its bubbles and luck meter on the left, a grid of
 * nine days on the right, and one button spot below the grid. Many nodes start inactive or without
 * content, to be filled in at run time. The samples reach them by paths built from the node names,
 * so renaming a node breaks those paths.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, FILL, Num, Plate, RedDot, Small, TitleBar } from '#kit'
import { TreasurePot } from '#modules/treasurePot/TreasurePot.ts'

/**
 * The grid steps by 172 across and 164 down, which leaves a gap of 14 both ways around a tile of
 * this size.
 */
const DAY = { w: 158, h: 150 }
/**
 * Zero-based for the grid arithmetic, while the node names count from 1. Index 5 becomes day6, in
 * column 2 and row 1, so it sits at x 172, y 0.
 */
const DAYS = [0, 1, 2, 3, 4, 5, 6, 7, 8]
const POT_X = -330
/**
 * The bar inside is anchored at its left end, at 2 - 180 = -178, and starts with width 0, so
 * widening it fills the meter from left to right.
 */
const METER = { w: 360, h: 22 }
/**
 * Shared by the go, get and grey buttons, which lie on the same spot and all start inactive;
 * showing two at once would stack them.
 */
const BUTTON = { w: 240, h: 66, x: 270, y: -290 }

export default (
  <node use={TreasurePot} widget={FILL}>
    <sprite src="imgs/treasure_pot" blocks />
    <spine name="bubbles" src="effect/uiEft_jubaopen_paopao" animation="1" loop x={POT_X} y={-20}>
      <node name="ATTACHED_NODE_TREE">
        {[1, 2, 3].map(bone => (
          <node name={`ATTACHED_NODE:p${bone}`}>
            <node name="prize" w={110} h={110} button active={false}>
              <sprite name="icon" />
              <Num name="numLbl" size={sizes.body} y={-38} />
            </node>
          </node>
        ))}
      </node>
    </spine>
    <spine name="run" src="effect/uiEft_jubaopen" x={POT_X} y={-20} active={false} />

    <Plate w={640} h={92} x={POT_X} y={-284} />
    <sprite name="luck" src="ui/public#btn_common_jdtx1" mode="sliced" {...METER} x={POT_X + 40} y={-266}>
      <sprite name="bar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} x={2 - METER.w / 2} w={0} h={16} />
      <Num name="lb" />
      <Num text="幸运值" size={sizes.body} ax={1} x={-METER.w / 2 - 12} />
      <Small name="desc" on="ink" x={-40} y={-36} w={560} h={28} fit="shrink" />
    </sprite>

    <node name="days" x={270} y={16}>
      {DAYS.map(index => (
        <node
          name={`day${index + 1}`}
          x={((index % 3) - 1) * 172}
          y={(1 - Math.floor(index / 3)) * 164}
          {...DAY}
          active={false}
        >
          <sprite name="bg1" src="ui/treasurePot#dk_jubaopen_dajiang" mode="sliced" {...DAY} />
          <sprite name="bg2" src="ui/treasurePot#dk_jubaopen_putong" mode="sliced" {...DAY} />
          <label name="dayLbl" size={sizes.body} bold color={text.titleOnPaper} y={54} />
          <node name="item" y={-14} />
          <sprite name="geted" src="ui/Pay#dk_zhezhao" mode="sliced" {...DAY}>
            <sprite src="ui/public#bq_common_yilingqu" />
          </sprite>
        </node>
      ))}
    </node>

    <Btn name="btnGo" text="前往充值" tone="red" {...BUTTON} active={false} />
    <Btn name="btnGet" text="领取" {...BUTTON} active={false}>
      <RedDot of={[BUTTON.w, BUTTON.h]} active />
    </Btn>
    <sprite name="btnGray" src="ui/public#btn_common_hui" mode="sliced" {...BUTTON} active={false}>
      <Num text="今日已领取" size={sizes.large} y={2} />
    </sprite>
    <TitleBar text="聚宝盆" rule />
  </node>
)
