/*
 * Draws a picture and up to two lines of hint in a grey box, or nothing when the text is null or
 * empty. Inside the component, text is the prop and hides the imported builder of that name, which
 * is needed only for the parts.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import tip from '@/resource/kit/badge/tip.png'

const { Box, Icon, Tip } = makeParts((tokens, isDark) => ({
  Box: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 23,
    paddingTop: 8,
    paddingRight: 12,
    paddingBottom: 8,
    paddingLeft: 7,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Icon: image({ width: 22, height: 22, borderRadius: 5, backgroundColor: tokens['bg-card'] }),
  Tip: text({
    flex: 1,
    marginLeft: 7,
    fontSize: 13,
    lineHeight: 18,
    color: isDark ? tokens['common-secondary'] : '#383A4C',
  }),
}))

/** A hint in a box of its own. */
export const IconTipText = ({ text }: { text?: string | null }) =>
  text ? (
    <Box>
      <Icon source={tip} />
      <Tip numberOfLines={2}>{text}</Tip>
    </Box>
  ) : null
