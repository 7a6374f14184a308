/*
 * Draws one blocked member: avatar, name, a line on the career, and a button to undo the block.
 * Avatar, name and career line all open the profile; only the button calls cancelClick. The card
 * holds no state and sends nothing, handing its data back to the callbacks instead, so the owner
 * decides what happens and when the card goes away.
 */
import { memo } from 'react'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { useTheme } from '@/components/theme/useTheme'
import type { BlockedMember } from '@/page/profile/settings/blockLists'

interface Props {
  data: BlockedMember
  openProfile: (data: BlockedMember) => void
  cancelClick: (data: BlockedMember) => void
}

const { Row, Words, Name, Unblock, UnblockText } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', padding: 16, backgroundColor: tokens['bg-card'] }),
  Words: view({ flex: 1, marginHorizontal: 12 }),
  Name: text({ marginBottom: 2, fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Unblock: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 28,
    borderRadius: 14,
    backgroundColor: tokens['common-main'],
  }),
  UnblockText: text({ fontSize: 12, color: tokens['common-text-white'] }),
}))

/** Company and position, with the mark of what is verified. */
function careerRun({ company, position, judge, position_judge = 0 }: BlockedMember) {
  const employer =
    company && `<dref judge=${judge ?? 0} position_judge=${position_judge}>${plainRunText(company)}</dref>`
  return [employer, position && plainRunText(position)].filter(Boolean).join('·')
}

/**
 * With memo the card is drawn again for new props only when one of them is another object or
 * function, so changing data in place would not show.
 */
export const BlockedMemberCard = memo(function BlockedMemberCard({ data, openProfile, cancelClick }: Props) {
  const { tokens } = useTheme()
  const { name, avatar, mem_id = 0, mem_st = 0 } = data
  const open = () => openProfile(data)
  return (
    <Row>
      <PersonAvatar contact={{ name, avatar, mem_id, mem_st }} avatarSize={48} onPress={open} />
      <Words>
        <Name numberOfLines={1} onPress={open}>
          {name}
        </Name>
        <MarkedText
          text={careerRun(data)}
          fontSize={12}
          textColor={tokens['common-primary']}
          numberOfLines={1}
          ellipsizeMode="middle"
          onPress={open}
        />
      </Words>
      <Unblock hitSlop={8} onPress={() => cancelClick(data)}>
        <UnblockText>取消屏蔽</UnblockText>
      </Unblock>
    </Row>
  )
})
