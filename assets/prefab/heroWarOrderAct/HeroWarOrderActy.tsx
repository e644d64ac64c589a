/*
 * Lays out the hero pass page: the chosen hero on the left and, on the right, a sheet that
 * switches between level rewards (hero) and growth tasks (task). Positions on the sheet derive
 * from SHEET and TRACKS, so the captions, the scrolling levels and the big reward stay in line.
 * HeroWarOrderActy drives the page, while the level and task rows have their own classes. Several
 * nodes start inactive and wait for that code to turn them on.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import {
  Backdrop,
  Btn,
  Cells,
  EdgeTab,
  Knob,
  lengthBar,
  Num,
  PassProgress,
  PassTrack,
  RedDot,
  Rewards,
  Row,
  Small,
  Text,
  WelfareFrame,
} from '#kit'
import { HeroWarOrderActy } from '#modules/heroWarOrderAct/HeroWarOrderActy.ts'
import { HeroWarOrderActyItem } from '#modules/heroWarOrderAct/HeroWarOrderActyItem.ts'
import { HeroWarOrderTaskItem } from '#modules/heroWarOrderAct/HeroWarOrderTaskItem.ts'
import { HeroStage, PassRewardCell } from '#modules/heroWarOrderAct/pieces.tsx'

/** Middle of the hero on the left, and of all that stands right of him. */
const HERO = { x: -367, y: -10 }
/**
 * x is the middle and w the full width, so the sheet runs from -195.5 to 529.5.
 */
const SHEET = { x: 167, w: 725 }
/**
 * The left edge, 167 - 362.5 = -195.5, from which the tabs, captions, progress bar and lists are
 * measured.
 */
const SHEET_LEFT = SHEET.x - SHEET.w / 2
/** Both tracks and the bar between them. */
const TRACKS = { y: -6, h: 392, free: 140, strip: 66, paid: -78 }
/**
 * As tall as the tracks, so the offsets free, strip and paid count from the middle of a level.
 */
const LEVEL = { w: 118, h: TRACKS.h }
/**
 * Sets both the width and the middle of LIST; a fifth level would push the list under the big
 * reward.
 */
const LEVELS_IN_VIEW = 4
/**
 * The first 80 units of the sheet are left for the free and paid captions. The list is 4 * 118 =
 * 472 wide with its middle at -195.5 + 80 + 236 = 120.5, so it ends at 356.5.
 */
const LIST = { x: SHEET_LEFT + 80 + (LEVELS_IN_VIEW * LEVEL.w) / 2, w: LEVELS_IN_VIEW * LEVEL.w }
/**
 * Ends flush with the sheet: the middle is 447.5 and half the width is 82, giving 529.5. It starts
 * at 365.5, 9 past the end of the list.
 */
const BIG = { x: SHEET_LEFT + SHEET.w - 82, w: 164 }
const ROW = { w: 720, h: 98 }
/**
 * x is the left end of the bar, not its middle, which is why the progress text is placed at x + w
 * / 2 = -127.5.
 */
const BAR = { x: -342, y: -22, w: 429 }
const BUTTON = { w: 210, h: 62, y: -252 }

const COLUMN = { kind: 'column', gap: 10, align: 'center', across: 'center' } as const

/** The grounds of a level's rewards, free ones above the bar and paid ones below it. */
const grounds = (frame: string, w: number): Piece[] => [
  <sprite src={`ui/warOrderActivity#${frame}`} mode="sliced" y={TRACKS.free} w={w} h={104} />,
  <sprite src={`ui/warOrderActivity#${frame}`} mode="sliced" y={TRACKS.paid} w={w} h={204} />,
]

/**
 * A centred column of reward cells. The heights passed in, 86 and 190, stay inside the grounds of
 * 104 and 204, and y must match the ground's own offset.
 */
const rewards = (name: string, y: number, h: number) => (
  <node name={name} y={y} w={LEVEL.w} h={h} layout={COLUMN}>
    <PassRewardCell />
  </node>
)

/**
 * Counts from 1, so btn1 sits at the origin of cebian and btn2 166 to its right, leaving 8 between
 * tabs 158 wide.
 */
const pageTab = (index: number, words: string) => (
  <EdgeTab name={`btn${index}`} text={words} x={(index - 1) * 166} w={158} h={54}>
    <RedDot of={[158, 54]} />
  </EdgeTab>
)

/**
 * Counts from 0, unlike the page tabs: btn0, btn1 and btn2 stand at -186, 0 and 186, centred on
 * taskTabs. The checkmark has the size of the tab and covers its ground when shown.
 */
const taskTab = (index: number, words: string) => (
  <sprite
    name={`btn${index}`}
    src="ui/public#btn_common_neiqiehuan1"
    mode="sliced"
    x={(index - 1) * 186}
    w={178}
    h={48}
    button={{ zoom: 0.97 }}
  >
    <sprite name="checkmark" src="ui/public#btn_common_neiqiehuan2" mode="sliced" w={178} h={48} />
    <label name="label" text={words} size={sizes.body} bold />
    <RedDot of={[178, 48]} />
  </sprite>
)

/**
 * Placed on both pages, so hero/btnOneKey and task/btnOneKey are separate paths with the same look
 * and place.
 */
const claimAll = (
  <Btn name="btnOneKey" text="一键领取" x={SHEET.x} {...BUTTON}>
    <RedDot of={[BUTTON.w, BUTTON.h]} />
  </Btn>
)

