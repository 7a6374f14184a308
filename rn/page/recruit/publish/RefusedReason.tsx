import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** Of whatever stands in the way of publishing. */
export const refusedColor = '#ffa408'

const { Line, Reason } = makeParts((_tokens, isDark) => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 6 }),
  Reason: text({ flex: 1, fontSize: 12, lineHeight: 18, color: isDark ? refusedColor : '#9A5B00' }),
}))

/** What is wrong with a field, under it. */
export const RefusedReason = ({ children }: { children: string }) => (
  <Line>
    <IconPicture kind="info" size={14} color={refusedColor} />
    <Reason>{children}</Reason>
  </Line>
)
