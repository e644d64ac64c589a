/*
 * Brings the client up: the platform, resources and reply handling are made ready before the start
 * scene is built and its components begin.
 */
import scene from '#assets/prefab/start/Start.tsx'
import { make, stage } from '#engine'
import { BackgroundAdapter } from './adapter/BackgroundAdapter.ts'
import { GameSafeArea } from './adapter/GameSafeArea.ts'
import { PadAdapter } from './adapter/PadAdapter.ts'
import { GameLoader } from './GameLoader.ts'
import { ResMgr } from './koru/manager/ResMgr.ts'
import { hearReplies } from './managers/net/replies.ts'
import { findApp } from './platform/app.ts'

/** Puts the start scene behind the splash and lets it run. */
export function start(): void {
  findApp()
  ResMgr.init()
  hearReplies()
  for (const piece of scene.children) stage.canvas.add(make(piece))
  const { canvas } = stage
  canvas.use(BackgroundAdapter)
  // Looks up a node of the start scene, so the scene's pieces must already be on the canvas.
  canvas.use(PadAdapter, { mGameSafeArea: canvas.need('loading').use(GameSafeArea, { enabled: false }) })
  canvas.use(GameLoader)
}
