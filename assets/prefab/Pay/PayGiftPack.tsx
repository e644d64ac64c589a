/*
 * Builds the gift pack page: two tabs over a list whose single inactive item describes a row. The
 * row carries picture, name, rewards, limit and price, with a sold-out mask laid over all of it.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, List, Num, PayFrame, PriceTag, RedDot, Rewards, Rich, Small, Tab } from '#kit'
import { PayGiftPack } from '#modules/pay/PayGiftPack.ts'

/**
 * Shared by the row and its mask, so the mask covers the row exactly; change both through this
 * constant.
 */
const ROW = { w: 1050, h: 132 }

/**
 * The second tab starts as chosen, which is why a sample must touch btn1 to see daily packs.
 * Inside the mask, the sold-out plate and the timer repeat the buy button's place, 410 by -14.
 */
export default (
  <PayFrame use={PayGiftPack}>
    {['每日礼包', '每周礼包'].map((words, index) => (
      <Tab
        name={`btn${index + 1}`}
        text={words}
        label="lb_1"
        chosen={index === 1}
        w={160}
        x={-445 + 170 * index}
        y={288}
      >
        <RedDot of={[160, 48]} />
      </Tab>
    ))}
    <List w={1060} h={566} y={-32}>
      <sprite name="item" src="ui/Pay#dk_shangpin" mode="sliced" {...ROW} active={false}>
        <sprite name="picture" x={-452} y={-16} />
        <label name="lab_name" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-384} y={-4} />
        <sprite name="dk_tehuilibao_huo" src="ui/Pay#bq_chongzhi_scsb" x={-472} y={44}>
          <Num name="lab_1" x={-4} w={84} h={24} fit="shrink" />
        </sprite>
        <Rewards name="reward" ax={0} x={-190} />
        <Small name="lab_limit" x={410} y={38} />
        <Btn name="btnBuy" tone="red" x={410} y={-14}>
          <PriceTag names={['icon_yuanbao', 'lab_price']} />
        </Btn>
        <sprite name="mask" src="ui/Pay#dk_zhezhao" mode="sliced" {...ROW}>
          <sprite src="ui/Pay#dk_shouqing" mode="sliced" w={176} h={64} x={410} y={-14} />
          <sprite src="ui/Shop#img_shangdian_shouqing" x={256} />
          <Rich name="timer" on="ink" size={sizes.small} x={410} y={-14} />
        </sprite>
      </sprite>
    </List>
  </PayFrame>
)
