/*
 * Draws a poll's subject and options on a gradient, for reading only: no part has a press handler.
 * It needs just those two fields and draws nothing without info.
 */
import { memo } from 'react'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { themes } from '@/core/theme/Theme'
import type { VoteBlock } from '@/page/content/gossip/record/VoteBlock'

const { Card, Subject, Options, Option } = makeParts(tokens => ({
  Card: part(AngleGradient, { padding: 12, borderRadius: 8, overflow: 'hidden' }),
  Subject: text({
    marginBottom: 8,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: tokens['common-primary'],
  }),
  Options: view({ gap: 2 }),
  Option: text({
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 17,
    color: tokens['common-primary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * Outside the component, so the gradient gets the same arrays at every render.
 */
const paleBlue = ['#F3F7FF', '#F6FEFF']
/**
 * Worked out once at load, where the theme hook cannot be used, hence read from themes.dark
 * directly.
 */
const darkBlue = [themes.dark.tokens['common-blue-bg'], themes.dark.tokens['tag-gray-bg']]

/** A poll to look at, such as in a quote. */
export const VoteSummaryCard = memo(function VoteSummaryCard({
  info,
}: {
  info?: Pick<VoteBlock, 'subject' | 'options'>
}) {
  // Called before the early return, since hooks must run in the same order at every render.
  const { isDark } = useTheme()
  if (!info) return null
  return (
    <Card colors={isDark ? darkBlue : paleBlue}>
      <Subject>{info.subject}</Subject>
      <Options>
        {info.options?.map(({ id, option_content }) => (
          <Option key={id}>{option_content}</Option>
        ))}
      </Options>
    </Card>
  )
})
