/*
 * Turns a certificate into the title and facts of an AchievementRow, and lets the owner open the
 * editor with this certificate handed over.
 */
import { usePageContext } from '@/core/page/PageContext'
import type { Certificate } from '@/page/person/data/useFetchQualificationCertificates'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { AchievementRow } from '@/page/profile/edit/achievement/AchievementRow'
import { openEditCertificate } from '@/page/profile/edit/achievement/openAchievement'

interface Props {
  certificate: Certificate
  isMe?: boolean
  from: string
}

export function CertificateRow({ certificate, isMe, from }: Props) {
  const uid = getUIDInfoFromContext(usePageContext()).dstu
  // The default lets replace be called on a missing date; AchievementRow drops the empty text
  // again. Only the first dash is replaced, so '2024-03' is shown as '2024.03'.
  const { title, sub_title, sign_date = '' } = certificate
  return (
    <AchievementRow
      title={title}
      lines={[sub_title, sign_date.replace('-', '.')]}
      onEdit={isMe ? () => openEditCertificate({ uid, from, certificate }) : undefined}
    />
  )
}
