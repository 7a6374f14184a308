import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'
import {
  type Certificate,
  useFetchQualificationCertificates,
} from '@/page/person/data/useFetchQualificationCertificates'
import { certificateDeleted, certificateSaved } from '@/page/profile/edit/achievement/achievementEvents'
import { useCloseWithoutEntries } from '@/page/profile/edit/achievement/useCloseWithoutEntries'

/** Keeps the certificates of a page in step with what is saved and deleted elsewhere. */
export function useCertificateNews(isFrozen = false) {
  const { data, mutate } = useFetchQualificationCertificates()
  useBroadcast(certificateSaved, () => void (isFrozen || mutate()))
  useBroadcast(certificateDeleted, ({ certificate_id }) => {
    if (isFrozen) return
    const isLeft = ({ id }: Certificate) => !isSameId(id, certificate_id)
    // An answer that is still on its way may hold it.
    if (!data) mutate()
    else if (!data.list?.every(isLeft)) mutate(now => now && { ...now, list: now.list?.filter(isLeft) }, false)
  })
}

/** The same for a page that shows nothing else: it closes with the last one. */
export function useCertificateListSync(isFrozen = false) {
  const { list = [] } = useFetchQualificationCertificates().data ?? {}
  const close = useCloseWithoutEntries('没有资质证书了')
  useBroadcast(certificateDeleted, ({ certificate_id }) => close(list, certificate_id))
  useCertificateNews(isFrozen)
}
