/** The pieces that windows share. Each yields plain data and takes what any node takes. */
export { Btn, Check, Close, Knob, RedDot, Tab, TitleBar, type Tone } from './buttons.tsx'
export { Edit, List, Progress, Slide } from './controls.tsx'
export { Backdrop, FILL, HEAD, Heading, Line, Panel, Paper, Plate, Row, Slate } from './grounds.tsx'
export { Cost, Currency, ItemCell, ItemSlot, Stars } from './items.tsx'
export { Scenery } from './scenery.tsx'
export { type Ground, Num, Rich, Small, Text, Title } from './texts.tsx'
