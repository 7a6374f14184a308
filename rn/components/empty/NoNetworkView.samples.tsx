/*
 * Shows the offline notice with a refresh that does nothing.
 */
import { NoNetworkView } from '@/components/empty/NoNetworkView'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(NoNetworkView, { 平常: { loadData() {} } }, { alsoCalled: ['LoadFailedView'] })
