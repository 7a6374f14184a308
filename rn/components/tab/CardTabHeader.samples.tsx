/*
 * Shows CardTabHeader in a tab view with two labels, without props of its own.
 */
import type { Samples } from '@/components/sample/Samples'
import { CardTabHeader } from '@/components/tab/CardTabHeader'
import { inTabView } from '@/components/tab/inTabView'

const samples: Samples = { name: 'CardTabHeader', states: { 平常: inTabView(<CardTabHeader />, ['已投递', '看过我']) } }
export default samples
