import { sizes } from '#art/style.ts'
import { Btn, Num } from '#kit'
import { BarCurrency, Stage } from '#modules/summon/pieces.tsx'
import { SummonResult } from '#modules/summon/SummonResult.ts'

const CARD = { w: 168, h: 228 }

const effect = (name: string) => <spine name={name} src={`effect/${name}`} active={false} />

export default (
  <node use={SummonResult}>
    <Stage src="bg_soushen_jieguo" />
    <particles src="effect/ChouKa_lizi" y={-330} />
    <node name="content" y={22}>
      <node name="card" {...CARD} active={false}>
        {effect('ChouKa_JieGuo_Guang_Xia')}
        <sprite name="bg" />
        <sprite name="img_role" w={158} h={158} y={10} />
        <sprite name="nk" />
        <Num name="lb_name" size={sizes.large} y={-88} />
        <sprite name="lab_icon" x={-60} y={90} />
        <sprite name="mask" src="ui/summonPublic#dk_xinyuan_zhezhao" mode="sliced" {...CARD} />
        <sprite name="tx_kuang" w={72} h={72} x={42} y={-30}>
          <sprite name="tx" w={62} h={62} />
          <sprite src="ui/public#icon_yxlb_yxsp" x={24} y={24} scale={0.8} />
          <Num name="lb" ax={1} x={31} y={-23} />
        </sprite>
        <sprite name="wz_soushen_yzhsp" y={-120} />
        <sprite name="wz_soushen_xin" src="ui/summon#wz_soushen_xin" x={68} y={98} angle={-12} />
        {effect('ChouKa_JieGuo_Guang_Shang')}
        {effect('ChouKa_JieGuo_SuiPian')}
      </node>
    </node>
    <spine name="drawSkt" />
    <node name="ziyuan" x={340} y={330}>
      {BarCurrency({ x: -190, icon: 'Item_78', names: ['icon1', 'lb_txt01', 'btn_main_add1'] })}
      {BarCurrency({ x: 0, icon: 'Item_4', names: ['icon2', 'lb_txt02', 'btn_main_add2'] })}
      {BarCurrency({ x: 190, icon: 'Item_5', names: ['icon3', 'lb_txt03', 'btn_main_add3'] })}
    </node>
    <Btn name="btn1" text="确定" tone="green" w={226} h={64} y={-306} />
    <Btn name="btn2" w={280} h={64} x={150} y={-306}>
      <Num name="label" size={sizes.large} outline="#8a4f1c" y={2} />
      <sprite name="icon_juanzhou" x={34} y={2} />
      <Num name="lb2" size={sizes.large} ax={0} x={56} y={2} />
    </Btn>
  </node>
)
