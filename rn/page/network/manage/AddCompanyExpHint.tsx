/*
 * Draws a hint of one line on a tinted bar whose ground differs between the light and the dark
 * theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * The height is fixed, which fits the single line that the words are held to.
 */
const { Bar, Words } = makeParts((tokens, isDark) => ({
  Bar: view({
    justifyContent: 'center',
    height: 36,
    marginBottom: 4,
    paddingLeft: 12,
    backgroundColor: isDark ? tokens['common-blue-bg'] : 'rgba(0, 82, 255, 0.05)',
  }),
  Words: text({ fontSize: 12, lineHeight: 16, color: tokens['common-blue'] }),
}))

/** How a member keeps out of what the colleagues are recommended. */
export const AddCompanyExpHint = () => (
  <Bar>
    <Words numberOfLines={1}>添加相关公司经历后，可不在对方人脉推荐中出现</Words>
  </Bar>
)
