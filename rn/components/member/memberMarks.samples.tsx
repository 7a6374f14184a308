/*
 * Gathers the marks that stand beside a member's name or career, for the sample pages. Each entry
 * names one component and maps state titles to ready-made elements, which are built once when the
 * module loads. Two helpers place the mark: `after` puts it behind a bold name, `underName` behind
 * a smaller career line. The people come from the shared sample data, so a change there changes
 * what these states show.
 */
import type { ReactNode } from 'react'
import { ActiveMark } from '@/components/member/ActiveMark'
import { AuthorTags } from '@/components/member/AuthorTags'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { HigVipNameAfterIcon } from '@/components/member/HigVipNameAfterIcon'
import { LabelBadge } from '@/components/member/LabelBadge'
import { MemberLevelIcon } from '@/components/member/MemberLevelIcon'
import { PositionVerifiedMark } from '@/components/member/PositionVerifiedMark'
import { UserLevelIcon } from '@/components/member/UserLevelIcon'
import { UserMedalTag } from '@/components/member/UserMedalTag'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'

/**
 * Both texts may shrink and stand on one line, so a long name is cut short before it pushes its
 * mark out of the row.
 */
const { Line, Name, Career } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Career: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** A name line, with the mark where it belongs. */
const after = (mark: ReactNode, name = '林晚') => (
  <Line>
    <Name numberOfLines={1}>{name}</Name>
    {mark}
  </Line>
)
/**
 * The same arrangement as `after`, but in the small grey text of a career, for marks that belong
 * to a position or a company.
 */
const underName = (mark: ReactNode) => (
  <Line>
    <Career numberOfLines={1}>栖栖 · 产品经理</Career>
    {mark}
  </Line>
)
/**
 * `getContactVImageByUser` is called as a plain function, not mounted as an element, so what it
 * returns goes straight into the row as the mark. The state for larger text further down calls it
 * without `componentParams`.
 */
const verified = (userInfo: object) =>
  underName(getContactVImageByUser({ userInfo, componentParams: { isUIV6: true } }))

/**
 * Levels 0 to 8 side by side, all with status 1, so that only the level differs. The margin keeps
 * neighbours apart, since `Line` sets no gap.
 */
const levels = [0, 1, 2, 3, 4, 5, 6, 7, 8].map(level => (
  <MemberLevelIcon key={level} vipInfo={{ level, status: 1 }} style={{ marginRight: 6 }} />
))

/**
 * An array, as one module covers several components. `LabelBadge` is the one that stands without a
 * text line beside it, and the long name is doubled so that it has to give way to its icon.
 */
const samples: Samples[] = [
  {
    name: 'getContactVImageByUser',
    states: {
      职位认证: verified(people.elite),
      公司认证: verified(people.vip),
      没有认证: verified(people.nobody),
      较大的字: after(getContactVImageByUser({ userInfo: people.elite })),
    },
  },
  { name: 'PositionVerifiedMark', states: { 职位之后: underName(<PositionVerifiedMark isPositionJudge />) } },
  {
    name: 'HigVipNameAfterIcon',
    states: {
      会员: after(<HigVipNameAfterIcon card={people.vip} />),
      长名字: after(<HigVipNameAfterIcon card={people.longName} />, people.longName.name.repeat(2)),
      已到期: after(<HigVipNameAfterIcon card={people.lapsed} />),
    },
  },
  {
    name: 'MemberLevelIcon',
    alsoCalled: ['VipBadge', 'VipLevelIcon', 'isMemberLevelIconShown'],
    states: {
      每一级: <Line>{levels}</Line>,
      '12 高': after(<MemberLevelIcon vipInfo={{ level: 5, status: 1 }} height={12} style={{ marginLeft: 4 }} />),
    },
  },
  {
    name: 'UserLevelIcon',
    states: {
      可以点: after(
        <UserLevelIcon u2={1001} vipInfo={{ level: 3, status: 1 }} style={{ marginLeft: 4 }} onPress={() => {}} />,
      ),
    },
  },
  { name: 'UserMedalTag', states: { 名字之后: after(<UserMedalTag data={{ medal_id: 1 }} />) } },
  { name: 'ActiveMark', states: { 名字之后: after(<ActiveMark data={{ text: '活跃作者' }} />) } },
  {
    name: 'LabelBadge',
    states: { 一张图: <LabelBadge data={{ icon: { turl: '/api/pictures/like/5.svg' } }} onClickCard={() => {}} /> },
  },
  {
    name: 'AuthorTags',
    states: {
      名字之后: after(<AuthorTags data={['互联网', '十年经验']} style={{ marginLeft: 4 }} />),
    },
  },
]
export default samples
