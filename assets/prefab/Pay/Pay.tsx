/*
 * Lays out six recharge cards, three to a row, inside the frame bound to the Pay class. Places and
 * fixed words are set here, while parts that have only a name get no content in this tree.
 */
import { cinnabar, sizes, text } from '#art/style.ts'
import { MoneyBtn, Num, PayFrame, Small } from '#kit'
import { Pay } from '#modules/pay/Pay.ts'

/**
 * Columns are 356 apart and rows 320, which leaves 16 between cards both ways.
 */
const CARD = { w: 340, h: 304 }

/**
 * Index 4 gives x = (4 % 3 - 1) * 356 = 0 and y = -160, the middle of the lower row.
 */
export default (
  <PayFrame use={Pay}>
    <node name="content">
      {[0, 1, 2, 3, 4, 5].map(index => (
        <sprite
          name={`item${index + 1}`}
          src="ui/Pay#dk_shangpin"
          mode="sliced"
          {...CARD}
          x={((index % 3) - 1) * 356}
          y={index < 3 ? 160 : -160}
        >
          <sprite name="icon" y={24} />
          <node name="gold" y={118} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
            <sprite src="icon/Item_4_xiao" />
            <label name="num" size={sizes.title} bold color={text.titleOnPaper} />
          </node>
          <sprite name="bq_chongzhi_scsb" src="ui/Pay#bq_chongzhi_scsb" x={-118} y={120} active={false}>
            <Num text="首充双倍" x={-4} />
          </sprite>
          <Small name="zengsong" text="额外赠送" ax={1} x={0} y={-62} active={false} />
          <sprite name="icon_yuanbao" src="icon/Item_4_xiao" x={18} y={-62} scale={0.8} active={false} />
          <Small name="num1" bold color={cinnabar.base} ax={0} x={36} y={-62} active={false} />
          <MoneyBtn label="money" w={200} y={-110} />
        </sprite>
      ))}
    </node>
  </PayFrame>
)
