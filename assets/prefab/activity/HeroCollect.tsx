/*
 * Lays out the hero event: a sideways list of cards, one for each target, above a bar of titles
 * earned by the number of heroes. `HeroCollect` is attached to the frame and `HeroCollectItem` to
 * the card. The list and the remaining time have names of their own here, `scrollview` and `lb_1`,
 * where the sibling windows use `scrollView` and `timeLbl`.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, HALL_BODY, HallFrame, Num, Plate, Progress, RedDot, Rewards, Small, Text } from '#kit'
import { HeroCollect } from '#modules/activity/HeroCollect.ts'
import { HeroCollectItem } from '#modules/activity/HeroCollectItem.ts'

const art = (frame: string) => `ui/HeroCollect#${frame}`
/** Less than a fifth of the list, so that the next card peeps out. */
const CARD = { w: 188, h: 316 } as const
/**
 * The word for an unfinished target, the claim button and the claimed stamp share this y, so they
 * are meant to replace each other.
 */
const BUTTON = { w: 136, h: 50, y: -100 } as const
/** Its titles stand at the ends of equal shares. */
const BAR = { w: 800, x: 4 } as const
const COUNT_X = -452

const card = (
  <sprite src={art('dk_yxsj_huajuan')} mode="sliced" {...CARD} use={HeroCollectItem}>
    <Text name="lb_3" bold y={100} w={150} h={56} fit="shrink" />
    <Rewards name="icon" y={32} scale={0.76} />
    <Progress w={142} y={-36} />
    <Num name="lb_2" y={-36} />
    <Text name="unfinished" text="未完成" color={text.softOnPaper} y={BUTTON.y} />
    <Btn name="get" text="领取" {...BUTTON}>
      <RedDot of={[BUTTON.w, BUTTON.h]} active />
    </Btn>
    <sprite name="cmp" src="ui/public#bq_common_yilingqu" y={BUTTON.y} />
  </sprite>
)

/**
 * `content` is anchored at its left end, 4 - 400 + 3 = -393, and is 794 wide, which keeps it 3
 * inside the bar at both ends. Its `item` starts inactive and holds the icon, dot and number of
 * one title.
 */
const titles = (
  <node name="reward" x={HALL_BODY.x} y={-236}>
    <sprite src={art('dk_yxsj_chenghao')} mode="sliced" w={HALL_BODY.w} h={176} y={-14} />
    <Num text="英雄数" x={COUNT_X} y={10} />
    <Num name="lb_progress" size={sizes.title} x={COUNT_X} y={-22} />
    <Progress w={BAR.w} x={BAR.x} y={-22} tone="gold" />
    <node name="content" w={BAR.w - 6} h={30} ax={0} x={BAR.x - BAR.w / 2 + 3} y={-22}>
      <node name="item" active={false}>
        <sprite name="icon_chenghao" y={44} scale={0.8} />
        <sprite name="dian" src={art('dk_vexo_jiedian1')} />
        <Num name="lb_num" y={-26} size={sizes.body} />
      </node>
    </node>
    <Small on="ink" text="活动结束后发放已达成条件的最高档次称号" y={-82} />
  </node>
)

/**
 * The list is 336 high, 20 more than a card, and ends at 90 - 168 = -78, well above the backing of
 * the titles, whose top is at -162.
 */
export default (
  <HallFrame bg="imgs/bg_yingxionghuodong" title="群英汇聚" use={HeroCollect}>
    <Cells name="scrollview" sideways x={HALL_BODY.x} y={90} w={HALL_BODY.w} h={CARD.h + 20} gap={8}>
      {card}
    </Cells>
    {titles}
    <Plate x={470} y={328} w={300} h={36} />
    <Text on="ink" name="lb_1" x={470} y={328} />
  </HallFrame>
)
