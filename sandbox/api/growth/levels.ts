/*
 * Describes the member levels: what each one unlocks, which tasks raise the score, and how the
 * score has changed. Rights and tasks come from fixed tables, while the membership, the expiry
 * date and the score history are read from the world. In the empty mood the lists go out empty,
 * but the replies keep their shape.
 */
import dayjs from 'dayjs'
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import { levelScores } from '../../world/levelScores'
import { memberships, noMembership } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { moodHeader } from '../moods'
import { signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** Each right with the level that opens it. */
const rights = {
  pn_friend: { from: 1, title: '加好友', desc: '每天多 5 次', url: screenRoute('FriendsPage') },
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the app fills it in
  homepage: { from: 1, title: '主页装扮', desc: '专属皮肤', url: 'vornkelto://rct?component=ContactDetail&dstu=${id}' },
  mem_exposure: { from: 1, title: '名片曝光', desc: '每周 3 次', url: screenRoute('ExposureCardTaskPage') },
  mem_search_unlock: { from: 2, title: '搜索解锁', desc: '每月 10 次', url: `${AppConfig.node}member/search_unlock` },
  gifts: { from: 3, title: '专属礼物', desc: '生日当天', url: screenRoute('GiftBag') },
  // Without an address: whoever taps on it asks for it.
  growth_ruffle: { from: 3, title: '成长抽奖', desc: '每月 1 次', url: '' },
}

const tips = ['连续签到 7 天，等级分翻倍', '发布的动态被点赞，也能得到等级分', '等级越高，名片越靠前']

export const levelRights = new Hono<ApiEnv>().basePath('/web/n/platform/api/member')

levelRights.get('/get_rights_list', c => {
  const { world, member } = c.var
  const { vip_status } = memberships(world).get(member.id) ?? noMembership
  const isEmpty = c.req.header(moodHeader) === 'empty'
  // Makes cards for levels 0 to 7. A right is locked below its `from`: `mem_search_unlock` with 2
  // is locked on cards 0 and 1 and open from card 2 on. `from` itself is taken out and does not
  // reach the app.
  const cards = Array.from({ length: 8 }, (_, level) => {
    const shown = Object.entries(rights)
      // The first level knows no gifts.
      .filter(([key]) => level !== 1 || key !== 'gifts')
      .map(([key, { from, ...right }]) => [key, { ...right, lock: level < from }])
    return { card_level: level, ...Object.fromEntries(shown) }
  })
  // The last entry of `data` is no card but the list of tips. It is there even when it is empty,
  // so a full reply has nine entries, and a reader must treat the ninth differently.
  return ok(c, {
    uid: member.id,
    trackable_token: `track-${member.id}`,
    vip_status,
    data: isEmpty ? [] : [...cards, vip_status === 1 ? tips : []],
  })
})

levelRights.get('/get_right', c => {
  const { rights_name } = c.var.params
  // The one right whose address is missing from the list gets it here; all others are refused.
  if (rights_name !== 'growth_ruffle') throw new ApiError(404, '没有这项特权')
  return ok(c, { url: `${AppConfig.node}growth/raffle` })
})

/**
 * The type of `sign` is taken from `signUrl`, so a sign it does not accept fails in the type
 * check.
 */
const task = (title: string, desc: string, sign: Parameters<typeof signUrl>[0], target: string, tag = '') => ({
  title,
  desc,
  tag,
  icon: signUrl(sign),
  button_text: '去完成',
  target,
})

export const levelTasks = new Hono<ApiEnv>().basePath('/web/n/platform/api/level')

levelTasks.get('/tasks', c => {
  if (c.req.header(moodHeader) === 'empty') return ok(c, { tasks: [] })
  // The upgrade button and the booster pack both lead to this address.
  const centre = `${AppConfig.node}uh_memlist?fr=level_task`
  return ok(c, {
    level_expire_time: dayjs(c.var.world.start).add(3, 'month').format('YYYY-MM-DD'),
    one_key_up_url: centre,
    tasks: [
      task('发布一条动态', '等级分 +10，每天一次', 'topic', screenRoute('MoodPublishDialog'), '双倍'),
      task('完善个人资料', '等级分 +20', 'people', screenRoute('EditProfileBaseInfo')),
      task('赠送一份礼物', '等级分 +5，每天最多三次', 'cake', screenRoute('GiftMallPage')),
    ],
    packList: [task('升级加速包', '7 天内等级分翻倍', 'rocket', centre)],
  })
})

levelTasks.get('/level-score-history', c => {
  const lastId = Number(c.var.params.lastId)
  const all = c.req.header(moodHeader) === 'empty' ? [] : levelScores(c.var.world)
  // `findIndex` gives -1 for a missing or unknown `lastId`, so the start becomes 0, the first
  // page. An entry found at index 9 starts the next page at 10.
  const start = all.findIndex(({ id }) => id === lastId) + 1
  const data = all.slice(start, start + 10)
  // Of 25 entries, the page from 20 holds 5, and as 25 is not below 25, `has_more` is 0. An empty
  // page has no `lastId`.
  return ok(c, { data, has_more: Number(start + data.length < all.length), lastId: data.at(-1)?.id })
})
