/*
 * Builds sample props for the headers of the feed and exports them by component, with a name for
 * each state. `header` turns a sample person into a post's header, and the records made with it
 * are reused, so that several components show the same author. `of` wraps a record as the store
 * that the social and network headers read, while the classic header gets it through `authorOf`
 * and the author line takes it as it is.
 */
import { people, wreath } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { authorOf } from '@/page/content/feed/cards/header/authorOf'
import { ClassicAuthorHeader } from '@/page/content/feed/cards/header/ClassicAuthorHeader'
import { ContentAuthorLine } from '@/page/content/feed/cards/header/ContentAuthorLine'
import { FeedHeaderCore } from '@/page/content/feed/cards/header/FeedHeaderCore'
import { FeedUserRow } from '@/page/content/feed/cards/header/FeedUserRow'
import { NetworkContentCardHeader } from '@/page/content/feed/cards/header/NetworkContentCardHeader'
import { SocialHeader } from '@/page/content/feed/cards/header/SocialHeader'
import { AddFriendButton } from '@/page/network/AddFriendButton'
import type { PostHeader } from '@/page/record/feed/PostBlock'

/**
 * What remains of the person after name and picture becomes `mem_info` whole. `more` is spread
 * last, so a field in it replaces the built one entirely instead of merging with it.
 */
const header = (
  { name, avatar, ...mem_info }: (typeof people)[keyof typeof people],
  more?: PostHeader,
): PostHeader => ({
  title: name,
  nickname: name,
  icon: avatar,
  avatar_card: { avatar: { icon_url: avatar, author_uid: 1001 } },
  mem_info,
  target: 'vornkelto://rct?component=ContactDetail&uid=1001&dstu=1001',
  time_subtitle: '3小时前',
  ...more,
})

/**
 * One verified run with plain words after it: in the tight style the plain words leave the second
 * line and the mark moves behind the name.
 */
const verified = '<dref t=2 judge=1 f=12 cs=#AFB1BC>拾光科技 · 产品经理</dref>，前清波网络'
const elite = header(people.elite, { desc: verified, scope: 'inner', vip_info: { vip_level: 3, vip_status: 1 } })
/**
 * Has both `desc` and a title of its own, so it shows which of them takes the second line.
 */
const titled = header(people.vip, {
  desc: '某广告公司 · 客户总监',
  custom_title: '十二年乙方，还没学会说不',
  scope: 'public',
})
const long = header(people.longName, {
  desc: '苏州云锦医学影像与智能诊断技术研究院有限公司 · 海外市场与渠道合作高级经理',
  active_mark: { text: '活跃' },
  medal_info: { medal_id: 1, medal_name: '创作之星' },
  scope: 'public',
})
/**
 * No picture, target or identity, which tries what each header does without them.
 */
const bare: PostHeader = { title: '周一诺' }
const badges = header(people.recruiter, {
  desc: '北京 · 招聘负责人',
  top_icon: '/api/pictures/company/301.svg',
  excellent_icon: '/api/pictures/company/302.svg',
})

const of = (data: PostHeader) => ({ dataStore: { data }, avatarWidth: 44 })
/**
 * Must be spread after `of(...)`, so that its width of 32 replaces the 44 from there.
 */
const tight = { adjustLineStyle: true, showLine3: true, avatarWidth: 32 }
const circle = {
  circleInfo: { title: '产品经理的茶水间', icon: '/api/pictures/company/303.svg', url: 'vornkelto://circle' },
}
/**
 * Keeps the circle's icon and address and changes the title alone.
 */
const longCircle = { ...circle.circleInfo, title: '医学影像与智能诊断行业海外市场渠道合作交流圈' }
const addFriend = <AddFriendButton contact={{ id: 1012, ktid: 1012 }} from="feed" />

export default [
  samplesOf(SocialHeader, {
    认证与等级: of(elite),
    紧凑的三行: { ...of(elite), ...tight },
    自定头衔: { ...of(titled), ...tight },
    加好友: { ...of(titled), operateView: addFriend },
    长名字: { ...of(long), ...tight, operateView: addFriend },
    圈子: { ...of({ ...elite, circle_subtitle: '林晚发布 · 2.3万成员' }), ...circle },
    置顶与精华: of(badges),
    只有名字: of(bare),
  }),
  samplesOf(NetworkContentCardHeader, {
    认证与等级: { ...of(elite), list_width: 280 },
    长名字: { ...of(long), list_width: 280 },
    圈子: { ...of({ ...elite, circle_subtitle: '林晚发布 · 2.3万成员' }), ...circle, list_width: 280 },
    长圈子名: { ...of({ ...elite, active_mark: { text: '活跃' } }), circleInfo: longCircle, list_width: 280 },
    只有名字: { ...of(bare), list_width: 280 },
  }),
  samplesOf(ClassicAuthorHeader, {
    平常: authorOf(header(people.vip, { desc: '某广告公司 · 客户总监', relation: '同事' })),
    长名字: { ...authorOf(long), isV6: true },
    只有名字: authorOf(bare),
  }),
  samplesOf(FeedHeaderCore, {
    不感兴趣: {
      styleData: { header: titled },
      unWillData: [{ text: '不想看到这个人' }, { text: '内容太水', toast: '谢谢，我们少推一点' }],
    },
    自己的帖子: { styleData: { header: elite }, showDelBtn: 1 },
  }),
  samplesOf(ContentAuthorLine, {
    认证与等级: { info: elite },
    头像框与奖章: { info: { ...long, avatar_card: { decorator: wreath } } },
    带标签: { info: { ...long, label: { icon: { turl: '/api/pictures/company/301.svg' } } } },
    匿名: { info: { title: '某互联网大厂员工', desc: '匿名发布', is_anony: 1 } },
    只有名字: { info: bare },
  }),
  samplesOf(FeedUserRow, {
    公司已认证: { u: { ...people.vip, compos: '某广告公司 · 客户总监' } },
    自定头衔: { u: { ...people.vip, custom_title: '十二年乙方' } },
    只有名字: { u: people.elite },
  }),
]
