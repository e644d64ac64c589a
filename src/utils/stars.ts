import { type Node, Sprite } from '#engine'

const PER_COLOUR = 6

/** Shows so many of a row's stars, small ones or large ones; from the seventh on they change their colour. */
export function heroStar(row: Node, stars: number, size = 1): void {
  const frame = size === 1 ? 'img_common_starxiao' : 'img_common_starda'
  for (const [n, star] of row.children.entries()) {
    star.active = n < stars
    star.need('', Sprite).src = `ui/public#${frame}${stars > n + PER_COLOUR ? 2 : ''}`
  }
}
