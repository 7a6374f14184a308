/*
 * Asks the server once, when the component mounts, and turns the reply into a single yes or no.
 * The answer is false while the request runs and stays false if it fails.
 */
import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { flag, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const reply = record({ certifications: listOf(record({ certification_state: flag })) })
const path = '/sdk/growth/organization/alumni/check_operation_organization'

/** Whether the member speaks for an organisation of the school's alumni. */
export function useAlumniCertification(alumni_u?: number | string, sid?: number | string) {
  const [certification, setCertification] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    // Later changes of alumni_u or sid don't ask again. Only the first certification counts, and
    // an empty list means false.
    kel_get(path, { alumni_u, sid }, AppConfig.node)
      .then(readAs(reply))
      .then(({ certifications = [] }) => setCertification(Boolean(certifications[0]?.certification_state)))
      .catch(() => {})
  }, [])
  return { certification }
}
