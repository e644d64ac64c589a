import { type Node, Sprite } from '#engine'

const PER_COLOUR = 6

function paint(row: Node, stars: number, size: number, each: (star: Node, n: number) => void): void {
  const frame = size === 1 ? 'img_common_starxiao' : 'img_common_starda'
  for (const [n, star] of row.children.entries()) {
    star.need('', Sprite).src = `ui/public#${frame}${stars > n + PER_COLOUR ? 2 : ''}`
    each(star, n)
  }
}

/** Shows so many of a row's stars, small ones or large ones; from the seventh on they change their colour. */
export function heroStar(row: Node, stars: number, size = 1): void {
  paint(row, stars, size, (star, n) => {
    star.active = n < stars
  })
}

/** The same with all places: those that are still to be won are grey. */
export function heroStar2(row: Node, stars: number, size = 1): void {
  paint(row, stars, size, (star, n) => {
    star.active = true
    star.need('', Sprite).grey = n >= stars
  })
}

export function gubaoStar(row: Node, stars: number): void {
  heroStar(row, stars)
}
