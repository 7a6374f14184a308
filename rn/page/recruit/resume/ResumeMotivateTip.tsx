/*
 * Shows a one-line bar about the reward for processing résumés, and reports through
 * resumeMotivateCallback that it has been mounted. It keeps no visible state of its own, so
 * whoever renders it has to take it away when onClose is called.
 */
import { useEffect } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { resumeMotivateCallback } from '@/page/recruit/virtualPhone/requests'

interface Props {
  /**
   * Without it a press on the cross changes nothing, as the bar cannot hide itself.
   */
  onClose?: () => void
}

const { Bar, Words, Close } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginHorizontal: 12,
    marginBottom: 8,
    paddingLeft: 8,
    borderRadius: 8,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flex: 1, paddingVertical: 10, fontSize: 11, lineHeight: 17, color: tokens['common-link'] }),
  Close: touchable({ padding: 8 }),
}))

/** What a recruiter gets for answering résumés. */
export function ResumeMotivateTip({ onClose }: Props) {
  const { tokens } = useTheme()
  // The empty dependency list ties the call to mounting: a render with new props does not repeat
  // it, but taking the bar away and showing it again does.
  useEffect(() => {
    resumeMotivateCallback()
  }, [])
  return (
    <Bar>
      <IconPicture kind="bell" size={14} color={tokens['common-link']} />
      <Words numberOfLines={1} adjustsFontSizeToFit>
        每处理1个简历，奖励0.08点影响力（每月最多奖励120次）
      </Words>
      <Close accessibilityRole="button" accessibilityLabel="关闭" onPress={onClose}>
        <IconPicture kind="close" size={10} color={tokens['common-link']} />
      </Close>
    </Bar>
  )
}
