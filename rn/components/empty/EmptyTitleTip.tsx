/*
 * Draws a centred notice for an empty place: a fixed picture, then a title, a subtitle and a tip
 * in a pill. The parts take their colours from the theme, and the component decides only which of
 * them appear. The texts do not depend on one another, so without them the picture stands alone.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import tipMark from '@/resource/kit/badge/tip.png'

interface Props {
  title?: string
  subTitle?: string
  tip?: string
  style?: StyleProp<ViewStyle>
}

/**
 * The pill grows with its text up to the full width of the column. There `flexShrink` lets the tip
 * give way, so its one line is cut instead of running past the padding.
 */
const { Column, Mark, Title, SubTitle, Pill, Sign, Tip } = makeParts((tokens, isDark) => ({
  Column: view({ alignItems: 'center', paddingHorizontal: 32 }),
  Mark: image({ width: 42, height: 42, marginBottom: 16 }),
  Title: text({
    marginBottom: 9,
    textAlign: 'center',
    fontSize: 20,
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  SubTitle: text({
    marginBottom: 9,
    textAlign: 'center',
    fontSize: 14,
    color: isDark ? tokens['common-secondary'] : '#666666',
  }),
  Pill: view({
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    height: 32,
    paddingHorizontal: 22,
    borderRadius: 18,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA',
  }),
  Sign: view({ marginRight: 4 }),
  Tip: text({ flexShrink: 1, fontSize: 12, color: '#999EAA' }),
}))

/** For callers who name it: says why a page is empty, and what helps. `BlockLoader` is the usual one. */
export function EmptyTitleTip({ title, subTitle, tip, style }: Props) {
  // An empty string counts as missing. With `&&` it would itself become a child of the column, and
  // React Native takes strings only inside a text.
  return (
    <Column style={style}>
      <Mark source={tipMark} resizeMode="contain" />
      {title ? <Title>{title}</Title> : null}
      {subTitle ? <SubTitle>{subTitle}</SubTitle> : null}
      {tip ? (
        <Pill>
          <Sign>
            <IconPicture kind="info" size={12} color="#999EAA" />
          </Sign>
          <Tip numberOfLines={1}>{tip}</Tip>
        </Pill>
      ) : null}
    </Column>
  )
}
