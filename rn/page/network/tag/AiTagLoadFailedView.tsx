/*
 * Shows a fixed message and a button that calls `onReload`; it keeps no state, so the caller must
 * replace it once loading starts.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/**
 * The frame fills its parent and keeps 160 of height where that gives none. Dark mode takes the
 * tokens, light mode fixed colours.
 */
const { Frame, Words, Retry, RetryText } = makeParts((tokens, isDark) => ({
  Frame: view({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, minHeight: 160 }),
  Words: text({ fontSize: 16, color: isDark ? tokens['common-secondary'] : '#666' }),
  Retry: touchable({
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 6,
    backgroundColor: isDark ? tokens['common-main'] : '#1963ff',
  }),
  RetryText: text({ fontSize: 14, color: 'white' }),
}))

/** Tags that could not be loaded, and the way to them. */
export const AiTagLoadFailedView = ({ onReload }: { onReload: () => void }) => (
  <Frame>
    <Words>加载失败，请重试</Words>
    <Retry onPress={onReload}>
      <RetryText>重新加载</RetryText>
    </Retry>
  </Frame>
)
