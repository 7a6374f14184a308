/*
 * Shows the slogan as it stands, and with a caller's own text and height.
 */
import { SloganFooter } from '@/components/loader/SloganFooter'
import type { Samples } from '@/components/sample/Samples'

const samples: Samples = {
  name: 'SloganFooter',
  states: { 平常: <SloganFooter />, 自己的话: <SloganFooter text="认识更多同行" style={{ height: 32 }} /> },
}
export default samples
