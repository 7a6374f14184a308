/*
 * Samples of the list's footer: at the end, loading, and with older talks to ask for.
 */
import { samplesOf } from '@/components/sample/Samples'
import { CommunicationListFooter } from '@/page/job/contact/CommunicationListFooter'

export default samplesOf(CommunicationListFooter, {
  到底: {},
  加载中: { loading: true },
  还有更早的: { canLoadOther: true, loadOther() {} },
})
