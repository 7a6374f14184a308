/*
 * Shows LineHeightText plain and with markup, both in one label style whose `height` of 20 becomes
 * a line height of 20 on iOS and 18 elsewhere.
 */
import { LineHeightText } from '@/components/richText/LineHeightText'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'

const label = { height: 20, paddingHorizontal: 6, fontSize: 12, color: '#1641B9', backgroundColor: '#E6EEFF' }

export default {
  name: 'LineHeightText',
  inline: true,
  states: {
    平常: <LineHeightText style={label}>智能制造 Lab</LineHeightText>,
    带标记: onLight(<LineHeightText rich style={label} text="已有 <dref cs=#FF001F>28</dref> 人报名" />),
  },
} satisfies Samples
