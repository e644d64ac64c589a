/*
 * Lays out a dialog for typing a version number and confirming it; SIZE keeps the close button in
 * step with the panel.
 */
import { Backdrop, Btn, Close, Edit, Panel } from '#kit'
import { VersionView } from '#modules/hotupdateview/VersionView.ts'

const SIZE = [520, 280] as const

export default (
  <node use={VersionView}>
    <Backdrop />
    <Panel title="版本更新" w={SIZE[0]} h={SIZE[1]} />
    <Edit box="editbox" placeholder="输入版本号" w={360} y={20} />
    <Btn name="btn" text="确定" y={-75} />
    <Close of={SIZE} />
  </node>
)
