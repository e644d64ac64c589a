/*
 * Lays out the quick battle popup: a picture, the promise of 120 minutes of income, the runs left
 * today, and a switch for skipping the animation.
 */
import { text } from '#art/style.ts'
import { Backdrop, Btn, Check, Close, ON_BUTTON, Panel, PriceNum, Rich, Slate, Text } from '#kit'
import { FastPanel } from '#modules/mainpanel/FastPanel.ts'

const SIZE = [620, 480] as const
/**
 * The three buttons share one spot and start inactive, so FastPanel has to turn on the one that
 * fits: free, paid or unusable.
 */
const USE = { w: 200, y: -180, active: false } as const

/**
 * The caption ends and times begins at x 30, so the count can grow without touching it.
 */
export default (
  <node use={FastPanel}>
    <Backdrop />
    <Panel title="快速战斗" w={SIZE[0]} h={SIZE[1]} />
    <sprite src="imgs/kuaisu_beijing" y={78} />
    <Slate w={580} h={62} y={-56} />
    <Rich on="ink" text="吹响战斗号角进行急速冲锋，立即获得<color=#a9ff3a>120分钟</c>挂机奖励" y={-56} />
    <Text text="今日剩余：" ax={1} x={30} y={-122} />
    <Text name="times" bold color={text.good} ax={0} x={30} y={-122} />
    <Btn name="btn" text="免费使用" {...USE} />
    <Btn name="btn1" tone="red" {...USE} layout={ON_BUTTON}>
      <sprite src="icon/Item_4_xiao" />
      <PriceNum name="label" />
    </Btn>
    <Btn name="btnUnuse" text="不可使用" tone="grey" {...USE} />
    <node name="pass" w={140} h={48} x={210} y={-180}>
      <Check text="跳过动画" x={-46} />
      <sprite name="btn_bag_dagou" src="ui/public#img_common_gou" x={-46} active={false} />
    </node>
    <Close of={SIZE} />
  </node>
)
