/*
 * Lays out the hero roster: three main heroes on stands at the left, with the levels they share
 * above them, and a grid of hero cards at the right. MainHeroSlots takes in both sides, as a card
 * can be dragged onto a stand, while HerolistItem drives a single card and Herolist the page. The
 * parts are built by small helpers whose numbered names, hero1 to hero3 and lv1 to lv3, serve as
 * lookup paths.
 */
import { ink, sizes, text } from '#art/style.ts'
import { Cells, Heading, PageTitle, Plate, RedDot, RuleKnob, Slate, Small, Stars, Text } from '#kit'
import { SideButton } from '#modules/hero/frame/pieces.tsx'
import { Herolist } from '#modules/herolist/Herolist.ts'
import { HerolistItem } from '#modules/herolist/HerolistItem.ts'
import { HallTab } from '#modules/herolist/hall.ts'
import { MainHeroSlots } from '#modules/herolist/MainHeroSlots.ts'
import { HallTabColumn, OccupationBar } from '#modules/herolist/pieces.tsx'

/** The middles of the main heroes' side and of the cards' side. */
const MAIN = -282
/**
 * The list, its ground, the empty text and the occupation bar take their x from here, so they move
 * together.
 */
const CARDS = 306

/**
 * White-on-picture labels need the outline to stay readable. A prop written after the spread would
 * override it.
 */
const outlined = { color: text.onInk, outline: ink.black, bold: true } as const

// The tutorial hides the first child of a slot and of a card in its copies: that is their ground.
const slot = (n: number, x: number, y: number) => (
  <node name={`hero${n}`} w={166} h={290} x={x} y={y}>
    <sprite name="ground" src="ui/HeroList#img_yxlb_taizi" y={-48} />
    <node name="zhuli">
      <sprite name="btn_yxlb_jia" src="ui/public#btn_common_jia" w={72} h={72} y={-4} button />
      <label text="设置主力" size={sizes.body} {...outlined} y={-122} />
    </node>
    <node name="have">
      <spine name="hero" y={-66} />
      <Stars frame="img_common_starda" scale={0.66} y={132} />
      <Plate w={176} h={30} y={-122} />
      <label name="name" size={sizes.body} bold color={text.titleOnInk} ax={1} x={8} y={-122} />
      <label name="lv" size={sizes.small} color={text.onInk} ax={0} x={16} y={-123} />
      <RedDot x={62} y={84} />
      <node name="click" w={166} h={290} />
    </node>
  </node>
)

/**
 * Returns a caption and its value as a pair without a parent, so lv1 sits directly under herolist,
 * where the sample reads it.
 */
const shared = (n: number, words: string) => {
  // Number 2 falls on MAIN itself; 1 and 3 land 150 to either side, at -432 and -132.
  const x = MAIN + 150 * (n - 2)
  return [
    <Small on="ink" text={words} x={x} y={222} />,
    <label name={`lv${n}`} size={sizes.title} bold color={text.titleOnInk} x={x} y={188} />,
  ]
}

/**
 * The face is 200 tall and raised by 14, which leaves the lowest 28 of the card for the piece
 * counter nomax. That counter is drawn at full size and scaled by 0.58, so its 242 wide track
 * comes to about 140. The bar is anchored at its left end, -118, 3 inside the track. lock shares
 * the face's offset so that its cover matches the face.
 */
const card = (
  <node name="card" w={150} h={228} use={HerolistItem}>
    <sprite name="shadow" src="ui/public#dk_common_iconmh" mode="sliced" w={150} h={228} />
    <sprite name="dk_yxlb_yxkp" mode="sliced" w={150} h={200} y={14} />
    <sprite name="img" w={140} h={140} y={39} />
    <sprite name="dk_yxlb_yxkp2" mode="sliced" w={150} h={200} y={14} />
    <sprite src="ui/HeroList#dk_yxlb_mingzi" mode="sliced" w={138} h={58} y={-52} />
    <sprite name="zi" w={28} h={28} x={-53} y={92} />
    <sprite name="job" w={26} h={26} x={-53} y={62} />
    <label name="lab_tx" size={sizes.tiny} {...outlined} ax={1} x={56} y={94} />
    <Stars frame="img_common_starda" scale={0.56} y={-65} />
    <label name="lb_1" size={sizes.small} {...outlined} x={40} y={-38} />
    <label name="lb_2" size={18} {...outlined} ax={0} x={-62} y={-38} w={76} h={26} align="left" fit="shrink" />
    <sprite name="battle" src="ui/hero#bq_yxxq_zhuli" x={-48} y={87} active={false} />
    <node name="lock" y={14}>
      <node name="can">
        <sprite src="ui/HeroList#card_inviting" />
        <sprite src="ui/HeroList#wz_yxlb_kehecheng" y={-12} />
      </node>
      <sprite name="no" src="ui/public#dk_common_iconmh" mode="sliced" w={150} h={200}>
        <sprite src="ui/public#dk_common_suo1" w={44} h={44} y={16} />
      </sprite>
    </node>
    <node name="nomax" y={-100} scale={0.58}>
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={242} h={30} />
      <sprite name="bar" mode="sliced" ax={0} x={-118} w={236} h={24} />
      <label name="lb_3" size={26} {...outlined} />
    </node>
    <RedDot of={[150, 228]} />
  </node>
)

/**
 * The side stands are 166 from the middle one, exactly a stand's width, so their touch areas meet
 * without overlapping. Four cards fit in a row: 10 of padding + 4 * 150 + 3 * 8 = 634 of 644. With
 * centring off, rows begin at that left padding.
 */
export default (
  <node use={Herolist}>
    <sprite name="bg" src="imgs/bg_yxlb" blocks />
    <node name="herolist" use={MainHeroSlots}>
      {slot(1, MAIN, -66)}
      {slot(2, MAIN - 166, -190)}
      {slot(3, MAIN + 166, -190)}
      <Slate w={490} h={168} x={MAIN} y={204}>
        <Heading on="ink" text="主力共享" w={440} y={54} />
        <Small on="ink" text="其他英雄随三位主力成长；长按卡牌拖到台上即可更换" size={sizes.tiny} y={-58} />
      </Slate>
      {shared(1, '英雄等级')}
      {shared(2, '神兵等级')}
      {shared(3, '装备评分')}
      <sprite src="ui/HeroList#dk_yxlb_liebiao" mode="sliced" w={656} h={640} x={CARDS} y={-30} />
      <Cells
        name="list"
        grid
        w={644}
        h={628}
        x={CARDS}
        y={-30}
        gap={8}
        list={{ paddingTop: 6, paddingBottom: 6, paddingLeft: 10, isHorizontalCenter: false }}
      >
        {card}
      </Cells>
      <Text on="ink" name="empty" text="这里还没有英雄，去召唤几位吧" size={sizes.large} x={CARDS} active={false} />
    </node>
    <OccupationBar x={CARDS} y={324} />
    <HallTabColumn name="rankTab" chosen={HallTab.ROSTER} />
    <SideButton name="btnRecommend" src="ui/HeroList#btn_yxlb_tuijian" text="推荐阵容" y={-296} />
    <PageTitle text="英雄" />
    <RuleKnob name="btnwh" title="英雄" />
  </node>
)
