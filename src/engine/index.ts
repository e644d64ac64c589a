export { Asset, type AssetKind, type AssetKinds, type AssetRequest, assets, holders, sources } from './assets.ts'
export { Blocker } from './blocker.ts'
export { Button } from './button.ts'
export { Camera, RenderTexture } from './camera.ts'
export { clone } from './clone.ts'
export { Component } from './component.ts'
export { designWidthFor, NARROWEST_LONG_WIDTH, WIDEST_WIDTH } from './designWidth.ts'
export { Drawing, type Effect } from './drawing.ts'
export { type Easing, easings } from './easing.ts'
export { EditBox, editor, type Keyboard } from './editbox.ts'
export { type Atlas, SpriteFrame } from './frame.ts'
export { inRect, intersects, type Matrix, multiply, type Point, type Rect, transform, untransform } from './geometry.ts'
export { Graphics, type Shape } from './graphics.ts'
export { Label, type TextFit, type VerticalAlign } from './label.ts'
export { Layout, type LayoutKind, type Place } from './layout.ts'
export type { Align } from './lettering.ts'
export { log } from './log.ts'
export type { Look, StandIn } from './look.ts'
export { type Marks, marks } from './marks.ts'
export { Mask, type MaskShape } from './mask.ts'
export { Node, type NodeEvents, Z_MAX, Z_MIN } from './node.ts'
export type { PropsOf, Type } from './own.ts'
export { type ParticleData, Particles } from './particles.ts'
export { type Given, give, make, type NodeProps, type Piece, type Tag, type TagProps } from './piece.ts'
export {
  type HttpRequest,
  memoryStorage,
  type Platform,
  platform,
  type Socket,
  type SocketHandlers,
} from './platform.ts'
export { ProgressBar, type ProgressKind } from './progressbar.ts'
export { Ribbon } from './ribbon.ts'
export { type Link, type LinkHandlers, type Outline, RichText, type Span } from './richtext.ts'
export { type ScrollGoal, ScrollView } from './scrollview.ts'
export { Skeleton, type SpineCompleteListener, type SpineEventListener, type SpineTrack } from './skeleton.ts'
export { Slider } from './slider.ts'
export {
  type Attachment,
  type BoneData,
  type Key,
  matrixOf,
  type Skin,
  type SlotData,
  type SpineAnimation,
  type SpineData,
  type SpineEvent,
} from './spinedata.ts'
export { parsePictures, parseSpine } from './spineparse.ts'
export type { Bone, SlotPose } from './spinepose.ts'
export { Sprite, type SpriteMode } from './sprite.ts'
export { DESIGN_HEIGHT, DESIGN_WIDTH, stage } from './stage.ts'
export { ruler, type TextStyle } from './text.ts'
export { Toggle } from './toggle.ts'
export { type KeyInfo, sendTouch, TouchInfo, type TouchType, WheelInfo } from './touch.ts'
export { stopTweens, Tween, tween } from './tween.ts'
export { Widget } from './widget.ts'
