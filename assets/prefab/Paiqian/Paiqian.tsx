/*
 * Draws the dispatch screen: balances along the top, a list of tasks in the middle, and refresh,
 * claim-all and privilege pieces along the foot. A row stacks its states in one place: duration or
 * progress bar, and dispatch, speed-up or claim button. The three refresh buttons are stacked as
 * well and start hidden, so code outside this layout has to pick one.
 */
import { sizes } from '#art/style.ts'
import {
  Backdrop,
  Btn,
  BtnWord,
  Cells,
  Close,
  Cost,
  Currency,
  Num,
  ON_BUTTON,
  Panel,
  RedDot,
  Row,
  Small,
  Text,
} from '#kit'
import { Paiqian } from '#modules/Paiqian/Paiqian.ts'
import { BAR_WIDTH, PaiqianItem } from '#modules/Paiqian/PaiqianItem.ts'

const SIZE = [1080, 660] as const
/**
 * In a row, the right edge lands at 400 + 90 = 490 of 508. The foot buttons spread this too, and
 * an x written after the spread wins, so refresh sits at 190 while claim-all keeps 400.
 */
const BUTTON = { x: 400, w: 180, h: 58 }
/**
 * Foot buttons reach from -307 to -249, clear of the list's end at -238 and the panel's edge at
 * -330.
 */
const FOOT_Y = -278

/** A button with what it costs before its word. */
function PaidBtn({
  word,
  icon,
  count,
  ...rest
}: Parameters<typeof Btn>[0] & { word: string; icon: string; count?: string }) {
  // Taking word, icon and count out of rest leaves Btn with its own props alone. The tone goes to
  // the word as well, to keep it matched to the button. Without a count the cost reads 0 until
  // something sets it.
  return (
    <Btn {...rest} layout={ON_BUTTON}>
      <Cost icon={icon} count={count ?? '0'} on="button" />
      <BtnWord name="lb" text={word} tone={rest.tone} />
    </Btn>
  )
}

/**
 * The progress trough is 6 wider and 6 taller than the bar, and the bar starts at x 3, so a rim of
 * 3 shows all round. BAR_WIDTH comes from PaiqianItem's module, so a full bar has the same length
 * in both places.
 */
export default (
  <node use={Paiqian}>
    <Backdrop />
    <Panel title="派遣任务" w={SIZE[0]} h={SIZE[1]}>
      <Currency name="tokens" icon="Item_10" x={30} y={250} />
      <Currency name="tickets" icon="Item_11" x={225} y={250} />
      <Currency name="gold" icon="Item_4" x={420} y={250} />
      <Small text="派遣英雄外出历练，不影响上阵" ax={0} x={-505} y={250} />
      <Cells w={1024} h={460} y={-8}>
        <Row w={1016} h={94} use={PaiqianItem}>
          <sprite name="tag" x={-452} />
          <Text name="name" size={sizes.large} bold ax={0} x={-394} y={19} />
          <node name="duration" x={-394} y={-20}>
            <sprite src="ui/Paiqian#icon_paiqian_shijian" x={12} />
            <Small name="lb" ax={0} x={30} />
          </node>
          <sprite
            name="progress"
            src="ui/public#btn_common_jdtx1"
            mode="sliced"
            w={BAR_WIDTH + 6}
            h={26}
            ax={0}
            x={-396}
            y={-20}
          >
            <sprite name="bar" mode="sliced" w={BAR_WIDTH} h={20} ax={0} x={3} />
            <Num name="time" x={BAR_WIDTH / 2} />
          </sprite>
          <node name="rewards" ax={0} x={-50} scale={0.82} layout={{ kind: 'row', gap: 10, resize: true }} />
          <PaidBtn name="btn_go" word="派遣" icon="Item_10" {...BUTTON} />
          <PaidBtn name="btn_jiasu" word="加速" icon="Item_4" tone="red" {...BUTTON} />
          <Btn name="btn_get" text="领取" {...BUTTON} />
        </Row>
      </Cells>
      <node name="empty" active={false}>
        <sprite src="ui/Paiqian#img_paiqian_kong" y={40} />
        <Text text="刷新任务可接取新的派遣任务" y={-70} />
      </node>
      <Btn name="btn_free" text="免费刷新" tone="blue" {...BUTTON} x={190} y={FOOT_Y} active={false} />
      <PaidBtn
        name="btn_ticket"
        word="刷新"
        icon="Item_11"
        count="1"
        tone="blue"
        {...BUTTON}
        x={190}
        y={FOOT_Y}
        active={false}
      />
      <PaidBtn name="btn_gold" word="刷新" icon="Item_4" tone="red" {...BUTTON} x={190} y={FOOT_Y} active={false} />
      <Btn name="btn_all" text="一键领取" {...BUTTON} y={FOOT_Y}>
        <RedDot of={[BUTTON.w, BUTTON.h]} />
      </Btn>
      <node name="privilege" x={-505} y={FOOT_Y} active={false}>
        <Text text="先智庇护" bold ax={0} />
        <Small text="每日首次刷新必出橙色任务" ax={0} x={100} />
      </node>
    </Panel>
    <Close of={SIZE} />
  </node>
)
