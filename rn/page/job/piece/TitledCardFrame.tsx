/*
 * Draws a rounded card with a title row and a place for the caller's children. The title row alone
 * takes the tap, so the content is free to have touches of its own. `style` goes to the whole
 * card, `contentStyle` to the part below the title.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  title?: string
  rightText?: string
  /**
   * Drops the whole row, and with it `rightText`, the arrow and the tap.
   */
  noTitle?: boolean
  /**
   * Counts only together with `onPressTitle`: a title that leads nowhere has no arrow, even with
   * the default of true.
   */
  showArrow?: boolean
  onPressTitle?: () => void
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * The gap between title and content belongs to `TitleRow`, so without a title the content begins
 * 12 below the upper edge.
 */
const { Frame, TitleRow, Title, RightText, Arrow, Content } = makeParts((tokens, isDark) => ({
  Frame: view({ marginBottom: 12, paddingVertical: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  TitleRow: touchable({ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingBottom: 12 }),
  Title: text({ flex: 1, fontSize: 16, fontWeight: 'bold', color: isDark ? tokens['common-primary'] : '#333333' }),
  RightText: text({ flexShrink: 0, marginLeft: 12, fontSize: 12, color: tokens['common-tertiary'] }),
  Arrow: view({ marginLeft: 4 }),
  Content: view({}),
}))

/** A card under a title that may lead on. */
export function TitledCardFrame(props: Props) {
  const { title, rightText, noTitle = false, showArrow = true, onPressTitle, style, contentStyle, children } = props
  const { tokens } = useTheme()
  return (
    <Frame style={style}>
      {noTitle ? null : (
        <TitleRow activeOpacity={0.8} disabled={!onPressTitle} onPress={onPressTitle}>
          <Title numberOfLines={1}>{title}</Title>
          {rightText ? <RightText>{rightText}</RightText> : null}
          {onPressTitle && showArrow ? (
            <Arrow>
              <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
            </Arrow>
          ) : null}
        </TitleRow>
      )}
      <Content style={contentStyle}>{children}</Content>
    </Frame>
  )
}
