/*
 * Lays out the hero atlas: a sideways list of hanging scrolls, one a hero, with race filters at
 * its left and the upgrade actions beneath. HeroAtlasItem fills a scroll, while HeroAtlas runs the
 * page and the panel of totals, which stays hidden until asked for.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { give } from '#engine'
import { Backdrop, Btn, Heading, PageTitle, RedDot, Slate, Small, Stars, Text } from '#kit'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { SceneLooks } from '#model/scene/SceneLooks.ts'
import { HeroAtlas, LIST_INSET } from '#modules/HeroAtlas/HeroAtlas.ts'
import { HeroAtlasItem } from '#modules/HeroAtlas/HeroAtlasItem.ts'
import { HallTab } from '#modules/herolist/hall.ts'
import { HallTabColumn } from '#modules/herolist/pieces.tsx'

/**
 * LIST_INSET comes from HeroAtlas, so the layout and the class work with one number. The filters,
 * the list and the bottom row hang on LEFT and shift together.
 */
const LEFT = -588 + LIST_INSET
/**
 * Anchored at its left edge, the list reaches x 640 whatever the inset is. An inset of 40 would
 * give LEFT -548 and a width of 1188, and -548 + 1188 = 640. The scroll node, its view and the
 * content share this size.
 */
const LIST = { w: 640 - LEFT, h: 560, ax: 0 }
/**
 * The size of the paper, used by the mask, the ground and the glow, and for placing the rollers on
 * its two ends.
 */
const PAGE = { w: 192, h: 500 }
const BOTTOM = -318

/**
 * One roller of a scroll. It is placed outside the mask, centred on the paper's edge, since the
 * mask would cut off its outer half.
 */
const roller = (y: number) => <sprite src="ui/HeroList#dk_yxmj_juanzhou" y={y} />

/** A hanging scroll with the hero's picture. */
const page = (
  <node name="item" w={210} h={530} use={HeroAtlasItem} active={false}>
    <node name="mask" {...PAGE} mask>
      <sprite name="ground" {...PAGE} />
      <sprite name="heroImg" />
      <sprite name="heroImgGray" grey />
      <sprite src="ui/HeroAtlas#dk_tujian_jiao" mode="sliced" w={PAGE.w + 12} h={130} y={-189} />
    </node>
    <sprite name="breatheImg" src="ui/HeroAtlas#dk_tujian_huxi" mode="sliced" {...PAGE} active={false} />
    {roller(PAGE.h / 2)}
    {roller(-PAGE.h / 2)}
    <sprite name="nameBg" mode="sliced" w={176} h={44} y={-124} />
    <sprite name="racialType" w={34} h={34} x={-64} y={-124} />
    <label name="lb_1" font={fontFiles.brush} size={sizes.title} bold w={120} h={40} fit="shrink" x={16} y={-124} />
    <sprite name="dk_tujian_xxdi" src="ui/public#dk_common_xiaoheidi" mode="sliced" w={PAGE.w} h={38} y={206} />
    <Stars frame="img_common_starda" gap={-8} y={206} scale={0.9} />
    <Small on="ink" name="state" y={-196} />
    <Btn name="btn_tujian_jihuo" text="激活" w={140} h={50} y={-196} />
    <Btn name="btn_tujian_shengji" text="升级" w={140} h={50} y={-196} />
  </node>
)

/**
 * The race picks the name and the icon, the index just the place, so the order of heroRaceTypeArr
 * is the order on screen. Index 2 lands at y -180, with 18 free between neighbours.
 */
const raceButton = (race: number, index: number) => (
  <node name={`race${race}`} w={72} h={72} y={-90 * index} button>
    <sprite src={`ui/public#dk_common_zhongzu${race}`} w={58} h={58} />
    <RedDot of={[66, 66]} />
  </node>
)

const total = (line: number, y: number) => [
  <sprite name={`icon${line}`} x={-130} y={y} />,
  <Text on="ink" name={`lb_${line + 1}`} size={sizes.large} ax={0} x={-102} y={y} />,
  <Text name={`value${line + 1}`} size={sizes.large} bold color={text.goodOnInk} ax={1} x={140} y={y} />,
]

/**
 * Settings handed to UIScrollView through give. The padding keeps the first scroll 10 off the edge
 * of the view.
 */
const cells = {
  type: 'HORIZONTAL',
  startAxis: 'VERTICAL',
  spacingX: 6,
  paddingLeft: 10,
  isHorizontalCenter: false,
} as const

/**
 * The two one-key buttons share one place and both start hidden, so HeroAtlas decides which is
 * seen. The same holds in a scroll for the state text and the activate and upgrade buttons, which
 * sit together at y -196.
 */
export default (
  <node use={HeroAtlas}>
    <sprite name="bg" src="imgs/bg_yxtj" blocks />
    <sprite
      name="dk_tujian_zuocemh"
      src="ui/HeroAtlas#dk_tujian_zuocemh"
      mode="sliced"
      w={500}
      h={760}
      ax={1}
      x={LIST_INSET}
    />
    <node
      name="scrollview"
      {...LIST}
      x={LEFT}
      y={6}
      scroll={{ horizontal: true, vertical: false }}
      use={give(UIScrollView, cells)}
    >
      <node name="view" {...LIST} mask>
        <node name="content" {...LIST}>
          {page}
        </node>
      </node>
    </node>
    <node name="shuaixuan" x={LEFT - 44} y={240}>
      <sprite name="selected" src="ui/hero#dk_yxxq_xuanzhong" w={76} h={76} />
      {SceneLooks.heroRaceTypeArr.map(raceButton)}
    </node>
    <node name="btnAddition" w={190} h={58} ax={0} x={LEFT} y={BOTTOM}>
      <Btn name="btn" text="图鉴加成" tone="blue" x={102} />
    </node>
    <label
      name="lb_1"
      size={sizes.large}
      bold
      color={text.titleOnInk}
      outline="#1b1714"
      ax={0}
      x={LEFT + 210}
      y={BOTTOM}
    />
    <Btn name="btnOneKey" text="一键升级" w={200} x={520} y={BOTTOM} active={false}>
      <RedDot of={[200, 58]} />
    </Btn>
    <Btn name="btnOneKeyGray" tone="grey" text="一键升级" w={200} x={520} y={BOTTOM} active={false} />
    <HallTabColumn chosen={HallTab.ATLAS} />
    <PageTitle name="titel" text="英雄图鉴" />
    <node name="tujianjiacheng" active={false}>
      <Backdrop name="bg" opacity={170} />
      <Slate w={400} h={250} />
      <Heading on="ink" text="图鉴加成" w={350} y={88} />
      {total(1, 30)}
      {total(2, -22)}
      <Small on="ink" text="图鉴加成对所有英雄生效" y={-84} />
    </node>
  </node>
)
