import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A white panel with one wide corner, and the footer that closes it. */
export const PanelFooterStyles = makeParts(() => ({
  PageContent: view({
    overflow: 'hidden',
    marginTop: 44,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 72,
    backgroundColor: color.gray_000,
  }),
  Footer: view({
    overflow: 'hidden',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: color.gray_000,
  }),
  FooterContent: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: 15,
    paddingBottom: 15,
  }),
  FooterText: text({ flex: 1, width: 144, fontSize: 12, lineHeight: 19, color: color.gray_900 }),
}))
