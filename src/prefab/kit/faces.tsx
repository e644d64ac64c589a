/*
 * Builds a hidden sheet with two emote pages alike but for their button: "face1" holds "btn2" and
 * "face2" holds "btn1".
 */
import type { NodeProps, Piece } from '#engine'
import { Knob } from './buttons.tsx'
import { List } from './controls.tsx'
import { Slate } from './grounds.tsx'

const grid = { kind: 'grid', gap: 6, resize: true } as const

/**
 * The list sits 24 left of the middle and ends at x = 159, which leaves room for the button at
 * 186.
 */
const page = (name: string, turn: Piece) => (
  <node name={name}>
    <List name="scrollview" w={366} h={116} x={-24} flow={grid}>
      <node w={54} h={54} button>
        <sprite name="icon" w={48} h={48} />
      </node>
    </List>
    {turn}
  </node>
)

/** Two pages of emotes, hidden until they are asked for. The class `faces` fills them. */
export function FacePanel(props: NodeProps): Piece {
  const turn = (name: string, frame: string) => <Knob name={name} src={`ui/faces#${frame}`} x={186} />
  return (
    <Slate name="faces" active={false} {...props} w={440} h={146}>
      {page('face1', turn('btn2', 'btn_bq_xiaye'))}
      {page('face2', turn('btn1', 'btn_bq_shangye'))}
    </Slate>
  )
}
