/*
 * Lays out the recharge reward window: a showcase of the featured reward on the left, a scrolling
 * list of tiers on the right and the remaining time at the top. The tree is static.
 * `ActivityRechargeReward` is attached to the frame and `ActivityRechargeRewardItem` to each row,
 * and the node names are the paths by which texts are reached, so renaming one breaks its readers.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, claimButtons, HALL_BODY, HallFrame, Plate, Rewards, Rich, Row, Small } from '#kit'
import { ActivityRechargeReward } from '#modules/ActivityRechargeReward/ActivityRechargeReward.ts'
import { ActivityRechargeRewardItem } from '#modules/ActivityRechargeReward/ActivityRechargeRewardItem.ts'

/**
 * Spans 505 to 215 left of the body's centre, which leaves a gap of 17 before the list.
 */
const SHOWN = { w: 290, h: 580, x: HALL_BODY.x - 360, y: -30 }
const LIST = { w: 700, h: 580, x: HALL_BODY.x + 152, y: -30 }

export default (
  <HallFrame bg="imgs/bg_leichong" title="累充豪礼" use={ActivityRechargeReward}>
    <sprite name="display" src="ui/ActivityRechargeReward#dk_leichong_zhanshi" {...SHOWN}>
      <Small on="ink" text="充值越多，好礼越丰" y={258} />
      <label
        name="lab_2"
        size={sizes.large}
        bold
        color={text.titleOnInk}
        outline="#0c2420"
        y={-52}
        w={260}
        h={36}
        fit="shrink"
      />
      <node name="reward" w={200} h={190} y={-174} layout={{ kind: 'grid', gap: 12, align: 'center' }} />
    </sprite>
    <Cells {...LIST}>
      <Row w={LIST.w - 10} h={124} use={ActivityRechargeRewardItem}>
        <Rich name="rt1" ax={0} x={-326} y={40} />
        <Rewards name="reward" ax={0} x={-326} y={-18} scale={0.82} />
        {claimButtons({ names: ['pulic_btn_zi', 'pulic_btn_yellow', 'dk_common_bqk'], go: '去充值', x: 254, y: -4 })}
      </Row>
    </Cells>
    <Plate x={HALL_BODY.x + 360} y={332} w={290} h={36} />
    <Small on="ink" name="timeLbl" x={HALL_BODY.x + 360} y={332} />
  </HallFrame>
)
