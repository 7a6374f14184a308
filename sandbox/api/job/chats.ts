/*
 * Lists the member's talks with recruiters, marks them as seen and starts new ones. The list
 * routes pick their talks from `chatsOf`, and `listData` then cuts out the stretch after the last
 * id the phone has and shapes each talk with `chatRecord`. Anonymous talks are kept out of the
 * named lists and have a route of their own. Marking a talk as seen changes the stored object, so
 * later lists show it as read.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { serverPaths } from '@/page/job/serverPaths'
import { type JobChat, jobChats } from '../../world/jobChats'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { maskUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { preferenceOf } from './huntingPreference'
import { findJob } from './jobDetail'

const chatsOf = ({ var: { world, member } }: Context<ApiEnv>) => jobChats(world).get(member.id) ?? []

/** A talk as the lists show it. Whoever is anonymous has neither name nor face. */
function chatRecord(c: Context<ApiEnv>, chat: JobChat) {
  const { id, mid, uid, job, isNew, isOld, isAnonymous, tags } = chat
  const partner = people(c.var.world).get(uid)
  // If the partner is not found the four fields are undefined and drop out of the JSON, while the
  // talk itself is still listed.
  const { name, avatar, company, position } = partner ? personCard(c, partner) : {}
  // An anonymous record leaves out `uid` as well as the name, so the partner cannot be looked up
  // from it. In the time text new wins over old.
  return {
    id,
    mid,
    ...(isAnonymous ? { name: '某公司招聘者', avatar: maskUrl(id) } : { uid, name, avatar, company, position }),
    job_name: job,
    desc: isNew ? '你好，方便聊聊这个机会吗？' : '好的，保持联系',
    time_desc: isNew ? '刚刚' : isOld ? '1个月前' : '3天前',
    tags,
    tags_expire_time: Math.floor(c.var.world.start / 1000) + 86_400,
    is_new: isNew,
    is_history: Number(isOld),
    anonymous: Number(isAnonymous),
    last_id: id,
  }
}

/** The talks behind the last one that the phone has. */
function listData(c: Context<ApiEnv>, chats: JobChat[]) {
  const { last_id, count = 15 } = c.var.params
  // `findIndex` gives -1 for a missing or unknown id, and adding 1 makes that a start from the
  // top. With ids 9, 7, 5 and `last_id` 7 the index is 1, so the slice begins at 5.
  const rest = chats.slice(chats.findIndex(({ id }) => id === Number(last_id)) + 1)
  const data = rest.slice(0, Number(count)).map(chat => chatRecord(c, chat))
  // `remain` is a count here, not a flag: 20 talks left and 15 sent give 5. An empty page reports
  // `last_id` 0.
  return {
    data,
    last_id: data.at(-1)?.id ?? 0,
    is_history: Number(c.var.params.is_history ?? 0),
    remain: Math.max(0, rest.length - data.length),
  }
}

/** Those of the last month, or the older ones. */
function named(c: Context<ApiEnv>) {
  const isOld = c.var.params.is_history === '1'
  return chatsOf(c).filter(chat => !chat.isAnonymous && chat.isOld === isOld)
}

export const jobChatLists = new Hono<ApiEnv>().basePath('/web')

jobChatLists.get('/sdk/jobs/get_job_recent_communicated', c => {
  // Takes in old and recent talks alike, unlike `named`, so the two flags below can tell of the
  // half that this request does not list.
  const own = chatsOf(c).filter(({ isAnonymous }) => !isAnonymous)
  const { position_info: positions = [], salary_info } = preferenceOf(c)
  return ok(c, {
    listData: listData(c, named(c)),
    countInfo: {
      has_recent_record: own.some(({ isOld }) => !isOld),
      has_history_record: own.some(({ isOld }) => isOld),
    },
    preferenceInfo: { positions, salary_str: salary_info?.salary_name },
    showAnimatedChat: own.some(({ isNew }) => isNew),
  })
})

jobChatLists.get('/sdk/jobs/get_job_recent_communicated_list', c => ok(c, { listData: listData(c, named(c)) }))

const beginners = { b_recruiter: 'recruiter', c_recruiter: 'member' }

/** In tabs by who began to talk. The anonymous ones follow by a request of their own. */
jobChatLists.get(`/${serverPaths.tabbedChats}`, c => {
  // A tab that is not in the table gives undefined, which lifts the limit and shows talks begun by
  // either side.
  const begunBy = beginners[c.var.params.tab as keyof typeof beginners]
  const all = chatsOf(c)
  const own = all.filter(chat => !chat.isAnonymous && (!begunBy || chat.begunBy === begunBy))
  // The total is taken from all talks, whichever tab is open.
  return ok(c, { listData: listData(c, own), anonymousTotal: all.filter(({ isAnonymous }) => isAnonymous).length })
})

jobChatLists.get(`/${serverPaths.anonymousChats}`, c =>
  ok(c, {
    listData: listData(
      c,
      chatsOf(c).filter(({ isAnonymous }) => isAnonymous),
    ),
  }),
)

jobChatLists.get('/sdk/jobs/update_job_recent_communicated_view', c => {
  const chat = chatsOf(c).find(({ id }) => id === Number(c.var.params.id))
  // Written into the stored talk itself. An id that is not found is passed over and still answered
  // with success.
  if (chat) Object.assign(chat, { isNew: false, tags: [] })
  return ok(c)
})

export const currentChat = new Hono<ApiEnv>().basePath('/open/job/v3/current_contact_record')
currentChat.get('/', c => {
  const chat = chatsOf(c).find(({ id }) => id === Number(c.var.params.current_id))
  if (!chat) throw new ApiError(1, '沟通记录不存在')
  // The two texts must come after the spread, as they replace those of `chatRecord`.
  return ok(c, { data: { ...chatRecord(c, chat), desc: '我刚刚回复了你', time_desc: '刚刚' } })
})

/** Begins a talk with who has put a job up. */
export const jobChatStart = new Hono<ApiEnv>().basePath('/web/sdk/jobs/job/direct_chat')
jobChatStart.post('/', c => {
  const job = findJob(c)
  if (!job) throw new ApiError(1, '职位已下线')
  // The talk's id is derived from the job, so the same job leads to the same id: job 12 gives
  // 70012. Nothing is added to the member's talks.
  return ok(c, { dc_id: 70_000 + job.id })
})
