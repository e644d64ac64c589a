/*
 * Lays out the pause window in two forms that share one place: `panel` with two buttons, and
 * `panel1` with a third for a reset. `panel1` starts inactive.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Panel, Text } from '#kit'
import { PauseView } from '#modules/pauseView/PauseView.ts'

const SIZE = [600, 320] as const
/**
 * A function, so each of the two panels gets a piece of its own.
 */
const question = () => <Text text="确定要离开当前关卡，回到主页面？" size={sizes.large} y={16} />

/**
 * `btn1` and `btn2` occur in both panels with the same captions, so a lookup has to name the panel
 * first.
 */
export default (
  <node use={PauseView}>
    <Backdrop />
    <Panel name="panel" title="暂停" w={SIZE[0]} h={SIZE[1]}>
      {question()}
      <Btn name="btn1" text="退出" tone="zi" x={-115} y={-100} />
      <Btn name="btn2" text="继续" x={115} y={-100} />
      <Close name="closeBtn" of={SIZE} />
    </Panel>
    <Panel name="panel1" title="暂停" w={SIZE[0]} h={SIZE[1]} active={false}>
      {question()}
      <Btn name="btn1" text="退出" tone="zi" x={-184} y={-100} />
      <Btn name="btn3" text="重置" tone="blue" y={-100} />
      <Btn name="btn2" text="继续" x={184} y={-100} />
    </Panel>
  </node>
)
