import { CueReportStore } from '@/page/content/feed/pages/follow/CueReportStore'

/** For callers who name it: from this the page about the member's followers makes its store. */
const followReportStores = { userReportStore: CueReportStore }

export default followReportStores
