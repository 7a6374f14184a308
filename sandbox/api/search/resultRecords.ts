/*
 * Shapes what a search found into the records that result lists show. Companies and people start
 * from records shared with other routes and get the search fields spread on top, while articles
 * and themes are mapped field by field. Some extras hang on a fixed id or on the remainder of an
 * id, so they turn up for the same records whichever search finds them.
 */
import type { Context } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import { appendParams } from '@/core/util/urls'
import type { CompanyResult, LinkResult } from '@/page/search/request/searchRecords'
import type { Company } from '../../world/companies'
import { companyReviews } from '../../world/company/companyReviews'
import { highTalentEquity, openedTalents } from '../../world/highTalents'
import type { Person } from '../../world/people'
import type { Post } from '../../world/posts/Post'
import type { Theme } from '../../world/posts/themes'
import { unlockedVisitors } from '../../world/visits'
import type { ApiEnv } from '../ApiEnv'
import { companyRecord } from '../company/companyRecord'
import { personCard } from '../network/personCard'
import { sceneUrl } from '../pictures/urls'

/** So many selected reviews a company shows at most. */
const fewReviews = 4

/** A company as a search finds it. The first one has all that a company can have there, the second selected reviews. */
export function foundCompany(c: Context<ApiEnv>, { id, name, about }: Company): CompanyResult {
  // The optional reads below allow for a company without a record: the counts become empty texts
  // and show_job becomes 0. A job_count of 0 gives the text '0', but show_job is 0 as well.
  const record = companyRecord(c, id)
  const target = appendParams(`${AppConfig.node}bizjobs/company`, { webcid: id })
  const reviews = companyReviews(c.var.world).filter(({ company }) => company === id)
  // The text of the post wins over that of the gossip. For company 302 the first text becomes the
  // highlight and the next three, slice(1, 4), the selected reviews.
  const texts = reviews.map(({ post, gossip }) => post?.text ?? gossip?.text)
  // Spreading false adds nothing, which keeps the parts bound to an id out of other companies.
  // Fields after the record override its own.
  return {
    ...record,
    id,
    target,
    web_title: name,
    user_text: String(record?.user_cnt ?? ''),
    job_text: String(record?.job_count ?? ''),
    show_job: Number(Boolean(record?.job_count)),
    ...(id === 301 && {
      brand_text: '年度雇主榜 · 企业服务第 3 名',
      brand_target: `${AppConfig.node}bizjobs/company/rank?year=2025`,
      company_search_geo: {
        ai_summary: [
          { type: 'img', text: '' },
          {
            type: 'text',
            text: `${about}社区里的人说：开会能说不同意见，七点以后灯自动关；想学数据的新人愿意来，想躺着的人会觉得节奏紧。面试一共三轮，最看重的是怎么讲清楚一件没做好的事。`,
            target: [{ text: '大家怎么评价加班', schema: screenRoute('CompanyRatingList', { webcid: id }) }],
          },
        ],
      },
    }),
    ...(id === 302 && {
      imgUrl: sceneUrl('desk', id),
      highlight_content: { text: texts[0] },
      select_content: {
        data: texts.slice(1, fewReviews).map((content = '') => ({ title: '在职员工', content })),
        target: appendParams(target, { tab: 6, fr: 'big_search' }),
      },
    }),
  }
}

/** Somebody whom a search finds. Some are out of reach, and of a few even the name is hidden. */
export function foundPerson(c: Context<ApiEnv>, person: Person) {
  const { world, member } = c.var
  const { id } = person
  const card = personCard(c, person)
  // Open means unlocked by this member or nearer than distance 3.
  const isOpen = unlockedVisitors(world).has(`${member.id} ${id}`) || card.dist < 3
  // Not the opposite of isOpen: unlocking a visitor and opening a talent are recorded apart, so
  // someone unlocked can still be hidden.
  const isHidden = card.dist >= 3 && !openedTalents(world).get(member.id)?.has(id)
  // Beyond reach, the remainder of the id decides. Id 22 leaves 4 when divided by 9 and is locked,
  // with 解锁 because it is even. Id 19 leaves 6 when divided by 13 and is blurred. Id 58 meets both
  // conditions and gets both sets of fields.
  return {
    ...card,
    rec_type: 'search',
    search_id: `search-${member.id}`,
    ...(!isOpen &&
      id % 9 === 4 && {
        outofrel: true,
        lock_style: { type: 'search_oor_lock_v2', text: id % 2 ? '查看资料' : '解锁' },
      }),
    ...(isHidden &&
      id % 13 === 6 && {
        ...{ show_high_talent_block: 1, blur_name: true, blur_avatar: true, blur_base: true, blur_position: true },
        high_talent_equity: highTalentEquity(world, member.id),
      }),
  }
}

/**
 * Post 12 opens with fid 12 and efid 'e12'. A missing title becomes an empty one.
 */
export const foundArticle = ({ id, title = '', text }: Post): LinkResult => ({
  id,
  title,
  summary: text,
  target: screenRoute('HeadLineDetail', { fid: id, efid: `e${id}` }),
})

export const foundTheme = ({ id, text: title, slogan }: Theme): LinkResult => ({
  id,
  title,
  desc: slogan,
  target: screenRoute('WorkplaceHelpPage', { mid: id }),
})
