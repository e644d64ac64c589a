import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, Progress } from '#kit'

const TAG_SLOTS = 3

/** The light behind a treasure, for `showQualityGlow`. */
export function QualityGlow(props: NodeProps): Piece {
  return <spine name="uiEft_gubao_pinzhi" src="effect/uiEft_gubao_pinzhi" {...props} />
}

/** What a treasure rests on. */
export function Stand(props: NodeProps): Piece {
  return <sprite name="dk_gubao_taizi" src="ui/GuBao#dk_gubao_taizi" {...props} />
}

/** Fragments held against those needed, for `showFragmentBar`. */
export function FragmentBar({ w = 132, ...rest }: NodeProps): Piece {
  return (
    <node name="fragment" {...rest}>
      <Progress name="ProgressBar" w={w} h={20} />
      <sprite src="ui/public#icon_yxlb_yxsp" x={-w / 2} />
      <Num name="proLbl" size={16} />
    </node>
  )
}

/** Places for a treasure's tags, for `showTags`: a row, or a column from its upper end. */
export function Tags({ column = false, ...rest }: NodeProps & { column?: boolean }): Piece {
  const layout = { kind: column ? 'column' : 'row', gap: 4, across: 'center', resize: true } as const
  return (
    <node name="flags" w={64} h={24} ay={column ? 1 : 0.5} layout={layout} {...rest}>
      {Array.from({ length: TAG_SLOTS }, (_, slot) => (
        <sprite name={`flag${slot + 1}`} w={64} h={24}>
          <label name="lb" size={sizes.tiny} bold w={52} h={22} fit="shrink" />
        </sprite>
      ))}
    </node>
  )
}
