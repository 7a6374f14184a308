/*
 * Shows the buyer's avatar and name above one line on what the membership brings. It holds no
 * state and loads nothing; whatever is missing from the props is left blank or replaced by a
 * default.
 */
import type { ReactNode } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  myCard?: { avatar?: string; name?: string }
  /**
   * The default text stands in only when this is undefined; an empty string leaves the line empty.
   */
  subTitle?: string
  /** After the name. */
  rightSlot?: ReactNode
}

/**
 * `Name` may shrink, so a long one is cut to make room for `rightSlot`.
 */
const { Card, Words, NameLine, Name, SubTitle } = makeParts(tokens => ({
  Card: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Words: view({ flex: 1, gap: 4 }),
  NameLine: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Name: text({ flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  SubTitle: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Who buys here, and what the membership is good for. */
export const MemberHeaderCard = ({
  myCard = {},
  subTitle = '开通会员享访客查看、人脉解锁等特权',
  rightSlot,
}: Props) => (
  <Card>
    <Avatar uri={myCard.avatar} size={44} shape="round" />
    <Words>
      <NameLine>
        <Name numberOfLines={1}>{myCard.name}</Name>
        {rightSlot}
      </NameLine>
      <SubTitle numberOfLines={1}>{subTitle}</SubTitle>
    </Words>
  </Card>
)
