/*
 * Lays out the window for adding enemies, with one row of ID box and button for each kind.
 */
import { Backdrop, Btn, Close, Panel, Row, Text } from '#kit'
import { ChoosePass } from '#modules/pauseView/ChoosePass.ts'
import { field } from '#src/prefab/hud/field.tsx'

const SIZE = [720, 400] as const
const KINDS = ['怪物波次', '归墟机器人', '斗法机器人', '群仙机器人']

/**
 * Rows use the same child names and have no name of their own, so their order in `KINDS` tells
 * them apart. The last kind alone gets `box1` for the team; for the others the condition gives
 * false.
 */
export default (
  <node use={ChoosePass}>
    <Backdrop name="blackBg" />
    <Panel title="添加敌人" w={SIZE[0]} h={SIZE[1]} />
    <node name="list">
      {KINDS.map((title, k) => (
        <Row w={660} h={70} y={96 - 78 * k}>
          <Text text={title} ax={0} x={-306} />
          {field({ name: 'box', placeholder: 'ID', x: -80 })}
          {k === KINDS.length - 1 && field({ name: 'box1', placeholder: '队伍 1-3', x: 100, w: 130 })}
          <Btn name="add" text="添加" x={256} w={110} h={48} />
        </Row>
      ))}
    </node>
    <Close of={SIZE} />
  </node>
)
