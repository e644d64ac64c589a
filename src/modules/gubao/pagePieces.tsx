/*
 * Frames a treasure page with its scene, title and menu. The page's own children come after the
 * scene and before title and menu, and the blocking scene keeps touches from what lies beneath.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { PageTitle, RedDot } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import type { Page } from './TreasurePage.ts'

/**
 * Pages count from 1: page 2 takes the title at index 1, and its button is `btn2`.
 */
const CAPTIONS = ['古宝', '寻宝', '套装']
/**
 * Shared by button and red dot, so both span the same box.
 */
const BUTTON = [160, 62] as const

/** The prefab of a `TreasurePage`: its scene, the title and the menu. */
export function PageFrame({
  page,
  scene,
  children,
  ...rest
}: NodeProps & { page: Page; scene: string; children: Child }): Piece {
  return (
    <node {...rest}>
      <sprite src={`imgs/${scene}`} blocks />
      {children}
      <PageTitle text={CAPTIONS[page - 1] ?? ''} />
      <node name="menu" x={-540} y={214}>
        {CAPTIONS.map((caption, index) => (
          <sprite
            name={`btn${index + 1}`}
            src="ui/public#dk_common_fenlan2_1"
            mode="sliced"
            w={BUTTON[0]}
            h={BUTTON[1]}
            y={-76 * index}
            button={{ zoom: 0.97 }}
          >
            <label name="lb" text={caption} size={sizes.title} bold color="#6b3a26" outline="#fcf0cf" />
            <RedDot of={BUTTON} />
          </sprite>
        ))}
      </node>
    </node>
  )
}
