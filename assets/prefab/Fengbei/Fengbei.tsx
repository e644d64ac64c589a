/*
 * Stacks the monuments window, with the unlock popup last so that it lies over the pages, menu and
 * title.
 */
import { PageTitle } from '#kit'
import { Fengbei } from '#modules/Fengbei/Fengbei.ts'
import { Blessing, Monuments, PageMenu, UnlockPopup } from '#modules/Fengbei/pieces.tsx'

export default (
  <node use={Fengbei}>
    <sprite src="imgs/fengbei" blocks />
    <Monuments />
    <Blessing />
    <PageMenu />
    <PageTitle text="丰碑" back="btn_pulic_houtui" />
    <UnlockPopup />
  </node>
)
