/*
 * Lays out exploration: a sideways list of team cards above three boxes for the rates, the rewards
 * gathered so far and the time spent. The card is a hidden template, while the boxes are plain
 * backings whose texts are placed over them by computed positions, so moving a box means moving
 * its middle and not the single texts.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, List, Num, Plate, Popup, RedDot, Rich, Row, Small, Text } from '#kit'
import { WorldExplore } from '#modules/WorldMap/WorldExplore.ts'

const SIZE = { w: 1160, h: 660 }
const CARD = { w: 208, h: 330 }
/**
 * Two heroes stand side by side and the third lower, between them. Their order gives the names
 * hero1 to hero3.
 */
const HEROES = [
  { x: -52, y: -16 },
  { x: 52, y: -16 },
  { x: 0, y: -58 },
]
const REWARDS = [1, 2, 3]
/**
 * Three boxes of 356 with gaps of 18 span 1104, the width of the card list above.
 */
const GROUP = { w: 356, h: 176 }

/**
 * The last layer covers the whole card and holds both the question mark and the lock at the same
 * spot, for teams that are not yet in use or not yet open.
 */
const card = (
  <node name="card" {...CARD} button={{ zoom: 0.98 }} active={false}>
    <sprite name="picture" {...CARD} />
    <Plate w={CARD.w} h={40} y={-142} />
    <Text on="ink" name="lab_team" size={sizes.large} bold y={-142} />
    <node name="team" y={-52}>
      {HEROES.map((place, index) => (
        <spine name={`hero${index + 1}`} {...place} scale={0.62} />
      ))}
    </node>
    <sprite name="btn_ghyh_jia" src="ui/WorldExplore#btn_ghyh_jia" y={10} />
    <node name="reward" y={138}>
      <Plate w={190} h={34} />
      <Small on="ink" text="探索效率" x={-36} />
      <Num name="reward_lab_2" color={text.goodOnInk} x={44} />
    </node>
    <node name="dk_tansuo_xiaodi" {...CARD}>
      <sprite src="ui/WorldExplore#dk_tansuo_xiaodi" mode="sliced" {...CARD} />
      <sprite name="icon_tansuo_wenhao" src="ui/WorldExplore#icon_tansuo_wenhao" y={50} />
      <sprite name="dk_common_lock3" src="ui/WorldExplore#dk_common_lock3" y={50} />
      <Text on="ink" name="lb_tip" w={184} h={30} fit="shrink" y={-24} />
      <Small on="ink" name="lb_tip2" color={text.titleOnInk} y={-56} />
    </node>
    <RedDot of={[CARD.w, CARD.h]} />
  </node>
)

/** The three groups below the cards: their middles, and where their texts begin. */
const [RATES, INCOME, TIME] = [-374, 0, 374]
const GROUP_Y = -190
const CAPTION = { ax: 0, y: GROUP_Y + 56 }
/**
 * Offset from a box's middle to its texts: 20 - 178 = -158, which is 20 units inside the left
 * edge.
 */
const START = 20 - GROUP.w / 2
const lineY = (number: number) => GROUP_Y + 50 - 36 * number

/**
 * The names of the two columns differ only slightly: icon_1 belongs to the rates, icon1 to the
 * rewards.
 */
export default (
  <Popup title="探索" {...SIZE} use={WorldExplore}>
    <List name="ScrollView" sideways w={1104} h={CARD.h + 8} gap={16} y={104}>
      {card}
    </List>
    {[RATES, INCOME, TIME].map(x => (
      <Row {...GROUP} x={x} y={GROUP_Y} />
    ))}
    <Text text="探索效率:" bold {...CAPTION} x={RATES + START} />
    <Text name="lb_2" bold color={text.good} {...CAPTION} x={RATES + START + 96} />
    <Text text="奇遇：" bold {...CAPTION} x={RATES + 46} />
    <Text name="lb_4" {...CAPTION} x={RATES + 104} />
    <Text text="探索奖励：" bold {...CAPTION} x={INCOME + START} />
    {REWARDS.flatMap(number => [
      <sprite name={`icon_${number}`} x={RATES + START + 16} y={lineY(number)} />,
      <Rich name={`lab_add_val${number}`} ax={0} x={RATES + START + 44} y={lineY(number)} />,
      <sprite name={`icon${number}`} x={INCOME + START + 16} y={lineY(number)} />,
      <Text name={`lb_num${number}`} bold ax={0} x={INCOME + START + 44} y={lineY(number)} />,
    ])}
    <Text text="探索挂机时间：" bold x={TIME} y={GROUP_Y + 56} />
    <Text name="lab_timer" size={sizes.title} bold x={TIME} y={GROUP_Y + 18} />
    <Btn name="btn1" text="领取奖励" w={190} x={TIME} y={GROUP_Y - 44}>
      <RedDot of={[190, 58]} />
    </Btn>
  </Popup>
)
