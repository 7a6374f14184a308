import { Hono } from 'hono'
import { ad } from '../../world/ads'
import { searchBoards } from '../../world/searchBoards'
import { searchHistory } from '../../world/searchHistory'
import type { ApiEnv } from '../ApiEnv'
import { signUrl } from '../pictures/urls'
import { ok } from '../reply'

/** What stands under the field of the big search: a list, each part with its type. Who has just come has none of it. */
export const searchHome = new Hono<ApiEnv>().basePath('/web/sdk/search/home')

const recommended: Partial<Record<string, string[]>> = {
  everything: ['产品经理', '数据 产品', '盐粒', '简历'],
  company_account: ['鹿栈', '盐粒', '企业服务', '餐饮'],
  job: ['产品经理', '数据', '设计', '鹿栈'],
}

const newcomer = 1002

export const accelerate_services = ['定向曝光', '优先展示', '简历置顶'].map((name, index) => ({
  name,
  logo: signUrl(index ? 'people' : 'topic'),
  target: `https://web.kelto.example/n/jobs/service/${index}`,
}))

searchHome.get('/', c => {
  const { world, member, params } = c.var
  const { words } = searchHistory(world, member.id)
  if (member.id === newcomer) return ok(c, { data: words.length ? [{ type: 'histories', data: words }] : [] })
  return ok(c, {
    data: [
      // Whoever came from the job tab looks for work.
      ...(params.frm_tab === 'job' ? [{ type: 'jobAccCard', data: { accelerate_services } }] : []),
      { type: 'histories', data: words },
      { type: 'ad', data: { ...ad(90111, '', '云栈招聘', '三天约到合适的人', ''), desc: '三天约到合适的人' } },
      { type: 'recs', title: '搜索推荐', data: recommended[params.ptype ?? ''] ?? recommended.everything },
      { type: 'hots', rank_list: searchBoards },
    ],
  })
})
