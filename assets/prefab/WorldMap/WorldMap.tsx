/*
 * Builds the world map screen: a large map that is dragged and scaled inside mapContainer, and a
 * fixed row of entries and a title over it. Strongholds and clouds are both made from the regions
 * data, so a new region brings its own marker and cover. Walkers, the event and the badges start
 * hidden and wait for WorldMap to fill and show them.
 */
import { ink, sizes } from '#art/style.ts'
import { MAP_SIZE, regions } from '#assets/data/features/worldMap/regions.ts'
import { give, type NodeProps, type Piece } from '#engine'
import { Avatar, FILL, Knob, NameTag, Num, PageTitle, Plate, RedDot, Text } from '#kit'
import { mapScale } from '#modules/WorldMap/mapScale.ts'
import { WALKER_SCALE } from '#modules/WorldMap/TeamWalker.ts'
import { WorldMap } from '#modules/WorldMap/WorldMap.ts'
import { WorldMapEventItem } from '#modules/WorldMap/WorldMapEventItem.ts'

const art = (frame: string) => `ui/WorldMap#${frame}`
const MAP = { w: MAP_SIZE.width, h: MAP_SIZE.height }

/**
 * Numbered from 1, in the order of the regions, and the art frames are numbered the same way.
 * Reordering the regions would therefore change both the picture and the name at a place. The
 * avatar, the name tag and the fight mark stay hidden until there is something to put in them.
 */
const strongholds = regions.map(({ at: [x, y] }, index) => (
  <sprite
    name={`stronghold${index + 1}`}
    src={art(`img_dashijie_judian${index + 1}`)}
    x={x}
    y={y}
    button={{ zoom: 0.96 }}
  >
    <Plate w={170} h={32} y={-84} />
    <Text name="lb_name" on="ink" size={sizes.large} bold y={-84} />
    <Avatar x={-78} y={62} scale={0.5} active={false} />
    <NameTag x={-48} y={62} ax={0} maxWidth={190} outline={ink.deep} active={false} />
    <sprite name="fight" src={art('img_dashijie_zhan')} y={112} active={false} />
    <RedDot x={84} y={-66} />
  </sprite>
))

/** Around the middle of a region, dense enough to hide it. */
const CLOUDS = [
  [-190, 70, 1],
  [190, 60, -1],
  [-150, -90, -1],
  [160, -100, 1],
  [10, 130, 1],
  [0, -40, -1.15],
  [20, 20, 1.1],
] as const

/**
 * Each group shares its number and position with a stronghold: q3 covers stronghold3. The sign of
 * the third figure mirrors a cloud and its size stretches it, so -1.15 gives scaleX -1.15 and
 * scaleY 1.15, flipped but not upside down.
 */
const clouds = regions.map(({ at: [x, y] }, index) => (
  <node name={`q${index + 1}`} x={x} y={y}>
    {CLOUDS.map(([dx, dy, scale]) => (
      <sprite src={art('yun_dashijie')} x={dx} y={dy} scaleX={scale} scaleY={Math.abs(scale)} />
    ))}
  </node>
))

/**
 * Three places for a team, player1 to player3. Their skeletons are not set here, and the whole
 * group is hidden until it has a team.
 */
const walkers = (
  <node active={false}>
    {[1, 2, 3].map(slot => (
      <spine name={`player${slot}`} scale={WALKER_SCALE} />
    ))}
  </node>
)

const event = (
  <node w={96} h={96} active={false} use={WorldMapEventItem}>
    <spine name="icon" src="effect/uiEft_dashijie_shijian" />
    <Plate name="dk_dashijie_shijian" w={120} h={26} y={-54}>
      <Num name="timer" />
    </Plate>
  </node>
)

/**
 * A round button with a caption plate and a red dot. It passes on no name of its own, and the
 * sample finds the fourth one as btn_dashijie_licheng, so the art frame serves as the node's name.
 * Changing the frame changes the path.
 */
function Entry({ src, caption, children, ...rest }: NodeProps & { src: string; caption: string; children?: Piece }) {
  return (
    <Knob src={art(src)} {...rest}>
      <Plate w={110} h={28} y={-46} />
      <Num text={caption} size={sizes.body} y={-46} />
      <RedDot name="img_common_hongdian" of={[84, 84]} />
      {children}
    </Knob>
  )
}

/**
 * The order inside the map is the drawing order: the clouds come last so that they cover
 * strongholds, events and teams alike. The entries stand outside mapContainer and so keep their
 * place and size while the map moves. They are 110 apart, the width of their plates, which
 * therefore touch without overlapping.
 */
export default (
  <node widget={FILL} use={WorldMap}>
    <node name="mapContainer" w={1280} h={720} blocks use={give(mapScale, { defaultScale: 0.85 })}>
      <node name="map" {...MAP}>
        <sprite src="imgs/img_dashijie_ditu" {...MAP} />
        <node name="func">
          <spine w={96} h={96} active={false} />
        </node>
        <node name="strongholds">{strongholds}</node>
        <node name="holdFun">
          <node name="escort" w={120} h={110} x={1255} y={100} button>
            <sprite src={art('icon_dashijie_husong')} />
            <Plate w={110} h={28} y={-50} />
            <Num text="护送" size={sizes.body} y={-50} />
            <RedDot of={[84, 84]} />
          </node>
        </node>
        <node name="eventLayer">{event}</node>
        <node name="teamcontent">{walkers}</node>
        <node name="yun">{clouds}</node>
      </node>
    </node>
    <Entry src="btn_dashijie_tansuodui" caption="探索" y={-290} x={230} />
    <Entry src="btn_dashijie_qiyu" caption="奇遇" y={-290} x={340} />
    <Entry src="btn_dashijie_xiagu" caption="护送" y={-290} x={450} />
    <Entry src="btn_dashijie_licheng" caption="历程" y={-290} x={560}>
      <node name="tip" y={96} active={false}>
        <node name="item" scale={0.8} />
      </node>
    </Entry>
    <PageTitle name="dk_common_back" back="close" text="山海图" />
  </node>
)
