/*
 * Lays out one titled block of a form: a head row with the title, an optional extra and an
 * optional add button, then an optional divider, then the children. The add button appears only
 * when extraHandler is given, and its accessibility label is built from the title, so sections on
 * one page can be told apart.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  title: string
  /** Beside the title. */
  titleExtra?: ReactNode
  /** Of the button that adds something. */
  extraHandler?: () => void
  hasSplit?: boolean
  /**
   * Has an effect only together with hasSplit.
   */
  SplitColor?: string
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

const { Section, Head, Title, Add, AddText, Divider } = makeParts(tokens => ({
  Section: view({ paddingHorizontal: 16, paddingTop: 16, paddingBottom: 16, gap: 12 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Add: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' }),
  AddText: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Divider: view({ height: 1 }),
}))

/**
 * Widens the touch area of the small add button: 16 above and 16 below a line of 20 make it 52
 * high.
 */
const addArea = { top: 16, bottom: 16, left: 12, right: 12 }

/** A part of a form under its title. */
export function SubscriptionFormSection({ title, titleExtra, extraHandler, hasSplit, children, ...props }: Props) {
  const { tokens, isDark } = useTheme()
  // SplitColor is taken from the rest props here, not in the parameter list, because its default
  // needs the theme that useTheme has just returned.
  const { SplitColor = isDark ? tokens['common-border'] : '#EEEFF7', style } = props
  return (
    <Section style={style}>
      <Head>
        <Title>{title}</Title>
        {titleExtra}
        {extraHandler ? (
          <Add accessibilityLabel={`添加${title}`} hitSlop={addArea} onPress={extraHandler}>
            <IconPicture kind="plus" size={12} color={tokens['common-tertiary']} />
            <AddText>添加</AddText>
          </Add>
        ) : null}
      </Head>
      {hasSplit ? <Divider style={{ backgroundColor: SplitColor }} /> : null}
      {children}
    </Section>
  )
}
