/*
 * Shows the gift entry at rest and swinging; a tap toasts its scene.
 */
import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { DetailGiftIcon } from '@/page/growth/DetailGiftIcon'

export default samplesOf(DetailGiftIcon, {
  平常: { callback: toast },
  第一次见: { callback: toast, showAnimate: true },
})
