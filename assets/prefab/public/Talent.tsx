/*
 * Lays out the choice between two talents, at -100 and 100. The icons are numbered, but selected
 * and name repeat in both slots and must be looked up through skill1 or skill2. The description
 * hangs from its top edge, so longer text grows down towards the button.
 */
import { Backdrop, Btn, Close, ItemSlot, Panel, Rich, Text } from '#kit'
import { Talent } from '#modules/item/Talent.ts'

const SIZE = [560, 460] as const

export default (
  <node use={Talent}>
    <Backdrop />
    <Panel title="选择秘技" w={SIZE[0]} h={SIZE[1]} />
    {[1, 2].map(place => (
      <ItemSlot name={`skill${place}`} x={200 * place - 300} y={104} button>
        <sprite name={`icon${place}`} />
        <sprite name="selected" src="ui/public#dk_common_xuanzhong" />
        <Text name="name" bold y={-66} />
      </ItemSlot>
    ))}
    <Rich name="label" w={470} ay={1} y={0} />
    <Btn name="btn" text="确定" y={-170} />
    <Close of={SIZE} />
  </node>
)
