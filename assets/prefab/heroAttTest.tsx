/*
 * Lays out a small dialog that takes a hero id from a number keyboard and confirms it.
 */
import { Backdrop, Btn, Close, field, Panel, Text } from '#kit'
import { heroAttTest } from '#modules/gmtools/heroAttTest.ts'

/**
 * Shared by the panel and its close button. The const assertion keeps it a pair, not a list of any
 * length.
 */
const SIZE = [520, 300] as const

export default (
  <node use={heroAttTest}>
    <Backdrop />
    <Panel title="英雄战力" w={SIZE[0]} h={SIZE[1]} />
    <Text name="desc1" text="英雄id" bold x={-160} y={20} />
    {field({ name: 'editBox', w: 300, h: 50, x: 50, y: 20, keyboard: 'number' })}
    <Btn name="btn" text="确定" y={-82} />
    <Close of={SIZE} />
  </node>
)
