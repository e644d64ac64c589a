/*
 * Lays out a small reward box whose row layouts resize it around its contents, over a mask node
 * far larger than the screen.
 */
import { Slate } from '#kit'
import { BoxRewardTip } from '#modules/tips/BoxRewardTip.ts'

/**
 * Goes on the outer box alone; the inner reward row has a gap instead.
 */
const pad = { paddingLeft: 14, paddingRight: 14, paddingTop: 12, paddingBottom: 12 } as const
const row = { kind: 'row', across: 'center', resize: true, scaled: true } as const

export default (
  <node use={BoxRewardTip}>
    <node name="mask" w={3000} h={2000} />
    <Slate name="boxTip" w={80} h={70} ay={0} layout={{ ...row, ...pad }}>
      <node name="reward" layout={{ ...row, gap: 8 }} />
    </Slate>
  </node>
)
