/*
 * Shows the badge for the named kinds, for two without a name, and for no kind.
 */
import type { ComponentProps } from 'react'
import { MemberIcon } from '@/components/member/MemberIcon'
import { MemName } from '@/components/member/MemId'
import { samplesOf } from '@/components/sample/Samples'

/**
 * Object keys are texts, so the kinds arrive as '1' or '9'.
 */
const named = Object.entries(MemName).map(([mem_id, name]) => [name, { mem_id }])
const states: Record<string, ComponentProps<typeof MemberIcon>> = {
  ...Object.fromEntries(named),
  第四种: { mem_id: 4 },
  第七种: { mem_id: 7 },
  不是会员: {},
}

export default samplesOf(MemberIcon, states, { inline: true })
