/*
 * Fetches certificate names grouped by field and flattens them into rows for a list filtered by a
 * keyword. Heads and names share one row shape, told apart by isHead.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/person/data/serverPaths'

const section = record({ name: text, list: listOf(text) }, 'name', 'list')

/** Certificates of one field. */
export interface CertificateSection extends Shaped<typeof section> {}

export const fetchCertificateNames = () =>
  kel_get(serverPaths.certificateNames)
    .then(readAs(record({ data: listOf(section) })))
    .then(({ data = [] }) => data)

/** The lines of the list: what there is of each field, below its name. */
export const linesOf = (sections: readonly CertificateSection[], keyword: string) =>
  sections.flatMap(({ name, list }) => {
    // Case is ignored, and an empty keyword keeps every name.
    const names = list.filter(certificate => certificate.toLowerCase().includes(keyword.toLowerCase()))
    // A field without a match loses its head too; one with 2 matches gives 3 rows.
    return names.length > 0 ? [{ name, isHead: true }, ...names.map(name => ({ name, isHead: false }))] : []
  })
