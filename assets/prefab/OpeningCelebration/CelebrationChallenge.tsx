/*
 * Draws the seven-day challenge page: an entry menu on the left, day tabs along the top, a task
 * list in the middle and two gift cards on the right. The menu entry, the tab and the task row are
 * each declared once inside their list, as the pattern for what that list shows.
 */
import { sizes } from '#art/style.ts'
import { Btn, FILL, List, Num, PageTitle, Paper, Plate, RedDot, Rewards, Row, Text } from '#kit'
import { CelebrationChallenge } from '#modules/OpeningCelebration/CelebrationChallenge.ts'
import { Stage } from '#modules/summon/pieces.tsx'

const art = (frame: string) => `ui/CelebrationPublic#${frame}`
const ENTRY = { w: 190, h: 70 } as const
/**
 * The choose overlay takes this size too, so it covers the tab exactly.
 */
const TAB = { w: 132, h: 52 } as const
const ROW = { w: 636, h: 100 } as const
const GIFT = { w: 330, h: 206 } as const
/**
 * Left end, height and full length of a task's progress bar. The trough is drawn 3 longer at each
 * end. The fill starts empty, since its w={0} follows the spread and overrides 248.
 */
const BAR = { x: -296, y: -20, w: 248 } as const
/**
 * The go button, the claim button and the status stamp share this x, so a row can show just one of
 * them without overlap.
 */
const BUTTON = { w: 124, h: 50, x: 240 } as const

/**
 * Place 1 is the upper card and place 2 the lower: cards 206 high at y 108 and -112 leave 14
 * between them. The icon is left out when none is passed, as on the second card, so lab_3 there
 * stands without a currency picture.
 */
const Gift = ({ place, icon }: { place: 1 | 2; icon?: string }) => (
  <Paper name={`gift${place}`} {...GIFT} x={456} y={place === 1 ? 108 : -112}>
    <sprite src={art('bq_qrtz_libao')} x={-126} y={78} />
    <Num name="lab_1" size={sizes.body} x={-126} y={79} />
    <Rewards name="items" x={-72} y={-16} />
    {icon && <sprite src={icon} x={36} y={34} />}
    <Text name="lab_3" size={sizes.large} bold x={84} y={34} />
    <Btn name="pulic_btn_red" text="购买" tone="red" w={140} x={74} y={-36} />
  </Paper>
)

/**
 * At the top right, the pair lab_1 and lab_timer and the centred lab_2 use the same plate. They
 * are alternatives: filling both would print one text over the other.
 */
export default (
  <node use={CelebrationChallenge} widget={FILL}>
    <Stage src="bg_qrtz" />
    <List name="menu" w={ENTRY.w + 16} h={520} x={-537} y={-4} margin={6}>
      <sprite name="item" src={art('btn_kaifuqindian_fenlan2')} mode="sliced" {...ENTRY} button={{ zoom: 0.97 }}>
        <sprite name="flag" x={-66} />
        <label name="lab_1" size={sizes.large} bold x={16} w={130} h={40} fit="shrink" />
        <RedDot of={[ENTRY.w, ENTRY.h]} />
      </sprite>
    </List>
    <List name="submenu" sideways w={1010} h={66} x={118} y={262} gap={12}>
      <sprite name="tab" src={art('btn_qrtz_tian')} mode="sliced" {...TAB} button={{ zoom: 0.97 }}>
        <sprite name="choose" src={art('btn_qrtz_xuanzhong')} mode="sliced" {...TAB} />
        <label name="lab_1" size={sizes.large} bold w={TAB.w - 20} h={40} fit="shrink" />
        <sprite name="dk_qrtz_suo" src={art('dk_qrtz_suo')} x={-50} y={14} />
      </sprite>
    </List>
    <List w={650} h={440} x={-62} y={-2} gap={10}>
      <Row {...ROW} active={false}>
        <Text name="lab_1" bold size={sizes.large} ax={0} x={BAR.x} y={20} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR.x - 3} y={BAR.y} w={BAR.w + 6} h={18} />
        <sprite name="btn_common_jdtda3" src="ui/public#btn_common_jdtda3" mode="sliced" ax={0} {...BAR} w={0} h={12} />
        <Num name="lab_2" x={BAR.x + BAR.w / 2} y={BAR.y} />
        <Rewards name="itemContent" x={76} scale={0.78} />
        <sprite name="dk_common_bqk" src={art('dk_common_bqk')} x={BUTTON.x}>
          <label name="lb" size={sizes.large} bold />
        </sprite>
        <Btn name="pulic_btn_zi" text="前往" tone="blue" {...BUTTON} />
        <Btn text="领取" {...BUTTON} />
      </Row>
    </List>
    <Gift place={1} icon="icon/yuanbao_xiao" />
    <Gift place={2} />
    <Plate w={420} h={38} x={430} y={322} />
    <Num name="lab_1" text="今日剩余" size={sizes.body} x={370} y={322} />
    <Num name="lab_timer" size={sizes.body} ax={0} x={424} y={322} />
    <Num name="lab_2" size={sizes.body} x={430} y={322} />
    <Plate w={900} h={40} x={118} y={-268} />
    <Num text="挑战只在当天有效，礼包可在庆典结束前补购" size={sizes.body} x={118} y={-268} />
    <PageTitle name="tiitle" text="七日挑战" back="btn_kaifuqindian" />
  </node>
)
