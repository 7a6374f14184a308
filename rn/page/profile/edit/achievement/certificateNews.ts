import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'
import { useFetchQualificationCertificates } from '@/page/profile/data/useFetchQualificationCertificates'
import { certificateDeleted, certificateSaved } from '@/page/profile/edit/achievement/achievementEvents'
import { useCloseWithoutEntries } from '@/page/profile/edit/achievement/useCloseWithoutEntries'

/** Keeps the certificates of a page in step with what is saved and deleted elsewhere. */
export function useCertificateNews(isFrozen = false) {
  const { data, mutate } = useFetchQualificationCertificates()
  useBroadcast(certificateSaved, () => void (isFrozen || mutate()))
  useBroadcast(certificateDeleted, ({ certificate_id }) => {
    const { list = [] } = data ?? {}
    const rest = list.filter(({ id }) => !isSameId(id, certificate_id))
    if (!isFrozen && rest.length < list.length) mutate({ ...data, list: rest }, false)
  })
}

/** The same for a page that shows nothing else: it closes with the last one. */
export function useCertificateListSync(isFrozen = false) {
  const { list = [] } = useFetchQualificationCertificates().data ?? {}
  const close = useCloseWithoutEntries('没有资质证书了')
  useBroadcast(certificateDeleted, ({ certificate_id }) => close(list, certificate_id))
  useCertificateNews(isFrozen)
}
