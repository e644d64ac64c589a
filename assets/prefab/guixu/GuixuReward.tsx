/*
 * Popup listing the daily rewards in a grid, with one button below to claim them together.
 * `pagoda` is the cell template, driven by `GuixuRewardItem`, while `GuixuReward` drives the
 * window.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, Num, Popup, RedDot, Small } from '#kit'
import { GuixuReward } from '#modules/guixu/GuixuReward.ts'
import { GuixuRewardItem } from '#modules/guixu/GuixuRewardItem.ts'

/**
 * Two cells and a gap take 210 + 14 + 210 = 434 of the grid's 450, so a wider cell would break the
 * two columns.
 */
const CELL = { w: 210, h: 96 }

/**
 * The lock and the portrait nearly coincide, so showing both would overlap them.
 */
const pagoda = (
  <sprite name="item" {...CELL} use={GuixuRewardItem} button={{ zoom: 0.97 }}>
    <Num name="name" size={sizes.large} ax={0} x={-92} y={22} />
    <sprite name="lock" src="ui/public#img_common_suo" x={-78} y={-20} />
    <node name="head" x={-72} y={-20} w={44} h={44} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" w={44} h={44} />
    </node>
    <sprite name="reward" src="icon/Item_37_xiao" w={46} h={46} x={-26} y={-18}>
      <RedDot of={[58, 50]} active />
    </sprite>
    <sprite name="claimed" src="ui/public#bq_common_yilingqu" scale={0.8} x={20} />
  </sprite>
)

export default (
  <Popup title="每日归墟" w={500} h={600} close="btn_pata_close" use={GuixuReward}>
    <Small text="按昨日所达最高层发放，登顶的仙山双倍" y={230} />
    <Cells grid w={450} h={390} y={10} gap={14}>
      {pagoda}
    </Cells>
    <Btn name="btn" text="一键领取" y={-244} />
  </Popup>
)
