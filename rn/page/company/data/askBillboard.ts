import { askWithNews } from '@/core/events/askWithNews'
import { companyReviewed } from '@/core/events/companyReviewed'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { companyBillboard } from '@/page/company/data/companyPageRecords'

/** How a company is rated. Whoever has rated it while that was on its way may not do so again. */
export const askBillboard = (path: string, { webcid }: { webcid?: string }) =>
  askWithNews(
    () => kel_get(path, { webcid }).then(readAs(companyBillboard)),
    news =>
      companyReviewed.hear(rated => {
        if (isSameId(rated.webcid, webcid)) news(billboard => Object.assign(billboard, { can_review: false }))
      }),
  )
