/*
 * Serves the publishing form: the check before it, its prefilled values, and the adding, updating,
 * closing and deleting of positions. A position can stand in several lists at once and also has a
 * stored form, so writes go through `listsOf` or `copiesIn` to reach each list, while
 * `filledForms` keeps the sent fields for the next edit. Reading prefers that stored form and
 * falls back to `formOf`, which derives the fields from the position itself.
 */
import { type Context, Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { moreOptionsQueryParamsMap, moreOptionsQueryParamsMapReverse } from '@/page/job/filter/moreOptions'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import type { FormInfo, PreCheckReply, PublishReply } from '@/page/recruit/publish/data/publishApi'
import { serverPaths } from '@/page/recruit/serverPaths'
import { companies } from '../../world/companies'
import { jobMarket, type OfferedJob } from '../../world/jobMarket'
import { provinceOf } from '../../world/jobPlaces'
import { positionCategories, positionWays } from '../../world/positionCategories'
import { type Position, positions } from '../../world/positions'
import { filledForms, type Publisher, publishers } from '../../world/publishers'
import { applicantsOf } from '../../world/recruit/applicants'
import { allPositions } from '../../world/recruit/ownPositions'
import { recruiterOf } from '../../world/recruit/recruiters'
import { recruitPapers } from '../../world/recruit/recruitPapers'
import { categoryOf } from '../../world/trades'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { ApiError, ok } from '../reply'

/** What the form of a position asks and sends. */
export const publishForm = new Hono<ApiEnv>().basePath('/web')

function publisherOf({ var: { world, member } }: Context<ApiEnv>): Publisher {
  const isVerified = recruiterOf(world, member.id).judged === 1
  // The spread order decides: an unverified member starts with `refused: 4010`, and an entry in
  // `publishers` overrides it if it has a `refused` of its own. A member without an entry keeps
  // the default, since spreading undefined adds nothing.
  return { ...(!isVerified && { refused: 4010 }), ...publishers(world).get(member.id) }
}

/**
 * Drops all but the digits, so `j63001x` would give 63001. An absent id, or one without digits,
 * gives 0, because `Number('')` is 0.
 */
const idIn = (ejid = '') => Number(ejid.replace(/\D/g, ''))

/** All lists that a position may stand in. */
const listsOf = ({ var: { world, member } }: Context<ApiEnv>): Position[][] => [
  allPositions(world, member.id),
  positions(world),
  jobMarket(world),
]

/** Some of the lists hold copies. */
function copiesIn(c: Context<ApiEnv>) {
  const copies = listsOf(c)
    .flat()
    .filter(({ id }) => id === idIn(c.var.params.ejid))
  // This check is what makes the non-empty tuple type below true, so callers may take the first
  // copy without testing for it.
  if (copies.length === 0) throw new ApiError(404, '职位不存在')
  return copies as [Position, ...Position[]]
}

const limit = { limited: 1, title: '职位发布受限', sub_title: '开通招聘会员后可正常发布职位。' }

publishForm.get(`/${serverPaths.preCheck}`, c => {
  const { refused, limited } = publisherOf(c)
  return ok<PreCheckReply>(c, {
    member_type: 1,
    ...(refused && { error_code: refused, error_msg: '通过招聘者认证后才能发布职位', add_job_limit: 1 }),
    ...(limited && { job_post_limit: limit }),
  })
})

const codeOf = (kind: 'degree' | 'work_time', words: string) =>
  (moreOptionsQueryParamsMap[kind] as Record<string, number>)[words]

/** What the form shows of a position that nobody has filled in there. */
function formOf(job: Position): JobParams {
  // The third-level name links a title to its category path. Without a match `position_type` and
  // `major_code_lv1` stay undefined. The joined text follows the key order of the `positionWays`
  // entry, so reordering those keys would change what the form receives.
  const way = positionWays.find(({ lv3_name }) => lv3_name === categoryOf(job.title)?.name)
  const [from, to, months] = job.salary
  return {
    position: job.title,
    position_type: way && Object.values(way).join(','),
    major_code_lv1: positionCategories.find(({ name }) => name === way?.lv1_name)?.code,
    degree: codeOf('degree', job.degree) ?? 255,
    work_time: codeOf('work_time', job.years) ?? 0,
    salary_min: from,
    salary_max: to,
    salary_share: months,
    description: `负责${job.title}的日常工作，和团队一起把事情做完。`,
  }
}

publishForm.get(`/${serverPaths.positionForm}`, c => {
  const { world, member, params } = c.var
  const { gold, recommended } = publisherOf(c)
  const { isHunter = false } = recruiterOf(world, member.id)
  const company = companies(world).get(member.company ?? 0)
  const city = company?.city ?? '北京'
  const place = { province: provinceOf(city), city }
  // These defaults are spread first in both replies, so a stored, derived or imported field of the
  // same name wins over them.
  const own: JobParams = { company: company?.name, cid: company?.id, is_public: 1, ...place, gold_select: '普通职位' }
  const known = { is_hunter: Number(isHunter), has_golden_job: Number(gold ?? false), metric_id: 'form' }
  if (params.ejid) {
    const [job] = copiesIn(c)
    const filled = filledForms(world).get(job.id) ?? formOf(job)
    return ok<FormInfo>(c, { job: { ...own, ...filled }, status: Number(job.state !== 'closed'), ...known })
  }
  // A pasted link leads to a position elsewhere.
  const imported = params.url ? formOf(jobMarket(world)[40] as Position) : { position: params.position }
  return ok<FormInfo>(c, {
    job: { ...own, ...imported },
    ...known,
    ...(recommended && {
      recommend_job: { ...formOf(jobMarket(world)[30] as Position), position_keywords: '五险一金,双休,年度体检' },
      recommend_texts: {
        tip_text: '看起来你在招产品经理，要一键填好职位吗？',
        no_button_text: '不需要',
        yes_button_text: '一键填写',
      },
    }),
  })
})

/**
 * Turns a sent code back into words, the reverse of `codeOf`. A code without an entry reads as 不限,
 * no restriction.
 */
const isOn = (kind: 'degree' | 'work_time', code?: string) =>
  moreOptionsQueryParamsMapReverse[kind][code ?? ''] ?? '不限'

/** The sent fields, as the form takes them. */
function filledIn({ var: { params } }: Context<ApiEnv>): JobParams {
  // The first four names are kept out of the stored form. `position_key` and `golden_tag` are
  // taken out as well because they are stored below under the names the form reads.
  const { u, access_token, client, ejid, position_key, golden_tag, ...fields } = params
  return {
    ...(fields as JobParams),
    position_keyword: position_key,
    gold_select: golden_tag === '1' ? '金牌职位' : '普通职位',
  }
}

/**
 * An empty or missing `salary_share` counts as 12, since `||` catches the empty string too.
 * Updates also pass through here, so saving a closed position opens it again.
 */
const positionOf = ({ var: { params, member } }: Context<ApiEnv>, id: number): OfferedJob => ({
  id,
  company: member.company,
  province: params.province ?? '',
  city: params.city ?? '',
  description: params.description ?? '',
  by: member.id,
  title: params.position ?? '',
  degree: isOn('degree', params.degree),
  years: isOn('work_time', params.work_time),
  salary: [Number(params.salary_min), Number(params.salary_max), Number(params.salary_share || 12)],
  state: 'open',
})

const paperUrl = `${AppConfig.node}jobs/company_recruit_paper`

/** A headhunter publishes for other companies once their letter is there. */
function needsPaper({ var: { world, member, params } }: Context<ApiEnv>) {
  const isOwn = params.company === companies(world).get(member.company ?? 0)?.name
  // The letter is asked for when three things meet: the headhunter flag, a company name other than
  // the member's own, and no upload recorded by the route below.
  return Boolean(recruiterOf(world, member.id).isHunter) && !isOwn && !recruitPapers(world).has(member.id)
}

publishForm.get('/jobs/company_recruit_paper/uploaded', c => {
  recruitPapers(c.var.world).add(c.var.member.id)
  return ok(c)
})

publishForm.post('/sdk/jobs/publish_job/add_job', c => {
  const { world, member } = c.var
  const { limited, free, offer } = publisherOf(c)
  // Both this answer and the one for the letter return before anything is written, and they are
  // ordinary replies whose fields tell the form what stands in the way.
  if (limited) return ok<PublishReply>(c, { job_post_limit: limit })
  if (needsPaper(c)) return ok<PublishReply>(c, { company_recruit_paper: { jump_url: paperUrl } })
  // One above the highest id, and at least 63001: a highest id of 62990 gives 63001, one of 63010
  // gives 63011.
  const position = positionOf(c, Math.max(...positions(world).map(({ id }) => id), 63000) + 1)
  // Whoever has applied so far did so for other positions.
  applicantsOf(world, member.id)
  for (const list of listsOf(c)) list.unshift(position)
  filledForms(world).set(position.id, filledIn(c))
  return ok<PublishReply>(c, {
    ejid: ejidOf(position),
    need_popup_leads_collect: Number(offer ?? false),
    free_job: free ?? false,
  })
})

publishForm.post('/sdk/jobs/publish_job/update_job', c => {
  const copies = copiesIn(c)
  const [job] = copies
  // `Object.assign` changes each copy in place, so other holders of the object see the edit, and
  // fields that `positionOf` does not name survive. The id is written back unchanged.
  for (const copy of copies) Object.assign(copy, positionOf(c, job.id))
  filledForms(c.var.world).set(job.id, filledIn(c))
  return ok<PublishReply>(c, { ejid: ejidOf(job) })
})

publishForm.post(`/${serverPaths.closePosition}`, c => {
  // Closing only changes `state`. The position stays in its lists, so its form can still be opened
  // and then reports status 0.
  for (const copy of copiesIn(c)) copy.state = 'closed'
  return ok(c, { update_status: 1 })
})

publishForm.post(`/${serverPaths.deletePosition}`, c => {
  // The ids arrive as a JSON array inside one text field; a missing field becomes an empty array
  // and removes nothing.
  const named: { ejid: string }[] = JSON.parse(c.var.params.jid_type_infos ?? '[]')
  for (const list of listsOf(c)) {
    const others = list.filter(({ id }) => !named.some(({ ejid }) => idIn(ejid) === id))
    // Refills the same array instead of making a new one, because a replacement held only here
    // would not reach the other holders of the list.
    list.splice(0, list.length, ...others)
  }
  return ok(c)
})

publishForm.get(`/${serverPaths.paymentStatus}`, c => ok(c, { try_member_st: 0 }))
publishForm.post(`/${serverPaths.consult}`, c => ok(c))
publishForm.post(`/${serverPaths.invite}`, c => ok(c))

publishForm.get('/jobs/position_move_init_data', c => ok(c, { data: { from: '', to: '' } }))
