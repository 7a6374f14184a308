/*
 * Draws the optional title and subtitle of a guide page, with a button to close it in the corner.
 * Sizes and colours come from the props or from defaults for the theme. Closing goes to `onClose`
 * if given, otherwise to the step's own closing.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title?: string
  subTitle?: string
  titleFont?: number
  subTitleFont?: number
  /** Of both. */
  titleColor?: string
  /**
   * Applied last, so it wins over `titleColor` and `subTitleFont`.
   */
  subTitleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  /** In the place of ending the step, or closing the page. */
  onClose?: (isClosed: true) => void
  /** A larger button to close. */
  use6Style?: boolean
}

/**
 * `Close` is positioned within `Header`, whose top margin keeps it below the status bar. The large
 * button ends at 10 + 36 = 46: above the title, which starts at 60, and within the minimum height
 * of 48 when there are no texts.
 */
const { Header, Title, SubTitle, Close } = makeParts((tokens, isDark) => ({
  Header: view({ marginTop: STATUS_BAR_HEIGHT, paddingHorizontal: 20, paddingBottom: 20, minHeight: 48 }),
  Title: text({
    marginTop: 60,
    marginBottom: 8,
    fontWeight: 'bold',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  SubTitle: text({ lineHeight: 20, color: isDark ? tokens['common-secondary'] : '#666666' }),
  Close: touchable(
    {
      position: 'absolute',
      top: 10,
      right: 20,
      ...circle(28),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F2F4F8',
    },
    // It stands on a grey page.
    { large: { ...circle(36), backgroundColor: tokens['bg-card'] } },
  ),
}))

/** What a guide asks for, and the way out of it. */
export function GuidePageHeader({
  title,
  subTitle,
  titleFont = 22,
  subTitleFont = 13,
  titleColor,
  subTitleStyle,
  style,
  onClose,
  use6Style = false,
}: Props) {
  const { tokens } = useTheme()
  // Called even when `onClose` is given, since hooks must run on every render in the same order.
  const closeStep = useGuideStepClose()
  const close = useTapOnce(() => (onClose ? onClose(true) : closeStep()))
  // Stays undefined without `titleColor`, so each part keeps its own colour.
  const colour = titleColor ? { color: titleColor } : undefined
  // The default size of 22 gets a line height of 30; other sizes get 5 more than the font, so 18
  // gives 23.
  return (
    <Header style={style}>
      {title ? (
        <Title
          accessibilityRole="header"
          numberOfLines={2}
          style={[{ fontSize: titleFont, lineHeight: titleFont === 22 ? 30 : titleFont + 5 }, colour]}
        >
          {title}
        </Title>
      ) : null}
      {subTitle ? (
        <SubTitle numberOfLines={2} style={[{ fontSize: subTitleFont }, colour, subTitleStyle]}>
          {subTitle}
        </SubTitle>
      ) : null}
      <Close large={use6Style} accessibilityLabel="关闭" hitSlop={8} onPress={close}>
        <IconPicture kind="close" size={use6Style ? 16 : 12} color={tokens['common-secondary']} />
      </Close>
    </Header>
  )
}
