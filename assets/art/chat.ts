import { type Art, each, painted } from '#art/looks.ts'

const FACES = Array.from({ length: 42 }, (_, i) => `${i + 1}`)

export default { 'ui/faces': each(FACES, text => [`icon_bq${text}`, painted('face', { text })]) } satisfies Art
