/*
 * Loads members' stories, grouped by kind of membership, and hands a caller the list for one kind.
 * The reply goes through the shapes below, and all callers share one cached result under `key`.
 */
import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const story = record({
  avatar: text,
  realname: text,
  mem_id: number,
  tag: text,
  company: text,
  position: text,
  judge: flag,
  /** The story, in runs. */
  content_android: listOf(record({ text: text })),
})

/** What a member has made of a membership. */
export interface MemberStory extends Shaped<typeof story> {}

const stories = listOf(story)
/**
 * The keys are membership ids as texts, such as "2". A kind whose list cannot be read gets an
 * empty one.
 */
const byKind: Shape<Partial<Record<string, MemberStory[]>>> = value =>
  value && typeof value === 'object'
    ? Object.fromEntries(Object.entries(value).map(([kind, list]) => [kind, stories(list) ?? []]))
    : undefined

const key = 'bizmember/pay/api/get_member_talk'

const fetchTalk = () => kel_get(key, undefined, AppConfig.node).then(readAs(record({ member_talk: byKind })))

/** Asked once for all carousels. */
export function useMemberTalk(mem_id: number) {
  const { data } = useSWR(key, fetchTalk, { revalidateIfStale: false })
  // While loading, or for a kind without stories, each call returns a new empty array, so it does
  // not serve as an effect's dependency.
  return data?.member_talk?.[String(mem_id)] ?? []
}
