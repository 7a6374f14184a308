import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

const { Bar, Words } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 9,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-link'] }),
}))

/** Tells members who come from their own profile what a job is good for, while theirs says little. */
export const Reminder = ({ isNewExp }: { isNewExp: boolean }) => (
  <Bar>
    <IconPicture kind="info" size={14} color={useTheme().tokens['common-link']} />
    <Words>{isNewExp ? '添加工作经历，让更多同行认识你' : '填好起止时间，选3个以上技能标签，让更多同行认识你'}</Words>
  </Bar>
)
