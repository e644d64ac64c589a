/*
 * Lays out an entry page of four picture buttons, built from the rows of `PAGES`. A row's index
 * gives the node name and the picture, so reordering rows moves the words but not the pictures.
 */
import { sizes, text } from '#art/style.ts'
import { DESIGN_WIDTH } from '#engine'
import { Backdrop, PageTitle, RedDot, Small, Title } from '#kit'
import { HuiJuan, TITLE_INSET } from '#modules/huiJuan/HuiJuan.ts'

const PAGES = [
  ['神话残图', '上古传说，一图一事'],
  ['神兵谱', '英雄手中的不世之兵'],
  ['山海旧事', '重温一路走来的故事'],
  ['怪物志', '交过手的精怪异兽'],
] as const
const SCROLL = [250, 540] as const

/**
 * Index 0 to 3 gives x of -435, -145, 145 and 435, centred on the page.
 */
export default (
  <node use={HuiJuan}>
    <Backdrop />
    <sprite src="imgs/bg_huijuan" />
    {PAGES.map(([name, about], index) => (
      <sprite name={`btn${index + 1}`} src={`ui/huijuan#btn_huijuan${index + 1}`} x={290 * index - 435} y={-24} button>
        <Title text={name} size={32} y={-158} />
        <Small text={about} y={-202} />
        <RedDot of={[SCROLL[0] - 20, SCROLL[1] - 60]} />
      </sprite>
    ))}
    <node name="title" x={TITLE_INSET - DESIGN_WIDTH / 2} y={332}>
      <PageTitle name="bar" text="绘" x={150 - TITLE_INSET} y={0} />
      <label text="卷" size={sizes.title} bold color={text.titleOnInk} ax={0} x={114 - TITLE_INSET} y={-1} />
    </node>
  </node>
)
