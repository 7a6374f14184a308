/*
 * Draws a vote's question over its answers on a pale gradient, with no press handlers. `memo`
 * skips a render while `info` is the same object, so a changed vote has to come as a new object.
 * Without options, or with an empty list, the box of answers is left out together with its margin.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { PaleGradient } from '@/page/post/blocks/text/PaleGradient'

interface Props {
  info?: { subject?: string; options?: { option_content?: string }[] | null } | null
}

const { Panel, Subject, Options, Option, OptionText } = makeParts(tokens => ({
  Panel: part(PaleGradient, { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 12, borderRadius: 8 }),
  Subject: text({ fontSize: 14, fontWeight: '600', lineHeight: 20, color: tokens['common-primary'] }),
  Options: view({ gap: 2, marginTop: 8 }),
  Option: view({ paddingHorizontal: 12, paddingVertical: 8, borderRadius: 4, backgroundColor: tokens['bg-card'] }),
  OptionText: text({ fontSize: 12, color: tokens['common-primary'] }),
}))

/**
 * Kept outside the component, so each render hands the panel the same object.
 */
const end = { x: 0.8, y: 0.5 }

/** What a vote asks, and its answers, only to be read. */
export const VoteSubjectCard = memo(function VoteSubjectCard({ info }: Props) {
  if (!info) return null
  const { subject, options } = info
  return (
    <Panel end={end}>
      <Subject>{subject}</Subject>
      {options?.length ? (
        <Options>
          {options.map(({ option_content }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two answers may read the same
            <Option key={index}>
              <OptionText>{option_content}</OptionText>
            </Option>
          ))}
        </Options>
      ) : null}
    </Panel>
  )
})
VoteSubjectCard.displayName = 'VoteSubjectCard'
