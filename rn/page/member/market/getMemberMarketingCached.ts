import { snakeCase } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { askedOnce, useAskedOnce } from '@/core/storage/askedOnce'

const memberMarketing = record({
  /** The kind of membership that the page sells. */
  target_mem_id: number,
  user: record({ mem_id: number, mem_st: number }),
  /** By the name of the place on the page. */
  data: record({
    'more_select_popup.top_banner': record({ banner: text, target_url: text, target_mem_id: number }),
    'more_select_popup.advanced_search': record({ target_url: text }),
  }),
})

/** What a page offers to who has no membership, or a smaller one. */
export interface MemberMarketing extends Shaped<typeof memberMarketing> {}

const nothing: MemberMarketing = { target_mem_id: 0, user: { mem_id: 0, mem_st: 0 }, data: {} }

const reply = record({ get_member_recommend: memberMarketing })

const marketing = askedOnce(async (page_name): Promise<MemberMarketing> => {
  const answer = await kel_get('bizmember/api/get_member_recommend', { page_name }, AppConfig.node)
  return readAs(reply)(answer).get_member_recommend ?? {}
})

export const getMemberMarketingCached = marketing.get

/** The same for a component, by default for the page that it stands on. */
export function useMemberMarketing(page_name?: string) {
  const { req } = usePageContext()
  return useAskedOnce(marketing, page_name ?? snakeCase(req.component)) ?? nothing
}
