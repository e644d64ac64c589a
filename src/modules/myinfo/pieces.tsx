import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Knob, RedDot, Text } from '#kit'

export const art = (frame: string) => `ui/PlayerInfo1#${frame}`

/** A round button with its caption below; `name` is the ending of its own name and of its picture's. */
export function AccountButton({ name, caption }: { name: string; caption: string }): Piece {
  return (
    <Knob name={`btn_wanjiaxinxi_${name}`} src={art(`btn_wanjiaxinxi_${name}`)} w={64} h={64}>
      <Text text={caption} size={18} y={-48} />
      <RedDot of={[64, 64]} />
    </Knob>
  )
}

/** Stands under an avatar in place of a title. */
export function NoTitle(props: NodeProps): Piece {
  return (
    <sprite name="noTitle" src="ui/public#dk_purse" mode="sliced" w={110} h={30} {...props}>
      <Text on="ink" size={sizes.small} text="暂无称号" />
    </sprite>
  )
}
