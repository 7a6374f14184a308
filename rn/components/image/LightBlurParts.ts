/*
 * The box around hidden words, and a blur that reaches past its edges by the negative insets.
 */
import { BlurLayer } from '@/components/image/BlurLayer'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'

export const LightBlurParts = makeParts(() => ({
  Container: view({ position: 'relative' }),
  StyledBlurView: part(BlurLayer, { top: -2, right: -10, bottom: -2, left: -4 }),
}))
