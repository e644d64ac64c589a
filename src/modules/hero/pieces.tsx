import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '#src/prefab/jsx.ts'

/** A skill's picture in "mask/icon", in a round frame. Its nodes belong to the cell that they are put in. */
export function RoundSkill({ size = 76, x = 0, y = 0 }: { size?: number; x?: number; y?: number }): Piece[] {
  return [
    <sprite name="frame" src="ui/hero#dk_yxxq_jineng" w={size + 10} h={size + 10} x={x} y={y} />,
    <node name="mask" w={size} h={size} x={x} y={y} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" w={size} h={size} />
    </node>,
  ]
}

/** A skill's level in "lv", on a small seal. */
export function LevelSeal({ children, ...rest }: NodeProps & { children?: Child }): Piece {
  return (
    <sprite name="lvNode" src="ui/public#dk_common_dengji" w={32} h={32} {...rest}>
      <label name="lv" size={sizes.small} bold color={text.onInk} />
      {children}
    </sprite>
  )
}
