/*
 * Builds the popup that sells the pass: two lists of rewards, one for all it can bring and one for
 * what it gives at once, above a button with the price.
 */
import { sizes, text } from '#art/style.ts'
import { MoneyBtn, Num, Popup, Rewards } from '#kit'
import { ActivityTemplateVipBuy } from '#modules/activity/ActivityTemplateVipBuy.ts'

const SHEET = { w: 760, h: 520 }

/** A list of rewards under its heading, both around the height `y`. */
const list = (place: 1 | 2, words: string, y: number) => [
  <sprite
    name={`dk_common_ejineikuang${place}`}
    src="ui/ActivityTemplate#dk_liebiao"
    mode="sliced"
    y={y}
    w={680}
    h={156}
  />,
  <sprite name={`dk_gmzl_dadi${place}`} src="ui/public#dk_common_xiaoheidi" mode="sliced" y={y + 50} w={420} h={32} />,
  <Num name={`lab${place}`} text={words} size={sizes.body} color={text.titleOnInk} y={y + 51} />,
  <Rewards name={`layout${place}`} y={y - 17} scale={0.88} />,
]

/**
 * Each list is 156 high, so centres 112 and -58 leave 14 between them, and the lower one ends at
 * -136, above the button's top at -164.
 */
export default (
  <Popup use={ActivityTemplateVipBuy} title="解锁豪华奖励" {...SHEET} close="close">
    {list(1, '购买后累计可获得奖励', 112)}
    {list(2, '现在购买可立即获得奖励', -58)}
    <MoneyBtn name="buyBtn" label="lab" y={-198} w={240} h={68} />
  </Popup>
)
