import { expect, test, vi } from 'vitest'
import { MIN_TEXT_SIZE } from '#art/style.ts'
import {
  DESIGN_HEIGHT,
  DESIGN_WIDTH,
  Label,
  Mask,
  NARROWEST_LONG_WIDTH,
  type Node,
  RichText,
  ScrollView,
  Sprite,
  stage,
  WIDEST_WIDTH,
} from '#engine'
import { casesOf, playCase } from '#src/dev/cases.ts'
import { logout } from '#src/dev/login.ts'
import { seenAt, textsIn } from '#src/dev/nodes.ts'
import { Global } from '#src/Global.ts'
import { isLongScreen } from '#utils/screenEdges.ts'
import { game } from './game.ts'
import { pathOf } from './playthrough/screen.ts'

/** The share of a control's width and height that must lie on the screen; pictures have empty margins. */
const MIN_SHARE_ON_SCREEN = 0.85
/** From the margin to the middle of the way back. */
const WAY_BACK_GAP = { min: 30, max: 64 }
/** Wheels that turn and drawers that slide past the screen's edge, by the name of their node. */
const MOVING_PARTS = ['turntable', 'zhuanPan', 'dataUI']

/**
 * Each case of these prefabs opens without a warning and is still there when its picture is taken, the server refuses none
 * of its requests, its controls lie on the screen, and its texts are large enough to be read. A prefab's first case is also
 * tried on the long screens.
 */
export async function testWindows(ids: readonly string[]): Promise<void> {
  const cases = await Promise.all(ids.map(async id => (await casesOf(id)).map((sample, n) => ({ id, sample, n }))))
  for (const { id, sample, n } of cases.flat()) {
    for (const width of n === 0 ? [DESIGN_WIDTH, NARROWEST_LONG_WIDTH, WIDEST_WIDTH] : [DESIGN_WIDTH]) {
      test(`${id}: ${sample.name}${width === DESIGN_WIDTH ? '' : ` at ${width}`}`, async () => {
        // as where their pictures are taken, cases may send a game master's commands
        vi.stubEnv('GM_LOGIN', '1')
        stage.resize(width, DESIGN_HEIGHT)
        Global.isLong = isLongScreen()
        await game.login(sample.player, { main: sample.main })
        const root = await playCase(id, sample, game.pass)
        const isOpen = root.valid
        const cutOff = controlsAtRest(root).filter(isCutOff).map(pathOf)
        const astray = width === WIDEST_WIDTH ? controlsAtRest(root).filter(isWayBackAstray).map(pathOf) : []
        const tiny = tinyTexts(root)
        const reads = Object.entries(sample.reads ?? {})
        const read = Object.fromEntries(reads.map(([path]) => [path, textsIn(seenAt(root, path)).join(' ')]))
        logout()
        expect(isOpen, 'open when its picture is taken, else its case needs a `moment`').toBe(true)
        expect(game.server.refusals, 'refused requests').toEqual([])
        expect(cutOff, 'controls off the screen').toEqual([])
        expect(read, 'what the screen reads').toEqual(Object.fromEntries(reads.map(asExpected)))
        expect(astray, 'ways back in the margin for the notch, or far from it').toEqual([])
        expect(tiny, `texts smaller than ${MIN_TEXT_SIZE}`).toEqual([])
      })
    }
  }
}

const asExpected = ([path, text]: [string, string | RegExp]) => [
  path,
  text instanceof RegExp ? expect.stringMatching(text) : text,
]

/** What scrolls, pans or slides behind a mask may lie anywhere. */
function controlsAtRest(node: Node): Node[] {
  if (!node.active || node.opacity === 0 || node.get(ScrollView) || node.get(Mask)) return []
  if (MOVING_PARTS.includes(node.name)) return []
  const { width, height } = node.worldBounds
  const isGround = width >= DESIGN_WIDTH || height >= DESIGN_HEIGHT
  if (isGround && node.hears('touchmove')) return []
  return [...(node.hears('touchend') && !isGround ? [node] : []), ...node.children.flatMap(controlsAtRest)]
}

function isCutOff({ worldBounds: { x, y, width, height } }: Node): boolean {
  const isCut = (from: number, length: number, room: number) =>
    length > 0 && Math.min(from + length, room) - Math.max(from, 0) < length * MIN_SHARE_ON_SCREEN
  return isCut(x, width, stage.width) || isCut(y, height, stage.height)
}

/** On long screens the way back stands right beside the margin that is left for a notch and round corners. */
function isWayBackAstray(node: Node): boolean {
  const { x, y, width } = node.worldBounds
  const isInCorner = x < stage.width / 4 && y > DESIGN_HEIGHT - 100
  if (!isInCorner || node.get(Sprite)?.src !== 'ui/public#btn_common_back') return false
  const gap = x + width / 2 - Global.longdis
  return gap < WAY_BACK_GAP.min || gap > WAY_BACK_GAP.max
}

/** Where they are, and how large on the screen. */
function tinyTexts(node: Node, scale = 1): string[] {
  if (!node.active || node.opacity === 0) return []
  const shown = scale * Math.abs(node.scaleY)
  const text = node.get(Label) ?? node.get(RichText)
  const size = shown * (text instanceof Label ? text.style.size : (text?.size ?? 0))
  const isTiny = text?.text && size > 0 && size < MIN_TEXT_SIZE - 0.05
  return [
    ...(isTiny ? [`${pathOf(node)}: ${text.text} (${size.toFixed(1)})`] : []),
    ...node.children.flatMap(child => tinyTexts(child, shown)),
  ]
}
