import { priceRims, sizes, text } from '#art/style.ts'
import type { Piece, TagProps } from '#engine'

/** The ground that a text stands on. */
export type Ground = 'paper' | 'ink'

type LabelProps = TagProps['label'] & { on?: Ground }
type RichProps = TagProps['rich'] & { on?: Ground }

/** The name of a window or of a part of it. */
export function Title({ on = 'paper', ...rest }: LabelProps): Piece {
  const color = on === 'paper' ? text.titleOnPaper : text.titleOnInk
  return <label name="title" size={sizes.title} bold color={color} {...rest} />
}

export function Text({ on = 'paper', ...rest }: LabelProps): Piece {
  return <label size={sizes.body} color={on === 'paper' ? text.onPaper : text.onInk} {...rest} />
}

/** Hints and conditions. */
export function Small({ on = 'paper', ...rest }: LabelProps): Piece {
  return <label size={sizes.small} color={on === 'paper' ? text.softOnPaper : text.softOnInk} {...rest} />
}

/** A count over a picture: readable on any ground. */
export function Num(props: LabelProps): Piece {
  return <label size={sizes.small} bold color={text.onInk} outline="#1b1714cc" outlineWidth={3} {...props} />
}

/** A price on a button of any colour. What is too dear turns red: see `paintCost`. */
export function PriceNum(props: LabelProps): Piece {
  return <label size={sizes.large} bold color="#ffffff" outline={priceRims.enough} outlineWidth={3} {...props} />
}

/** Text with markup; it wraps at `w`. */
export function Rich({ on = 'paper', ...rest }: RichProps): Piece {
  return <rich size={sizes.body} lineHeight={30} color={on === 'paper' ? text.onPaper : text.onInk} {...rest} />
}
