/*
 * Reads the works of the viewed member, the first eight through useProfileRequest or page after
 * page through useSWRInfinite. Both build their path with pathOf and read replies with the same
 * shape, but one yields the whole record and the other a list for each page. The paged one calls
 * useSecondTry itself, as it does not go through useProfileRequest.
 */
import useSWRInfinite from 'swr/infinite'
import { toJson } from '@/core/host/Json'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { profileFetcher } from '@/page/person/data/profileFetcher'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { useSecondTry } from '@/page/person/data/useSecondTry'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

export const atlasFields = { uuid: id, title: text, img_url: text, target: text }

const atlas = record(atlasFields, 'uuid')

/** A work that the member shows. */
export interface Atlas extends Shaped<typeof atlas> {}

const works = record({ atlas_list: listOf(atlas) })

/**
 * Pages are counted from 0 here and from 1 in the request: page 0 is sent as page 1 with size 8.
 */
const pathOf = (context: PageContextValue, page: number) =>
  appendParams('user/atlas/list', {
    uid: getUIDInfoFromContext(context).dstu,
    infos: toJson({ page: page + 1, size: 8 }),
  })

/** The first works. */
export const useFetchAtlasList = () => useProfileRequest(pathOf(usePageContext(), 0), works, { host: 'server' })

/** Stands for a page once its request has failed for good. */
export const failedWorks: Atlas[] = []

/** All of them, page by page, until one brings none. */
export function useFetchAtlasListInfinite() {
  const context = usePageContext()
  const withFallback = useSecondTry()
  // An empty page makes the next key null, which ends the paging; failedWorks is empty, so a page
  // that it stands for ends it too. 'pages' in the key keeps these lists apart from the record
  // that useFetchAtlasList holds for the same path.
  return useSWRInfinite(
    (page, before?: readonly unknown[] | null) =>
      before && before.length === 0 ? null : [pathOf(context, page), 'pages'],
    (key: readonly string[]) =>
      withFallback(key, async () => works(await profileFetcher(key[0] ?? '', 'server'))?.atlas_list ?? [], failedWorks),
    { revalidateFirstPage: false },
  )
}
