/*
 * Shows the certificates of the member whose page this is, and lets that member add and edit them.
 * The inner component fetches the list, reduces the reply to a status and entries, and leaves the
 * drawing to AchievementList.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import {
  type Certificate,
  noCertificates,
  useFetchQualificationCertificates,
} from '@/page/person/data/useFetchQualificationCertificates'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { AchievementList } from '@/page/profile/edit/achievement/AchievementList'
import { CertificateRow } from '@/page/profile/edit/achievement/CertificateRow'
import { useCertificateListSync } from '@/page/profile/edit/achievement/certificateNews'
import { listStatus } from '@/page/profile/edit/achievement/listStatus'
import { openEditCertificate } from '@/page/profile/edit/achievement/openAchievement'

const from = 'profile_certificate_list'

function Certificates() {
  const { dstu, self_uid } = getUIDInfoFromContext(usePageContext())
  // Decides on editing as a whole: for others there is no add button, and the rows do not react to
  // taps.
  const isMe = dstu === self_uid
  const { data, error, mutate } = useFetchQualificationCertificates()
  // Undefined means that there is no list to show, [] that the list is empty. A reply without a
  // list counts as empty. noCertificates counts as no list, but it still reaches listStatus
  // through data ?? error, which tells it from a fetch that has brought neither data nor an error
  // yet.
  const list = data && data !== noCertificates ? (data.list ?? []) : undefined
  useCertificateListSync()
  const renderCertificate = useCallback(
    ({ item }: ListRenderItemInfo<Certificate>) => <CertificateRow certificate={item} isMe={isMe} from={from} />,
    [isMe],
  )
  return (
    <AchievementList
      title="资质证书"
      status={listStatus(list, data ?? error)}
      entries={list ?? []}
      renderItem={renderCertificate}
      onRetry={() => mutate()}
      onAdd={isMe ? () => openEditCertificate({ uid: dstu, from }) : undefined}
    />
  )
}

/**
 * The hooks of Certificates have to run below ContactDetailCache; called here, they would run
 * outside it.
 */
export default function CertificateListPage() {
  return (
    <ContactDetailCache>
      <Certificates />
    </ContactDetailCache>
  )
}