/**
 * Sprites placed directly in hero add TRACKS.y to an offset, while those inside a level or right
 * do not, because their parent already stands at TRACKS.y. In a task row btnGo, btnGet and cmp
 * share x 294 and start inactive, so one at a time should be turned on. The guide comes last to
 * lie over the page; its button is at HERO.y - 127 because btnAdd's -134 is scaled by 0.95 in the
 * stage, and the two must coincide.
 */
export default (
  <WelfareFrame use={HeroWarOrderActy}>
    <HeroStage {...HERO} scale={0.95}>
      <sprite src="ui/heroWarOrderActy#wz_yxzl" y={246} />
      <Knob name="btnAdd" src="ui/heroWarOrderActy#btn_xuanze" y={-134} active={false}>
        <Num text="选择心仪英雄" size={sizes.large} y={-34} />
      </Knob>
    </HeroStage>
    <Btn name="btnUpgrade" text="升级战令" tone="red" x={HERO.x} {...BUTTON} active={false} />

    <node name="cebian" x={SHEET_LEFT + 80} y={284}>
      {pageTab(1, '等级奖励')}
      {pageTab(2, '成长任务')}
    </node>
    <Num name="timeLbl" size={sizes.small} ax={1} x={SHEET_LEFT + SHEET.w} y={284} />
    <PassProgress x={SHEET_LEFT + 266} y={228} w={470} length={1463} />
    <Num text="完成战令任务提升等级" ax={1} x={SHEET_LEFT + SHEET.w} y={228} />

    <node name="hero">
      <sprite
        src="ui/heroWarOrderActy#dk_jiangli"
        mode="sliced"
        x={SHEET.x}
        y={TRACKS.y}
        w={SHEET.w}
        h={TRACKS.h + 8}
      />
      <sprite
        src="ui/heroWarOrderActy#dk_mianfei"
        mode="sliced"
        x={SHEET_LEFT + 40}
        y={TRACKS.y + TRACKS.free}
        w={68}
        h={104}
      >
        <sprite src="ui/heroWarOrderActy#wz_mianfei" />
      </sprite>
      <sprite
        name="btnLuxury"
        src="ui/heroWarOrderActy#dk_zunxiang"
        mode="sliced"
        x={SHEET_LEFT + 40}
        y={TRACKS.y + TRACKS.paid}
        w={68}
        h={204}
        button={{ zoom: 0.97 }}
      >
        <sprite src="ui/heroWarOrderActy#wz_zunxiang" y={16} />
      </sprite>
      <sprite
        name="imgLock"
        src="ui/heroWarOrderActy#img_suo"
        x={SHEET_LEFT + 40}
        y={TRACKS.y + TRACKS.paid - 74}
        active={false}
      />
      <PassTrack x={LIST.x} y={TRACKS.y} w={LIST.w} h={LEVEL.h} stripY={TRACKS.strip}>
        <node name="level" {...LEVEL} use={HeroWarOrderActyItem}>
          {grounds('dk_zhanling_tiaomu', LEVEL.w - 6)}
          {rewards('reward1', TRACKS.free, 86)}
          {rewards('reward2', TRACKS.paid, 190)}
        </node>
      </PassTrack>
      <node name="right" x={BIG.x} y={TRACKS.y}>
        <node name="state" active={false}>
          {grounds('dk_zhanling_tiaomuteshu', BIG.w - 8)}
          <sprite name="lvNode" src="ui/heroWarOrderActy#dk_dajiang" y={TRACKS.strip} w={152} h={38}>
            <Num name="lvLbl" size={sizes.large} ax={1} x={-16} />
            <Num text="级大奖" size={sizes.body} ax={0} x={-12} />
          </sprite>
          {rewards('wupin1', TRACKS.free, 86)}
          {rewards('wupin2', TRACKS.paid, 190)}
        </node>
      </node>
      {claimAll}
    </node>

    <node name="task" active={false}>
      <node name="taskTabs" x={SHEET.x} y={168}>
        {taskTab(0, '今日任务')}
        {taskTab(1, '本周任务')}
        {taskTab(2, '本期任务')}
      </node>
      <Cells x={SHEET.x} y={-38} w={SHEET.w} h={350} gap={6}>
        <Row {...ROW} use={HeroWarOrderTaskItem}>
          <Text
            name="nameLbl"
            bold
            size={sizes.large}
            ax={0}
            x={BAR.x}
            y={20}
            w={BAR.w}
            h={34}
            align="left"
            fit="shrink"
          />
          {lengthBar(BAR)}
          <Num name="progressLbl" x={BAR.x + BAR.w / 2} y={BAR.y} />
          <Rewards x={160} scale={0.7} />
          <Btn name="btnGo" text="前往" tone="blue" x={294} w={116} h={50} size={sizes.body} active={false} />
          <Btn name="btnGet" text="领取" x={294} w={116} h={50} size={sizes.body} active={false}>
            <RedDot of={[116, 50]} />
          </Btn>
          <Small name="cmp" text="已完成" size={sizes.large} color={text.good} bold x={294} active={false} />
        </Row>
      </Cells>
      {claimAll}
    </node>

    <node name="guide" active={false}>
      <Backdrop x={-96} y={30} />
      <Knob name="btnChoose" src="ui/heroWarOrderActy#btn_xuanze" x={HERO.x} y={HERO.y - 127} scale={0.95} />
      <spine src="effect/XinShouYinDao" animation="animation" loop x={HERO.x} y={HERO.y - 92} />
      <Num text="先选好心仪英雄" size={sizes.title} x={HERO.x} y={HERO.y + 14} />
    </node>
  </WelfareFrame>
)
