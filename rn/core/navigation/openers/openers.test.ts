/*
 * Calls the openers against a started host and compares the page that ends up in front with an
 * expected one. The first table uses a full host, the second a host without app routes, where
 * openers such as openArticles take their other branch. The last two tests follow the profile
 * guide, which picks a page by what the member lacks, and openEduRecommend, which may answer a
 * route or reject instead of opening. Expectations go through toMatchObject, so a field that a row
 * does not name goes unchecked, while a target string must match in full.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openAllFriendsPage } from '@/core/navigation/openers/openAllFriendsPage'
import { openArticleDetail } from '@/core/navigation/openers/openArticleDetail'
import { openArticles } from '@/core/navigation/openers/openArticles'
import { openAuthGuide } from '@/core/navigation/openers/openAuthGuide'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { openCreateCard } from '@/core/navigation/openers/openCreateCard'
import { openEditMajor } from '@/core/navigation/openers/openEditMajor'
import { openEduRecommend } from '@/core/navigation/openers/openEduRecommend'
import { openExpFriendsTags } from '@/core/navigation/openers/openExpFriendsTags'
import { openExpListPage } from '@/core/navigation/openers/openExpListPage'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import {
  openGuideFlowCompleteEduExp,
  openGuideFlowCompleteWorkExp,
} from '@/core/navigation/openers/openGuideFlowComplete'
import { openRecommendCardPage } from '@/core/navigation/openers/openRecommendCardPage'

const node = 'https://web.kelto.example/'
/**
 * Counts as a student for isStudent, which lets the guide skip the job editor.
 */
const student = [[{ code: '19', name: '学生' }]]
/**
 * A path from a broad industry to a narrower one; openEditMajor sends it joined, as "01,0103".
 */
const industry = [[{ code: '01' }, { code: '0103' }]]
/**
 * The second job has cur 1, so the job editor must get id 2 even when the caller's options say id
 * 1. No study is current, which gives the studies editor the opposite case.
 */
const card = {
  work_exp: [
    { id: 1, cur: 0 },
    { id: 2, cur: 1 },
  ],
  education: [{ id: 8, cur: 0 }],
}
const member = { id: 5, realname: '林晓', trackable_token: 't', status: 1, work_exp: [], education: [], avatar: 'a' }
/**
 * The part of the member that openExpListPage puts under uinfo. The id and the name travel beside
 * it, in card.
 */
const known = { uinfo: { work_exp: [], education: [], status: 1, trackable_token: 't' } }

// Each row holds a name, the call and the expected part of the front page. Values sent through an
// app route come back as text in req.query, so uid 5 is expected as '5'; fields given to
// openRNPage lie on req itself and keep their type, as id 2 does.
test.each<[string, () => unknown, object]>([
  [
    'a member',
    () =>
      open_contact_detail({
        uid: 'k5',
        trackable_token: 't',
        from: 'feed',
        query: { sid: 3 },
        uinfo: { name: '林晓' },
      }),
    {
      target: 'ContactDetail',
      req: {
        query: { uid: 'k5', dstu: 'k5', trackable_token: 't', from: 'feed', sid: '3' },
        data: { uinfo: { name: '林晓' } },
      },
    },
  ],
  ['a member by the other name', () => open_contact_detail({ dstu: 5 }), { req: { query: { uid: '5', dstu: '5' } } }],
  [
    'a company',
    () => openCompany({ webcid: 'c1', from: 'gossip' }),
    // The host has a page of the app for this address.
    { target: 'CompanyRedirectSwitch', req: { query: { webcid: 'c1', from: 'gossip' } } },
  ],
  ['a new card', openCreateCard, { target: 'vornkelto://createcontact' }],
  [
    'a new card in a scene',
    () => openCreateCard({ sceneType: 1 }),
    { target: 'vornkelto://createcontact?sceneType=1&from=' },
  ],
  [
    'the choice of a direction',
    () => openEditMajor(industry, [[{ code: '7' }, { code: '71' }]], { source: 'me' }),
    {
      target: 'MajorV2',
      req: { source: 'me', select_professionid: '01,0103', select_majorid: '7' },
    },
  ],
  [
    'the current job',
    () => openGuideFlowCompleteWorkExp(card, { id: 1, from: 'guide' }),
    {
      target: 'EditWorkExp',
      req: {
        id: 2,
        from: 'guide',
        pageType: 'EditWorkExpProfileA',
        firstWorkExp: 1,
        showClose: 1,
        scene: 'guide',
        _inWorkflow_: 1,
      },
    },
  ],
  [
    'studies that the card does not show',
    () => openGuideFlowCompleteEduExp(card),
    { target: 'EditEduExp', req: { firstWorkExp: 1 } },
  ],
  [
    'experiences',
    () => openExpListPage({ uinfo: member, exp_id: 2, isWork: 1, ta: 'TA', dist: 1, srcFrom: 'x' }),
    {
      target: `${node}profile/experience?srcFrom=x&trackable_token=t&dstu=5&selectExpId=2&isWork=1`,
      title: '背景经历',
      req: { data: { ...known, card: { id: 5, ktid: 5, name: '林晓', dist: 1 }, ta: 'TA' } },
    },
  ],
  [
    'an identity guide',
    () => openAuthGuide(5, 'a', 'a,b'),
    { target: `${node}profile/auth_detail?dstu=5&from=a&fromchain=a,b` },
  ],
  [
    'people from a company',
    () => openRecommendCardPage({ cid: 3, company: 'A&B', from: 'x' }),
    {
      target: `${node}network/contact/recommended_into_tinder_card?cid=3&company=A%26B&fr=x&exp_id=&type=work&rec_cnt=&rec_time=`,
    },
  ],
  [
    'articles',
    () => openArticles({ uid: 5 }),
    { target: 'RecommendList', req: { query: { recomm_id: '5', tab: 'column' } } },
  ],
  [
    'an article',
    () => openArticleDetail({ id: 1, efid: 2, queries: { fid: 9 } }),
    { target: 'HeadLineDetail', req: { query: { fid: '9', efid: '2' } } },
  ],
  [
    'colleagues',
    () => openExpFriendsTags(true, { id: 2, company: '甲' }, {}, { query: { from: 'x' } }),
    {
      target: 'ExpFriendsPage',
      req: { expType: 'work', company: '甲', from: 'x' },
    },
  ],
  [
    'schoolmates',
    () => openEduRecommend(false, { id: 8, school: '乙' }, {}, {}),
    {
      target: `${node}network/contact/value_recommend_list?exp_id=8&school=%E4%B9%99&fr=edit_edu_exp`,
    },
  ],
])('opens %s', async (_what, open, page) => {
  const host = startHost()
  // Some openers are async and others return at once; await serves both, and a rejection fails the
  // row here.
  await open()
  // The page may reach the front only after the opener has returned, hence the polling.
  await expect.poll(() => host.pages.front).toMatchObject(page)
})

