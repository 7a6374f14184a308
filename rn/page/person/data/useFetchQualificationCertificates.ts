/*
 * Reads the certificates of the viewed member together with the flag `display`. useProfileRequest
 * fetches the record, and noCertificates takes its place after a lasting failure.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

export const certificate = record(
  { id, title: text, sub_title: text, certificate_number: text, sign_date: text, share_to_friend: number },
  'id',
)

/**
 * Every field may be absent, `id` included.
 */
export interface Certificate extends Partial<Shaped<typeof certificate>> {}

/**
 * `list` can be missing: noCertificates has none, and neither does the empty record that is tried
 * when the server sends [] and the shape refuses it.
 */
const certificates = record({ list: listOf(certificate), display: flag })

/** Stands for the answer once the request has failed for good. */
export const noCertificates = { display: false }

export function useFetchQualificationCertificates() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  const path = appendParams('sdk/profile/achievements/get_user_certificate', { dstu })
  return useProfileRequest(path, certificates, { fallback: noCertificates })
}
