/*
 * Lays out the choice of heroes for an exploring team: a hint on what raises efficiency, a grid of
 * hero cards, and a foot line with the number chosen, the team's total and the button to set off.
 * Each card shows the hero's own share, so the total can be followed while choosing.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Num, Popup, RedDot, Rich, Small, Stars, Text } from '#kit'
import { WorldExploreHero } from '#modules/WorldMap/WorldExploreHero.ts'
import { WorldExploreHeroItem } from '#modules/WorldMap/WorldExploreHeroItem.ts'

const SIZE = { w: 1000, h: 640 }
/**
 * Shared by the card's touch area, frame, tick overlay and red dot, which must cover the same
 * ground. Six cards with gaps of 8 take 940 of the grid's 950.
 */
const CARD = { w: 150, h: 206 }

/**
 * The limit of three is fixed text here, so a different team size needs this label changed too.
 */
export default (
  <Popup title="英雄选择" {...SIZE} use={WorldExploreHero}>
    <Rich
      text="英雄<color=#c2814b>品质</c>与<color=#c2814b>星级</c>影响队伍探索效率加成"
      size={sizes.small}
      ax={0}
      x={-468}
      y={242}
    />
    <Cells name="scrollview" grid w={950} h={430} y={8} gap={8}>
      <node name="item" {...CARD} button={{ zoom: 0.97 }} use={WorldExploreHeroItem}>
        <sprite name="frame" mode="sliced" {...CARD} />
        <node name="head" y={32}>
          <sprite name="frame" w={104} h={104} />
          <sprite name="icon" />
        </node>
        <Stars y={-38} scale={0.62} />
        <Small text="探索效率" color={text.onInk} x={-26} y={-74} />
        <Num name="lb_2" color={text.goodOnInk} x={40} y={-74} />
        <sprite name="dk_common_bqlv" src="ui/public#dk_common_bqlv" x={-34} y={88} w={82} h={28}>
          <Num name="lb_4" size={sizes.tiny + 1} w={70} h={22} fit="shrink" />
        </sprite>
        <sprite name="dk_common_pinzhimh" src="ui/public#dk_common_pinzhimh" mode="sliced" {...CARD}>
          <sprite src="ui/public#img_common_gou" scale={1.8} y={20} />
        </sprite>
        <RedDot of={[CARD.w, CARD.h]} />
      </node>
    </Cells>
    <Text text="已选：" ax={1} x={-370} y={-264} />
    <Text name="lb_3" bold x={-358} y={-264} />
    <Text text="/3" ax={0} x={-346} y={-264} />
    <Text text="队伍效率：" ax={0} x={-280} y={-264} />
    <Text name="lb_5" bold color={text.good} ax={0} x={-178} y={-264} />
    <Btn text="出发" x={370} y={-264} />
  </Popup>
)