// The same kind of rows, with other results: openArticles now passes its title on and keeps the id
// as uid, giving article/list?uid=5 rather than recomm_id.
test.each<[string, () => unknown, object]>([
  ['articles', () => openArticles({ uid: 5, title: '文章' }), { target: `${node}article/list?uid=5`, title: '文章' }],
  [
    'an article',
    () => openArticleDetail({ id: 1, efid: 2, queries: { fid: 9, a: 1 } }),
    { target: `${node}article/detail?fid=1&a=1&efid=2` },
  ],
  ['friends', () => openAllFriendsPage({ search: 1 }), { req: { query: { title: '我的好友', key: 'all' } } }],
])('a host without app routes: %s', async (_what, open, page) => {
  const host = startHost({ without: ['open_schema', 'is_support_schema'] })
  await open()
  await expect.poll(() => host.pages.front).toMatchObject(page)
})

test('what lacks in a profile is asked for one page after the other', async () => {
  const host = startHost()
  const nothing = { work_exp: [], education: [] }
  // With no pageName the guide starts at the card, and from falls back to the opener's own name.
  openGuideCompleteUserInfo()
  // The card is done, there is no job and no student's profession, so the job editor comes next.
  openGuideCompleteUserInfo({ pageName: 'business', myInfo: nothing, from: 'card' })
  // The same member as a student goes straight to the studies. No fromPage is set, as the job
  // editor was not the page before.
  openGuideCompleteUserInfo({ pageName: 'business', myInfo: nothing, profession2: student })
  // This member has both a job and a study, so nothing opens: five calls leave four pages.
  openGuideCompleteUserInfo({ pageName: 'business', myInfo: card })
  // After the job only the studies are looked at, and fromPage names the editor that the member
  // came from.
  openGuideCompleteUserInfo({ pageName: 'work_exp', myInfo: nothing })
  // An array must match in length as well as in order, so a page too many fails this too.
  await expect
    .poll(() => host.pages.pages.map(({ req }) => req))
    .toMatchObject([
      { component: 'CompleteBusinessCard', from: 'openGuideCompleteUserInfo' },
      { component: 'EditWorkExp', type: 'completeUserInfoFlow', from: 'card' },
      { component: 'EditEduExp' },
      { component: 'EditEduExp', type: 'completeUserInfoFlow', fromPage: 'EditWorkExp' },
    ])
})

test('in a guide the host opens the schoolmates; where there is nobody to show, the editor is told', async () => {
  // With cur 1 this study is the one on the card, which normally leads to the question about the
  // industry first.
  const studies = { id: 8, school: '乙', cur: 1 }
  // The last argument overrides cur, so the route goes directly to the schoolmates.
  expect(await openEduRecommend(true, studies, {}, {}, true)).toContain('value_recommend_list?exp_id=8')
  // Without the override the answer is the industry page, told to open the schoolmates afterwards.
  expect(await openEduRecommend(true, studies, {}, {})).toContain('isOpenRecommendPage=1')
  // With no experience the call passes to openExpFriendsTags, which throws for want of a company;
  // that surfaces as a rejection.
  await expect(openEduRecommend(true, undefined, {}, {})).rejects.toThrow()
})
