/*
 * Lays out the star reward page: the hero with the current stars on the left, a list of goals on
 * the right and the great prize under it. The list rows and the great prize get the same inner
 * nodes from gift, so code that fills one can find the same names in the other.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, claimButtons, Num, Plate, Rewards, Small, Stars, Text } from '#kit'
import { AscendingStarActy } from '#modules/NewHeroActy/AscendingStarActy.ts'
import { AscendingStarActyItem } from '#modules/NewHeroActy/AscendingStarActyItem.ts'
import { EventSheet } from '#modules/NewHeroActy/pieces.tsx'

const LIST_X = 176
const W = 690

/**
 * Positions follow from the width: for 690 the texts start at 24 - 345 = -321 and the claim
 * buttons stand at 345 - 86 = 259. The three button names share that spot as states of one claim.
 */
const gift = (w: number) => [
  <Text name="descLbl" size={sizes.large} bold ax={0} x={24 - w / 2} y={28} />,
  <Small name="proLbl" ax={0} x={24 - w / 2} y={-24} />,
  <Rewards name="wupin" x={40} scale={0.84} />,
  ...claimButtons({ names: ['btnGo', 'btnGet', 'getedImg'], x: w / 2 - 86 }),
]

/**
 * starGroup and unGeted overlap, since they are alternatives for a hero owned or not. The great
 * prize is 10 wider than a row but still calls gift(W), which keeps its texts and buttons in line
 * with the rows above.
 */
export default (
  <EventSheet text="升星好礼" use={AscendingStarActy}>
    <sprite name="roleImg" x={-413} y={-106} />
    <Plate w={330} h={84} x={-346} y={-262} />
    <node name="starGroup" x={-346} y={-248}>
      <Text on="ink" text="当前星级：" ax={1} x={-44} />
      <Stars count={15} ax={0} x={-40} gap={-8} />
    </node>
    <Text on="ink" name="unGeted" text="未获得该英雄" x={-346} y={-248} />
    <Small on="ink" text="剩余时间：" ax={1} x={-350} y={-280} />
    <Num name="timeLbl" ax={0} x={-348} y={-280} />
    <Cells w={W + 10} h={456} x={LIST_X} y={72} gap={8}>
      <sprite src="ui/newHeroActy#dk_tiaomu" mode="sliced" w={W} h={106} use={AscendingStarActyItem}>
        {gift(W)}
      </sprite>
    </Cells>
    <sprite name="great" src="ui/newHeroActy#dk_tiaomu_liang" mode="sliced" w={W + 10} h={124} x={LIST_X} y={-236}>
      <Text text="大奖" bold color={text.titleOnPaper} ax={0} x={110 - W / 2} y={-24} />
      {gift(W)}
    </sprite>
  </EventSheet>
)
